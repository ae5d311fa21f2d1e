/*
 * Gives the shared skeleton gallery the eight loading layouts of the customer screens. The table
 * of layouts decides which chips there are, and its type decides which labels the caller must
 * bring.
 */
import { SuiteCartSkeleton } from "../other-apps/skeletons/customer/suite-cart-skeleton";
import { SuiteCheckoutSkeleton } from "../other-apps/skeletons/customer/suite-checkout-skeleton";
import { SuiteHomeSkeleton } from "../other-apps/skeletons/customer/suite-home-skeleton";
import { SuiteOrderHistorySkeleton } from "../other-apps/skeletons/customer/suite-order-history-skeleton";
import { SuiteProfileSkeleton } from "../other-apps/skeletons/customer/suite-profile-skeleton";
import { SuiteRestaurantSkeleton } from "../other-apps/skeletons/customer/suite-restaurant-skeleton";
import { SuiteSearchSkeleton } from "../other-apps/skeletons/customer/suite-search-skeleton";
import { SuiteTrackingSkeleton } from "../other-apps/skeletons/customer/suite-tracking-skeleton";
import { SkeletonGallery, type SkeletonGalleryTexts } from "./skeleton-gallery";

/**
 * Home stands first and so is shown at the start. The orders key stands for the order history
 * layout, so its label is asked for as "orders".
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
 * Renaming a key in the table renames it in the labels of each caller too.
 */
export type SuiteSkeletonGalleryProps = SkeletonGalleryTexts<keyof typeof LAYOUTS>;

/** The loading layouts of the customers' app. */
export function SuiteSkeletonGallery(props: SuiteSkeletonGalleryProps) {
  return <SkeletonGallery {...props} layouts={LAYOUTS} />;
}
