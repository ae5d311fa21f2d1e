/*
 * Gathers the restaurant loading layouts in one table and hands them to `SkeletonGallery` along
 * with the caller's texts.
 */
import { SkeletonGallery, type SkeletonGalleryTexts } from "./skeleton-gallery";
import { SuiteRestaurantAnalyticsSkeleton } from "./suite-restaurant-analytics-skeleton";
import { SuiteRestaurantDashboardSkeleton } from "./suite-restaurant-dashboard-skeleton";
import { SuiteRestaurantMenuSkeleton } from "./suite-restaurant-menu-skeleton";
import { SuiteRestaurantOrderQueueSkeleton } from "./suite-restaurant-order-queue-skeleton";
import { SuiteRestaurantReviewsSkeleton } from "./suite-restaurant-reviews-skeleton";

/**
 * The dashboard is the only one of these that takes no `embedded` prop.
 */
const LAYOUTS = {
  dashboard: SuiteRestaurantDashboardSkeleton,
  queue: SuiteRestaurantOrderQueueSkeleton,
  menu: SuiteRestaurantMenuSkeleton,
  analytics: SuiteRestaurantAnalyticsSkeleton,
  reviews: SuiteRestaurantReviewsSkeleton,
};

/**
 * Follows the keys of `LAYOUTS`, so the names of the texts change with the table.
 */
export type SuiteRestaurantSkeletonGalleryProps = SkeletonGalleryTexts<keyof typeof LAYOUTS>;

export function SuiteRestaurantSkeletonGallery(props: SuiteRestaurantSkeletonGalleryProps) {
  // Set after the spread, so the table can't be overridden through `props`.
  return <SkeletonGallery {...props} layouts={LAYOUTS} />;
}
