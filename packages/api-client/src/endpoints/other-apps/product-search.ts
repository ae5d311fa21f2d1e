import { withQuery } from "../../http/api-path";
import type { StoreHttp } from "../../http/store-http";
import { asJsonObject } from "../../json";
import { asListOf } from "../../records/values";
import { listOf, recordOf } from "../answers";
import { freshFor } from "./fresh-for";
import { mapProductHighlight, mapSearchResult, mapSearchSuggestion } from "./records/listing";

export type ProductSearch = {
  tenantId?: string;
  channel?: string;
  size?: number;
  category?: string;
  price?: string;
  rating?: string;
};

/** How buyers find products. */
export function productSearchEndpoints(http: StoreHttp) {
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
  };
}
