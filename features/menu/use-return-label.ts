import { formatSuiteTime } from "@tamzo/suite-ui";
import { useByTheClock } from "@/kit/use-by-the-clock";
import { useMarketSnapshot } from "@/lib/branch/market";
import { useTranslation } from "@/lib/i18n";
import { isTimedUnavailable, type MenuItem } from "./model";

/** When a dish will be back, for as long as that lies ahead; else empty. */
export function useReturnLabel({ unavailableUntil }: MenuItem): string {
  const { t } = useTranslation();
  const { locale, timezone } = useMarketSnapshot();
  const isAway = useByTheClock((now) => isTimedUnavailable(unavailableUntil, now));
  if (!isAway) return "";
  const time = formatSuiteTime(unavailableUntil, locale, timezone);
  return time && t("suite.restaurant.menu.unavailableUntil", { time });
}
