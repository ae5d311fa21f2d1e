/*
 * Drives the promotions screens through the app as openApp starts it, pressing and typing as staff
 * would and reading what is on the screen. The platform's side is steered by app.control, whose
 * faults delay, refuse or cut off calls by path and method, while app.restaurant shows what the
 * platform holds afterwards. Faults stay set until clearFaults unless they carry a number of
 * times, so the order of setting, pressing and clearing them is what each case is about.
 */
import { act, screen, waitFor } from "@testing-library/react-native";
import { router } from "expo-router";
import { type OpenAppOptions, openApp } from "@/dev/test/open-app";

/**
 * The new entries copy the first promotion, so the restaurant needs one beforehand. Ids 1 to 249
 * add 249 entries, which makes 250 with that one: more than the first page of 200.
 */
const createMany: OpenAppOptions["before"] = (control) => {
  const { promotions } = control.restaurant();
  for (let id = 1; id < 250; id += 1) promotions.push({ ...promotions[0], id, code: `C${id}` });
};

test("a promotion ends once the platform has agreed, and stays on the list as a past one", async () => {
  const app = await openApp("/promotions");
  await screen.findByText("10% off before three");
  app.control.fail({ path: "/promotions/", method: "DELETE", status: 409, message: "Not now." });
  await app.press("Deactivate");
  await screen.findByText("“10% off before three” will stop applying to new orders.");
  // The platform refuses with 409, so its own message shows and the question stays open for a
  // second attempt.
  await app.confirm("Deactivate");
  await screen.findByText("Not now.");
  screen.getByText("End this promotion?");

  app.control.clearFaults();
  // Staff go on without waiting for the list.
  app.control.fail({ path: "/promotions?", delayMs: 20_000 });
  await app.confirm("Deactivate");
  await screen.findByText("Promotion ended.");
  // The list read is held up for 20 seconds. What follows therefore rests on markEnded, which sets
  // the promotion to inactive in the held list before the silent read answers.
  expect(screen.queryByText("End this promotion?")).toBeNull();
  await app.press("Show past promotions (1)");
  await screen.findByText("Ended");
});

test("a long list says how much of it is shown, and grows on request", async () => {
  const app = await openApp("/promotions", "owner", { before: createMany });
  await screen.findByText(/^Showing 200 of 250 promotions/);
  // Asks for page 0 again with a size of 400 instead of 200. That covers all 250, so the line with
  // the figures has nothing left to say.
  await app.press("Load more promotions");
  await waitFor(() => expect(screen.queryByText(/^Showing /)).toBeNull());
});

test("without a list there is only the reason for it, and no figures", async () => {
  const app = await openApp("/promotions", "owner", {
    before: (control) => control.fail({ path: "/promotions", status: 403, message: "Ask Maya." }),
  });
  await screen.findByText("Ask Maya.");
  // The three figures show a dash, not a zero, as nothing is known of the list.
  expect(screen.getAllByText("—")).toHaveLength(3);
  app.control.clearFaults();
  await app.press("Retry");
  await screen.findByText("10% off before three");
});

test("an offer is checked, created once and shown; a half-written one isn't lost by mistake", async () => {
  const app = await openApp("/promotions");
  await app.press("Create promotion");
  // The first press, on the list, opens the form; this one, under the same label, sends it while
  // still empty.
  await app.press("Create promotion");
  await screen.findByText("Enter a coupon code.");

  await app.fill("Coupon code", "weekend20");
  await screen.findByText("WEEKEND20");
  // Going back with a code typed in has to raise the question instead of leaving the form.
  await act(async () => router.back());
  await screen.findByText("Discard your changes?");
  await app.press("Keep editing");

  await app.press("Fixed");
  await app.fill("Amount off (for example £1.00)", "2.50");
  await screen.findByText("£2.50 off");
  app.control.fail({ path: "/promotions", method: "POST", delayMs: 3000, times: 1 });
  await app.press("Create promotion");
  // Outlasts the 3 seconds by which the creation is held up.
  await app.wait(4000);
  await screen.findByText("Promotion created.");
  await waitFor(() => expect(app.address()).toBe("/promotions"));
  await screen.findByText("WEEKEND20");
  // The typed "2.50" arrives as the number 2.5, and the currency comes along though nobody entered
  // it.
  expect(app.restaurant.promotions.at(-1)).toMatchObject({ discountValue: 2.5, currency: "GBP" });
});

