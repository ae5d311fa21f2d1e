/*
 * Runs a whole kitchen app against a simulated platform and checks what staff see and what the
 * platform holds through lost events, failed reads, outages, pauses and changes of branch. Each
 * test starts with a new platform, a new device and an app that is signed in and settled. It then
 * changes the platform or sets faults, lets time pass with wait, and reads the kitchen's state.
 * The device outlives an app that is killed, so a second app on it finds what the first one
 * stored. The clock is fake, and the lengths of the waits are part of what a test claims.
 */
import type { MerchantProfile } from "@tamzo/api-client";
import { createPlatform } from "@/dev/platform/platform";
import { platformFetch } from "@/dev/platform/platform-fetch";
import { sampleBranches } from "@/dev/platform/sample/accounts";
import {
  createDevice,
  type Device,
  type KitchenApp,
  startKitchenApp,
} from "@/dev/test/kitchen-under-test";
import { takesOrders } from "@/lib/branch/takes-orders";
import { delay } from "@/lib/delay";

let platform: ReturnType<typeof createPlatform>;
let app: KitchenApp;
let device: Device;
/** When the orders were asked for, in milliseconds since the epoch. */
let orderReads: number[];

/** In steps, or answers would need longer than they do. */
async function wait(milliseconds: number) {
  // A step is 100 ms or a fiftieth of the whole, whichever is longer: 8000 ms go in steps of 160,
  // a minute in steps of 1200, and 250 ms in 100, 100 and 50.
  const step = Math.max(100, milliseconds / 50);
  for (let left = milliseconds; left > 0; left -= step) {
    await jest.advanceTimersByTimeAsync(Math.min(step, left));
  }
  // The platform is moved on once, after the whole wait. Tests that need it to move along the way
  // therefore wait several times in a row.
  platform.advance();
}

/** What the app of a colleague sends. */
async function closeAsColleague(pauseMinutes: number) {
  // The calls go past engine.operations, where a pause from this device begins, so the kitchen has
  // to find this one by reading. The profile is closed first, then the first branch, which also
  // gets the length of the pause.
  const { api, kitchen } = app;
  const profile = kitchen().profile as MerchantProfile;
  await api.updateMerchantProfile({ ...profile, storeOpen: false });
  const { id } = platform.control.restaurant().branches[0] as { id: number };
  await api.patchRestaurantBranchServiceState(id, { storeOpen: false, pauseMinutes });
}

const statusOf = (orderNumber: string) =>
  app.kitchen().orders.find((order) => order.orderNumber === orderNumber)?.status;

// One clock for all: the streams keep the timers that they first found.
beforeAll(() => jest.useFakeTimers({ now: Date.parse("2026-05-08T17:00:00Z") }));
afterAll(() => jest.useRealTimers());

beforeEach(async () => {
  platform = createPlatform({ sampleOrders: false });
  orderReads = [];
  const send = platformFetch(platform);
  device = createDevice((input, init) => {
    // The question mark limits this to reads of the list: an accept, whose path goes on with the
    // order's number, isn't counted.
    if (String(input).includes("/commerce/orders?")) orderReads.push(Date.now());
    return send(input, init);
  });
  app = startKitchenApp(device);
  await app.start();
  await app.signIn();
  await wait(3000);
});
// All tests share one clock, so the timers of an app left running would go on firing in the next
// test.
afterEach(() => app.kill());

test("an order that comes while the streams are down shows as soon as they are back", async () => {
  platform.control.dropStreams();
  await wait(100);
  // No stream is open to tell of this order, so the return of the streams has to bring it.
  const { orderNumber } = platform.control.placeOrder();
  await wait(2000);
  expect(statusOf(orderNumber)).toBe("PLACED");
});

test.each<[string, () => void]>([
  ["failed", () => platform.control.fail({ path: "/commerce/orders?", status: 500 })],
  ["was cut off", () => platform.control.fail({ path: "/commerce/orders?", cut: "half-way" })],
  [
    "met a token that could not be renewed",
    () => {
      // Both faults are needed: with an expired token alone, the app would renew it and the read
      // would succeed.
      platform.control.expireTokens();
      platform.control.fail({ path: "/token/refresh", status: 503 });
    },
  ],
])("an order whose read %s shows soon, though no other event comes", async (_case, arrange) => {
  arrange();
  const { orderNumber } = platform.control.placeOrder();
  await wait(1000);
  platform.control.clearFaults();
  expect(statusOf(orderNumber)).toBeUndefined();
  // The fault is gone, but nothing tells the app so. It has to ask again by itself within these
  // eight seconds, and the short wait after them leaves time for the answer.
  await wait(8000);
  await wait(100);
  expect(statusOf(orderNumber)).toBe("PLACED");
});

test("an action whose answer is cut off is done all the same", async () => {
  const { orderNumber } = platform.control.placeOrder();
  await app.engine.operations.refresh();
  // The accept takes effect on the platform and only its answer breaks off. Taken for an outage,
  // it would be stored and staff would be told that it was saved.
  platform.control.fail({ path: "/accept", cut: "half-way" });
  expect(await app.engine.operations.acceptOrder(orderNumber)).toBe(true);
  expect(app.toasts).toEqual([]);
  expect(device.storedActions()).toEqual([]);
});

