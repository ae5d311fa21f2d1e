/*
 * Turns an instant into a short translated age in minutes, whole hours or whole days.
 */
import type { Translate } from "@/lib/i18n";
import { minutesSince } from "@/lib/order-model";

const HOUR = 60;
const DAY = 24 * HOUR;

/** How long ago something happened, such as "12 min ago". */
export function relativeTimeLabel(instant: string | undefined, t: Translate): string {
  // An unknown age counts as 0 and so reads as now.
  const minutes = minutesSince(instant) ?? 0;
  if (minutes < 1) return t("suite.restaurant.ops.justNow");
  if (minutes < HOUR) return t("suite.restaurant.ops.minutesAgo", { count: minutes });
  // 1439 is still below DAY (1440), and 1439 / 60 rounds down to 23 hours.
  if (minutes < DAY) {
    return t("suite.restaurant.ops.hoursAgo", { count: Math.floor(minutes / HOUR) });
  }
  return t("suite.restaurant.ops.daysAgo", { count: Math.floor(minutes / DAY) });
}
