/*
 * Gives the shared skeleton gallery the five loading layouts of the courier screens, while the
 * caller brings the words and, if wanted, a back handler.
 */
import { SuiteCourierEarningsSkeleton } from "../other-apps/skeletons/courier/suite-courier-earnings-skeleton";
import { SuiteCourierHomeSkeleton } from "../other-apps/skeletons/courier/suite-courier-home-skeleton";
import { SuiteCourierOrderDetailSkeleton } from "../other-apps/skeletons/courier/suite-courier-order-detail-skeleton";
import { SuiteCourierOrdersSkeleton } from "../other-apps/skeletons/courier/suite-courier-orders-skeleton";
import { SuiteCourierProfileSkeleton } from "../other-apps/skeletons/courier/suite-courier-profile-skeleton";
import { SkeletonGallery, type SkeletonGalleryTexts } from "./skeleton-gallery";

/**
 * The order of these lines is the order of the chips, and home shows first. The keys are also the
 * ones that the labels must have.
 */
const LAYOUTS = {
  home: SuiteCourierHomeSkeleton,
  orders: SuiteCourierOrdersSkeleton,
  earnings: SuiteCourierEarningsSkeleton,
  orderDetail: SuiteCourierOrderDetailSkeleton,
  profile: SuiteCourierProfileSkeleton,
};

export type SuiteCourierSkeletonGalleryProps = SkeletonGalleryTexts<keyof typeof LAYOUTS>;

/** The loading layouts of the couriers' app. */
export function SuiteCourierSkeletonGallery(props: SuiteCourierSkeletonGalleryProps) {
  // The layouts come after the spread, so nothing in the props can replace them.
  return <SkeletonGallery {...props} layouts={LAYOUTS} />;
}
