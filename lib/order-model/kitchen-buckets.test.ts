/*
 * Checks how orders are sorted into the kitchen's queues and how a day's finished sales are
 * counted. The sorting depends on the status alone, while the counting also needs the market's
 * time zone and a fixed clock.
 */
import { exampleOrder } from "@/dev/test/example-order";
import { activeKitchenCount, completedTodayCount, ordersInQueue } from "./kitchen-buckets";

// Auckland is thirteen hours ahead of UTC in December, so its day turns at 11:00Z. With the clock
// at 12:00Z it is already the 23rd there: 11:30Z falls on the same day, 10:30Z on the 22nd.
jest.mock("@/lib/branch/market", () => ({
  getMarketSnapshot: () => ({ locale: "en", timezone: "Pacific/Auckland" }),
}));

test("each order lies in one queue, in the order of the list", () => {
  const orders = [
    "preparing",
    "PLACED",
    "ACCEPTED",
    "READY_FOR_COLLECTION",
    "CONFIRMED",
    "READY",
  ].map((status) => exampleOrder({ status }));
  const statuses = (key: Parameters<typeof ordersInQueue>[1]) =>
    ordersInQueue(orders, key).map((order) => order.status);
  expect(statuses("new")).toEqual(["PLACED"]);
  expect(statuses("preparing")).toEqual(["preparing", "ACCEPTED"]);
  expect(statuses("ready")).toEqual(["READY_FOR_COLLECTION"]);
  // Both have a rank in the kitchen's progress but no entry in the queue table, so they land here
  // and are left out of the four active orders.
  expect(statuses("history")).toEqual(["CONFIRMED", "READY"]);
  expect(activeKitchenCount(orders)).toBe(4);
});

test.each([
  { status: "DELIVERED", createdAt: "2026-12-22T11:30:00Z", counts: 1, why: "today in the market" },
  { status: "DELIVERED", createdAt: "2026-12-22T10:30:00Z", counts: 0, why: "yesterday there" },
  { status: "CANCELLED", createdAt: "2026-12-22T11:30:00Z", counts: 0, why: "no sale" },
  { status: "COMPLETED", createdAt: undefined, counts: 1, why: "no time known" },
  { status: "COMPLETED", createdAt: "soon", counts: 0, why: "no date" },
])("$status of $createdAt counts $counts: $why", ({ status, createdAt, counts }) => {
  jest.useFakeTimers({ now: new Date("2026-12-22T12:00:00Z") });
  expect(completedTodayCount([exampleOrder({ status, createdAt })])).toBe(counts);
  jest.useRealTimers();
});
