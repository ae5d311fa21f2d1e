/*
 * Lists a restaurant's reviews, fetches their summary and posts replies. Listed reviews and the
 * answer to a reply go through the same mapper, so a caller can put the answer in place of the
 * listed review.
 */
import { apiPath, withQuery } from "../http/api-path";
import type { StoreHttp } from "../http/store-http";
import { mapRestaurantReview, mapRestaurantReviewSummary } from "../records/review";
import { listOf, recordOf } from "./answers";
import { wholeNumber } from "./pages";

export type RestaurantReviewFilter = "all" | "needs_reply" | "positive" | "critical";

/** What buyers say of the restaurant, and its replies. */
export function reviewEndpoints(http: StoreHttp) {
  return {
    listRestaurantReviews: (
      filter: RestaurantReviewFilter = "all",
      { limit }: { limit?: number } = {},
    ) => {
      // "all" is the absence of a filter and is not sent. The defaults give the bare address;
      // "critical" with a limit of 10 gives `?filter=critical&limit=10`.
      const query = { filter: filter === "all" ? undefined : filter, limit: wholeNumber(limit) };
      return http
        .get(withQuery("/api/v1/trust/restaurant/reviews", query))
        .then(listOf(mapRestaurantReview));
    },
    getRestaurantReviewSummary: () =>
      http
        .get("/api/v1/trust/restaurant/reviews/summary")
        .then(recordOf(mapRestaurantReviewSummary)),
    replyToRestaurantReview: (reviewId: string | number, reply: string) =>
      http
        .post(apiPath`/api/v1/trust/restaurant/reviews/${reviewId}/reply`, { reply })
        .then(recordOf(mapRestaurantReview)),
  };
}
