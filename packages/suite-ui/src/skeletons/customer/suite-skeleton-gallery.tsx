/*
 * Gathers the customer loading layouts in one table and hands them to `SkeletonGallery` along with
 * the caller's texts.
 */
import { SkeletonGallery, type SkeletonGalleryTexts } from "../skeleton-gallery";
import { SuiteCartSkeleton } from "./suite-cart-skeleton";
import { SuiteCheckoutSkeleton } from "./suite-checkout-skeleton";
import { SuiteHomeSkeleton } from "./suite-home-skeleton";
import { SuiteOrderHistorySkeleton } from "./suite-order-history-skeleton";
import { SuiteProfileSkeleton } from "./suite-profile-skeleton";
import { SuiteRestaurantSkeleton } from "./suite-restaurant-skeleton";
import { SuiteSearchSkeleton } from "./suite-search-skeleton";
import { SuiteTrackingSkeleton } from "./suite-tracking-skeleton";

/**
 * Each key is also the name a caller uses for that layout's label, so renaming one, such as
 * `orders`, changes the props too.
 */
const LAYOUTS = {
  home: SuiteHomeSkeleton,
  restaurant: SuiteRestaurantSkeleton,
  search: SuiteSearchSkeleton,
  cart: SuiteCartSkeleton,
  checkout: SuiteCheckoutSkeleton,
  tracking: SuiteTrackingSkeleton,
  profile: SuiteProfileSkeleton,
  orders: SuiteOrderHistorySkeleton,
};

/**
 * Derived from the table, so that the texts and the layouts can't drift apart in their names.
 */
export type SuiteSkeletonGalleryProps = SkeletonGalleryTexts<keyof typeof LAYOUTS>;

/** The loading layouts of the customers' app. */
export function SuiteSkeletonGallery(props: SuiteSkeletonGalleryProps) {
  // `layouts` comes last and so wins over anything spread from `props`.
  return <SkeletonGallery {...props} layouts={LAYOUTS} />;
}
