/*
 * Serves the reviews and promotions of one restaurant. The handlers read and change the records on
 * restaurant directly, so a reply or a withdrawn offer shows in the next listing. A single review
 * or offer is found by comparing its id, as a string, with the one in the path.
 */
import { change, text } from "../json.ts";
import { pageOf, Refusal, type Routes } from "../routes.ts";
import type { Review } from "../world.ts";

/** What customers say, and the offers made to them. */
export const guestRoutes: Routes = {
  "GET /api/v1/trust/restaurant/reviews": ({ restaurant, query }) => {
    // A rating of 3 is neither positive nor critical, so it shows up under neither filter.
    const filters: Record<string, (review: Review) => boolean> = {
      needs_reply: (review) => !review.sellerReply,
      positive: (review) => review.rating >= 4,
      critical: (review) => review.rating <= 2,
    };
    // Without a filter in the query every review passes.
    const matches = filters[query.get("filter") ?? ""] ?? (() => true);
    const limit = Number(query.get("limit") ?? 100);
    // filter returns a new array, so reverse leaves the stored order alone. The limit counts
    // matches, starting from the last one stored.
    return restaurant.reviews.filter(matches).reverse().slice(0, limit);
  },

  "GET /api/v1/trust/restaurant/reviews/summary": ({ restaurant: { reviews } }) => {
    // The zeros keep stars that nobody gave in the answer.
    const ratingCounts: Record<string, number> = { 1: 0, 2: 0, 3: 0, 4: 0, 5: 0 };
    for (const { rating } of reviews) ratingCounts[rating] = (ratingCounts[rating] ?? 0) + 1;
    const stars = reviews.reduce((sum, { rating }) => sum + rating, 0);
    // Rounds to one decimal: ratings 5, 4 and 4 give 4.333, then 43, then 4.3. Without reviews the
    // average is 0, not the NaN of 0 / 0.
    return {
      averageRating: reviews.length > 0 ? Math.round((stars / reviews.length) * 10) / 10 : 0,
      reviewCount: reviews.length,
      needsReplyCount: reviews.filter(({ sellerReply }) => !sellerReply).length,
      ratingCounts,
    };
  },

  "POST /api/v1/trust/restaurant/reviews/{reviewId}/reply": ({
    world,
    restaurant,
    params,
    body,
  }) => {
    const review = restaurant.reviews.find(({ id }) => String(id) === params.reviewId);
    if (!review) throw new Refusal(404, "There is no such review.");
    const reply = text(body.reply);
    if (!reply) throw new Refusal(400, "Write a reply first.");
    // A later reply replaces the earlier one and its time.
    review.sellerReply = reply;
    review.sellerRepliedAt = world.time.iso();
    return review;
  },

  "GET /api/v1/promotions": ({ restaurant, query }) => pageOf(restaurant.promotions, query, 200),

  "POST /api/v1/promotions": ({ world, restaurant, body }) => {
    const code = text(body.code).toUpperCase();
    if (!code) throw new Refusal(400, "Enter a code.");
    // Withdrawn offers stay in the list, so their codes remain taken.
    if (restaurant.promotions.some((other) => other.code === code)) {
      throw new Refusal(409, "There is already an offer with this code.");
    }
    const promotion = { id: world.nextNumber(), tenantId: restaurant.tenantId, redemptionCount: 0 };
    // code comes after the spread, so the upper-case form replaces what was typed.
    change(promotion, { ...body, code }, [
      "code",
      "description",
      "discountType",
      "discountValue",
      "minOrderAmount",
      "currency",
      "maxRedemptions",
      "startsAt",
      "endsAt",
      "active",
      "campaignScope",
      "category",
    ]);
    restaurant.promotions.push(promotion);
    return promotion;
  },

  "DELETE /api/v1/promotions/{promotionId}": ({ restaurant, params }) => {
    const promotion = restaurant.promotions.find(({ id }) => String(id) === params.promotionId);
    if (!promotion) throw new Refusal(404, "There is no such offer.");
    // It stays on record: customers have used it.
    promotion.active = false;
  },
};