test("an order has taken its portions once the platform has accepted it, by whomever", async () => {
  const place = () => platform.control.placeOrder().orderNumber;
  const [ours, theirs, stored] = [place(), place(), place()] as const;
  await app.engine.operations.refresh();
  const accepted = () => [...app.kitchen().accepted];
  await app.engine.operations.acceptOrder(ours);
  expect(accepted()).toEqual([ours]);
  platform.control.act(theirs, "accept");
  await wait(2000);
  expect(accepted()).toEqual([ours, theirs]);

  app.setNetwork(false);
  await app.engine.operations.acceptOrder(stored);
  expect(statusOf(stored)).toBe("ACCEPTED");
  // The order shows as accepted on this device, but the platform hasn't heard of it yet, so it
  // must not count among those that have taken their portions.
  expect(accepted()).toEqual([ours, theirs]);
  app.setNetwork(true);
  await wait(3000);
  expect(accepted()).toEqual([ours, theirs, stored]);
});

test("an order that comes while the orders are read for another one shows, too", async () => {
  await app.engine.operations.refresh();
  platform.control.placeOrder();
  await wait(200);
  // Only the next read is slow. It is asked for 50 ms before the second order is placed, so its
  // answer may lack that order, and a further read has to follow.
  platform.control.fail({ path: "/commerce/orders?", delayMs: 700, times: 1 });
  void app.engine.operations.refresh();
  await wait(50);
  const { orderNumber } = platform.control.placeOrder();
  await wait(2500);
  expect(statusOf(orderNumber)).toBe("PLACED");
});

test.each([100, 250])(
  "an order that comes %d ms after the second of two accepts shows at once",
  async (later) => {
    const [first, second] = [platform.control.placeOrder(), platform.control.placeOrder()];
    await wait(2000);
    // As on a real line.
    platform.control.fail({ delayMs: 100 });
    void app.engine.operations.acceptOrder(first.orderNumber);
    await wait(500);
    void app.engine.operations.acceptOrder(second.orderNumber);
    await wait(later);
    const { orderNumber } = platform.control.placeOrder();
    await wait(2000);
    // What placeOrder returns is the platform's own record, which changes as the order does, so
    // this reads what the platform holds and not what the app shows.
    expect([first.status, second.status]).toEqual(["ACCEPTED", "ACCEPTED"]);
    expect(statusOf(orderNumber)).toBe("PLACED");
  },
);

test("an order whose event got lost shows within half a minute, and a colleague's pause", async () => {
  platform.control.silenceStreams();
  const { orderNumber } = platform.control.placeOrder();
  // The order was placed while the streams said nothing, so its event is gone for good. A read
  // that no event asks for has to find it within four times 8 s and another half, 32.5 s in all.
  platform.control.silenceStreams(false);
  await closeAsColleague(60);
  for (let ticks = 0; ticks < 4; ticks += 1) await wait(8000);
  await wait(500);
  expect(statusOf(orderNumber)).toBe("PLACED");
  expect(app.kitchen().profile?.storeOpen).toBe(false);
});

test("a colleague's pause ends on this device when it ends", async () => {
  await closeAsColleague(60);
  // A new path starts a load, so going away and back makes the app read the pause at once.
  app.go("/orders/history");
  app.go("/orders");
  await wait(1000);
  // A precision of -4 allows a difference of less than 10,000 / 2 ms, so the end may be five
  // seconds off either way. That covers the second that has passed since the pause began.
  const inAnHour = expect.closeTo(Date.now() + 3_600_000, -4);
  expect(app.kitchen().pauseRecord).toEqual({ kind: "manual", resumeAt: inAnHour });
  app.go("/order/7");
  // The hour passes on another screen and minute by minute, so that the platform moves on sixty
  // times and can end the pause when it is due.
  for (let minutes = 0; minutes < 60; minutes += 1) await wait(60_000);
  await wait(61_000);
  expect(app.kitchen()).toMatchObject({ pauseRecord: null, profile: { storeOpen: true } });
});

test("a pause that a colleague lengthens, or ends for the day, is shown as it is now", async () => {
  await closeAsColleague(30);
  app.go("/orders/history");
  app.go("/orders");
  await wait(1000);
  await closeAsColleague(60);
  await wait(61_000);
  // The hour began about 61 s ago, so some 59 minutes are left, which is 3,540 s. Had the app kept
  // the first pause, the end would be half an hour too early.
  const inAnHour = expect.closeTo(Date.now() + 3_540_000, -4);
  expect(app.kitchen().pauseRecord?.resumeAt).toEqual(inAnHour);

  const { id } = platform.control.restaurant().branches[0] as { id: number };
  // Without a number of minutes the branch is closed with no end in sight: the store stays closed,
  // and the record with its time to resume has to go.
  await app.api.patchRestaurantBranchServiceState(id, { storeOpen: false });
  await wait(61_000);
  expect(app.kitchen()).toMatchObject({ pauseRecord: null, profile: { storeOpen: false } });
});

