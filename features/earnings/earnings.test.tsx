/*
 * Drives the earnings screens through the whole app, pressing what a user would press and checking
 * the texts, addresses and requests that follow. Statements are put into the test restaurant
 * before the app opens; later changes to app.restaurant play the part of news on the server.
 * Faults set through app.control must be in place before the press or the read they are meant to
 * hit, and those without a times limit last until clearFaults.
 */
import { act, screen, waitFor } from "@testing-library/react-native";
import { router } from "expo-router";
import { openBrowserAsync } from "expo-web-browser";
import { Linking } from "react-native";
import { type OpenAppOptions, openApp } from "@/dev/test/open-app";
import { useMarketSnapshot } from "@/lib/branch/market";

// The rest of the module stays real; only the opening of a browser is replaced. Jest lifts this
// call above the imports, so the openBrowserAsync imported here is the mock.
jest.mock("expo-web-browser", () => ({
  ...jest.requireActual("expo-web-browser"),
  openBrowserAsync: jest.fn(async () => ({ type: "opened" })),
}));
const opener = jest.spyOn(Linking, "openURL").mockResolvedValue(undefined);
afterEach(() => {
  // Clearing drops the recorded calls but keeps the resolved value, so a test can take the first
  // call as its own.
  opener.mockClear();
});

type Restaurant = Awaited<ReturnType<typeof openApp>>["restaurant"];
type Statement = Restaurant["statements"][number];

const DAY = 86_400_000;
const WEEK = 7 * DAY;

/**
 * The place is both the age in weeks and the extra pence, which tells amounts apart: statement(1)
 * is a week old and worth £100.01. The given fields come last and win.
 */
const statement = (place: number, fields: Partial<Statement> = {}): Statement => {
  const day = new Date(Date.now() - place * WEEK).toISOString();
  return {
    statementRef: `ST-${place}`,
    periodStart: day.slice(0, 10),
    periodEnd: day.slice(0, 10),
    netPence: 100_00 + place,
    currency: "GBP",
    status: "PENDING",
    createdAt: day,
    updatedAt: day,
    ...fields,
  };
};

const openWith = (
  address: string,
  statements: Statement[],
  before: OpenAppOptions["before"] = () => {},
) =>
  openApp(address, "owner", {
    // Statements go in first, so a test's own step runs on a restaurant that already has them.
    before: (control) => {
      control.restaurant().statements.push(...statements);
      return before(control);
    },
  });

/**
 * Shared by two tests and pushed as the same object, so a changed status would show here and carry
 * over into the later test.
 */
const inEuros = statement(5, { currency: "EUR", netPence: 70_00 });

// 100.00 and 100.01 make £200.01; the 70.00 in euros must neither be added nor change its status.
test("a payout sends the open balance, and leaves the other currency alone", async () => {
  const app = await openWith("/earnings", [statement(0), statement(1), inEuros]);
  await screen.findByText("£200.01");
  await app.press("Request payout");
  await screen.findByText(/^Request a transfer of £200.01/);
  await app.press("Send payout");
  await screen.findByText("Payout of £200.01 is on its way.");
  await screen.findByText("There is no balance ready to transfer yet.");
  expect(app.sent("POST", "/payouts/request")).toHaveLength(1);
  expect(inEuros.status).toBe("PENDING");
});

test("a payout that is still on its way keeps the other screen from asking for one", async () => {
  const app = await openWith("/earnings", [statement(0)]);
  app.control.fail({ path: "/payouts/request", delayMs: 8000, times: 1 });
  await app.press("Request payout");
  await app.press("Send payout");
  // Gives the second screen an open balance of its own. Without it the button would be disabled
  // for lack of money, and the test would prove nothing about the payout still running.
  app.restaurant.statements.push(statement(1));
  await act(async () => router.push("/earnings/instant"));
  await screen.findByText("£100.01");
  const button = () => screen.getByRole("button", { name: "Request payout" });
  expect(button()).toBeDisabled();
  await app.wait(8000);
  await waitFor(() => expect(button()).toBeEnabled());
});

// The payout takes effect but its answer is cut off. Both texts are needed: the error for the lost
// answer, and the empty balance that only a new read can bring.
test("when only the answer to a payout is lost, the balance is read again", async () => {
  const app = await openWith("/earnings", [statement(0)]);
  app.control.fail({ path: "/payouts/request", cut: "after", times: 1 });
  await app.press("Request payout");
  await app.press("Send payout");
  await screen.findByText("There is no balance ready to transfer yet.");
  await screen.findByText("The service is temporarily unavailable. Please try again.");
});

