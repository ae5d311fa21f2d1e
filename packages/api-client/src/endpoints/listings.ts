/*
 * Covers single listings, a shop's listings, product and restaurant reviews, and questions, with
 * the moderation of both. Reads build a path, send it and map the rows into records; writes narrow
 * their input to a body first, while the tenant mostly travels beside it as a request option.
 * listingBody is shared with the catalogue's createListing, so a change to it affects both
 * creating and updating.
 */
import { requiredCurrency } from "../currency";
import { apiPath, withQuery } from "../http/api-path";
import type { StoreHttp } from "../http/store-http";
import { listingChannelPriceMajor } from "../listing-price";
import { mapListing } from "../records/listing";
import {
  mapQuestion,
  mapRestaurantReview,
  mapRestaurantReviewSummary,
  mapReview,
} from "../records/review";
import { ifMissing, itemsOf, listOf, recordOf } from "./answers";
import { freshFor } from "./fresh-for";
import { wholeNumber } from "./pages";
import { pick } from "./pick";

/** A listing as it is written. */
export type ListingDraft = {
  /**
   * Updating uses this twice, in the path and in the body.
   */
  listingId: string;
  sku?: string;
  title?: string;
  /** In minor units. */
  channelPrice?: number;
  /**
   * Required even when no price is given, because listingBody resolves the currency in every case.
   */
  currency: string;
  channel?: string;
  category?: string;
  publishStatus?: string;
  tenantId?: string;
};

/**
 * tenantId is the tenant the request runs for and stays out of the body. sellerTenantId is a
 * separate value and is sent inside it.
 */
export type NewReview = {
  tenantId?: string;
  sku: string;
  rating: number;
  title?: string;
  body?: string;
  orderNumber?: string;
  sellerTenantId?: string;
  photoUrl?: string;
  tags?: string[];
  courierRating?: number;
  sentiment?: string;
};

export type NewQuestion = { tenantId?: string; sku: string; question: string };

/**
 * "all" exists only on this side: listRestaurantReviews turns it into undefined before the query
 * is built.
 */
export type RestaurantReviewFilter = "all" | "needs_reply" | "positive" | "critical";

export function listingEndpoints(http: StoreHttp) {
  return {
    // A missing listing gives undefined here, while findListingBySku gives null, so a strict
    // comparison with one of them does not cover both.
    getListing: (listingId: string, tenantId?: string) =>
      http
        .get(apiPath`/api/v1/catalog/listings/${listingId}`, { tenantId })
        .then(recordOf(mapListing), ifMissing(undefined)),
    // No publish status is defaulted here, unlike in createListing. The channel is, though: a
    // draft without one is written as STORE, so pass the current channel when changing something
    // else. Being async, it also turns an error thrown while building the body into a rejection.
    updateListing: async (listing: ListingDraft) => {
      const { listingId, tenantId } = listing;
      const path = apiPath`/api/v1/catalog/listings/${listingId}`;
      return http.put(path, listingBody(listing), { tenantId });
    },
    // The tenant is needed twice, as part of the path and as the request option.
    listShopListings: (tenantId: string) =>
      http
        .get(apiPath`/api/v1/catalog/shop/${tenantId}/listings`, { tenantId, ...freshFor(30) })
        .then(listOf(mapListing)),

    listReviews: (sku: string, status?: string, tenantId?: string) =>
      http
        .get(withQuery("/api/v1/trust/reviews", { sku, status }), { tenantId })
        .then(listOf(mapReview)),
    getReviewSummary: (sku: string, tenantId?: string) =>
      http.get(withQuery("/api/v1/trust/reviews/summary", { sku }), { tenantId }),
    submitReview: (review: NewReview) => {
      // This is the list of what may be sent. A field added to NewReview does not reach the
      // platform until it is named here too.
      const body = pick(
        review,
        "sku",
        "rating",
        "title",
        "body",
        "orderNumber",
        "sellerTenantId",
        "photoUrl",
        "tags",
        "courierRating",
        "sentiment",
      );
      return http.post("/api/v1/trust/reviews", body, { tenantId: review.tenantId });
    },
    // Asks for one page only, number 0 with a size of 200, and fetches no later one. The answer is
    // a page and not a bare list, hence itemsOf where the other review lists use listOf.
    listPendingReviews: () =>
      http.get("/api/v1/trust/reviews/pending?page=0&size=200").then(itemsOf(mapReview)),
    moderateReview: (reviewId: string | number, status: string) =>
      http.put(apiPath`/api/v1/trust/reviews/${reviewId}/moderate`, { status }),

    listDiscoveryReviews: (filter: { tenantId: string; sku?: string; limit?: number }) => {
      const { tenantId, sku, limit } = filter;
      // The request is made anonymously, and the tenant whose reviews are wanted goes into the
      // query, not into the request options.
      const path = withQuery("/api/v1/trust/discovery/reviews", { tenantId, sku, limit });
      return http.get(path, { anonymous: true }).then(listOf(mapRestaurantReview));
    },
    listRestaurantReviews: (
      filter: RestaurantReviewFilter = "all",
      { limit }: { limit?: number } = {},
    ) => {
      // With the default filter the word "all" is not sent, while "critical", for example, goes
      // out unchanged.
      const query = { filter: filter === "all" ? undefined : filter, limit: wholeNumber(limit) };
      return http
        .get(withQuery("/api/v1/trust/restaurant/reviews", query))
        .then(listOf(mapRestaurantReview));
    },
    getRestaurantReviewSummary: () =>
      http
        .get("/api/v1/trust/restaurant/reviews/summary")
        .then(recordOf(mapRestaurantReviewSummary)),
    // The answer is mapped as a review, so callers can replace the one they hold with it.
    replyToRestaurantReview: (reviewId: string | number, reply: string) =>
      http
        .post(apiPath`/api/v1/trust/restaurant/reviews/${reviewId}/reply`, { reply })
        .then(recordOf(mapRestaurantReview)),

    listQuestions: (sku: string, tenantId?: string) =>
      http
        .get(withQuery("/api/v1/trust/questions", { sku }), { tenantId })
        .then(listOf(mapQuestion)),
    submitQuestion: ({ tenantId, sku, question }: NewQuestion) =>
      http.post("/api/v1/trust/questions", { sku, question }, { tenantId }),
    // Takes a single page of 200 in the same way as listPendingReviews.
    listPendingQuestions: () =>
      http.get("/api/v1/trust/questions/pending?page=0&size=200").then(itemsOf(mapQuestion)),
    moderateQuestion: (questionId: string | number, status: string) =>
      http.put(apiPath`/api/v1/trust/questions/${questionId}/moderate`, { status }),
  };
}

/** The platform takes prices in major units. */
export function listingBody(listing: ListingDraft) {
  // Resolved before the body is built, because the price conversion depends on it and the body
  // must name the same currency the price was converted with.
  const currency = requiredCurrency(listing.currency);
  return {
    ...pick(listing, "listingId", "sku", "title", "category", "publishStatus"),
    channelPrice: listingChannelPriceMajor(listing.channelPrice, currency),
    currency,
    channel: listing.channel ?? "STORE",
  };
}
