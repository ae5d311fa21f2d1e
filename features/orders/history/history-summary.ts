/*
 * Works out the count, revenue and average of the sales in a single currency. The currency is
 * settled first; then the dashboard's days in it are added up, and the orders at hand step in when
 * those days count no sale. Amounts in different currencies are never added together.
 */
import type { RestaurantOrder, SellerDashboard } from "@tamzo/api-client";
import { isClosedSale, isRefunded, orderCurrency, payoutTotal } from "@/lib/order-model";
import { currencyCode } from "@/lib/sales/metrics";

export type HistorySummary = {
  orders: number;
  /** Both in minor units. */
  revenue: number;
  average?: number;
  /** In capitals; empty when nothing names one. */
  currency: string;
};

/** What was sold in one currency: by the server's days, or by the orders at hand without them. */
export function historySummary(
  dashboard: SellerDashboard | undefined,
  orders: RestaurantOrder[],
): HistorySummary {
  const days = dashboard?.dailySalesSummary ?? [];
  // The first code that is not empty wins: the dashboard's, then a day's, then the first order's.
  const currency =
    currencyCode(dashboard?.currency) ||
    days.map((day) => currencyCode(day.currency)).find(Boolean) ||
    currencyCode(orders[0] && orderCurrency(orders[0]));
  if (!currency) return { orders: 0, revenue: 0, currency };

  const sales = days.filter((day) => currencyCode(day.currency) === currency);
  const count = sum(sales.map((day) => Number(day.orderCount ?? 0)));
  if (count > 0) {
    return withAverage(count, sum(sales.map((day) => Number(day.totalSales ?? 0))), currency);
  }
  // An order without an amount is dropped from the count too, so that the average divides by the
  // same orders that were added up.
  const earned = orders
    .filter((order) => isClosedSale(order) && !isRefunded(order))
    .filter((order) => currencyCode(orderCurrency(order)) === currency)
    .map(payoutTotal)
    .filter((amount) => amount !== undefined);
  return withAverage(earned.length, sum(earned), currency);
}

function withAverage(orders: number, revenue: number, currency: string): HistorySummary {
  // Without the check, 0 / 0 would give NaN. As an example, 5000 over 3 orders gives 1667.
  const average = orders > 0 ? Math.round(revenue / orders) : undefined;
  return { orders, revenue, average, currency };
}

const sum = (values: number[]) => values.reduce((total, value) => total + value, 0);
