/*
 * Turns opening hours and the day's sales into the finished texts of the closed home screen. Both
 * functions take the time, the market and the translator as arguments, so the caller decides which
 * instant counts and the two agree on it. Days are compared in the restaurant's time zone, not the
 * device's.
 */
import { formatMinorUnits, suiteCalendarDayKey } from "@tamzo/suite-ui";
import type { MarketSnapshot } from "@/lib/branch/market";
import {
  formatClock,
  formatWeekday,
  type HourRow,
  isSameCalendarDay,
  nextOpenAt,
} from "@/lib/branch/opening-hours";
import type { Translate } from "@/lib/i18n";
import { addDays } from "@/lib/order-model";
import { completedTodayCount } from "@/lib/order-model/kitchen-buckets";
import { currencyCode } from "@/lib/sales/metrics";
import { type KnownSales, lacksSales, rowsOfDay } from "./today-stats";

/** Such as "Tomorrow at 11:00"; nothing when no opening is planned. */
export function nextOpeningLabel(
  hours: HourRow[],
  { locale, timezone }: MarketSnapshot,
  t: Translate,
  now: number,
): string | undefined {
  const next = nextOpenAt(hours, new Date(now), timezone);
  if (!next) return undefined;
  const time = formatClock(next, locale, timezone);
  const isOnDayOf = (instant: Date) => isSameCalendarDay(next, instant, timezone);
  if (isOnDayOf(new Date(now))) return t("suite.restaurant.edge.nextToday", { time });
  // One day is added to now and compared as a calendar day, so an opening at 11:00 tomorrow counts
  // as tomorrow even when it is less than 24 hours away.
  if (isOnDayOf(addDays(new Date(now), 1))) {
    return t("suite.restaurant.edge.nextTomorrow", { time });
  }
  const weekday = formatWeekday(next, locale, timezone);
  return t("suite.restaurant.edge.nextWeekday", { weekday, time });
}

/** How the day went, in every currency. */
export function closedFigures(
  kitchen: KnownSales,
  { locale, timezone }: MarketSnapshot,
  t: Translate,
  now: number,
) {
  const dash = t("suite.restaurant.edge.dash");
  const today = rowsOfDay(
    kitchen.dashboard?.dailySalesSummary ?? [],
    suiteCalendarDayKey(now, timezone),
  );
  // A row without a count adds nothing, and Number keeps a count that arrives as text from being
  // glued to the sum.
  const counted = today.reduce((sum, row) => sum + Number(row.orderCount ?? 0), 0);
  const amounts = today
    .map((row) => formatMinorUnits(row.totalSales, currencyCode(row.currency), locale))
    .filter(Boolean);
  // A sum of zero falls through to the completed orders among those loaded, so finished work still
  // shows when the summary has no rows. Where sales are lacking altogether the count is a dash,
  // not a zero that would read as a fact.
  return {
    completed: lacksSales(kitchen)
      ? dash
      : String(counted || completedTodayCount(kitchen.orders, now)),
    revenue: amounts.join(" · ") || dash,
  };
}