test("money that was sent isn't offered again while the balance can't be read", async () => {
  const app = await openWith("/earnings", [statement(0)]);
  await app.press("Request payout");
  // Set after the first read and before sending, so that just the read after the payout fails. The
  // old £100.00 would then be money already sent.
  app.control.fail({ path: "/payouts/statements", status: 400 });
  await app.press("Send payout");
  await screen.findByText("Could not load payout statements.");
  expect(screen.queryByText("£100.00")).toBeNull();
  expect(screen.getByRole("button", { name: "Request payout" })).toBeDisabled();
  app.control.clearFaults();
  await app.press("Try again");
  await screen.findByText("There is no balance ready to transfer yet.");
});

// The counterpart of the test above: nothing was sent, so the last known balance still holds when
// a later read fails.
test("a balance that can't be read on the next morning stays, and can be paid out", async () => {
  const app = await openWith("/earnings", [statement(0)]);
  await screen.findByText("£100.00");
  app.control.fail({ path: "/payouts/statements", status: 400 });
  // Moving the clock fires no timers by itself, so the wait after it lets them run.
  jest.setSystemTime(Date.now() + DAY);
  await app.wait(2000);
  await screen.findByText("Could not load payout statements.");
  screen.getByText("£100.00");
  expect(screen.getByRole("button", { name: "Request payout" })).toBeEnabled();
});

test("without an account the button leads to the provider, and the way back shows it connected", async () => {
  const app = await openWith("/earnings", [statement(0)], (control) => {
    control.restaurant().payoutAccount = null;
  });
  await app.press("Set up payouts");
  await screen.findByText("Continue Stripe onboarding in the browser.");
  // The first call holds the address that was opened. Its returnUrl has to end in the earnings
  // page, or the way back would lead elsewhere.
  const [[address]] = opener.mock.calls as [[string]];
  expect(new URL(address).searchParams.get("returnUrl")).toMatch(/\/earnings$/);

  app.restaurant.payoutAccount = {
    stripeConnectAccountId: "acct_1",
    detailsSubmitted: true,
    payoutsEnabled: true,
  };
  await app.comeBack();
  await screen.findByText("Connected");
});

test("what can't be read is said in one sentence, and the rest shows", async () => {
  const app = await openWith("/earnings", [statement(0)], (control) =>
    control.fail({ path: "/settlements", status: 400 }),
  );
  await screen.findByText("Could not load settlement history.");
  screen.getByText("£100.00");
  // The settlements fault is still in force, so two reads fail now and the message changes from
  // the specific to the general one. The delay leaves time to see the button busy.
  app.control.fail({ path: "/connect/status", status: 500, delayMs: 2000 });
  await app.press("Try again");
  expect(screen.getByRole("button", { name: "Try again" })).toBeBusy();
  await screen.findByText("Some financial information could not be refreshed.");
  expect(screen.getByRole("button", { name: "Request payout" })).toBeDisabled();
  app.control.clearFaults();
  await app.press("Try again");
  await waitFor(() => expect(screen.queryByRole("button", { name: "Try again" })).toBeNull());
});

// The absence is checked only after the error has appeared. The same sentence must then show up
// once the read works, which proves that the text looked for is the right one.
test("a week that can't be read isn't said to be without sales", async () => {
  const app = await openWith("/earnings", [], (control) =>
    control.fail({ path: "/seller/dashboard", status: 400 }),
  );
  await screen.findByText("Could not load your available balance.");
  const noSales = "No sales in this range yet.";
  expect(screen.queryByText(noSales)).toBeNull();
  app.control.clearFaults();
  await app.press("Try again");
  await screen.findByText(noSales);
});

test("the payout history grows by six, also where older ones must be read first", async () => {
  // Places run from 59 down to 0, so the oldest statement goes in first.
  const paid = Array.from({ length: 60 }, (_, place) =>
    statement(59 - place, { status: "TRANSFERRED" }),
  );
  const app = await openWith("/earnings", paid);
  const rows = () => screen.queryAllByText("Transferred to Quayside Bank (*4021)").length;
  await waitFor(() => expect(rows()).toBe(6));
  // Each press adds six. After 48 the list stops at 50, where the rows read so far end, and the
  // next press reads on and reaches all 60.
  for (const shown of [12, 18, 24, 30, 36, 42, 48, 50, 60]) {
    await app.press("Load more");
    await waitFor(() => expect(rows()).toBe(shown));
  }
  expect(screen.queryByRole("button", { name: "Load more" })).toBeNull();
});

