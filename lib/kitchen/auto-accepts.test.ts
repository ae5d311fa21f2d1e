/*
 * Runs the kitchen app against a simulated platform on a fake clock, to see how it tells the
 * platform's own accepts from those of colleagues. Each test begins with a signed-in app, no
 * orders and the automatic accept switched on. The scenarios then bring an order in by different
 * routes. Two results are checked: whether newestAutoAccepted names the order, and how many
 * tickets come out once staff start it.
 */
import { createPlatform } from "@/dev/platform/platform";
import { platformFetch } from "@/dev/platform/platform-fetch";
import { sampleBranches } from "@/dev/platform/sample/accounts";
import { createDevice, type KitchenApp, startKitchenApp } from "@/dev/test/kitchen-under-test";

type Platform = ReturnType<typeof createPlatform>;

let platform: Platform;
let device: ReturnType<typeof createDevice>;
let app: KitchenApp;

/**
 * The fake clock moves in steps of 100 ms, so 0.7 seconds take 7 steps, and promises get to settle
 * between them.
 */
async function wait(seconds: number) {
  for (let tenths = 0; tenths < seconds * 10; tenths += 1) await jest.advanceTimersByTimeAsync(100);
}

/** The switch that lets the platform accept each paid order. */
const setAutoAccept = (autoAcceptOrders: boolean) =>
  Object.assign(platform.control.restaurant().profile, { autoAcceptOrders });

/**
 * The new app gets the same device, so what is stored there stays, while what the old app held in
 * memory is gone. Its lastRoom is 0 again, and nothing in its first list is news.
 */
async function startAgain() {
  app.kill();
  app = startKitchenApp(device);
  app.go("/menu");
  await app.start();
  await wait(1);
}

beforeAll(() => jest.useFakeTimers({ now: Date.parse("2026-05-08T17:00:00Z") }));
afterAll(() => jest.useRealTimers());

beforeEach(async () => {
  platform = createPlatform({ sampleOrders: false });
  device = createDevice(platformFetch(platform));
  device.setPrinter("192.168.1.50");
  app = startKitchenApp(device);
  app.go("/menu");
  await app.start();
  await app.signIn();
  await wait(2);
  setAutoAccept(true);
});
afterEach(() => app.kill());

const place = () => platform.control.placeOrder().orderNumber;

/** The kitchen hears of a new order, and then that it is accepted: by the platform or a colleague. */
async function placeAndAcceptLater(seconds: number, { isHeard = true } = {}) {
  // Off while the order is placed, so that it is listed as new. It is on again before the accept,
  // so the profile names the platform in either case and the time between the two has to decide.
  setAutoAccept(false);
  const orderNumber = place();
  await wait(seconds);
  // Makes sure that the app has seen the order as new; otherwise there would be no time to measure
  // from.
  expect(app.kitchen().incoming).toMatchObject([{ orderNumber }]);
  setAutoAccept(true);
  // The app then still lists the order as new when this returns.
  if (!isHeard) platform.control.silenceStreams();
  platform.control.act(orderNumber, "accept");
  return orderNumber;
}

