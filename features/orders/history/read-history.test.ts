/*
 * Checks what readHistory keeps from the two answers of the API, which are mocked here. The cases
 * cover the limits of the period, a dashboard that fails, a day too many in the server's sales,
 * and a device clock that is wrong.
 */
import type { RestaurantOrder } from "@tamzo/api-client";
import { exampleOrder } from "@/dev/test/example-order";
import { api } from "@/lib/api";
import { addDays, dayKey } from "@/lib/order-model";
import { noteServerDate } from "@/lib/server-clock";
import { historySummary } from "./history-summary";
import { readHistory } from "./read-history";

const now = new Date();
const daysAgo = (days: number) => addDays(now, -days);

function answerWith(items: RestaurantOrder[]) {
  jest.spyOn(api, "listOrdersPage").mockResolvedValue({ items, total: 9, page: 0, size: 200 });
}

// Also gives back the real Date.now, which the last test replaces.
afterEach(() => jest.restoreAllMocks());

test("only closed orders of the period are listed, and all count as shown", async () => {
  const createdAt = (days: number) => daysAgo(days).toISOString();
  // The seven days reach back to six days ago, as 1 - 7 = -6, so C is in and D is out. B is not
  // closed yet, and E has no time, which parses to NaN and fails both comparisons.
  answerWith([
    exampleOrder({ orderNumber: "A", status: "DELIVERED", createdAt: createdAt(0) }),
    exampleOrder({ orderNumber: "B", status: "PLACED", createdAt: createdAt(0) }),
    exampleOrder({ orderNumber: "C", status: "REJECTED", createdAt: createdAt(6) }),
    exampleOrder({ orderNumber: "D", status: "DELIVERED", createdAt: createdAt(7) }),
    exampleOrder({ orderNumber: "E", status: "DELIVERED", createdAt: undefined }),
  ]);
  jest.spyOn(api, "getSellerDashboard").mockRejectedValue(new Error("down"));
  const { orders, shown, total, dashboard } = await readHistory({ tenantId: "bistro" }, "7d", 200);
  expect(orders.map(({ orderNumber }) => orderNumber)).toEqual(["A", "C"]);
  expect({ shown, total, dashboard }).toEqual({ shown: 5, total: 9, dashboard: undefined });
});

test("today's sales leave out yesterday's, which the server counts in east of Greenwich", async () => {
  // With no orders at hand the figures can come from the days alone: 5000 / 3 = 1666.7, rounded to
  // 1667.
  answerWith([]);
  jest.spyOn(api, "getSellerDashboard").mockResolvedValue({
    currency: "GBP",
    dailySalesSummary: [
      { day: dayKey(daysAgo(1)), currency: "GBP", orderCount: 40, totalSales: 90_000 },
      { day: `${dayKey(now)}T00:00:00Z`, currency: "GBP", orderCount: 3, totalSales: 5000 },
    ],
  });
  const { dashboard, orders } = await readHistory({ tenantId: "bistro" }, "today", 200);
  expect(historySummary(dashboard, orders)).toEqual({
    orders: 3,
    revenue: 5000,
    average: 1667,
    currency: "GBP",
  });
});

test("on a device whose clock is two days ahead, today is the platform's", async () => {
  const today = new Date();
  // By this clock alone the order would be two days old and outside today; the server's date,
  // noted next, sets serverNow right.
  jest.spyOn(Date, "now").mockReturnValue(today.getTime() + 48 * 3_600_000);
  noteServerDate(today.toUTCString());
  answerWith([exampleOrder({ status: "DELIVERED", createdAt: today.toISOString() })]);
  jest.spyOn(api, "getSellerDashboard").mockResolvedValue({});
  expect((await readHistory({ tenantId: "bistro" }, "today", 200)).orders).toHaveLength(1);
});
