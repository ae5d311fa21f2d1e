/*
 * Turns a restaurant's orders into sales figures for a dashboard and into a CSV download. Both
 * routes start from `ordersInRange` and so read dates alike; the dashboard then keeps completed
 * orders, of one branch if asked, while the export takes orders of whatever status. The helpers
 * group and count the filtered list without changing it. Dashboard amounts stay in minor units,
 * and the CSV shows them with two decimals.
 */
import { completedOrders, isCompleted, zonedDayAndHour } from "../life/sales.ts";
import { type Call, RawAnswer, type Routes } from "../routes.ts";
import type { Order, Restaurant } from "../world.ts";

const DAY = 86_400_000;

export const reportRoutes: Routes = {
  "GET /api/v1/analytics/seller/dashboard": (call) => {
    const { restaurant, query } = call;
    const branchId = query.get("branchId");
    // Without a `branchId` the sales of all branches count.
    const sales = ordersInRange(call).filter(
      (order) => isCompleted(order) && (!branchId || order.branchId === Number(branchId)),
    );
    const { currency, timeZone, tenantId } = restaurant;
    const totalSales = sumOf(sales, (order) => order.foodAmount);
    return {
      tenantId,
      currency,
      amountUnit: "minor",
      dailySalesSummary: dailySales(sales, timeZone, currency),
      totalsByCurrency: { [currency]: { currency, totalSales, orderCount: sales.length } },
      topProducts: topProducts(sales, currency),
      peakHours: peakHours(sales, timeZone),
      customerCohort: cohort(restaurant, sales),
    };
  },

  "GET /api/v1/analytics/seller/export": (call) => {
    const rows = ordersInRange(call).map((order) => [
      order.orderNumber,
      order.createdAt,
      order.status,
      order.fulfillmentMode,
      order.lines.map((line) => `${line.quantity}x ${line.title}`).join("; "),
      (order.foodAmount / 100).toFixed(2),
      order.currency,
    ]);
    // Only their position ties these headings to the cells above, so a new column has to go into
    // the same place in both.
    const head = ["Order", "Placed", "Status", "Type", "Items", "Food total", "Currency"];
    // The last row ends with a line break too. A food amount of 1250 comes out as 12.50.
    const csv = [head, ...rows].map((row) => `${row.map(csvCell).join(",")}\r\n`).join("");
    return new RawAnswer("text/csv; charset=utf-8", csv);
  },
};

/** By calendar days, or by instants when the bounds are such; a week up to now without bounds. */
function ordersInRange({ world, restaurant, query }: Call) {
  const zone = query.get("calendar") || restaurant.timeZone;
  // Six days back and today itself make seven calendar days, as both bounds are included.
  const from = query.get("from") || zonedDayAndHour(world.time.iso(-6 * DAY), zone).day;
  const to = query.get("to") || zonedDayAndHour(world.time.iso(), zone).day;
  // Each bound is read by its own form: with a `T` it is compared with the moment of the order,
  // otherwise with the order's day in `zone`. The same day as `from` and `to` therefore takes in
  // that whole day. These are string comparisons, so instants must be written in the same format
  // as `createdAt`.
  return restaurant.orders.filter(({ createdAt }) => {
    const { day } = zonedDayAndHour(createdAt, zone);
    return (
      (from.includes("T") ? createdAt : day) >= from && (to.includes("T") ? createdAt : day) <= to
    );
  });
}

const sumOf = (orders: Order[], value: (order: Order) => number) =>
  orders.reduce((sum, order) => sum + value(order), 0);

function dailySales(sales: Order[], timeZone: string, currency: string) {
  // A `Map` keeps the order in which its keys first appear, so days come out as the sales run. A
  // day without sales has no row.
  const days = Map.groupBy(sales, ({ createdAt }) => zonedDayAndHour(createdAt, timeZone).day);
  return [...days].map(([day, orders]) => ({
    day,
    currency,
    totalSales: sumOf(orders, (order) => order.foodAmount),
    orderCount: orders.length,
  }));
}

function topProducts(sales: Order[], currency: string) {
  const lines = Map.groupBy(
    sales.flatMap((order) => order.lines),
    ({ sku }) => sku,
  );
  // One row per `sku`, named after the first line sold, so a dish whose title changed stays one
  // product. `orderCount` adds up quantities: lines of 2 and 3 give 5.
  return [...lines]
    .map(([sku, sold]) => ({
      sku,
      productName: sold[0]?.title,
      currency,
      orderCount: sold.reduce((sum, line) => sum + line.quantity, 0),
      totalRevenue: sold.reduce((sum, line) => sum + line.lineTotal, 0),
    }))
    .sort((one, other) => other.orderCount - one.orderCount)
    .slice(0, 10);
}

/** The parts of a day that the platform tells apart, as hours from and to. */
const slots = [
  [11, 12],
  [12, 14],
  [14, 17],
  [17, 21],
  [21, 23],
] as const;

function peakHours(sales: Order[], timeZone: string) {
  const hours = sales.map(({ createdAt }) => zonedDayAndHour(createdAt, timeZone).hour);
  // The upper end is excluded, so an order at 14:00 counts in 14-17 and not in 12-14. Hours before
  // 11 and from 23 on belong to no slot and are not counted.
  const counts = slots.map(([from, to]) => ({
    slot: `${from}-${to}`,
    orderCount: hours.filter((hour) => hour >= from && hour < to).length,
  }));
  const most = Math.max(0, ...counts.map(({ orderCount }) => orderCount));
  // Intensity is relative to the busiest slot: if that has 10 orders, a slot with 8 is "peak", one
  // with 5 "med" and one with 3 "low". Empty slots are left out.
  return counts
    .filter(({ orderCount }) => orderCount > 0)
    .map(({ slot, orderCount }) => ({
      slot,
      orderCount,
      intensity: orderCount > most * 0.7 ? "peak" : orderCount > most * 0.35 ? "med" : "low",
    }));
}

function cohort(restaurant: Restaurant, sales: Order[]) {
  const buyers = new Set(sales.map((order) => order.buyerTenantId));
  // Takes the first sale as the start of the period, which needs the orders to be stored oldest
  // first.
  const start = sales[0]?.createdAt ?? "";
  const earlier = completedOrders(restaurant).filter(({ createdAt }) => createdAt < start);
  const known = new Set(earlier.map((order) => order.buyerTenantId));
  // A buyer is new without a completed order before that start. Of 5 buyers with 2 known, 3 are
  // new and `repeatPercent` is 40.
  const newBuyers = [...buyers].filter((buyer) => !known.has(buyer)).length;
  const repeating = buyers.size - newBuyers;
  return {
    distinctBuyers: buyers.size,
    newBuyers,
    repeatPercent: buyers.size > 0 ? Math.round((repeating / buyers.size) * 100) : 0,
  };
}

/**
 * Quotes a cell only if a comma, quote or line break would split it, and doubles the quotes
 * inside: `6" pizza` becomes `"6"" pizza"`.
 */
const csvCell = (value: string) =>
  /[",\r\n]/.test(value) ? `"${value.replaceAll('"', '""')}"` : value;