test("a branch takes orders when it is open itself, whatever its sister does", async () => {
  const [own, sister] = platform.control.restaurant().branches.map(({ id }) => Number(id));
  const open = (id: number | undefined, storeOpen: boolean) =>
    app.api.patchRestaurantBranchServiceState(Number(id), { storeOpen });
  const isOpen = () => takesOrders(app.kitchen().profile, app.kitchen().branch);
  const halfAMinute = async () => {
    for (let ticks = 0; ticks < 4; ticks += 1) await wait(8000);
    await wait(500);
  };
  await open(own, false);
  await halfAMinute();
  expect(isOpen()).toBe(false);

  await closeAsColleague(30);
  await halfAMinute();
  await open(sister, true);
  await halfAMinute();
  // The sister's opening has opened the profile, which stands for the whole restaurant. Whoever
  // asks the profile alone would take orders for a branch that is closed.
  expect(app.kitchen().profile?.storeOpen).toBe(true);
  expect(isOpen()).toBe(false);

  await closeAsColleague(30);
  await halfAMinute();
  // The app gets a list in which its own branch is still closed, just before that branch opens.
  // The news has to replace this recent copy within a second of the change of screen.
  await app.engine.operations.readBranches();
  await wait(600);
  await open(own, true);
  // Another screen reads the profile.
  app.go("/");
  await wait(1000);
  expect(isOpen()).toBe(true);
});

const comeToTheFront = async () => {
  app.setInFront(false);
  await wait(3000);
  app.setInFront(true);
};

const comeBackOnline = async () => {
  app.setNetwork(false);
  await wait(3000);
  app.setNetwork(true);
};

const failOnceAtTheFront = () => {
  // The first read after the return fails, so the list without the branch arrives only with a
  // later one. The return to the front must still count then.
  platform.control.fail({ path: "/restaurant/branches", status: 500, times: 1 });
  return comeToTheFront();
};

// The branch is left only where the lists go on lacking it after a return to the front. A single
// odd list doesn't suffice, nor do lists that begin to lack it in the middle of service, at least
// not within these forty seconds.
test.each([
  { comes: "in the middle of service", odd: 99, isLeft: false },
  { comes: "once, with the app to the front", odd: 1, begin: comeToTheFront, isLeft: false },
  { comes: "once, with the connection", odd: 1, begin: comeBackOnline, isLeft: false },
  { comes: "from then on", odd: 99, begin: comeToTheFront, isLeft: true },
  { comes: "from then on, after a failure", odd: 99, begin: failOnceAtTheFront, isLeft: true },
])("a list without the selected branch comes $comes: left=$isLeft", async (listing) => {
  const { send } = device;
  // Counts the lists that are still to come without the branch. Failed answers pass through
  // untouched and don't use one up.
  let { odd } = listing;
  device.send = async (input, init) => {
    const answer = await send(input, init);
    if (!String(input).endsWith("/restaurant/branches") || !answer.ok || odd === 0) return answer;
    odd -= 1;
    const branches = (await answer.json()) as { id: number }[];
    return Response.json(branches.filter(({ id }) => id !== sampleBranches.canalStreet));
  };
  await listing.begin?.();
  for (let ticks = 0; ticks < 5; ticks += 1) await wait(8000);
  // At least one list without the branch has to have been served, or the rows in which it isn't
  // left would prove nothing.
  expect(odd).toBeLessThan(listing.odd);
  const { canalStreet, millRoad } = sampleBranches;
  const { branchName, avgPrepMinutes } = app.kitchen();
  expect([app.prefs.getState().selectedBranchId, branchName, avgPrepMinutes]).toEqual(
    listing.isLeft ? [millRoad, "Mill Road", 15] : [canalStreet, "Canal Street", 25],
  );
});

test.each([
  { meanwhile: "all is well" },
  { meanwhile: "the streams are down", failing: "/stream" },
  { meanwhile: "one read keeps failing", failing: "/dispatch/jobs" },
])("a branch that gets a new record while $meanwhile is heard again", async ({ failing }) => {
  const renewed = 99;
  if (failing) platform.control.fail({ path: failing, status: 503 });
  platform.control.dropStreams();
  const [branch] = platform.control.restaurant().branches;
  // The platform's record is changed in place: the id becomes 99 while the name stays, and the
  // name is what leads the app to the new record.
  Object.assign(branch ?? {}, { id: renewed });
  // The search for a successor wants ten lists in a row, which is about five minutes' worth, so
  // six minutes leave some room.
  for (let minutes = 0; minutes < 6; minutes += 1) await wait(60_000);
  const { orderNumber } = platform.control.placeOrder({ branchId: renewed });
  await wait(9000);
  expect(statusOf(orderNumber)).toBe("PLACED");
  expect(app.prefs.getState().selectedBranchId).toBe(renewed);
  expect(app.kitchen()).toMatchObject({ branchName: "Canal Street", branch: { id: renewed } });
  expect(app.toasts).toEqual(["Canal Street is now the active kitchen on this device."]);
});

