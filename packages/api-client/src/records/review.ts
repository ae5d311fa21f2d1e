import { asJsonObject } from "../json";
import { recordReader } from "./record-reader";
import { asFiniteNumber, asNumber, asText, asTrimmedText } from "./values";

const reviewMembers = {
  id: asNumber,
  sku: asText,
  rating: asNumber,
  title: asText,
  body: asText,
  status: asText,
  buyerTenantId: asText,
  createdAt: asText,
};

/** A buyer's review of a product. */
export type Review = ReturnType<typeof mapReview>;
export const mapReview = recordReader(reviewMembers);

/** A buyer's review of an order from a restaurant, with the seller's reply. */
export type RestaurantReview = ReturnType<typeof mapRestaurantReview>;
export const mapRestaurantReview = recordReader({
  ...reviewMembers,
  orderNumber: asTrimmedText,
  buyerDisplayName: asTrimmedText,
  itemName: asTrimmedText,
  photoUrl: asTrimmedText,
  foodQuality: asFiniteNumber,
  deliverySpeed: asFiniteNumber,
  packaging: asFiniteNumber,
  sellerReply: asTrimmedText,
  sellerRepliedAt: asTrimmedText,
  updatedAt: asTrimmedText,
});

const numberOrZero = (value: unknown) => asFiniteNumber(value) ?? 0;

/** How many reviews gave one star, two stars and so on. */
const mapRatingCounts = recordReader({
  1: numberOrZero,
  2: numberOrZero,
  3: numberOrZero,
  4: numberOrZero,
  5: numberOrZero,
});

export type RestaurantReviewSummary = ReturnType<typeof mapRestaurantReviewSummary>;
export const mapRestaurantReviewSummary = recordReader({
  averageRating: numberOrZero,
  reviewCount: numberOrZero,
  needsReplyCount: numberOrZero,
  ratingCounts: (counts) => mapRatingCounts(asJsonObject(counts) ?? {}),
});

/** A buyer's question about a product. */
export type Question = ReturnType<typeof mapQuestion>;
export const mapQuestion = recordReader({
  id: asNumber,
  tenantId: asText,
  sku: asText,
  question: asText,
  answer: asText,
  status: asText,
  askerTenantId: asText,
  createdAt: asText,
});
