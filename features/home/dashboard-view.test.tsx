/*
 * Drives the home screen through the whole app, signed in as an owner, against a simulated
 * service. Each test sets up the restaurant before the app opens, then presses and waits as staff
 * would, and checks either the screen or the service's own records. Opening hours are given to
 * each start, because they decide whether the open or the closed view appears.
 */
import { suitePersistedKey } from "@tamzo/suite-ui/persisted-key";
import { screen } from "@testing-library/react-native";
import { type OpenAppOptions, openApp } from "@/dev/test/open-app";
import { closedForMinutes, openAllWeek } from "@/dev/test/opening-hours";
import { writePersisted } from "@/lib/storage/persisted-text";
import { routes } from "@/navigation/routes";

type Control = Parameters<NonNullable<OpenAppOptions["before"]>>[0];

const shows = (text: string | RegExp) => screen.findByText(text);

/**
 * The hours are set first, so a test's own setup can build on them or replace them. Its result is
 * returned, which lets a setup that writes to storage hand back its promise.
 */
const openHome = (hours: object[], before: (control: Control) => unknown = () => {}) =>
  openApp(routes.dashboard, "owner", {
    before(control) {
      Object.assign(control.restaurant(), { hours });
      return before(control);
    },
  });

/** New orders whose alert staff have already seen on this device. */
async function placeSeen(control: Control, count: number) {
  // The numbers are collected as the orders are placed, since the stored list must name exactly
  // these orders.
  const numbers = Array.from({ length: count }, () => control.placeOrder().orderNumber);
  // The key carries the tenant, so the list counts for this restaurant alone.
  const key = suitePersistedKey("tamzo_restaurant_seen_placed", control.restaurant().tenantId);
  await writePersisted(key, JSON.stringify(numbers));
}

test("the first new orders are answered at home, and the others are a press away", async () => {
  const app = await openHome(openAllWeek(), (control) => placeSeen(control, 3));
  await shows("1 more new orders");
  // The newest order comes first on the screen, so the placed list is turned round to find the two
  // that have cards. The third is the "1 more".
  const [first, second] = app.restaurant.orders.toReversed();
  if (!first || !second) throw new Error("Three orders were placed.");

  await app.press(`Accept order ${first.orderNumber}`);
  await shows("2 New");
  // Accept on the card asks nothing further: a single press sends the order off with 25 minutes of
  // preparation.
  expect(first).toMatchObject({ status: "ACCEPTED", prepMinutes: 25 });

  // Declining takes three steps: the card opens the question, a reason is chosen, and the last
  // press confirms it.
  await app.press(`Decline order ${second.orderNumber}`);
  await app.press("Too busy", "radio");
  await app.press("Decline");
  await shows("1 New");
  expect(second).toMatchObject({ status: "REJECTED", reason: "Too busy" });

  await app.press("View Queue");
  await screen.findByRole("tab", { name: "New, 1 order", selected: true });
});

test("orders in the kitchen and orders that wait are told one below the other", async () => {
  await openHome(openAllWeek(), (control) => {
    // One order in each state, so both sentences must appear together, neither taking the place of
    // the other.
    for (const status of ["PREPARING", "READY_FOR_DISPATCH"] as const)
      control.placeOrder({ status });
  });
  await shows("1 order is still in the kitchen");
  await shows("1 order is ready and waiting");
});

test("home promises new orders only while it has a connection", async () => {
  const app = await openHome(openAllWeek(), (control) => control.setService(false));
  await shows("No saved queue on this device");
  // With nothing stored there is no saved queue to show, and the notice about one must not appear
  // beside the statement that there is none.
  expect(screen.queryByText("Showing the saved kitchen queue")).toBeNull();
  expect(screen.queryByText(/^New customer orders/)).toBeNull();
  app.control.setService(true);
  // The connection is noticed without a press; the test only lets 20 seconds go by.
  await app.wait(20_000);
  await shows(/^New customer orders/);
});

test("a closed restaurant tells when it opens, and opens by itself", async () => {
  const app = await openHome(closedForMinutes(0));
  await shows("Restaurant closed");
  await shows(/^Next opening: (Today|Tomorrow) at/);
  // The hours begin within this minute, and nobody touches the screen: the passing of time alone
  // must swap the closed view for the open one.
  await app.wait(60_000);
  await shows("Incoming Orders");
});

test("home is open at night as soon as staff open and close by hand", async () => {
  const app = await openHome(closedForMinutes(30));
  await shows("Restaurant closed");
  await app.press("Edit Operating Hours");
  await app.press("Follow opening hours", "switch");
  await app.press("Back");
  await app.press(/^Home/, "tab");
  // One second is far short of the 30 minutes until the planned opening, so the switch must be
  // what opened the home screen.
  await app.wait(1000);
  expect(screen.getByText("Incoming Orders")).toBeOnTheScreen();
});

/**
 * Twenty minutes ahead, reckoned once when the tests load. The case therefore accepts any number
 * of minutes instead of exactly 20.
 */
const SOON = new Date(Date.now() + 1_200_000).toISOString();

test.each([
  { pausedUntil: SOON, when: /^~\d+ minutes$/, extends: true, opening: /^Next opening: / },
  { pausedUntil: null, when: "When you resume", extends: false, opening: /^No upcoming opening/ },
])("a closed branch whose pause ends at $pausedUntil tells what comes next", async (next) => {
  const closeIt = (control: Control) => {
    // Its sister keeps the restaurant open.
    const { pausedUntil } = next;
    Object.assign(control.restaurant().branches[0] ?? {}, { storeOpen: false, pausedUntil });
  };
  // The same closed branch is opened twice. Within opening hours it shows the paused view with
  // what is left of the pause; outside them the closed view takes over and tells whether an
  // opening follows.
  await openHome(openAllWeek(), closeIt);
  await shows(next.when);
  expect(screen.getByRole("switch", { name: "Resume" })).not.toBeChecked();
  const extend = screen.getByRole("button", { name: "Extend Pause" });
  if (next.extends) expect(extend).toBeEnabled();
  else expect(extend).toBeDisabled();
  // Taken down first, so that nothing of the paused view remains when the second start is read.
  await screen.unmount();

  await openHome(closedForMinutes(30), closeIt);
  await shows(next.opening);
});

test("what can't be read is told above what is known, and read again", async () => {
  const app = await openHome(openAllWeek(), (control) => {
    // Two reads fail in different ways, and the one for orders carries a message of its own that
    // must reach the screen.
    control.fail({ path: "/seller/dashboard", status: 500 });
    control.fail({ path: "/commerce/orders", status: 403, message: "Not your restaurant." });
  });
  await shows("Not your restaurant.");
  // While the orders can't be read, the sentence that promises new ones would claim too much.
  expect(screen.queryByText(/^New customer orders/)).toBeNull();
  app.control.clearFaults();
  // Each failure may bring its own button. Pressing the first is enough, because a retry reads
  // everything again, and the last check expects all of the buttons to be gone.
  const [retry] = await screen.findAllByRole("button", { name: "Try again" });
  if (retry) await app.user.press(retry);
  await shows(/^New customer orders/);
  expect(screen.queryByRole("button", { name: "Try again" })).toBeNull();
});
