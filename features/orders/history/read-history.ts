import type { RestaurantOrder, SellerDashboard } from "@tamzo/api-client";
import { api } from "@/lib/api";
import { answerOf } from "@/lib/api/settled-read";
import { dayKey } from "@/lib/order-model";
import { queueKeyFor } from "@/lib/order-model/kitchen-buckets";
import { serverNow } from "@/lib/server-clock";
import { firstDayOf, type HistoryPeriod, periodRange } from "./periods";

export type HistoryPage = {
  period: HistoryPeriod;
  /** Those of the page that belong to the period. */
  orders: RestaurantOrder[];
  /** How many orders the page held, and how many there are. */
  shown: number;
  total: number;
  /** Absent when only the sales figures could not be read. */
  dashboard?: SellerDashboard;
};

export type HistoryOwner = { tenantId: string; branchId?: number };

const CLOSED_STATUSES = [
  "COMPLETED",
  "DELIVERED",
  "FULFILLED",
  "CANCELLED",
  "REJECTED",
  "PENDING_RISK_REVIEW",
];

/** The newest closed orders of a branch, or of all while none is selected, and the period's sales. */
export async function readHistory(
  { tenantId, branchId }: HistoryOwner,
  period: HistoryPeriod,
  size: number,
): Promise<HistoryPage> {
  const now = new Date(serverNow());
  const { from, to } = periodRange(period, now);
  const [orders, dashboard] = await Promise.allSettled([
    api.listOrdersPage("seller", tenantId, { page: 0, size, branchId, status: CLOSED_STATUSES }),
    api.getSellerDashboard(tenantId, { from: from.slice(0, 10), to: to.slice(0, 10), branchId }),
  ]);
  if (orders.status === "rejected") throw orders.reason;
  const { items, total } = orders.value;
  return {
    period,
    orders: items.filter((order) => isClosedWithin(order, Date.parse(from), Date.parse(to))),
    shown: items.length,
    total,
    dashboard: salesSince(dayKey(firstDayOf(period, now)), answerOf(dashboard)),
  };
}

function isClosedWithin(order: RestaurantOrder, from: number, to: number): boolean {
  const created = Date.parse(order.createdAt ?? "");
  return queueKeyFor(order) === "history" && created >= from && created <= to;
}

/** East of Greenwich the first day begins on the day before in UTC, which the server then counts. */
function salesSince(firstDay: string, dashboard?: SellerDashboard): SellerDashboard | undefined {
  return (
    dashboard && {
      ...dashboard,
      dailySalesSummary: dashboard.dailySalesSummary?.filter(
        ({ day }) => !day || day.slice(0, 10) >= firstDay,
      ),
    }
  );
}
