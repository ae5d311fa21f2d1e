/*
 * Fills the place of the dish list while it loads or when it is empty. An empty list has one of
 * three reasons, tested in order: a search, a filter, or a menu without dishes. Each offers the
 * action that fits it.
 */
import { SuiteEmptyState, SuiteRestaurantMenuSkeleton, useSuiteTheme } from "@tamzo/suite-ui";
import { LoadingGroup } from "@/kit/loading-group";
import { useTranslation } from "@/lib/i18n";
import type { DishChoice } from "./use-dish-choice";

/** Stands where the dishes will be. */
export function LoadingDishes() {
  const { space } = useSuiteTheme();
  return (
    // As far down as the first dish will stand.
    <LoadingGroup style={{ paddingTop: space[12] }}>
      <SuiteRestaurantMenuSkeleton embedded />
    </LoadingGroup>
  );
}

/** Says why there is no dish to see, and leads back to some. */
export function NoDishes({ choice, onAdd }: { choice: DishChoice; onAdd: () => void }) {
  const { t } = useTranslation();
  const { search, filter, setFilter, clear } = choice;
  // The search is tested before the filter, so with both set the button clears the choice as a
  // whole. A search that is closed or holds only blanks doesn't count.
  if (search?.trim()) {
    return (
      <SuiteEmptyState
        iconName="search"
        title={t("suite.restaurant.menu.emptySearchTitle")}
        body={t("suite.restaurant.menu.emptySearchBody")}
        actionLabel={t("suite.restaurant.menu.clearFilters")}
        onAction={clear}
      />
    );
  }
  // Here no search is in the way, so it is enough to set the filter back.
  if (filter !== "all") {
    return (
      <SuiteEmptyState
        iconName="bag"
        title={t("suite.restaurant.menu.emptyFilterTitle")}
        body={t("suite.restaurant.menu.emptyFilterBody")}
        actionLabel={t("suite.restaurant.menu.showAll")}
        onAction={() => setFilter("all")}
      />
    );
  }
  return (
    <SuiteEmptyState
      iconName="bag"
      title={t("suite.restaurant.menu.emptyTitle")}
      body={t("suite.restaurant.menu.emptyBody")}
      actionLabel={t("suite.restaurant.menu.addItem")}
      onAction={onAdd}
    />
  );
}
