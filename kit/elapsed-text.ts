import type { Translate } from "@/lib/i18n";
import { formatCompactNoticeDate, notifyRelative } from "@/lib/relative-dates";

/** How long ago something was, such as "5m ago", or its date after a week. */
export function elapsedText(
  instant: string | undefined,
  locale: string,
  now: number,
  t: Translate,
): string {
  const elapsed = notifyRelative(instant, locale, now);
  switch (elapsed.kind) {
    case "minutes":
      return t("suite.restaurant.relative.agoMinutes", { count: elapsed.count });
    case "hours":
      return t("suite.restaurant.relative.agoHours", { count: elapsed.count });
    case "days":
      return t("suite.restaurant.relative.agoDaysShort", { count: elapsed.count });
    case "clock":
      return formatCompactNoticeDate(instant, locale, now);
  }
}
