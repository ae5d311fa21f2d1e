/*
 * Shows the suite's embedded analytics placeholder inside the app's shared loading group.
 */
import { SuiteRestaurantAnalyticsSkeleton } from "@tamzo/suite-ui";
import { LoadingGroup } from "@/kit/loading-group";

export function InsightsSkeleton() {
  return (
    <LoadingGroup>
      <SuiteRestaurantAnalyticsSkeleton embedded />
    </LoadingGroup>
  );
}
