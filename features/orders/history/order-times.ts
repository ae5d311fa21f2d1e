import type { RestaurantOrder } from "@tamzo/api-client";
import { formatSuiteDate, formatSuiteTime, suiteCalendarDayDelta } from "@tamzo/suite-ui";
import type { MarketSnapshot } from "@/lib/branch/market";
import type { Translate } from "@/lib/i18n";
import { scheduledAt, wantedLabel } from "@/lib/order-model";

/** When the order came in, such as "Yesterday, 19:05". */
export function placedLabel(
  { createdAt }: RestaurantOrder,
  { locale, timezone }: MarketSnapshot,
  t: Translate,
  now: number,
): string {
  const time = formatSuiteTime(createdAt, locale, timezone);
  const age = suiteCalendarDayDelta(now, createdAt, timezone);
  if (age === null) return "";
  if (age === 0) return t("suite.restaurant.ops.todayAt", { time });
  if (age === 1) return t("suite.restaurant.ops.yesterdayAt", { time });
  const date = formatSuiteDate(createdAt, locale, timezone, { month: "short", day: "numeric" });
  return t("suite.restaurant.ops.dateAt", { date, time });
}

/** For when the customer had ordered; empty for an order that was wanted at once. */
export function scheduledLabel(
  order: RestaurantOrder,
  market: MarketSnapshot,
  t: Translate,
): string {
  return wantedLabel(scheduledAt(order, Date.parse(order.createdAt ?? "")), market, t) ?? "";
}
