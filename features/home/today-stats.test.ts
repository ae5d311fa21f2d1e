/*
 * Checks how todayStats works out the day's figures, from the platform's daily rows if they serve
 * and from the orders if not.
 */
import type { DailySales } from "@tamzo/api-client";
import { exampleOrder } from "@/dev/test/example-order";
import { useMarketSnapshot } from "@/lib/branch/market";
import type { KitchenState } from "@/lib/kitchen";
import { todayStats } from "./today-stats";

/**
 * Noon in UTC, 13:00 in London, so both agree that it is the 8th.
 */
const now = Date.parse("2026-05-08T12:00:00Z");
const today = (orderCount: number, totalSales: number, currency = "GBP") => ({
  day: "2026-05-08",
  currency,
  orderCount,
  totalSales,
});
const yesterday = (orderCount: number) => ({ ...today(orderCount, 1000), day: "2026-05-07" });

/**
 * Null sales stand for a dashboard that wasn't read. The kitchen is spread last, so a test can
 * override any default.
 */
function stats(sales: DailySales[] | null, kitchen: Partial<KitchenState> = {}, currency = "GBP") {
  const dashboard = sales && { currency, dailySalesSummary: sales };
  const read = { dashboard, orders: [], loading: false, errors: {}, online: true };
  return todayStats({ ...read, ...kitchen }, now);
}

// The timezone decides which day an order falls on.
beforeEach(() => useMarketSnapshot.setState({ timezone: "Europe/London" }));

test.each([
  { today: 5, yesterday: 4, delta: 25 },
  { today: 1, yesterday: 8, delta: -87 },
  { today: 3, yesterday: 0, delta: undefined },
])("$today orders after $yesterday: $delta per cent", ({ delta, ...counts }) => {
  // 5 after 4 is one more on 4, so 25 per cent. 1 after 8 is -87.5, expected as -87. After 0 there
  // is nothing to divide by.
  expect(stats([today(counts.today, 100), yesterday(counts.yesterday)])).toMatchObject({
    ordersToday: counts.today,
    delta,
  });
});

test("rows of the restaurant's currency add up, those of others don't count", () => {
  // The second row counts in spite of its case and spaces: 2 + 1 orders and 1500 + 700.
  const rows = [today(2, 1500), today(1, 700, " gbp "), today(9, 9900, "EUR")];
  expect(stats(rows)).toMatchObject({ ordersToday: 3, revenue: 2200, currency: "GBP" });
});

test("where no currency is the main one, two of them give no sum", () => {
  const orders = [exampleOrder({ status: "DELIVERED", createdAt: "2026-05-08T09:00:00Z" })];
  const rows = [today(2, 1500), today(9, 9900, "EUR")];
  // The 1 comes from the order, not from the rows' 2 and 9. toEqual passes over undefined fields,
  // so revenue and currency must be undefined or absent.
  expect(stats(rows, { orders }, "")).toEqual({ ordersToday: 1 });
});

test("without the platform's figures the orders are counted, once they are read", () => {
  const orders = [
    exampleOrder({ status: "DELIVERED", createdAt: "2026-05-08T09:00:00Z" }),
    // In London it was already the 8th.
    exampleOrder({ status: "COMPLETED", createdAt: "2026-05-07T23:30:00Z" }),
    exampleOrder({ status: "DELIVERED", createdAt: "2026-05-07T12:00:00Z" }),
  ];
  // The order of 23:30 UTC was placed at 00:30 in London and counts; the one from noon on the 7th
  // doesn't.
  expect(stats(null, { orders }).ordersToday).toBe(2);
  expect(stats(null, { orders, loading: true }).ordersToday).toBeUndefined();
  expect(stats(null, { orders, errors: { orders: "No answer" } }).ordersToday).toBeUndefined();
});

test("a start without a connection knows of no orders, rather than of none", () => {
  expect(stats(null, { online: false }).ordersToday).toBeUndefined();
  // Saved orders are enough to count from, even offline.
  const saved = [exampleOrder({ status: "DELIVERED", createdAt: "2026-05-08T09:00:00Z" })];
  expect(stats(null, { online: false, orders: saved }).ordersToday).toBe(1);
});
