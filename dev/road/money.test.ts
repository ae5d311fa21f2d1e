/*
 * Drives the restaurant app in a real browser against a simulated platform, to check the money and
 * promotion pages. Each test opens its own app, puts records straight into the platform through
 * `platform.control`, signs in, and then works by what the screen shows. Results are checked on
 * both sides: texts on the page, and the platform's own objects, which the tests hold by
 * reference. Records that a page should show at once are added before sign-in, while delays come
 * after it so that signing in stays quick.
 */
import assert from "node:assert/strict";
import { test } from "node:test";
import { comeBack, openApp, phone, press, signIn, tablet, tap } from "./browser.ts";

const day = new Date().toISOString();
const openStatement = {
  periodStart: day.slice(0, 10),
  periodEnd: day.slice(0, 10),
  status: "PENDING" as const,
  createdAt: day,
  updatedAt: day,
};

test("what stands on the money page stays in its place when the amounts come in", async (t) => {
  const { page, platform, url } = await openApp(t);
  // The separator in `1234_56` only marks where the pounds end: the number is 123456 pence, shown
  // as £1,234.56.
  const open = { ...openStatement, statementRef: "ST-1", netPence: 1234_56, currency: "GBP" };
  platform.control.restaurant().statements.push(open);
  // One sale is from now and one is 8 × 86,400 = 691,200 seconds old, so they lie more than a week
  // apart.
  for (const daysAgo of [0, 8]) {
    platform.control.placeOrder({ status: "DELIVERED", ageSeconds: daysAgo * 86_400 });
  }
  await signIn(page);
  await page.getByRole("tab").first().waitFor();
  // Each read now takes 1.5 seconds, which keeps the placeholder on the screen long enough to be
  // measured.
  platform.control.fail({ path: "/api/", method: "GET", delayMs: 1500 });
  for (const viewport of [phone, tablet]) {
    await page.setViewportSize(viewport);
    await page.goto(`${url}/earnings`);
    // The last direct child of the placeholder stands for the rows to come, and its top edge is
    // the height to keep.
    const firstRows = page.getByRole("progressbar", { name: "Loading" }).locator("> *").last();
    const expected = await firstRows.boundingBox();
    // This waits until the heading is there, so the placeholder has to be measured first: by now
    // it may be gone.
    const found = await page.getByText("Recent Transactions").boundingBox();
    assert.equal(found?.y, expected?.y);
  }
});

test("money is paid out once, to an account that was left and set up again", async (t) => {
  const { page, platform, problems, url } = await openApp(t);
  const restaurant = platform.control.restaurant();
  restaurant.statements.push(
    { ...openStatement, statementRef: "ST-1", netPence: 1234_56, currency: "GBP" },
    { ...openStatement, statementRef: "ST-2", netPence: 900_00, currency: "EUR" },
  );
  // The route is set on the context and not on the page, because the link opens a popup, which is
  // a page of its own. The empty answer keeps the test off the network.
  await page.context().route("https://tamzo.example/**", (route) => route.fulfill({ body: "" }));
  const payouts: string[] = [];
  page.on("request", (request) => {
    if (request.url().endsWith("/payouts/request")) payouts.push(request.method());
  });

  await signIn(page);
  await page.getByRole("tab").first().waitFor();
  await page.goto(`${url}/earnings`);
  // The handle points to the array inside the browser, so the observer can go on filling it after
  // this call returns. The amount is a text node below the element, hence `subtree`. Each change
  // records the text it replaces: going straight to the new balance leaves one entry, a passing
  // £0.00 would leave two.
  const amountsReplaced = await page.getByText("£1,234.56").evaluateHandle((balance) => {
    const texts: (string | null)[] = [];
    new MutationObserver((changes) => {
      texts.push(...changes.map(({ oldValue }) => oldValue));
    }).observe(balance, { subtree: true, characterDataOldValue: true });
    return texts;
  });
  await press(page, "Request payout");
  // Three clicks within a fraction of a second stand for an impatient thumb; the list of requests
  // must still hold a single POST.
  await tap(page.getByRole("button", { name: "Send payout" }), { clickCount: 3, delay: 20 });
  await page.getByText("Payout of £1,234.56 is on its way.").waitFor();
  await page.getByText("There is no balance ready to transfer yet.").waitFor();
  assert.deepEqual(payouts, ["POST"]);
  // Nothing else stood there until the new balance came, not even for a moment.
  assert.deepEqual(await amountsReplaced.jsonValue(), ["£1,234.56"]);

  // The wait starts before the tap, as a popup that opens in between would be missed.
  const documents = page.waitForEvent("popup");
  await tap(page.getByRole("link", { name: /Tax Documents$/ }));
  await press(page, "Download ST-1");
  assert.equal((await documents).url(), "https://tamzo.example/en/seller/payouts");
  await comeBack(page);
  // The toast above the sheet has such a button too.
  await tap(page.getByRole("dialog").getByRole("button", { name: "Dismiss" }).first());

  await press(page, "Manage payout account");
  await press(page, "Disconnect account");
  // The button has the same name in each step, so the test waits for the next step's own text
  // before it presses again.
  await page.getByRole("heading", { name: "Disconnect account" }).waitFor();
  await press(page, "Disconnect account");
  await page.getByText("Disconnect payout account?").waitFor();
  await press(page, "Disconnect account");
  await page.getByText("Connect payouts").waitFor();
  assert.equal(restaurant.payoutAccount, null);

  const provider = page.waitForEvent("popup");
  await press(page, "Connect Stripe");
  await (await provider).waitForURL(/\/earnings\/setup$/);
  await comeBack(page);
  await page.getByText("Account connected").last().waitFor();
  assert.deepEqual(problems, []);
});

test("an offer is created, seen by customers and ended", async (t) => {
  const { page, platform, problems, url } = await openApp(t);
  await signIn(page);
  await page.getByRole("tab").first().waitFor();
  await page.goto(`${url}/promotions`);
  await press(page, "Create promotion");
  // The code is typed in small letters, and the confirmation further down shows it as FRIDAY15.
  await page.getByLabel("Coupon code").fill("friday15");
  await page.getByLabel("Percent off").fill("15");
  await press(page, "Create promotion");
  await page.getByText("Promotion created.").waitFor();
  // This is the platform's own object and not a copy, so `active` can be read from it again once
  // the promotion has ended.
  const created = platform.control.restaurant().promotions.at(-1);
  assert.equal(created?.discountValue, 15);

  // The other one is the sample's.
  await tap(page.getByRole("button", { name: "Deactivate" }).nth(1));
  await page.getByText("“FRIDAY15” will stop applying to new orders.").waitFor();
  await press(page, "Deactivate");
  await page.getByText("Promotion ended.").waitFor();
  await press(page, "Show past promotions (1)");
  await page.getByText("Ended", { exact: true }).waitFor();
  assert.equal(created?.active, false);
  assert.deepEqual(problems, []);
});