test("a kitchen that comes back while its branch has a new record stays with that branch", async () => {
  const { branches } = platform.control.restaurant();
  const [branch] = branches;
  await comeToTheFront();
  await wait(3000);
  // The selected branch now stands last, so an app that fell back on the first branch of the list
  // would end up in the wrong kitchen.
  branches.reverse();
  Object.assign(branch ?? {}, { id: 99 });
  await comeToTheFront();
  await wait(3000);
  expect(app.prefs.getState().selectedBranchId).toBe(99);
  expect(app.toasts).toEqual(["Canal Street is now the active kitchen on this device."]);
});

test("a branch that staff choose while the list lacks it goes by no other's name", async () => {
  const { branches } = platform.control.restaurant();
  // The list loses Mill Road before staff choose it. The app has to keep their choice and show no
  // name, rather than go on with that of Canal Street.
  branches.pop();
  await app.prefs.getState().setSelectedBranchId(sampleBranches.millRoad);
  await wait(3000);
  expect(app.prefs.getState().selectedBranchId).toBe(sampleBranches.millRoad);
  expect(app.kitchen()).toMatchObject({ branch: null, branchName: null, avgPrepMinutes: null });
});

test("an order in work stays, however many came after it", async () => {
  const { orderNumber } = platform.control.placeOrder({ status: "ACCEPTED", ageSeconds: 86_400 });
  // These come after an accepted order that is a day old. The app fetches 201 of the 211, so ten
  // finished orders are left out, and the oldest of all has to be there because it is still in
  // work.
  for (let count = 0; count < 210; count += 1) platform.control.placeOrder({ status: "DELIVERED" });
  await app.engine.operations.refresh();
  const isThere = { lacksLiveOrders: false, preparing: [{ orderNumber }] };
  expect(app.kitchen()).toMatchObject({ ...isThere, ordersFetched: 201, ordersTotal: 211 });

  // Now the read that asks by status fails. The order has to stay on the screen, without an error
  // for staff.
  platform.control.fail({ path: "status=", status: 500 });
  await wait(1000);
  await app.engine.operations.refresh();
  expect(app.kitchen()).toMatchObject({ ...isThere, errors: {} });

  app.kill();
  // With no connection, the second app can know the order only from what the first one left on the
  // device.
  device.hasNetwork = false;
  app = startKitchenApp(device);
  await app.start();
  await wait(1000);
  expect(statusOf(orderNumber)).toBe("ACCEPTED");
});

test("a courier's way shows, though the list of deliveries can't be read", async () => {
  const { orderNumber } = platform.control.placeOrder({
    status: "ACCEPTED",
    fulfillmentMode: "DELIVERY",
  });
  platform.control.moveCourier(orderNumber, "ACCEPTED");
  await wait(1000);
  // From here on the list of deliveries is closed to the app, so the courier's arrival has to
  // reach the order by another way.
  platform.control.fail({ path: "/dispatch/jobs", status: 500 });
  platform.control.moveCourier(orderNumber, "AT_PICKUP");
  await wait(9000);
  expect(app.kitchen().preparing).toMatchObject([{ deliveryTracking: { status: "AT_PICKUP" } }]);
});

test("an answer that the platform fails over goes back to staff while there is time", async () => {
  const [first, second] = [platform.control.placeOrder(), platform.control.placeOrder()];
  await app.engine.operations.refresh();
  platform.control.fail({ path: `${first.orderNumber}/accept`, status: 500 });
  // The second order's accept fails once, so a later try succeeds. The first one's fails until the
  // faults are cleared.
  platform.control.fail({ path: `${second.orderNumber}/accept`, status: 500, times: 1 });
  await app.engine.operations.acceptOrder(first.orderNumber);
  await app.engine.operations.acceptOrder(second.orderNumber);
  await wait(31_000);
  expect(platform.control.order(second.orderNumber).status).toBe("ACCEPTED");
  // After 31 s the first accept is still being tried, so its order must neither be back among the
  // new ones nor count as given back.
  expect(app.kitchen()).toMatchObject({ incoming: [], givenBack: [] });
  // Two more minutes end the patience with the first accept. Its order is new again and is named
  // in givenBack, so that it can ring once more.
  for (let count = 0; count < 4; count += 1) await wait(30_000);
  expect(app.kitchen()).toMatchObject({
    incoming: [{ orderNumber: first.orderNumber }],
    givenBack: [first.orderNumber],
  });
  platform.control.clearFaults();
  expect(await app.engine.operations.acceptOrder(first.orderNumber)).toBe(true);
  expect(app.kitchen()).toMatchObject({ incoming: [], givenBack: [] });
});

test("an accept that a proxy answers with its own page is kept until the platform has it", async () => {
  const { orderNumber } = platform.control.placeOrder();
  await app.engine.operations.refresh();
  const { send } = device;
  // The page comes with status 200, so the status alone would pass for success. What counts is
  // that the answer isn't one of the platform's.
  device.send = async () => new Response("<html><body>Welcome back</body></html>");
  await app.engine.operations.acceptOrder(orderNumber);
  // In these 150 s an accept that the platform itself keeps failing goes back to staff, as the
  // test above shows. This one has to stay stored.
  for (let count = 0; count < 5; count += 1) await wait(30_000);
  expect(device.storedActions()).toMatchObject([{ type: "accept", orderNumber }]);
  device.send = send;
  await wait(31_000);
  expect(platform.control.order(orderNumber).status).toBe("ACCEPTED");
  expect(app.toasts).toEqual([
    "Saved on this device. We will send it when you are back online.",
    "1 queued kitchen action synced.",
  ]);
});