test.each<{ when: string; place: () => string | Promise<string> }>([
  { when: "while the app is open", place },
  {
    when: "a moment after it has announced it as new",
    // 700 ms lie within PLATFORM_ACCEPT_MS, which is 1500, so this counts as the platform's
    // accept.
    place: () => placeAndAcceptLater(0.7),
  },
  {
    when: "although the profile that says so takes long, and the last one knew the switch as off",
    async place() {
      setAutoAccept(false);
      await wait(3);
      app.go("/orders");
      await wait(1);
      app.go("/menu");
      // The app has to know the switch as off here. A profile known as on would stand in after
      // PROFILE_MS, and the slow answer would not be waited for.
      expect(app.kitchen().profile).toMatchObject({ autoAcceptOrders: false });
      setAutoAccept(true);
      // The answer takes 5 seconds, longer than PROFILE_MS. The 2 seconds below and the 4 in the
      // test body make 6, enough for it to arrive.
      platform.control.fail({ path: "/merchant/profile", delayMs: 5000 });
      const orderNumber = place();
      await wait(2);
      return orderNumber;
    },
  },
  {
    when: "while the app is behind others",
    place() {
      app.setInFront(false);
      const orderNumber = place();
      app.setInFront(true);
      return orderNumber;
    },
  },
  {
    when: "without a connection, since the app's start",
    async place() {
      device.hasNetwork = false;
      await startAgain();
      const orderNumber = place();
      app.setNetwork(true);
      return orderNumber;
    },
  },
  {
    when: "out of a payment review",
    async place() {
      // An order in this status is passed over without being marked as answered, so it can still
      // become news when it is accepted.
      const order = platform.control.placeOrder({ status: "PENDING_RISK_REVIEW" });
      await wait(2);
      Object.assign(order, { status: "ACCEPTED" });
      // The status was written straight into the record, so the app is asked to read the list
      // again.
      void app.engine.operations.refresh();
      return order.orderNumber;
    },
  },
  {
    when: "while the profile can't be read",
    async place() {
      // The failed read leaves the order undecided. It is neither announced nor dropped, and a
      // later list asks for the profile again once the fault is gone.
      platform.control.fail({ path: "/merchant/profile", status: 503 });
      await startAgain();
      const orderNumber = place();
      await wait(4);
      expect(app.kitchen().newestAutoAccepted).toBeNull();
      platform.control.clearFaults();
      await wait(8);
      return orderNumber;
    },
  },
])("an order that the platform accepts $when is news", async (arrival) => {
  // An earlier order fills the kitchen first, so newestAutoAccepted has to name the later one and
  // not just any.
  place();
  await wait(2);
  const orderNumber = await arrival.place();
  await wait(4);
  expect(app.kitchen().newestAutoAccepted).toBe(orderNumber);
});

test.each<{ what: string; happens: () => unknown }>([
  {
    what: "an order that a colleague accepts while the switch is off",
    happens() {
      setAutoAccept(false);
      // Accepted at once, which by time alone looks like the platform. The profile, which says
      // off, rules that out.
      platform.control.act(place(), "accept");
    },
  },
  {
    what: "an order that a colleague accepts while the switch is on",
    // 1600 ms exceed the 1500 of PLATFORM_ACCEPT_MS, so a colleague must have done it, although
    // the switch is on.
    happens: () => placeAndAcceptLater(1.6),
  },
  {
    what: "what the first list after a start holds",
    happens() {
      app.kill();
      place();
      return startAgain();
    },
  },
  {
    what: "what another branch has",
    happens() {
      platform.control.placeOrder({ branchId: sampleBranches.millRoad });
      return app.prefs.getState().setSelectedBranchId(sampleBranches.millRoad);
    },
  },
  {
    what: "what a longer list brings",
    async happens() {
      await startAgain();
      // The list of the orders in work alone would have it from the first.
      platform.control.fail({ path: "status=", status: 503 });
      for (let count = 0; count < 200; count += 1) {
        platform.control.placeOrder({ status: "DELIVERED" });
      }
      // An hour old, it stands behind the 200 delivered orders. The longer list brings it at a
      // place beyond the room of the last one, so isNews is false.
      platform.control.placeOrder({ ageSeconds: 3600 });
      await wait(2);
      void app.engine.operations.loadMoreOrders();
      await wait(3);
      // Shows that the longer list did bring the order; without it the null below would prove
      // nothing.
      expect(app.kitchen().preparing).toHaveLength(1);
    },
  },
])("$what is no news", async ({ happens }) => {
  await happens();
  await wait(4);
  // An empty kitchen would have no news either, so orders must be there.
  expect(app.kitchen().orders.length).toBeGreaterThan(0);
  expect(app.kitchen().newestAutoAccepted).toBeNull();
});

