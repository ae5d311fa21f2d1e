import type { RestaurantOrder } from "@tamzo/api-client";
import { useByTheClock } from "@/kit/use-by-the-clock";
import { useMarketSnapshot } from "@/lib/branch/market";
import { useTranslation } from "@/lib/i18n";
import { scheduledAt, wantedLabel } from "@/lib/order-model";

/** For when the customer wants the order; nothing for one that is wanted now. */
export function useScheduledLabel(order: RestaurantOrder): string | undefined {
  const { t } = useTranslation();
  const market = useMarketSnapshot();
  return wantedLabel(
    useByTheClock((now) => scheduledAt(order, now)),
    market,
    t,
  );
}