test("accepts outlast a minute in which a gateway finds no way to the platform's orders", async () => {
  const [stored, pressed] = [platform.control.placeOrder(), platform.control.placeOrder()];
  await app.engine.operations.refresh();
  app.setNetwork(false);
  await app.engine.operations.acceptOrder(stored.orderNumber);
  const { send } = device;
  // Only the paths of orders are cut off, so the app still has a connection and a working
  // platform. A 404 from the gateway must not be taken for the platform's word that the order
  // doesn't exist.
  device.send = async (input, init) =>
    String(input).includes("/commerce/orders")
      ? new Response("404 page not found", { status: 404 })
      : send(input, init);
  app.setNetwork(true);
  await wait(3000);
  await app.engine.operations.acceptOrder(pressed.orderNumber);
  await wait(60_000);
  expect(device.storedActions()).toHaveLength(2);
  expect(app.kitchen()).toMatchObject({ incoming: [], givenBack: [] });

  device.send = send;
  await wait(31_000);
  const statuses = [stored, pressed].map(
    ({ orderNumber }) => platform.control.order(orderNumber).status,
  );
  expect(statuses).toEqual(["ACCEPTED", "ACCEPTED"]);
  const isSaved = "Saved on this device. We will send it when you are back online.";
  expect(app.toasts).toEqual([isSaved, isSaved, "2 queued kitchen actions synced."]);
});

test("an order that a colleague has answered goes when the platform says so", async () => {
  const { orderNumber } = platform.control.placeOrder();
  await app.engine.operations.refresh();
  // With the streams silent, the app isn't told of the refusal and still shows the order as new
  // when staff press accept.
  platform.control.silenceStreams();
  platform.control.act(orderNumber, "reject");
  expect(await app.engine.operations.acceptOrder(orderNumber)).toBe(false);
  await wait(1000);
  expect(app.toasts).toEqual([`Order ${orderNumber} is already declined.`]);
  expect(app.kitchen().incoming).toEqual([]);
});

// A quick list holds the next order back until it is there. A slow one does so for about five
// seconds only: with a list that takes 14 s, staff are free after 5.3 s.
test.each([
  { listTakes: 500, freeAfter: 700 },
  { listTakes: 14_000, freeAfter: 5300 },
])("one order at a time: while the list takes $listTakes ms, others wait", async (times) => {
  const [first, second] = [platform.control.placeOrder(), platform.control.placeOrder()];
  await app.engine.operations.refresh();
  platform.control.fail({ path: "/commerce/orders?", delayMs: times.listTakes });
  void app.engine.operations.acceptOrder(first.orderNumber);
  await wait(400);
  expect(statusOf(first.orderNumber)).toBe("ACCEPTED");
  expect(app.kitchen().busyOrder).toBe(first.orderNumber);
  // A press while another order is busy is turned down at once with false, and isn't kept for
  // later.
  expect(await app.engine.operations.acceptOrder(second.orderNumber)).toBe(false);
  // The 400 ms from above are taken off, so that the time runs from the press: 300 ms more in the
  // first row, 4900 in the second.
  await wait(times.freeAfter - 400);
  expect(app.kitchen().busyOrder).toBeNull();
  void app.engine.operations.acceptOrder(second.orderNumber);
  await wait(100);
  expect(platform.control.order(second.orderNumber).status).toBe("ACCEPTED");
  expect(app.toasts).toEqual([]);
});

test("an order that comes as staff go to another screen shows there", async () => {
  void app.engine.operations.refresh();
  await wait(20);
  const { orderNumber } = platform.control.placeOrder();
  await wait(20);
  // The change of screen starts a new load just after the order's event, while an earlier read may
  // still be on its way. The order must not get lost between the two.
  app.go("/");
  await wait(2000);
  expect(statusOf(orderNumber)).toBe("PLACED");
});

test("an order shows at once, also after somebody has set the device's clock back", async () => {
  // This moves the date but not the timers. A pause that is worked out from the difference of two
  // dates would last ten minutes longer.
  jest.setSystemTime(Date.now() - 600_000);
  const { orderNumber } = platform.control.placeOrder();
  await wait(100);
  await wait(1000);
  expect(statusOf(orderNumber)).toBe("PLACED");
});

test("streams that fall silent are noticed, also after the clock is set back", async () => {
  platform.control.silenceStreams();
  jest.setSystemTime(Date.now() - 600_000);
  const { orderNumber } = platform.control.placeOrder();
  // In 48 s the app has to see that nothing comes over the streams, although by the date the last
  // sign of life lies in the future.
  for (let ticks = 0; ticks < 6; ticks += 1) await wait(8000);
  expect(statusOf(orderNumber)).toBe("PLACED");
});

