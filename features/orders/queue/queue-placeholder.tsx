/*
 * Picks what fills the list's room while no order can be drawn there. The first check that fits
 * returns, so their order decides what staff read: loading, then no saved queue, then a failed
 * read, then a search without a match. When none of them fits, EmptyTab words the emptiness by tab
 * and, for new orders, by whether the restaurant is open.
 */
import { SuiteEmptyState, SuiteRestaurantOrderQueueSkeleton } from "@tamzo/suite-ui";
import { useRouter } from "expo-router";
import { LoadingGroup } from "@/kit/loading-group";
import { NoSavedQueue } from "@/kit/orders/no-saved-queue";
import { followsHours } from "@/lib/branch/follows-hours";
import { useTranslation } from "@/lib/i18n";
import type { KitchenState } from "@/lib/kitchen";
import type { OpenState } from "@/lib/kitchen/open-state";
import { routes } from "@/navigation/routes";
import { OrdersEmpty } from "./orders-empty";
import type { QueueTabKey } from "./queue-focus";

type QueuePlaceholderProps = {
  kitchen: KitchenState;
  tab: QueueTabKey;
  openState: OpenState;
  /** The search hides every order of the tab. */
  hasNoMatch: boolean;
  onClearSearch: () => void;
};

/** What stands in the list's place while it has no order to show. */
export function QueuePlaceholder(props: QueuePlaceholderProps) {
  const { kitchen, hasNoMatch, onClearSearch } = props;
  const { t } = useTranslation();
  // Asks about the kitchen's orders, not the tab's: if another tab still has some, a reload or a
  // lost connection shows neither the skeleton nor the offline note, and the checks below decide.
  if (kitchen.orders.length === 0) {
    if (kitchen.loading) {
      return (
        <LoadingGroup
          // From the top, where the first order will stand.
          style={{ flexGrow: 1 }}
        >
          <SuiteRestaurantOrderQueueSkeleton embedded />
        </LoadingGroup>
      );
    }
    if (!kitchen.online) return <NoSavedQueue />;
  }
  // The banner above tells what went wrong; "no orders" would be untrue.
  if (kitchen.errors.orders) return null;
  if (hasNoMatch) {
    return (
      <SuiteEmptyState
        iconName="search"
        title={t("suite.restaurant.ops.searchEmpty")}
        body={t("suite.restaurant.ops.searchEmptyBody")}
        actionLabel={t("suite.restaurant.ops.clearSearch")}
        onAction={onClearSearch}
      />
    );
  }
  return <EmptyTab {...props} />;
}

function EmptyTab({ kitchen, tab, openState }: QueuePlaceholderProps) {
  const { t } = useTranslation();
  const router = useRouter();
  if (tab === "preparing") {
    return (
      <OrdersEmpty
        fill
        title={t("suite.restaurant.edge.emptyPreparingTitle")}
        body={t("suite.restaurant.edge.emptyPreparing")}
      />
    );
  }
  if (tab === "ready") {
    return (
      <OrdersEmpty
        fill
        title={t("suite.restaurant.edge.emptyReadyTitle")}
        body={t("suite.restaurant.edge.emptyReady")}
      />
    );
  }
  // Only a plain false from followsHours makes a failed read of the hours harmless; any other
  // answer, undefined too, counts as lacking them.
  const lacksHours = !!kitchen.errors.hours && followsHours(kitchen.branch) !== false;
  if (openState === "open" && !lacksHours) {
    return (
      <OrdersEmpty
        fill
        title={t("suite.restaurant.edge.emptyNewTitle")}
        body={t("suite.restaurant.edge.emptyNewOpen")}
      />
    );
  }
  // Reached for new orders unless the restaurant is known to be open. With openState "open" but
  // the hours lacking, the body is emptyBody, as only "closed" picks the other text.
  return (
    <OrdersEmpty
      fill
      title={t("suite.restaurant.edge.emptyTitle")}
      body={
        openState === "closed"
          ? t("suite.restaurant.edge.emptyBodyClosed")
          : t("suite.restaurant.edge.emptyBody")
      }
      onCheckStatus={() => router.navigate(routes.dashboard)}
    />
  );
}
