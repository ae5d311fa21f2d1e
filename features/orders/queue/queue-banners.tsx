/*
 * Gathers the warnings above the queue: news that comes late, reads that failed and a list that
 * holds fewer orders than there are. They all come from the kitchen state and the delay flag, and
 * can stand together. Retrying and loading more go back to the kitchen, whose next state decides
 * which warnings remain.
 */
import { SuiteBanner, SuiteButton, useSuiteTheme } from "@tamzo/suite-ui";
import { View } from "react-native";
import { LateNewsBanner, showsSavedQueue } from "@/kit/late-news-banner";
import { ReadFailure } from "@/kit/load-error";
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
  const { online, loading } = kitchen;
  // Tells a failed read whether staff still have orders in front of them.
  const hasOrders = kitchen.orders.length > 0;
  const errors = loadErrors(kitchen);
  // Offline or during a load the count of orders may be unsettled, so the notice and its button
  // wait.
  const isCut = online && !loading && kitchen.lacksLiveOrders;
  const isLate = showsSavedQueue(kitchen) || isDelayed;
  // Without this an empty box would still take up its bottom margin.
  if (!isLate && !isCut && errors.length === 0) return null;

  return (
    <View style={{ gap: space[8], marginBottom: space[12] }}>
      <LateNewsBanner kitchen={kitchen} isDelayed={isDelayed} />
      {errors.map((error) => (
        <ReadFailure
          key={error}
          title={error}
          hasContent={hasOrders}
          retryLabel={t("suite.restaurant.ops.retry")}
          onRetry={() => void kitchen.refresh()}
        />
      ))}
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
  // An error about hours or profile therefore shows up only when the queue is empty.
  const texts = orders.length > 0 ? [errors.orders] : [errors.hours, errors.profile, errors.orders];
  // The texts serve as React keys above, so they must differ. Two equal texts and a missing one
  // become a single entry: the set merges the two, and the filter drops the empty string.
  return [...new Set(texts.map((text) => text?.trim() ?? ""))].filter(Boolean);
}
