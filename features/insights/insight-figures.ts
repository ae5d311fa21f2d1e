/*
 * Turns the sales dashboard of a period, and that of the period before, into the values the
 * insights show: amounts as finished labels, counts and percentages as numbers. The currency is
 * picked from the current dashboard and used for both periods, so that like is compared with like.
 * When the revenue label comes out empty, the change, the bars and the sparkline are left out with
 * it.
 */
import type { PeakHours, SellerDashboard } from "@tamzo/api-client";
import {
  compactTrendBars,
  moneyLabelCompact,
  type PeriodTotals,
  percentChange,
  pickCurrency,
  totalsFor,
  trendBars,
} from "@/lib/sales/metrics";
import type { ReportRange } from "@/lib/sales/report-range";
import { pickTopItems } from "./top-items";

/**
 * The order here is the order of the result. Slots are matched by their exact text, so an hour
 * under another name falls into no part.
 */
const BUSY_SLOTS = ["11-12", "12-14", "14-17", "17-21", "21-23"] as const;

/** What a period's sales come to, against those of the period before. */
export function insightFigures(
  dashboard: SellerDashboard,
  previous: SellerDashboard | undefined,
  { from, to }: ReportRange,
) {
  const currency = pickCurrency(dashboard);
  const now = totalsFor(dashboard, currency);
  const before = totalsFor(previous, currency);
  const money = (amount?: number) => moneyLabelCompact(amount, currency);
  const revenue = money(now.revenue);
  const bars = trendBars(dashboard, currency, from, to);
  // The averages stay numbers until they are compared; only then do they become labels. Equal
  // averages count as rising.
  const average = averageOf(now);
  const averageBefore = averageOf(before);
  return {
    /** Empty while it is unknown, like every amount here. */
    revenue,
    change: revenue ? percentChange(now.revenue, before.revenue) : undefined,
    orders: now.orders,
    average: money(average),
    averageBefore: money(average) && money(averageBefore),
    hasRisingAverage:
      average !== undefined && averageBefore !== undefined && average >= averageBefore,
    days: Math.max(1, bars.length),
    bars: revenue ? compactTrendBars(bars) : [],
    sparkline:
      revenue && bars.some(({ sales }) => sales > 0) ? bars.map(({ sales }) => sales) : undefined,
    trendSummary: bars.map(({ label, sales }) => [label, money(sales)]),
    topItems: pickTopItems(dashboard, currency),
    busyHours: busyHours(dashboard.peakHours ?? []),
    newGuests: dashboard.customerCohort?.newBuyers ?? 0,
    /** In per cent; the platform needn't round it. */
    returningGuests: Math.round(10 * (dashboard.customerCohort?.repeatPercent ?? 0)) / 10,
  };
}

/**
 * Without orders there is no average, which also avoids dividing by zero. The result is rounded to
 * a whole unit of the amount: 1000 over 3 orders gives 333.
 */
const averageOf = ({ revenue, orders }: PeriodTotals) =>
  revenue !== undefined && orders > 0 ? Math.round(revenue / orders) : undefined;

/** How busy each part of the day was; nothing when no hour stood out. */
function busyHours(hours: PeakHours[]) {
  // This looks at all hours, also those outside `BUSY_SLOTS`.
  if (!hours.some(({ intensity }) => intensity === "peak" || intensity === "med")) return undefined;
  return BUSY_SLOTS.map((slot) => {
    // If a slot comes twice, the last one counts. One that is missing gives an empty object, whose
    // undefined intensity becomes low below.
    const { intensity } = hours.findLast((each) => each.slot === slot) ?? {};
    return {
      slot,
      intensity: intensity === "peak" || intensity === "med" ? intensity : ("low" as const),
    };
  });
}
