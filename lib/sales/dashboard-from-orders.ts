/*
 * Rebuilds a sales dashboard from single orders and lays it over the server's. One pass over the
 * completed orders fills a map of days and a map of products, which then become sorted rows and a
 * total. Only one currency is counted, since amounts in different ones can't be added.
 */
import type { DailySales, RestaurantOrder, SellerDashboard, TopProduct } from "@tamzo/api-client";
import { payoutTotal } from "@/lib/order-model";
import { isCompletedOrderStatus } from "@/lib/order-model/kitchen-status";
import { currencyCode } from "./metrics";

type Counted<Row> = Required<Row>;

/** A sales summary rebuilt from the completed orders of the range, in the first one's currency. */
export function dashboardFromOrders(
  orders: RestaurantOrder[],
  from: string,
  to: string,
): SellerDashboard | undefined {
  const completed = orders.filter((order) => {
    // Days are compared as yyyy-mm-dd text, with both ends included and no time zone conversion.
    const day = (order.createdAt ?? "").slice(0, 10);
    return isCompletedOrderStatus(order.status) && day >= from && day <= to;
  });
  const currency = completed.map((order) => currencyCode(order.currency)).find(Boolean);
  if (!currency) return undefined;

  const days = new Map<string, Counted<DailySales>>();
  const products = new Map<string, Counted<TopProduct>>();
  for (const order of completed) {
    const amount = payoutTotal(order);
    // An order skipped here counts neither in the sales nor in the products.
    if (currencyCode(order.currency) !== currency || amount === undefined) continue;
    const day = (order.createdAt ?? "").slice(0, 10);
    const row = days.get(day) ?? { day, currency, totalSales: 0, orderCount: 0 };
    row.totalSales += amount;
    row.orderCount += 1;
    days.set(day, row);
    for (const line of order.lines ?? []) countLine(products, line, currency);
  }
  // No order had a usable amount; the merge then keeps the server's summary.
  if (days.size === 0) return undefined;

  const rows = [...days.values()].sort((a, b) => (a.day < b.day ? -1 : 1));
  const sum = (field: "totalSales" | "orderCount") =>
    rows.reduce((total, row) => total + row[field], 0);
  return {
    currency,
    dailySalesSummary: rows,
    topProducts: [...products.values()]
      .sort((a, b) => b.orderCount - a.orderCount || b.totalRevenue - a.totalRevenue)
      .slice(0, 10),
    totalsByCurrency: {
      [currency]: { currency, totalSales: sum("totalSales"), orderCount: sum("orderCount") },
    },
  };
}

function countLine(
  products: Map<string, Counted<TopProduct>>,
  line: NonNullable<RestaurantOrder["lines"]>[number],
  currency: string,
) {
  const sku = line.sku?.trim();
  const name = line.title?.trim() || sku;
  if (!name) return;
  // Lines without a SKU are grouped by their title.
  const key = sku || name;
  // A missing or zero quantity counts as 1.
  const quantity = Math.max(1, line.quantity || 1);
  const product = products.get(key) ?? {
    sku: key,
    productName: name,
    currency,
    orderCount: 0,
    totalRevenue: 0,
  };
  // This adds up units, not orders: a line of 3 raises it by 3.
  product.orderCount += quantity;
  // A line total of 0 is kept; only a missing one is worked out, as 2 × 4.50 = 9.
  product.totalRevenue += line.lineTotal ?? (line.unitPrice ?? 0) * quantity;
  products.set(key, product);
}

/** The server's summary with its sales replaced by what the orders themselves say. */
export function mergeDashboardWithOrders(
  dashboard: SellerDashboard | undefined,
  orders: RestaurantOrder[],
  from: string,
  to: string,
): SellerDashboard | undefined {
  const rebuilt = dashboardFromOrders(orders, from, to);
  // Rebuilt fields win, and the server's other fields stay.
  return rebuilt ? { ...dashboard, ...rebuilt } : dashboard;
}
