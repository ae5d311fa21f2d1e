import type { RestaurantOrder } from "@tamzo/api-client";
import { insightFigures } from "@/features/insights/insight-figures";
import { mergeDashboardWithOrders } from "@/lib/sales/dashboard-from-orders";
import { previousRange, type ReportRange } from "@/lib/sales/report-range";
import { medianRatio, millisecondsOf } from "../../figure";

type Sales = {
  /** The server's own texts, one for each page of orders. */
  answers: string[];
  /** The text of the records that the client makes of them. */
  records: string;
  range: ReportRange;
};

declare global {
  /** How many times as much as `JSON.parse` it costs to work out the figures of the orders. */
  var measureInsights: (sales: Sales) => Promise<number>;
}

globalThis.measureInsights = ({ answers, records, range }) => {
  const orders = JSON.parse(records) as RestaurantOrder[];
  const before = previousRange(range.from, range.to);
  const workOut = () => {
    const now = mergeDashboardWithOrders({}, orders, range.from, range.to);
    const earlier = mergeDashboardWithOrders({}, orders, before.from, before.to);
    if (!now || insightFigures(now, earlier, range).orders === 0) throw new Error("No sales.");
  };
  return medianRatio(
    21,
    () => millisecondsOf(workOut),
    () => millisecondsOf(() => answers.map((answer) => JSON.parse(answer))),
  );
};

export default function InsightsPage() {
  return null;
}
