import type { RestaurantReview } from "@tamzo/api-client";

/** The platform knows the filters by the same names. */
export const REVIEW_FILTERS = {
  all: () => true,
  needs_reply: (review) => !review.sellerReply,
  positive: (review) => ratingOf(review) >= 4,
  critical: (review) => ratingOf(review) <= 2,
} as const satisfies Record<string, (review: RestaurantReview) => boolean>;

export type ReviewFilter = keyof typeof REVIEW_FILTERS;

export const filterReviews = (reviews: RestaurantReview[], filter: ReviewFilter) =>
  reviews.filter(REVIEW_FILTERS[filter]);

/** A review without a rating counts as one without a star. */
export const ratingOf = ({ rating }: RestaurantReview) =>
  rating !== undefined && Number.isFinite(rating) ? rating : 0;
