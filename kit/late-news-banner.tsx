import { SuiteBanner } from "@tamzo/suite-ui";
import { useTranslation } from "@/lib/i18n";
import type { KitchenState } from "@/lib/kitchen";

type LateNewsBannerProps = {
  kitchen: Pick<KitchenState, "online" | "refresh">;
  /** The live stream has been away for a while. */
  isDelayed: boolean;
};

/** Warns that new orders show late, or not at all. */
export function LateNewsBanner({ kitchen, isDelayed }: LateNewsBannerProps) {
  const { t } = useTranslation();
  if (!kitchen.online) {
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
