import type { RestaurantReview, RestaurantReviewSummary } from "@tamzo/api-client";
import { api } from "@/lib/api";
import { brandNameFrom } from "@/lib/branch/delivery-branch";
import { filterReviews, type ReviewFilter } from "./review-filters";

export type Reviews = {
  summary?: RestaurantReviewSummary;
  list: RestaurantReview[];
  /** The filter of the list; absent until one is read. */
  filter?: ReviewFilter;
  /** How many reviews were asked for. */
  limit?: number;
  restaurantName?: string;
  /** Why the last read brought no summary or no list. */
  summaryError?: unknown;
  listError?: unknown;
};

/** Gives how the reviews follow from those that are held: what can't be read stays. */
export async function readReviews(filter: ReviewFilter, limit: number) {
  const [summary, list, brand] = await Promise.allSettled([
    api.getRestaurantReviewSummary(),
    api.listRestaurantReviews(filter, { limit }),
    api.getRestaurantBrand(),
  ]);
  return (held: Reviews = { list: [] }): Reviews => ({
    ...held,
    ...(summary.status === "fulfilled"
      ? { summary: summary.value, summaryError: undefined }
      : { summaryError: summary.reason }),
    ...(list.status === "fulfilled"
      ? { list: filterReviews(list.value, filter), filter, limit, listError: undefined }
      : { listError: list.reason }),
    ...(brand.status === "fulfilled" && {
      restaurantName: brandNameFrom(brand.value) || undefined,
    }),
  });
}

/** The reviews as they are once the platform has taken a reply. */
export function withReply(reviews: Reviews, review: RestaurantReview, reply: string, at: string) {
  const { list, filter = "all", summary } = reviews;
  const answered = list.map((each) =>
    each.id === review.id ? { ...each, sellerReply: reply, sellerRepliedAt: at } : each,
  );
  const open = summary?.needsReplyCount ?? 0;
  return {
    ...reviews,
    list: filterReviews(answered, filter),
    summary: summary && {
      ...summary,
      needsReplyCount: review.sellerReply ? open : Math.max(0, open - 1),
    },
  };
}
