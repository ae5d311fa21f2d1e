import { asJsonObject, type JsonObject, type JsonValue } from "../../../json";
import { recordReader } from "../../../records/record-reader";
import {
  asListOf,
  asNumber,
  asText,
  asTextOrEmpty,
  asTexts,
  compact,
  parseJson,
} from "../../../records/values";
import { listingChannelPriceMinor } from "../listing-price";

const priceInMinorUnits = (_: unknown, row: JsonObject) => listingChannelPriceMinor(row);

export type Listing = ReturnType<typeof mapListing>;
export const mapListing = recordReader({
  listingId: asTextOrEmpty,
  sku: asTextOrEmpty,
  title: asTextOrEmpty,
  titleEn: asText,
  descriptionEn: asText,
  tenantId: asText,
  branchId: asNumber,
  channelPrice: priceInMinorUnits,
  currency: (value) => asText(value)?.trim().toUpperCase(),
  channel: asText,
  category: asText,
  productGroupId: asText,
  mediaAssetIds: (value) => (typeof value === "string" ? parseJson(value) : asTexts(value)),
  imageUrl: (value, row) => asText(value ?? row.photoUrl),
  averageRating: asNumber,
  reviewCount: asNumber,
  dietaryTags: asTexts,
  allergens: asTexts,
  publishStatus: asText,
  ingestedAt: asText,
});

export type CatalogCategory = ReturnType<typeof mapCategory>;
export const mapCategory = recordReader({
  id: Number,
  parentId: asNumber,
  slug: asTextOrEmpty,
  pictogram: asText,
  nameEn: asTextOrEmpty,
  sortOrder: asNumber,
});

/** How many restaurants near a buyer cook so. */
export type CuisineCount = ReturnType<typeof mapCuisineCount>;
export const mapCuisineCount = recordReader({
  tag: (value) => asTextOrEmpty(value).trim(),
  count: (value) => asNumber(value) ?? 0,
});

/** One result of the product search. */
export type SearchHit = ReturnType<typeof mapSearchHit>;
export const mapSearchHit = recordReader({
  listingId: (value, row) => asTextOrEmpty(value ?? row.sku),
  sku: asTextOrEmpty,
  title: asTextOrEmpty,
  tenantId: asText,
  channelPrice: priceInMinorUnits,
  currency: asText,
  channel: asText,
  category: asText,
  publishStatus: (value, row) => asText(row.status ?? value),
});

export type SearchFacet = { name: string; values: { value: string; count: number }[] };

const mapFacetValue = recordReader({
  value: (value, row) => asTextOrEmpty(row.key ?? value),
  count: (value, row) => asNumber(row.doc_count ?? value) ?? 0,
});

/** The groups by which a search can be narrowed; undefined when the answer has none. */
export function parseSearchFacets(answer: JsonObject): SearchFacet[] | undefined {
  const facets = Object.entries(asJsonObject(answer.facets ?? answer.aggregations) ?? {}).flatMap(
    ([name, facet]) => {
      const values = readFacetValues(facet);
      return values ? [{ name, values }] : [];
    },
  );
  return facets.length > 0 ? facets : undefined;
}

function readFacetValues(facet: JsonValue | undefined) {
  const group = asJsonObject(facet);
  return asListOf(group?.buckets ?? group?.values, mapFacetValue);
}

export type ProductSearchResult = ReturnType<typeof mapSearchResult>;
export function mapSearchResult(answer: JsonObject, searchedFor: string) {
  const results = asListOf(answer.results, mapSearchHit) ?? [];
  return compact({
    query: asText(answer.query) ?? searchedFor,
    count: asNumber(answer.count) ?? results.length,
    results,
    facets: parseSearchFacets(answer),
    openSearchHealthy: answer.openSearchHealthy === true,
    degraded: answer.degraded === true,
  });
}

export type SearchSuggestion = ReturnType<typeof mapSearchSuggestion>;
export const mapSearchSuggestion = recordReader({
  title: asText,
  sku: asText,
  listingId: asText,
  category: asText,
});

/** A product that many buyers, or this one, may like. */
export type ProductHighlight = ReturnType<typeof readProductHighlight>;
const readProductHighlight = recordReader({
  listingId: (value, row) => asTextOrEmpty(row.sku ?? value),
  sku: asTextOrEmpty,
  title: (value, row) => asTextOrEmpty(value ?? row.productName ?? row.sku),
  tenantId: asText,
  category: asText,
});

/** A row that names no seller belongs to the one that was asked for. */
export function mapProductHighlight(row: JsonObject, askedFor?: string): ProductHighlight {
  return readProductHighlight({ ...row, tenantId: row.tenantId ?? askedFor });
}
