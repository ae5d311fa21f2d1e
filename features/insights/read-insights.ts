import type { SellerDashboard } from "@tamzo/api-client";
import { api } from "@/lib/api";
import { answerOf } from "@/lib/api/settled-read";
import { mergeDashboardWithOrders } from "@/lib/sales/dashboard-from-orders";
import { asFinite } from "@/lib/sales/metrics";
import { previousRange } from "@/lib/sales/report-range";
import { isSameValue } from "@/lib/same-value";
import { completedOrdersThrough } from "./completed-orders";
import { MOST_REVIEWS, type ReviewFigures, reviewFigures } from "./review-figures";
import type { ChosenDays } from "./use-range";

export type Insights = {
  /** What the dashboard is about; absent until it is read. */
  days?: ChosenDays;
  dashboard?: SellerDashboard;
  /** As many days before. */
  previous?: SellerDashboard;
  reviews?: ReviewFigures;
  /** Why the last read brought no dashboard. */
  error?: unknown;
};

type Owner = { tenantId: string; branchId?: number };

/**
 * Gives how the figures of some days follow from what is held: without a dashboard all of it stays,
 * and reviews that can't be read stay for the same days.
 */
export async function readInsights(
  { tenantId, branchId }: Owner,
  days: ChosenDays,
  isWanted: () => boolean,
) {
  const { from, to } = days.range;
  const before = previousRange(from, to);
  const [dashboard, previous, brand, reviews, completed] = await Promise.allSettled([
    api.getSellerDashboard(tenantId, { from, to, branchId }),
    api.getSellerDashboard(tenantId, { ...before, branchId }),
    api.getRestaurantBrand(),
    api.listRestaurantReviews("all", { limit: MOST_REVIEWS }),
    completedOrdersThrough(tenantId, branchId, before.from, isWanted),
  ]);
  if (dashboard.status === "rejected") {
    return (held: Insights = {}): Insights => ({ ...held, error: dashboard.reason });
  }
  const orders = answerOf(completed) ?? [];
  const sales = {
    days,
    dashboard: mergeDashboardWithOrders(dashboard.value, orders, from, to),
    previous: mergeDashboardWithOrders(answerOf(previous), orders, before.from, before.to),
  };
  const written = answerOf(reviews);
  const total = asFinite(answerOf(brand)?.reviewCount);
  const guests = written && reviewFigures(written, total, days.range);
  return (held: Insights = {}): Insights => {
    const isOfSameDays = isSameValue(held.days?.range, days.range);
    return { ...sales, reviews: guests ?? (isOfSameDays ? held.reviews : undefined) };
  };
}
