/*
 * Gives the shared skeleton gallery the five loading layouts of the restaurant screens; the
 * gallery itself keeps track of which one is shown.
 */
import { SuiteRestaurantAnalyticsSkeleton } from "../skeletons/suite-restaurant-analytics-skeleton";
import { SuiteRestaurantDashboardSkeleton } from "../skeletons/suite-restaurant-dashboard-skeleton";
import { SuiteRestaurantMenuSkeleton } from "../skeletons/suite-restaurant-menu-skeleton";
import { SuiteRestaurantOrderQueueSkeleton } from "../skeletons/suite-restaurant-order-queue-skeleton";
import { SuiteRestaurantReviewsSkeleton } from "../skeletons/suite-restaurant-reviews-skeleton";
import { SkeletonGallery, type SkeletonGalleryTexts } from "./skeleton-gallery";

/**
 * The dashboard shows first because it stands first. Moving a line moves its chip.
 */
const LAYOUTS = {
  dashboard: SuiteRestaurantDashboardSkeleton,
  queue: SuiteRestaurantOrderQueueSkeleton,
  menu: SuiteRestaurantMenuSkeleton,
  analytics: SuiteRestaurantAnalyticsSkeleton,
  reviews: SuiteRestaurantReviewsSkeleton,
};

/**
 * Worked out from the table above, so a new layout there makes its label compulsory for each
 * caller.
 */
export type SuiteRestaurantSkeletonGalleryProps = SkeletonGalleryTexts<keyof typeof LAYOUTS>;

export function SuiteRestaurantSkeletonGallery(props: SuiteRestaurantSkeletonGalleryProps) {
  return <SkeletonGallery {...props} layouts={LAYOUTS} />;
}
