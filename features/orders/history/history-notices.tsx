/*
 * Tells staff about the state of the history around the orders. HistoryNotices covers errors and
 * loading, HistoryRest the part of the list that has not been fetched; both read the same
 * OrderHistory and call its retry or loadMore.
 */
import { SuiteBanner, SuiteButton, SuiteText, useSuiteTheme } from "@tamzo/suite-ui";
import { View } from "react-native";
import { OpsLoadError } from "@/kit/load-error";
import { useTranslation } from "@/lib/i18n";
import type { OrderHistory } from "./use-order-history";

/** What staff must know about the orders that they see: how old or incomplete they may be. */
export function HistoryNotices({ history }: { history: OrderHistory }) {
  const { t } = useTranslation();
  const { page, error, isLoading, retry } = history;
  // An error takes the full notice when there are no orders to show, and a compact warning above
  // orders that were read before.
  const hasOrders = page !== undefined && page.orders.length > 0;
  return (
    <>
      {!!error && !hasOrders && <OpsLoadError title={error} onRetry={retry} />}
      {!!error && hasOrders && (
        <SuiteBanner
          compact
          tone="warning"
          title={error}
          actionLabel={t("suite.restaurant.ops.retry")}
          onAction={retry}
        />
      )}
      {isLoading && hasOrders && (
        <SuiteBanner compact title={t("suite.restaurant.ops.historyUpdating")} />
      )}
    </>
  );
}

/** Says that the list is cut off, and fetches more of it. */
export function HistoryRest({ history }: { history: OrderHistory }) {
  const { t } = useTranslation();
  const { space } = useSuiteTheme();
  const { page, isLoading, isExtending, loadMore } = history;
  // Both counts are taken before the period is applied, so shown can exceed the cards on the
  // screen: with 200 shown of 350 the button appears, with 200 of 200 it does not.
  if (isLoading || !page || page.total <= page.shown) return null;
  const { shown, total } = page;
  return (
    <View style={{ gap: space[8] }}>
      <SuiteText variant="caption" tone="inkMuted">
        {t("suite.restaurant.ops.historyTruncated", { shown, total })}
      </SuiteText>
      <SuiteButton
        label={t("suite.restaurant.ops.loadMoreOrders")}
        variant="secondary"
        size="sm"
        loading={isExtending}
        onPress={loadMore}
      />
    </View>
  );
}
