import { SuiteBanner } from "@tamzo/suite-ui";
import { useTranslation } from "@/lib/i18n";
import type { KitchenState } from "@/lib/kitchen";

type LateNewsBannerProps = {
  kitchen: Pick<KitchenState, "online" | "orders" | "refresh">;
  /** The live stream has been away for a while. */
  isDelayed: boolean;
};

/** Whether the orders on the screen are those that the device had kept when it lost its connection. */
export const showsSavedQueue = ({ online, orders }: Pick<KitchenState, "online" | "orders">) =>
  !online && orders.length > 0;

/** Warns that new orders show late, or not at all. */
export function LateNewsBanner({ kitchen, isDelayed }: LateNewsBannerProps) {
  const { t } = useTranslation();
  if (showsSavedQueue(kitchen)) {
    return (
      <SuiteBanner
        compact
        tone="warning"
        iconName="wifiOff"
        title={t("suite.restaurant.ops.offlineQueueTitle")}
        body={t("suite.restaurant.ops.offlineQueueBody")}
      />
    );
  }
  if (!isDelayed) return null;
  return (
    <SuiteBanner
      compact
      tone="warning"
      title={t("suite.restaurant.ops.liveUpdatesDelayedTitle")}
      body={t("suite.restaurant.ops.liveUpdatesDelayedBody")}
      actionLabel={t("suite.restaurant.ops.retry")}
      onAction={() => void kitchen.refresh()}
    />
  );
}
