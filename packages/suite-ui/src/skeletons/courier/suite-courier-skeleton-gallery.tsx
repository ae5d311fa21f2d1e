/*
 * Gathers the courier loading layouts in one table and hands them to `SkeletonGallery` along with
 * the caller's texts.
 */
import { SkeletonGallery, type SkeletonGalleryTexts } from "../skeleton-gallery";
import { SuiteCourierEarningsSkeleton } from "./suite-courier-earnings-skeleton";
import { SuiteCourierHomeSkeleton } from "./suite-courier-home-skeleton";
import { SuiteCourierOrderDetailSkeleton } from "./suite-courier-order-detail-skeleton";
import { SuiteCourierOrdersSkeleton } from "./suite-courier-orders-skeleton";
import { SuiteCourierProfileSkeleton } from "./suite-courier-profile-skeleton";

/**
 * Kept outside the component, so each render passes the same object.
 */
const LAYOUTS = {
  home: SuiteCourierHomeSkeleton,
  orders: SuiteCourierOrdersSkeleton,
  earnings: SuiteCourierEarningsSkeleton,
  orderDetail: SuiteCourierOrderDetailSkeleton,
  profile: SuiteCourierProfileSkeleton,
};

/**
 * The keys come from `LAYOUTS`, so a layout added there also widens the set of names the texts are
 * typed by.
 */
export type SuiteCourierSkeletonGalleryProps = SkeletonGalleryTexts<keyof typeof LAYOUTS>;

/** The loading layouts of the couriers' app. */
export function SuiteCourierSkeletonGallery(props: SuiteCourierSkeletonGalleryProps) {
  // `layouts` follows the spread, so nothing in `props` can replace the table.
  return <SkeletonGallery {...props} layouts={LAYOUTS} />;
}