test.each(["/streams/seller-orders", "/streams/seller-board"])(
  "%s refuses every token: it is asked ever more rarely, and orders come",
  async (stream) => {
    const { send } = device;
    const asked: string[] = [];
    const countAsked = (path: string) => asked.filter((address) => address.endsWith(path)).length;
    device.send = async (input, init) => {
      asked.push(String(input));
      // An answer at once would leave the clock no moment to go on.
      await delay(10);
      return send(input, init);
    };
    orderReads = [];
    platform.control.fail({ path: stream, status: 401 });
    platform.control.dropStreams();
    await wait(10_000);
    // The first refusal is a reason to renew the token. The later ones are not, since the renewed
    // token was refused as well.
    expect(countAsked("/token/refresh")).toBe(1);
    expect(orderReads.length).toBeLessThan(4);
    const { orderNumber } = platform.control.placeOrder();
    await wait(9000);
    expect(statusOf(orderNumber)).toBe("PLACED");
    // That makes 69 s in all. The six pauses add up to 61 s, and the next one of 30 s ends only
    // after the count.
    await wait(50_000);
    // After 1, 2, 4, 8, 16 and 30 seconds, and with the new token.
    expect(countAsked(stream)).toBe(7);

    platform.control.clearFaults();
    // A return to the front opens both streams at once, without waiting for the rest of a long
    // pause.
    await comeToTheFront();
    await wait(500);
    expect(platform.control.openStreams()).toBe(2);
  },
);

test.each([
  {
    stream: "seller-orders",
    happen: (orderNumber: string) => platform.control.act(orderNumber, "preparing"),
    news: { status: "PREPARING" },
  },
  {
    stream: "seller-board",
    happen: (orderNumber: string) => platform.control.moveCourier(orderNumber, "AT_PICKUP"),
    news: { deliveryTracking: { status: "AT_PICKUP" } },
  },
])("$stream isn't answered while it opens: later it is, and tells news at once", async (row) => {
  const { orderNumber } = platform.control.placeOrder({
    status: "ACCEPTED",
    fulfillmentMode: "DELIVERY",
  });
  // The next opening hangs for an hour, and the one after it is answered. The app therefore has to
  // give up on the first and try again.
  platform.control.fail({ path: `/streams/${row.stream}`, delayMs: 3_600_000, times: 1 });
  platform.control.dropStreams();
  // Until between two polls, which would bring the news as well.
  await wait(39_000);
  expect(app.kitchen().preparing).toMatchObject([{ orderNumber }]);
  row.happen(orderNumber);
  await wait(1500);
  expect(app.kitchen().preparing).toMatchObject([row.news]);
});

/** From now on each stream tells something as it opens, and ends after a while. */
function cutStreamsAfter(milliseconds: number) {
  const { send } = device;
  // Tests set faults by replacing send on the shared device, so healing means putting the earlier
  // one back. The count covers both streams together.
  const gateway = { calls: 0, heal: () => Object.assign(device, { send }) };
  device.send = async (input, init) => {
    if (!String(input).includes("/streams/")) return send(input, init);
    gateway.calls += 1;
    const body = new ReadableStream({
      start(stream) {
        // One event reaches the app before the end, so a stream that has spoken isn't yet a stream
        // that works.
        stream.enqueue(new TextEncoder().encode('data: {"orderNumber":"7"}\n\n'));
        setTimeout(() => stream.close(), milliseconds);
      },
    });
    return new Response(body);
  };
  // The streams that are open now don't go through the new send. They have to end first, so that
  // the app opens them again.
  platform.control.dropStreams();
  return gateway;
}

test.each([
  // After 1, 2, 4, 8, 16, 30 and 30 seconds.
  { lasts: 10, calls: 7 },
  // After a second each time.
  { lasts: 20_000, calls: 5 },
])("streams that end after $lasts ms are opened $calls times in 96 s", async ({ lasts, calls }) => {
  const gateway = cutStreamsAfter(lasts);
  for (let ticks = 0; ticks < 12; ticks += 1) await wait(8000);
  // There are two streams. Those that last 10 ms open after pauses that add up to 91 s, and so
  // seven times. Those that last 20 s open at about 1, 22, 43, 64 and 85 s, and so five times.
  expect(gateway.calls).toBe(2 * calls);
});

test("while streams end at once, staff read of a delay without a break, and orders come", async () => {
  const gateway = cutStreamsAfter(10);
  // The delay may take a moment to show, so the first six seconds aren't held against the app.
  await wait(6000);
  const isDelayed = new Set<boolean>();
  const stop = app.engine.store.subscribe((kitchen) => isDelayed.add(kitchen.liveStreamDegraded));
  for (let ticks = 0; ticks < 4; ticks += 1) await wait(8000);
  const { orderNumber } = platform.control.placeOrder();
  await wait(9000);
  expect(statusOf(orderNumber)).toBe("PLACED");
  // The set collects the value at each change of the store. A single false, as when a stream opens
  // for an instant, would stand in it beside true.
  expect([...isDelayed]).toEqual([true]);
  stop();

  gateway.heal();
  for (let ticks = 0; ticks < 3; ticks += 1) await wait(8000);
  expect(app.kitchen().liveStreamDegraded).toBe(false);
});

