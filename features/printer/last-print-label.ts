/*
 * Turns the stored time of a test print into a translated label, rounding to minutes first and
 * from these to hours.
 */
import type { Translate } from "@/lib/i18n";

const MINUTE = 60_000;

/** When the last test page came out, such as "Last print: 5 minutes ago". */
export function lastPrintLabel(
  lastTestAt: string | undefined,
  t: Translate,
  now = Date.now(),
): string {
  // An empty text parses to `NaN`, so a missing time and an unreadable one end alike.
  const instant = Date.parse(lastTestAt ?? "");
  if (Number.isNaN(instant)) return t("suite.restaurant.edge.lastPrintNever");
  // A time ahead of this clock counts as 0 minutes.
  const minutes = Math.max(0, Math.round((now - instant) / MINUTE));
  return t("suite.restaurant.edge.lastPrint", { time: timeAgo(minutes, t) });
}

function timeAgo(minutes: number, t: Translate): string {
  if (minutes < 1) return t("suite.restaurant.edge.justNow");
  if (minutes < 60) return t("suite.restaurant.edge.relativeMinutes", { count: minutes });
  return t("suite.restaurant.edge.relativeHours", { count: Math.round(minutes / 60) });
}
