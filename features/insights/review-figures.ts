import type { RestaurantReview } from "@tamzo/api-client";
import { isoDayInRange, type ReportRange } from "@/lib/sales/report-range";

/** The platform gives no more than this. */
export const MOST_REVIEWS = 500;

/** What guests said in a range of days; nothing is known of it while `isCapped`. */
export type ReviewFigures = {
  isCapped: boolean;
  /** The mean of those who gave one. */
  rating?: number;
  count?: number;
};

/** The latest reviews tell of a range only when none is missing; `total` is absent when unknown. */
export function reviewFigures(
  reviews: RestaurantReview[],
  total: number | undefined,
  { from, to }: ReportRange,
): ReviewFigures {
  if (reviews.length >= MOST_REVIEWS && (total === undefined || total > reviews.length)) {
    return { isCapped: true };
  }
  const written = reviews.filter(({ createdAt }) => isoDayInRange(createdAt, from, to));
  const ratings = written.map(({ rating }) => rating).filter((rating) => Number.isFinite(rating));
  const sum = ratings.reduce<number>((all, rating) => all + Number(rating), 0);
  return {
    isCapped: false,
    rating: ratings.length > 0 ? sum / ratings.length : undefined,
    count: written.length,
  };
}