test("a renewed token reads nothing anew, and orders are heard as before", async () => {
  orderReads = [];
  const { session } = app.kitchen();
  platform.control.expireTokens();
  // This read has nothing to do with orders. It meets the expired token and makes the app renew
  // it, which changes the session but must not start a load.
  await app.api.getRestaurantBrand();
  await wait(1000);
  expect(app.kitchen().session?.accessToken).not.toBe(session?.accessToken);
  expect(orderReads).toEqual([]);
  const { orderNumber } = platform.control.placeOrder();
  await wait(1000);
  expect(statusOf(orderNumber)).toBe("PLACED");
});

test("a branch read from before a pause doesn't undo it", async () => {
  // The next read of the branches takes a second, and the return to the front below starts it. The
  // pause comes after 900 ms, so an answer that knows nothing of it arrives just afterwards.
  platform.control.fail({ method: "GET", path: "/branches", delayMs: 1000, times: 1 });
  app.setInFront(false);
  app.setInFront(true);
  const isPaused: boolean[] = [];
  app.engine.store.subscribe((kitchen) => isPaused.push(kitchen.pauseRecord !== null));
  await wait(900);
  void app.engine.operations.persistOpen(false);
  for (let second = 0; second < 4; second += 1) await wait(1000);
  // Once the kitchen is paused, it must not show as open again. Had it never been paused, indexOf
  // would give -1 and the check would fail.
  expect(isPaused.lastIndexOf(false)).toBeLessThan(isPaused.indexOf(true));
  // The platform's own record has come: it doesn't count orders.
  expect(app.kitchen().pauseRecord).toEqual({ kind: "manual", resumeAt: expect.any(Number) });
  expect(app.kitchen()).toMatchObject({ openBusy: false, profile: { storeOpen: false } });
});

test("a burst of events costs two reads a second", async () => {
  orderReads = [];
  for (let count = 0; count < 100; count += 1) {
    platform.control.placeOrder();
    await wait(10);
  }
  await wait(1000);
  expect(app.kitchen().incoming).toHaveLength(100);
  // The hundred orders take about one second and the wait another, so two reads a second make four
  // at most.
  expect(orderReads.length).toBeLessThanOrEqual(4);
});

test("an order accepted without a connection stays accepted after a restart", async () => {
  const { orderNumber } = platform.control.placeOrder();
  await app.engine.operations.refresh();
  app.setNetwork(false);
  // The 45 minutes are stored along with the accept. The next app has to show them before it has a
  // connection, and send them once it has one.
  await app.engine.operations.acceptOrder(orderNumber, 45);
  app.kill();

  app = startKitchenApp(device);
  await app.start();
  await wait(1000);
  expect(app.kitchen()).toMatchObject({
    incoming: [],
    preparing: [{ orderNumber, status: "ACCEPTED", prepMinutes: 45 }],
  });
  app.setNetwork(true);
  await wait(3000);
  expect(platform.control.order(orderNumber)).toMatchObject({
    status: "ACCEPTED",
    prepMinutes: 45,
  });
  // The second app keeps toasts of its own, so the one that told staff of the saving isn't among
  // them.
  expect(app.toasts).toEqual(["1 queued kitchen action synced."]);
});

test("an accept that the platform's list has yet to show outlives a restart", async () => {
  const { orderNumber } = platform.control.placeOrder();
  await app.engine.operations.refresh();
  // The app is told of the accept without a call to acceptOrder, so the platform's list goes on
  // saying that the order is new. The refresh below must not overwrite what the app was told.
  app.engine.operations.noteOrder(orderNumber, { status: "ACCEPTED" });
  await wait(1000);
  await app.engine.operations.refresh();
  app.kill();

  // Without a connection the platform's list can't come in, so ACCEPTED has to be what the device
  // stored.
  device.hasNetwork = false;
  app = startKitchenApp(device);
  await app.start();
  await wait(1000);
  expect(statusOf(orderNumber)).toBe("ACCEPTED");
});

test("offline, an answer is stored soon, though the connection swallows its call", async () => {
  const { orderNumber } = platform.control.placeOrder();
  await app.engine.operations.refresh();
  // Calls neither arrive nor fail for a minute. Once the app knows that it is offline, it must not
  // keep staff waiting that long before it stores an answer.
  platform.control.fail({ cut: "before", delayMs: 60_000 });
  void app.network.getState().retry();
  await wait(10_000);
  expect(app.network.getState().phase).toBe("offline");
  void app.engine.operations.acceptOrder(orderNumber);
  await wait(5000);
  expect(app.toasts).toEqual(["Saved on this device. We will send it when you are back online."]);
  expect(app.kitchen()).toMatchObject({ busyOrder: null, incoming: [] });
});

