import { asJsonObject, type PageResult, type RestaurantOrder } from "@tamzo/api-client";
import { currencyCode } from "@/lib/sales/metrics";
import { isoDayInRange, type ReportRange } from "@/lib/sales/report-range";

/** Whole per cents, which may add up to 99 or 101. */
export type EarningsMix = { foodPct: number; promosPct: number; complete: boolean };

type Known = {
  week: ReportRange;
  currency?: string;
  /** Of the week. */
  revenue?: number;
};

/** How the week's earnings divide, once all orders are known from which to tell. */
export function earningsMix(
  orders: PageResult<RestaurantOrder> | undefined,
  { week, currency, revenue }: Known,
): EarningsMix {
  if (!orders || orders.total > orders.items.length || !currency || revenue === undefined) {
    return { foodPct: 0, promosPct: 0, complete: false };
  }
  const promos = orders.items
    .filter((order) => isoDayInRange(order.createdAt, week.from, week.to))
    .filter((order) => currencyCode(order.currency) === currency)
    .reduce((sum, order) => sum + orderPromoPence(order), 0);
  const food = Math.max(0, revenue);
  const percent = (part: number) =>
    food + promos > 0 ? Math.round((part / (food + promos)) * 100) : 0;
  return { foodPct: percent(food), promosPct: percent(promos), complete: true };
}

/** What the restaurant gave away with an order; older orders have it only in their metadata. */
export function orderPromoPence({ discountPence, metadata }: RestaurantOrder): number {
  return (
    [
      discountPence,
      metadata?.discountPence,
      metadata?.couponDiscountPence,
      metadata?.promoDiscountPence,
      asJsonObject(metadata?.pricing)?.discount,
    ]
      .map(nestedNumber)
      .find((amount) => amount > 0) ?? 0
  );
}

function nestedNumber(value: unknown): number {
  const number = Number(value);
  return Number.isFinite(number) && number > 0 ? Math.round(number) : 0;
}
