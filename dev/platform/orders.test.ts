/*
 * Drives orders through the platform by calls of a signed-in seller and by the control, which
 * plays the customer and the courier. The clock is moved on by wind, in seconds, so deadlines can
 * be tested to the second. Each test builds its own platform, so orders don't carry over from one
 * to the next, and the expected times follow from a start at 18:00 UTC.
 */
import { listen, platformUnderTest } from "./test-kit.ts";

const orders = "/api/v1/commerce/orders";

test("an order goes from arrival to the customer's door, and both streams tell it", async () => {
  // The clock is wound on by 41 minutes in all, so the token gets two hours.
  const { platform, send, signIn, wind } = platformUnderTest({ accessTokenSeconds: 7200 });
  const { accessToken, as } = await signIn();
  const queue = await listen(send, "/api/v1/commerce/streams/seller-orders", accessToken);
  const board = await listen(send, "/api/v1/dispatch/streams/seller-board", accessToken);

  const placed = platform.control.placeOrder({
    fulfillmentMode: "DELIVERY",
    courierChance: "found",
  });
  const { json: page } = await as("GET", `${orders}?scope=seller&status=PLACED&page=0&size=200`);
  expect(page).toMatchObject({ total: 1, items: [{ orderNumber: placed.orderNumber }] });
  // The wish about the courier steers the simulation and must not show in what the app is sent.
  expect(page.items[0]).not.toHaveProperty("courierChance");

  const order = `${orders}/${placed.orderNumber}`;
  expect(await as("POST", `${order}/preparing`)).toMatchObject({ status: 409 });
  // 18:00 plus 25 minutes gives 18:25 as the time when the food is ready.
  expect(await as("POST", `${order}/accept`, { prepEtaMinutes: 25 })).toMatchObject({
    json: { status: "ACCEPTED", prepMinutes: 25, prepEtaAt: "2026-05-08T18:25:00.000Z" },
  });
  expect(await as("POST", `${order}/accept`, { prepEtaMinutes: 25 })).toEqual({
    status: 409,
    json: { status: 409, message: `Order ${placed.orderNumber} is already accepted.` },
  });
  await as("POST", `${order}/preparing`);
  wind(20 * 60);
  expect((await as("GET", order)).json.deliveryTracking.status).toBe("AT_PICKUP");

  // A delivery is handed to a courier, so the step for customers who collect is refused, and the
  // order stays open to the right one.
  expect(await as("POST", `${order}/ready-for-pickup`)).toMatchObject({ status: 409 });
  await as("POST", `${order}/ready-for-dispatch`);
  wind(60);
  expect((await as("GET", order)).json.status).toBe("OUT_FOR_DELIVERY");
  wind(20 * 60);
  expect((await as("GET", order)).json.status).toBe("DELIVERED");

  await queue.settled();
  // Picks the field's values out of the raw stream in the order they were sent, so a repeated or
  // missing event would show.
  const told = (text: string, field: string) =>
    [...text.matchAll(new RegExp(`"${field}":"([A-Z_]+)"`, "g"))].map((match) => match[1]);
  expect(told(queue.text, "status")).toEqual([
    "PLACED",
    "ACCEPTED",
    "PREPARING",
    "READY_FOR_DISPATCH",
    "OUT_FOR_DELIVERY",
    "DELIVERED",
  ]);
  expect(told(board.text, "status").slice(-4)).toEqual([
    "PICKED_UP",
    "IN_TRANSIT",
    "AT_DROPOFF",
    "DELIVERED",
  ]);
  expect(queue.text).toMatch(/^event: connected\ndata: \{.*\}\n\n/);
  expect(queue.text).toContain("event: heartbeat\n");
});

test("a pre-order is cooked for the time that it is wanted", async () => {
  const { platform, signIn } = platformUnderTest();
  const { as } = await signIn();
  const requestedFor = "2026-05-08T20:00:00.000Z";
  const { orderNumber } = platform.control.placeOrder({ requestedFor });
  // 20:00 less 20 minutes of cooking makes 19:40 the start, though the order is accepted long
  // before.
  const { json } = await as("POST", `${orders}/${orderNumber}/accept`, { prepEtaMinutes: 20 });
  expect(json).toMatchObject({ prepStartsAt: "2026-05-08T19:40:00.000Z", prepEtaAt: requestedFor });
});

test("a customer collects with the code that only they know", async () => {
  const { platform, signIn } = platformUnderTest();
  const { as } = await signIn("staff");
  const placed = platform.control.placeOrder({ fulfillmentMode: "PICKUP" });
  const order = `${orders}/${placed.orderNumber}`;
  await as("POST", `${order}/accept`, { prepEtaMinutes: 15 });
  await as("POST", `${order}/preparing`);
  const { json: ready } = await as("POST", `${order}/ready-for-pickup`);
  expect(ready).not.toHaveProperty("pickupCode");

  // A wrong code leaves the order as it was, for the right one still completes it below.
  expect(await as("POST", `${order}/verify-pickup`, { pickupCode: "0" })).toMatchObject({
    status: 422,
  });
  // The seller's answer leaves the code out, so it is read from the control, as the customer would
  // know it.
  const { pickupCode } = platform.control.order(placed.orderNumber);
  expect(await as("POST", `${order}/verify-pickup`, { pickupCode })).toMatchObject({
    json: { status: "COMPLETED" },
  });
});