test("an accept that arrived is not told as saved when an outage delays its ticket", async () => {
  const { orderNumber } = platform.control.placeOrder();
  await app.engine.operations.refresh();
  device.setPrinter("192.168.1.50");
  // The accept gets through at once and only its ticket is late. The connection goes in between,
  // and an app that treated both as one step would say that the accept was saved for later.
  platform.control.fail({ path: "/kitchen-ticket", delayMs: 8000 });
  void app.engine.operations.acceptOrder(orderNumber);
  await wait(500);
  app.setNetwork(false);
  for (let second = 0; second < 10; second += 1) await wait(1000);
  expect(app.toasts).toEqual([]);
  // The ticket still gets printed, and once only.
  expect(device.printer.jobs).toBe(1);
  expect(statusOf(orderNumber)).toBe("ACCEPTED");
});

test("a printer that takes one ticket at a time prints those of orders accepted at once", async () => {
  device.setPrinter("192.168.1.50");
  const orders = [1, 2, 3].map(() => platform.control.placeOrder());
  await app.engine.operations.refresh();
  for (const { orderNumber } of orders) {
    void app.engine.operations.acceptOrder(orderNumber);
    // The orders follow each other faster than tickets may be printed, so the app has to line the
    // tickets up. Two at once would end in a failed print, and so in a toast.
    await wait(500);
  }
  await wait(4000);
  expect(app.toasts).toEqual([]);
  expect(device.printer.jobs).toBe(3);
});

test("the next order needn't wait for a printer that is off, or for a ticket that is late", async () => {
  const orders = [1, 2, 3].map(() => platform.control.placeOrder());
  await app.engine.operations.refresh();
  device.setPrinter("192.168.1.50");
  device.printer.hangs = true;
  // The ticket takes 5 s and the printer never answers, yet 700 ms after each press the next order
  // has to be free to accept.
  platform.control.fail({ path: "/kitchen-ticket", delayMs: 5000 });
  for (const { orderNumber } of orders) {
    void app.engine.operations.acceptOrder(orderNumber);
    await wait(700);
    expect(app.kitchen().busyOrder).toBeNull();
  }
  expect(orders.map(({ status }) => status)).toEqual(["ACCEPTED", "ACCEPTED", "ACCEPTED"]);
  await wait(20_000);
  // Each ticket that failed is told of once, long after its order was done.
  expect(app.toasts).toEqual(orders.map(() => "Print failed. Check host, port, and network."));
});

test.each<{ what: string; begin: (orderNumber: string) => unknown }>([
  {
    what: "an accept",
    begin(orderNumber) {
      platform.control.fail({ path: "/accept", delayMs: 3000, status: 409 });
      void app.engine.operations.acceptOrder(orderNumber);
    },
  },
  {
    what: "a ticket",
    begin(orderNumber) {
      device.setPrinter("192.168.1.50");
      device.printer.hangs = true;
      void app.engine.operations.acceptOrder(orderNumber);
    },
  },
  {
    what: "an accept that was stored for later",
    async begin(orderNumber) {
      app.setNetwork(false);
      await app.engine.operations.acceptOrder(orderNumber);
      // The toast about the saving was for the staff who pressed. It is cleared, so that the check
      // at the end sees only what comes later.
      app.toasts.length = 0;
      platform.control.fail({ path: "/accept", delayMs: 3000 });
      app.setNetwork(true);
      // The stored accept is on its way now and takes 3 s, so its answer arrives when the other
      // restaurant has already signed in.
      await wait(1500);
    },
  },
])("staff of another restaurant hear nothing of what became of $what", async ({ begin }) => {
  const { orderNumber } = platform.control.placeOrder();
  await app.engine.operations.refresh();
  await begin(orderNumber);
  await wait(500);
  // What was begun for the first restaurant is still unsettled here. Its outcome must not reach
  // the next staff on the same device.
  await app.sessions.getState().clearSession();
  await app.signIn("neighbour");
  await wait(10_000);
  expect(app.toasts).toEqual(["Signal Street is now the active kitchen on this device."]);
});

test("an outage leaves the orders as they are, with what no snapshot holds", async () => {
  const { orderNumber } = platform.control.placeOrder();
  await app.engine.operations.refresh();
  const { orders } = app.kitchen();
  app.setNetwork(false);
  await wait(1000);
  expect(app.network.getState().phase).toBe("offline");
  expect(statusOf(orderNumber)).toBe("PLACED");
  // The very same array has to be there, not an equal one: orders read back from a snapshot would
  // be a new array and might lack fields.
  expect(app.kitchen().orders).toBe(orders);
});

test("a kitchen at rest doesn't store the same queue again and again", async () => {
  const storedQueues = () => [...device.plain].filter(([key]) => key.includes("_queue:"));
  platform.control.placeOrder();
  await wait(70_000);
  const atRest = storedQueues();
  const reads = orderReads.length;
  await wait(70_000);
  // Without this, an app that had stopped reading would pass too. The orders are read again, and
  // still what is stored stays the same.
  expect(orderReads.length).toBeGreaterThan(reads);
  expect(storedQueues()).toEqual(atRest);

  const { orderNumber } = platform.control.placeOrder();
  await wait(2000);
  expect(JSON.stringify(storedQueues())).toContain(orderNumber);
});
