/*
 * Fills the list's place when it has no cards, with one of four outcomes: skeletons, a note on the
 * search, a note on the empty history, or nothing. The order of the checks matters, since waiting
 * beats an error, and an error beats both notes.
 */
import { SuiteEmptyState, SuiteSkeleton, useSuiteTheme } from "@tamzo/suite-ui";
import { View } from "react-native";
import { LoadingGroup } from "@/kit/loading-group";
import { useTranslation } from "@/lib/i18n";
import type { OrderHistory } from "./use-order-history";

type HistoryPlaceholderProps = { history: OrderHistory; isSearching: boolean };

/** Stands where the orders would be. */
export function HistoryPlaceholder({ history, isSearching }: HistoryPlaceholderProps) {
  const { t } = useTranslation();
  const { space } = useSuiteTheme();
  const { page, error, isLoading } = history;
  // Loading over orders that are already there does not count as waiting; a search that hides them
  // all then shows its own note instead of skeletons.
  const isWaiting = isLoading && !page?.orders.length;
  // What went wrong already stands above.
  if (error && !isWaiting) return null;
  return (
    <View style={{ marginBottom: space[12] }}>
      {isWaiting ? (
        <LoadingGroup style={{ gap: space[12] }}>
          <SuiteSkeleton tone="strong" height={140} radius={12} />
          <SuiteSkeleton tone="strong" height={140} radius={12} />
        </LoadingGroup>
      ) : isSearching ? (
        <SuiteEmptyState
          iconName="search"
          title={t("suite.restaurant.ops.searchEmpty")}
          body={t("suite.restaurant.ops.searchEmptyBody")}
        />
      ) : (
        <SuiteEmptyState
          iconName="clock"
          title={t("suite.restaurant.ops.emptyHistory")}
          body={t("suite.restaurant.ops.emptyHistoryBody")}
        />
      )}
    </View>
  );
}