test("an offer whose answer got lost is there once staff try again; another's code stays taken", async () => {
  const app = await openApp("/promotions/create", "owner", { before: createMany });
  await app.fill("Coupon code", "XMAS");
  // The platform stores the offer, but its answer is cut off, so the form can't tell this from a
  // failure.
  app.control.fail({ path: "/promotions", method: "POST", cut: "after", times: 1 });
  await app.press("Create promotion");
  await screen.findByText(/^The service is temporarily unavailable/);
  // The platform may write it down in another form.
  Object.assign(app.restaurant.promotions.at(-1) ?? {}, { discountValue: "10.00", endsAt: null });
  await app.press("Create promotion");
  await screen.findByText("Promotion created.");
  // The second press has to recognise the stored offer, even with its value as "10.00" and its end
  // as null, and not add another.
  expect(app.restaurant.promotions.filter(({ code }) => code === "XMAS")).toHaveLength(1);

  // A newly opened form has no lost attempt behind it, so the same code is now refused as taken.
  await app.press("Create promotion");
  await app.fill("Coupon code", "XMAS");
  await app.press("Create promotion");
  await screen.findByText("There is already an offer with this code.");
});

test("an offer that never arrived doesn't count as created because an older one has its code", async () => {
  const app = await openApp("/promotions/create");
  await app.fill("Coupon code", "LUNCH10");
  // Here the call is cut off before the platform gets it, the opposite of the case above. The code
  // belongs to an older offer, so the retry must not take that one for its own.
  app.control.fail({ path: "/promotions", method: "POST", cut: "before", times: 1 });
  await app.press("Create promotion");
  await screen.findByText(/^The service is temporarily unavailable/);
  await app.press("Create promotion");
  await screen.findByText("There is already an offer with this code.");
  expect(app.address()).toBe("/promotions/create");
});

// The faults hit the read that gives the currency: late by 3 seconds, failing twice and then
// working, or failing until cleared. The first two must need no second press.
test.each([
  { line: "slow", fault: { delayMs: 3000 } },
  { line: "broken at first", fault: { status: 500, times: 2 } },
  { line: "broken", fault: { status: 500 } },
])("an offer is created once its currency can be read, on a line that is $line", async (given) => {
  const app = await openApp("/promotions/create", "owner", {
    before: (control) => control.fail({ path: "/branches", ...given.fault }),
  });
  await app.fill("Coupon code", "LATE");
  await app.press("Create promotion");
  if (given.line === "broken") {
    await screen.findByText(/^Market currency is not configured/);
    app.control.clearFaults();
    await app.press("Create promotion");
  }
  await waitFor(() => expect(app.restaurant.promotions.at(-1)).toMatchObject({ code: "LATE" }));
});

test("after an outage the first press creates the offer, also with a token that has expired", async () => {
  const app = await openApp("/promotions/create", "owner", {
    before: (control) => control.fail({ path: "/branches", status: 500 }),
  });
  await app.fill("Coupon code", "LATE");
  // The currency read has already failed when the form opened. The press must read it again, and
  // get past the expired token, rather than report the failure it knows of.
  app.control.clearFaults();
  app.control.expireTokens();
  // At once, before another call renews the token.
  await app.user.press(screen.getByRole("button", { name: "Create promotion" }));
  await waitFor(() => expect(app.restaurant.promotions.at(-1)).toMatchObject({ code: "LATE" }));
  expect(screen.queryByText(/^Market currency is not configured/)).toBeNull();
});