test.each([
  { status: "PLACED", minutes: 5, reason: "The restaurant did not answer in time." },
  { status: "PENDING_RISK_REVIEW", minutes: 15, reason: "The payment was not approved." },
] as const)(
  "an order stays $status for $minutes minutes at most",
  ({ status, minutes, reason }) => {
    const { platform, wind } = platformUnderTest();
    // The order begins ten seconds short of its limit: 5 minutes give an age of 290 seconds, still
    // open at 299 and cancelled at 300.
    const ageSeconds = minutes * 60 - 10;
    const { orderNumber } = platform.control.placeOrder({ status, ageSeconds });
    wind(9);
    expect(platform.control.order(orderNumber).status).toBe(status);
    wind(1);
    expect(platform.control.order(orderNumber)).toMatchObject({ status: "CANCELLED", reason });
  },
);

test("customers order what their branch has, at its price", () => {
  const { platform } = platformUnderTest();
  const { menu, branches } = platform.control.restaurant();
  const [here, there] = branches.map(({ id }) => id);
  const [dish, ...others] = menu.items;
  for (const { id } of others) menu.overrides.set(`${here}:${id}`, { availableOverride: false });
  menu.overrides.set(`${here}:${dish?.id}`, { pricePenceOverride: 10_000 });
  // Eight orders for each call, since the platform picks the dishes itself and a single order
  // could miss one that should not be there.
  const linesAt = (branchId?: number) =>
    Array.from({ length: 8 }, () => platform.control.placeOrder({ branchId }).lines).flat();

  for (const line of linesAt(here)) {
    expect(line.sku).toBe(dish?.sku);
    expect(line.unitPrice).toBeGreaterThanOrEqual(10_000);
  }
  // The other branch still sells more than one dish, so the overrides did not reach it.
  expect(new Set(linesAt(there).map(({ sku }) => sku)).size).toBeGreaterThan(1);
});

test("a courier can be moved only where one could be", () => {
  const { control } = platformUnderTest().platform;
  const waiting = control.placeOrder({ fulfillmentMode: "DELIVERY" }).orderNumber;
  expect(() => control.moveCourier(waiting, "AT_PICKUP")).toThrow("still waiting to be accepted");
  const collected = control.placeOrder({ fulfillmentMode: "PICKUP" }).orderNumber;
  control.act(collected, "accept");
  expect(() => control.moveCourier(collected, "AT_PICKUP")).toThrow("the customer collects");

  control.act(waiting, "accept");
  control.moveCourier(waiting, "NO_COURIER");
  // A failed search can still end with a courier, but once there is one, the order can't go back
  // to having none.
  control.moveCourier(waiting, "AT_PICKUP");
  expect(() => control.moveCourier(waiting, "NO_COURIER")).toThrow("already has its courier");
});

test("a delivery that no courier takes can be offered again", async () => {
  const { platform, signIn, wind } = platformUnderTest();
  const { as } = await signIn();
  const wishes = { fulfillmentMode: "DELIVERY", courierChance: "nobody" } as const;
  const { orderNumber } = platform.control.placeOrder(wishes);
  platform.control.act(orderNumber, "accept");
  wind(120);
  const jobs = `/api/v1/dispatch/jobs?orderNumber=${orderNumber}&scope=seller&page=0&size=5`;
  const [job] = (await as("GET", jobs)).json.items;
  expect(job.status).toBe("NO_COURIER");

  const reoffer = `/api/v1/dispatch/jobs/${job.jobNumber}/reoffer`;
  expect(await as("POST", reoffer)).toMatchObject({ status: 200 });
  // The first call put the job back on offer, so a second finds nothing to offer again.
  expect(await as("POST", reoffer)).toMatchObject({ status: 409 });
  wind(60);
  expect((await as("GET", jobs)).json.items[0].status).toBe("ACCEPTED");
});

test("an evening wound forward in one go looks as if it had been lived through", async () => {
  const evening = () => {
    const { platform, wind } = platformUnderTest({ newOrderEverySeconds: 48 });
    platform.control.restaurant().profile.autoAcceptOrders = true;
    wind(4 * 3600);
    return platform.control.restaurant().orders;
  };
  const played = evening();
  // Four hours at about one order per 48 seconds are 14,400 / 48 = 300 orders; 250 leaves a
  // margin.
  expect(played.length).toBeGreaterThan(250);
  // Had the orders been stamped with the time at the end of the jump, they would share one time.
  expect(new Set(played.map(({ createdAt }) => createdAt)).size).toBe(played.length);
  expect(played.every(({ prepStartsAt, createdAt }) => prepStartsAt === createdAt)).toBe(true);
  // A fresh platform gives the same evening again, so whatever is drawn by chance must be
  // repeatable.
  expect(evening()).toEqual(played);
});
