import { SuiteBanner, SuiteButton, useSuiteTheme } from "@tamzo/suite-ui";
import { View } from "react-native";
import { OpsLoadError } from "@/kit/load-error";
import { useTranslation } from "@/lib/i18n";
import type { KitchenState } from "@/lib/kitchen";

type QueueBannersProps = {
  kitchen: KitchenState;
  /** The live stream has been away for a while. */
  isDelayed: boolean;
};

/** What staff must know about the queue that they see: how old or incomplete it may be. */
export function QueueBanners({ kitchen, isDelayed }: QueueBannersProps) {
  const { t } = useTranslation();
  const { space } = useSuiteTheme();
  const { online, loading, refresh } = kitchen;
  const hasOrders = kitchen.orders.length > 0;
  const errors = loadErrors(kitchen);
  const isCut = online && !loading && kitchen.lacksLiveOrders;
  if (online && !isDelayed && !isCut && errors.length === 0) return null;

  const retry = () => void refresh();
  const retryLabel = t("suite.restaurant.ops.retry");
  return (
    <View style={{ gap: space[8], marginBottom: space[12] }}>
      {!online && (
        <SuiteBanner
          compact
          tone="warning"
          iconName="wifiOff"
          title={t("suite.restaurant.ops.offlineQueueTitle")}
          body={t("suite.restaurant.ops.offlineQueueBody")}
        />
      )}
      {isDelayed && (
        <SuiteBanner
          compact
          tone="warning"
          title={t("suite.restaurant.ops.liveUpdatesDelayedTitle")}
          body={t("suite.restaurant.ops.liveUpdatesDelayedBody")}
          actionLabel={retryLabel}
          onAction={retry}
        />
      )}
      {errors.map((error) =>
        hasOrders ? (
          <SuiteBanner
            key={error}
            compact
            tone="warning"
            title={error}
            actionLabel={retryLabel}
            onAction={retry}
          />
        ) : (
          <OpsLoadError key={error} title={error} onRetry={retry} />
        ),
      )}
      {isCut && (
        <>
          <SuiteBanner
            compact
            tone="warning"
            title={t("suite.restaurant.ops.queueTruncated", {
              shown: kitchen.ordersFetched,
              total: kitchen.ordersTotal,
            })}
          />
          <SuiteButton
            label={t("suite.restaurant.ops.loadMoreOrders")}
            variant="secondary"
            size="sm"
            loading={kitchen.loadingMore}
            onPress={() => void kitchen.loadMoreOrders()}
            style={{ alignSelf: "center" }}
          />
        </>
      )}
    </View>
  );
}

/** While there are orders to work, only trouble with the orders themselves is worth the room. */
function loadErrors({ errors, orders }: KitchenState): string[] {
  const texts = orders.length > 0 ? [errors.orders] : [errors.hours, errors.profile, errors.orders];
  return [...new Set(texts.map((text) => text?.trim() ?? ""))].filter(Boolean);
}
