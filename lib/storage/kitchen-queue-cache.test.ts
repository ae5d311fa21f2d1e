/*
 * Writes kitchen queues to the storage and reads them back, to check what is kept of an order,
 * which key it lies under and what becomes of damaged texts. The storage is emptied before each
 * test, but the texts remembered for order objects live on in the module, tied to those very
 * objects.
 */
import AsyncStorage from "@react-native-async-storage/async-storage";
import type { AuthSession } from "@tamzo/api-client";
import { exampleOrder } from "@/dev/test/example-order";
import {
  clearKitchenQueueCache,
  readKitchenQueueCache,
  writeKitchenQueueCache,
} from "./kitchen-queue-cache";

const ana: AuthSession = { accessToken: "a", tenantId: "t1", role: "RESTAURANT_STAFF", userId: 42 };
/**
 * The tenant is the same, so only the user tells the two accounts apart.
 */
const ben: AuthSession = { ...ana, userId: 43 };
const BRANCH = 12;

beforeEach(() => AsyncStorage.clear());

test("the stored queue keeps what the kitchen cooks by, and nobody's address", async () => {
  const order = exampleOrder({ pickupCode: "4711", metadata: { buyerPhone: "+44 20 7946 0018" } });
  await writeKitchenQueueCache(ana, BRANCH, [order], 1);
  expect(await AsyncStorage.getAllKeys()).toEqual(["tamzo_restaurant_queue:v1:dk0ppd:12"]);

  // These four are taken out because they must not come back; the rest has to return unchanged.
  const { buyerPhone, deliveryAddressLine, pickupCode, metadata, ...kept } = order;
  // A renewed token must still find the queue, as the key is made from the tenant and the
  // principal.
  const renewed = { ...ana, accessToken: "b" };
  expect(await readKitchenQueueCache(renewed, BRANCH)).toEqual({
    savedAt: expect.any(Number),
    orders: [kept],
    total: 1,
  });
});

test("a long queue is cut at 200 orders and still tells its length", async () => {
  const orders = Array.from({ length: 250 }, (_, i) => exampleOrder({ orderNumber: `TZ-${i}` }));
  // The larger of 250 orders and the stated 310 is stored as the total, though only 200 orders are
  // kept.
  await writeKitchenQueueCache(ana, null, orders, 310);
  const snapshot = await readKitchenQueueCache(ana, null);
  expect(snapshot?.orders).toHaveLength(200);
  expect(snapshot?.total).toBe(310);
});

test("storing the queue anew turns only the changed order into text", async () => {
  const first = exampleOrder({ orderNumber: "TZ-1" });
  const second = exampleOrder({ orderNumber: "TZ-2" });
  // This write must come before the spy: it makes and remembers the texts of both orders.
  // Afterwards the same first object is found again, while the spread makes a new second one that
  // needs a new text.
  await writeKitchenQueueCache(ana, BRANCH, [first, second], 2);
  const toText = jest.spyOn(JSON, "stringify");
  await writeKitchenQueueCache(ana, BRANCH, [first, { ...second, status: "ACCEPTED" }], 2);
  const texts = toText.mock.results.map(({ value }) => String(value)).join();
  toText.mockRestore();
  expect(texts).toContain("TZ-2");
  expect(texts).not.toContain("TZ-1");
  const snapshot = await readKitchenQueueCache(ana, BRANCH);
  expect(snapshot?.orders[1]?.status).toBe("ACCEPTED");
});

test("signing out takes an account's queues of every branch, and no other's", async () => {
  for (const [session, branch] of [
    [ana, BRANCH],
    [ana, null],
    [ben, BRANCH],
  ] as const) {
    await writeKitchenQueueCache(session, branch, [exampleOrder()], 1);
  }
  // No branch is named, so everything under the account's prefix goes; null would remove only the
  // key that ends in "all".
  await clearKitchenQueueCache(ana);
  expect(await readKitchenQueueCache(ana, BRANCH)).toBeNull();
  expect(await readKitchenQueueCache(ana, null)).toBeNull();
  expect(await readKitchenQueueCache(ben, BRANCH)).not.toBeNull();
});

// A text that can't be parsed or has no numeric savedAt gives null. Otherwise entries whose order
// number isn't a text are dropped, and the total is at least the number left, hence 1 for a stored
// 0.
test.each([
  ["a cut-off text", '{"savedAt":17,"orders":[{"orderNu', null],
  ["another version", '{"savedAt":"today","orders":[]}', null],
  [
    "orders without a number",
    '{"savedAt":17,"orders":[{"status":"PLACED"},7,{"orderNumber":"TZ-1"}],"total":0}',
    { savedAt: 17, orders: [{ orderNumber: "TZ-1" }], total: 1 },
  ],
  [
    "an order of another shape",
    '{"savedAt":17,"orders":[{"orderNumber":"TZ-1","status":{},"lines":[{"title":{}},7]}]}',
    { savedAt: 17, orders: [{ orderNumber: "TZ-1", lines: [{}] }], total: 1 },
  ],
])("%s in the storage does no harm", async (_, text, expected) => {
  // An empty queue is stored just to learn the key, whose content is then replaced.
  await writeKitchenQueueCache(ana, BRANCH, [], 0);
  const [key = ""] = await AsyncStorage.getAllKeys();
  await AsyncStorage.setItem(key, text);
  expect(await readKitchenQueueCache(ana, BRANCH)).toEqual(expected);
});
