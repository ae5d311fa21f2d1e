import type { RestaurantOrder } from "@tamzo/api-client";
import { formatMinorUnits } from "@tamzo/suite-ui/formats";
import { getMarketSnapshot } from "@/lib/branch/market";

/**
 * An amount in the market's way of writing money; empty when either value is missing. Components
 * call `formatMinorUnits` with the locale: the compiler would keep an amount in the first one.
 */
export function formatMoney(minorUnits: number | undefined, currency: string | undefined): string {
  return formatMinorUnits(minorUnits, currency, getMarketSnapshot().locale);
}

export function orderCurrency(order: RestaurantOrder): string | undefined {
  const own = order.currency?.trim();
  return own || order.lines?.find((line) => line.currency)?.currency?.trim() || undefined;
}

/** What the restaurant earns with the order: its food, without fees and tips. */
export function payoutTotal(order: RestaurantOrder): number | undefined {
  return Number.isFinite(order.foodAmount) ? Math.max(0, Number(order.foodAmount)) : undefined;
}

/** The amount that stands for the order wherever one is shown. */
export const orderDisplayAmount = payoutTotal;

/** No screen calls this. */
export function formatOrderMoney(order: RestaurantOrder): string {
  return formatMoney(orderDisplayAmount(order), orderCurrency(order));
}

/** The sum of the lines when every line has its total, else the food amount. */
export function lineSubtotal(order: RestaurantOrder): number | undefined {
  const totals = order.lines?.map((line) => line.lineTotal ?? Number.NaN) ?? [];
  const sum = totals.reduce((all, total) => all + total, 0);
  return Number.isFinite(sum) && sum > 0 ? sum : payoutTotal(order);
}