/** Staff press "Start preparing", and go on. Answers how many tickets came out of the printer. */
async function start(orderNumber: string) {
  // Counted from here, so a ticket printed while the order arrived is left out.
  const before = device.printer.jobs;
  await wait(2);
  // Not awaited, since the fake clock moves only in the waits that follow.
  void app.engine.operations.startPreparing(orderNumber);
  await wait(1);
  // The step has to be over after a second, whether or not the ticket is out.
  expect(app.kitchen().busyOrder).toBeNull();
  await wait(4);
  expect(platform.control.order(orderNumber).status).toBe("PREPARING");
  return device.printer.jobs - before;
}

test.each<{ order: string; arrives: () => string | Promise<string>; tickets: number }>([
  { order: "that the platform accepted", arrives: place, tickets: 1 },
  {
    order: "that it announced as new, and accepted a moment later",
    arrives: () => placeAndAcceptLater(0.7),
    tickets: 1,
  },
  {
    order: "that it had accepted when their own accept was refused",
    async arrives() {
      const orderNumber = await placeAndAcceptLater(0.7, { isHeard: false });
      // The app still shows the order as new, so staff try to accept it. The refusal must not make
      // it count as theirs, or no ticket would come out.
      void app.engine.operations.acceptOrder(orderNumber);
      await wait(1);
      expect(app.toasts).toEqual([`Order ${orderNumber} is already accepted.`]);
      return orderNumber;
    },
    tickets: 1,
  },
  {
    order: "that a colleague accepted, though the list still has it as new",
    // The order is known from newSince, so isAutoAccepted doesn't take it for one that no list has
    // shown.
    arrives: () => placeAndAcceptLater(2, { isHeard: false }),
    tickets: 0,
  },
  {
    order: "that a colleague accepted just as this device came back",
    async arrives() {
      setAutoAccept(false);
      app.setInFront(false);
      const orderNumber = place();
      await wait(10);
      app.setInFront(true);
      // This device has known the order for half a second, but by the platform's times 10.5
      // seconds pass between placing and accepting. Measured here, it would wrongly count as
      // automatic.
      await wait(0.5);
      setAutoAccept(true);
      platform.control.act(orderNumber, "accept");
      return orderNumber;
    },
    tickets: 0,
  },
  {
    order: "that it accepted before the switch was turned off",
    async arrives() {
      const orderNumber = place();
      // Time for the app to list the order and decide while the switch is on; turning it off later
      // doesn't undo that.
      await wait(2);
      setAutoAccept(false);
      return orderNumber;
    },
    tickets: 1,
  },
  {
    order: "that it accepted before the app started",
    async arrives() {
      const orderNumber = place();
      // In the first list after a start the order is no news, yet it still counts as automatically
      // accepted and needs its ticket.
      await startAgain();
      return orderNumber;
    },
    tickets: 1,
  },
  {
    order: "that a colleague accepted before the switch was turned on",
    async arrives() {
      setAutoAccept(false);
      const orderNumber = place();
      await wait(2);
      platform.control.act(orderNumber, "accept");
      // On by the time the order is looked at, but the 2 seconds before the accept already speak
      // for a colleague.
      setAutoAccept(true);
      return orderNumber;
    },
    tickets: 0,
  },
  {
    order: "whose ticket this device printed before it started again",
    async arrives() {
      setAutoAccept(false);
      const orderNumber = place();
      await wait(2);
      void app.engine.operations.acceptOrder(orderNumber);
      await wait(2);
      expect(device.printer.jobs).toBe(1);
      setAutoAccept(true);
      // The new app never saw the order as new and finds the switch on, so it looks like the
      // platform's accept. A second ticket must still not come out.
      await startAgain();
      return orderNumber;
    },
    tickets: 0,
  },
])("staff start an order $order: tickets printed: $tickets", async ({ arrives, tickets }) => {
  expect(await start(await arrives())).toBe(tickets);
});

test("a printer that is switched off holds up no step, and staff hear of the ticket", async () => {
  // The printer doesn't answer at all, and start still demands a free busyOrder after one second
  // and the status PREPARING.
  device.printer.hangs = true;
  const orderNumber = place();
  expect(await start(orderNumber)).toBe(0);
  expect(app.toasts).toEqual(["Print failed. Check host, port, and network."]);
});
