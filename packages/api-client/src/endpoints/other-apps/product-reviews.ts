import { apiPath, withQuery } from "../../http/api-path";
import type { StoreHttp } from "../../http/store-http";
import { mapQuestion, mapRestaurantReview, mapReview } from "../../records/review";
import { itemsOf, listOf } from "../answers";
import { pick } from "../pick";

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

/** What buyers say and ask about products and restaurants, and who lets it stand. */
export function productReviewEndpoints(http: StoreHttp) {
  return {
    listReviews: (sku: string, status?: string, tenantId?: string) =>
      http
        .get(withQuery("/api/v1/trust/reviews", { sku, status }), { tenantId })
        .then(listOf(mapReview)),
    getReviewSummary: (sku: string, tenantId?: string) =>
      http.get(withQuery("/api/v1/trust/reviews/summary", { sku }), { tenantId }),
    submitReview: (review: NewReview) => {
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
    listPendingReviews: () =>
      http.get("/api/v1/trust/reviews/pending?page=0&size=200").then(itemsOf(mapReview)),
    moderateReview: (reviewId: string | number, status: string) =>
      http.put(apiPath`/api/v1/trust/reviews/${reviewId}/moderate`, { status }),
    listDiscoveryReviews: (filter: { tenantId: string; sku?: string; limit?: number }) => {
      const { tenantId, sku, limit } = filter;
      const path = withQuery("/api/v1/trust/discovery/reviews", { tenantId, sku, limit });
      return http.get(path, { anonymous: true }).then(listOf(mapRestaurantReview));
    },

    listQuestions: (sku: string, tenantId?: string) =>
      http
        .get(withQuery("/api/v1/trust/questions", { sku }), { tenantId })
        .then(listOf(mapQuestion)),
    submitQuestion: ({ tenantId, sku, question }: NewQuestion) =>
      http.post("/api/v1/trust/questions", { sku, question }, { tenantId }),
    listPendingQuestions: () =>
      http.get("/api/v1/trust/questions/pending?page=0&size=200").then(itemsOf(mapQuestion)),
    moderateQuestion: (questionId: string | number, status: string) =>
      http.put(apiPath`/api/v1/trust/questions/${questionId}/moderate`, { status }),
  };
}
