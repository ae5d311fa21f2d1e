import { apiPath, withQuery } from "../http/api-path";
import type { StoreHttp } from "../http/store-http";
import { asJsonObject } from "../json";
import { mapProductHighlight, mapSearchResult, mapSearchSuggestion } from "../records/listing";
import { mapPromotion } from "../records/promotion";
import { asListOf } from "../records/values";
import { listOf, nothing, recordOf } from "./answers";
import { freshFor } from "./fresh-for";
import { getPage, itemsOfPage, type Paging, pagingOf } from "./pages";
import { pick } from "./pick";

/** A discount code as it is written. Amounts are in major units. */
export type PromotionDraft = {
  tenantId?: string;
  code: string;
  description?: string;
  discountType: string;
  discountValue: number;
  minOrderAmount?: number;
  currency?: string;
  maxRedemptions?: number;
  startsAt?: string;
  endsAt?: string;
  active?: boolean;
  campaignScope?: string;
  category?: string;
};

export type ProductSearch = {
  tenantId?: string;
  channel?: string;
  size?: number;
  category?: string;
  price?: string;
  rating?: string;
};

export type CouponCheck = {
  tenantId?: string;
  code: string;
  orderAmount: number;
  currency: string;
  categories?: string[];
};

export function promotionEndpoints(http: StoreHttp) {
  const listPromotionsPage = (tenantId?: string, paging?: Paging) =>
    getPage(http, "/api/v1/promotions", pagingOf(paging, 200), { tenantId }, mapPromotion);
  const listPlatformPromotionsPage = (paging?: Paging) => {
    const query = { scope: "platform", ...pagingOf(paging, 200) };
    return getPage(http, "/api/v1/promotions", query, {}, mapPromotion);
  };

  return {
    searchProducts: (text: string, search: ProductSearch = {}) => {
      const { tenantId, channel, size, category, price, rating } = search;
      const query = { q: text, tenantId, channel, size, category, price, rating };
      return http
        .get(withQuery("/api/v1/search/search", query), { tenantId, ...freshFor(15) })
        .then(recordOf((answer) => mapSearchResult(answer, text)));
    },
    searchAutocomplete: async (
      text: string,
      { tenantId, size }: { tenantId?: string; size?: number } = {},
    ) => {
      const q = text.trim();
      if (!q) return [];
      const path = withQuery("/api/v1/search/autocomplete", { q, tenantId, size });
      const answer = asJsonObject(await http.get(path, { tenantId, ...freshFor(0) }));
      return asListOf(answer?.suggestions, mapSearchSuggestion) ?? [];
    },
    getTrendingProducts: (tenantId?: string, size = 8) =>
      http
        .get(withQuery("/api/v1/analytics/trending/products", { size, tenantId }), {
          tenantId,
          ...freshFor(60),
        })
        .then(listOf((row) => mapProductHighlight(row, tenantId))),
    getPersonalizedProducts: (tenantId?: string, size = 8) =>
      http
        .get(withQuery("/api/v1/analytics/personalized/products", { size }), {
          tenantId,
          ...freshFor(0),
        })
        .then(listOf((row) => mapProductHighlight(row, tenantId))),

    listPromotionsPage,
    listPromotions: itemsOfPage(listPromotionsPage),
    listPlatformPromotionsPage,
    listPlatformPromotions: () => listPlatformPromotionsPage().then((page) => page.items),
    listActivePromotions: (currency: string) =>
      http
        .get(apiPath`/api/v1/promotions/active?currency=${currency}`, { anonymous: true })
        .then(listOf(mapPromotion)),
    createPromotion: (draft: PromotionDraft) =>
      http
        .post("/api/v1/promotions", promotionBody(draft), { tenantId: draft.tenantId })
        .then(recordOf(mapPromotion)),
    updatePromotion: (promotionId: string | number, draft: PromotionDraft) =>
      http
        .put(apiPath`/api/v1/promotions/${promotionId}`, promotionBody(draft), {
          tenantId: draft.tenantId,
        })
        .then(recordOf(mapPromotion)),
    deletePromotion: (promotionId: string | number, tenantId?: string) =>
      http
        .delete(apiPath`/api/v1/promotions/${promotionId}`, undefined, { tenantId, json: false })
        .then(nothing),
    validateCoupon: ({ tenantId, code, orderAmount, currency, categories }: CouponCheck) =>
      http.post(
        "/api/v1/promotions/validate",
        {
          code,
          orderAmount,
          currency,
          categories: categories?.length ? categories : ["food"],
        },
        { tenantId },
      ),
  };
}

function promotionBody(draft: PromotionDraft) {
  const body = pick(
    draft,
    "code",
    "description",
    "discountType",
    "discountValue",
    "minOrderAmount",
    "currency",
    "maxRedemptions",
    "startsAt",
    "endsAt",
    "campaignScope",
    "category",
  );
  return { ...body, active: draft.active ?? true };
}
