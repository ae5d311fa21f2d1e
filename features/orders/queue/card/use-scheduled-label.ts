import type { RestaurantOrder } from "@tamzo/api-client";
import { formatSuiteDateTime } from "@tamzo/suite-ui";
import { useByTheClock } from "@/kit/use-by-the-clock";
import { useMarketSnapshot } from "@/lib/branch/market";
import { useTranslation } from "@/lib/i18n";
import { scheduledAt } from "@/lib/order-model";

const FORMAT = { weekday: "short", hour: "numeric", minute: "2-digit" } as const;

/** For when the customer wants the order; nothing for one that is wanted now. */
export function useScheduledLabel(order: RestaurantOrder): string | undefined {
  const { t } = useTranslation();
  const { locale, timezone } = useMarketSnapshot();
  const wanted = useByTheClock((now) => scheduledAt(order, now));
  if (wanted === undefined) return undefined;
  const time = formatSuiteDateTime(wanted, locale, timezone, FORMAT);
  return t("suite.restaurant.ops.scheduledFor", { time });
}
