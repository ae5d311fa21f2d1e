/*
 * Fills the dashboard's place with a skeleton, in a scrolling screen whose content is capped at
 * 760 wide on tablets and uncapped elsewhere.
 */
import { SuiteRestaurantDashboardSkeleton, SuiteScreen, useSuiteLayout } from "@tamzo/suite-ui";
import { LoadingGroup } from "@/kit/loading-group";

/** Stands there until the first answer. */
export function DashboardPlaceholder() {
  const { isTablet } = useSuiteLayout();
  return (
    <SuiteScreen scroll tabInset padded={false} contentMaxWidth={isTablet ? 760 : undefined}>
      <LoadingGroup>
        <SuiteRestaurantDashboardSkeleton />
      </LoadingGroup>
    </SuiteScreen>
  );
}