// Nine statements are dated now and one 60 weeks back, which is always in an earlier year. Eight
// of the nine are listed, and NOW-8, the last one added, must be among them.
test("a tax document opens the web site's page; the sheet lists this year's first eight", async () => {
  const app = await openWith("/earnings", [
    ...Array.from({ length: 9 }, (_, place) =>
      statement(0, { statementRef: `NOW-${place}`, status: "TRANSFERRED" }),
    ),
    statement(60),
  ]);
  await app.press(/^View & Download \d{4} Tax Documents$/, "link");
  expect(await screen.findAllByRole("button", { name: /^Download / })).toHaveLength(8);
  await app.press("Download NOW-8");
  await screen.findByText("Tax PDFs download from the restaurant portal on the web.");
  // The system's opener would lead a phone back into this app.
  expect(openBrowserAsync).toHaveBeenCalledWith("https://tamzo.example/en/seller/payouts");
});

test("when the statements can't be read, their sheet still leads to the web site", async () => {
  const app = await openWith("/earnings", [], (control) =>
    control.fail({ path: "/payouts/statements", status: 400 }),
  );
  await app.press(/Tax Documents$/, "link");
  await screen.findByRole("button", { name: "Open payouts on the web" });
  // A failed read must not leave the sheet waiting forever.
  expect(screen.queryByRole("progressbar", { name: "Loading" })).toBeNull();
});

test("on demand, the open balance is sent, and the way leads back to the earnings", async () => {
  const app = await openWith("/earnings", [statement(0)]);
  await app.press("Manage payout account", "link");
  await app.press("On-demand payouts");
  await app.press("Request payout");
  await screen.findByText("Request this payout?");
  await app.wait(1000);
  // The screen and its dialog both have a button of this name; the last one found is the dialog's.
  await app.user.press(screen.getAllByRole("button", { name: "Request payout" }).at(-1) as never);
  await screen.findByText("There is no balance ready to transfer yet.");
  expect(app.address()).toBe("/earnings");
  // Going back must leave earnings altogether. Had the payout pushed a second earnings page, the
  // account pages would still lie beneath it.
  await act(async () => router.back());
  expect(app.address()).not.toMatch(/^\/earnings/);
});

// 100.00 in pounds and 70.00 in euros can't be added, so a dash stands for the amount and nothing
// can be requested.
test("on demand, two open currencies have no common amount", async () => {
  await openWith("/earnings/instant", [statement(0), inEuros]);
  await screen.findByText("—");
  expect(screen.getByRole("button", { name: "Request payout" })).toBeDisabled();
});

test("an account is disconnected once, nobody leaves meanwhile, and a new setup screen follows", async () => {
  const app = await openWith("/earnings/setup", [statement(0, { status: "TRANSFERRED" })]);
  await screen.findByText("•••• 4021");
  await screen.findByLabelText(/Completed$/);
  await app.press("Disconnect account");
  app.control.fail({ path: "/disconnect", delayMs: 3000, times: 1 });
  await app.press("Disconnect account");
  await app.confirm("Disconnect account");
  // Tries to leave during the three seconds the request takes; the address must stay. The wait of
  // four seconds then outlasts the delay.
  await act(async () => router.back());
  expect(app.address()).toBe("/earnings/disconnect");
  await app.wait(4000);
  await screen.findByText("Connect payouts");
  expect(app.address()).toBe("/earnings/setup");
  expect(app.sent("POST", "/connect/disconnect")).toHaveLength(1);
});

test("amounts are written the market's way, also when it is known only later", async () => {
  await openWith("/earnings/setup", [statement(0)]);
  await screen.findByLabelText(/£100\.00/);
  await act(async () => useMarketSnapshot.setState({ locale: "de-DE" }));
  // The amount on the open screen is written anew. The \s also matches the non-breaking space that
  // German formatting puts before the sign.
  await screen.findByLabelText(/100,00\s£/);
});
