/*
 * Reads and writes listings, categories, media and seller stock, and answers small questions such
 * as how a price reads or whether a seller counts as verified. Rows from the platform become
 * Listing or Category records through the mappers, and some reads also fill in the tenant that was
 * asked for. Writes of a listing share listingBody, which checks the currency and converts the
 * price. The host behind StoreHttp supplies the default tenant and the price format.
 */
import { StoreApiError } from "../../errors";
import { apiPath, withQuery } from "../../http/api-path";
import type { StoreHttp } from "../../http/store-http";
import type { JsonObject } from "../../json";
import { ifMissing, listOf, recordOf } from "../answers";
import { pick } from "../pick";
import type { RunAs } from "../run-as";
import { requiredCurrency } from "./currency";
import { freshFor } from "./fresh-for";
import { listingChannelPriceMajor } from "./listing-price";
import { type Listing, mapCategory, mapListing } from "./records/listing";

/** A listing as it is written. */
export type ListingDraft = {
  listingId: string;
  sku?: string;
  title?: string;
  /** In minor units. */
  channelPrice?: number;
  currency: string;
  channel?: string;
  category?: string;
  publishStatus?: string;
  tenantId?: string;
};

export type ListingAvailability = {
  listingId: string;
  available: boolean;
  outOfStockUntil?: string | null;
  tenantId?: string;
};

/**
 * Compared with an upper-cased tier, so an entry added here must be in upper case or it will not
 * match.
 */
const VERIFIED_TIERS = ["VERIFIED", "GOLD", "TRUSTED", "TIER_1"];

/** What the platform sells, and how much of it a seller has. */
export function catalogueEndpoints(http: StoreHttp) {
  // Fills a gap and does not overwrite: a listing that has a tenant comes back as the same object,
  // and one without gets a copy bearing the given tenant. With no tenant to give, the listing
  // stays as it was.
  const withTenant = (listing: Listing, tenantId: string | null | undefined): Listing =>
    listing.tenantId || !tenantId ? listing : { ...listing, tenantId };

  /** The text of a listing's price, or "" while it has none. */
  function formatPrice(
    { channelPrice, currency }: { channelPrice?: number | null; currency?: string | null },
    locale: string,
  ): string {
    // The loose comparison covers null and undefined but lets 0 through, so a free item still gets
    // a price text.
    if (!currency || channelPrice == null) return "";
    return http.host.formatDualCurrency(channelPrice, currency, locale);
  }

  return {
    formatPrice,

    listListings: async (tenantId?: string) => {
      const answer = await http.get("/api/v1/catalog/listings", { tenantId, ...freshFor(30) });
      return listOf(mapListing)(answer).map((listing) => withTenant(listing, tenantId));
    },
    // Rows keep the tenant the platform gave them; the one asked for is not filled in, as it is in
    // listListings.
    searchListings: (text: string, channel?: string, tenantId?: string) =>
      http
        .get(withQuery("/api/v1/catalog/listings/search", { q: text, channel }, "q"), {
          tenantId,
          ...freshFor(15),
        })
        .then(listOf(mapListing)),
    findListingBySku: (sku: string, ofTenant?: string) => {
      // Settled once, because the same tenant must serve the request and then fill in the row.
      // Just null or undefined falls back to the host's default.
      const tenantId = ofTenant ?? http.host.getDefaultTenantId();
      // The missing case is the second argument of then, so it handles a failed request and not an
      // error thrown while mapping the row. An absent SKU gives null, whereas getListing gives
      // undefined.
      return http
        .get(apiPath`/api/v1/catalog/listings/by-sku?sku=${sku}`, { tenantId, ...freshFor(30) })
        .then(
          recordOf((row) => withTenant(mapListing(row), tenantId)),
          ifMissing(null),
        );
    },
    listListingVariants: (productGroupId: string, tenantId?: string) =>
      http
        .get(withQuery("/api/v1/catalog/listings/variants", { productGroupId }, "productGroupId"), {
          tenantId,
          ...freshFor(30),
        })
        .then(listOf(mapListing)),
    listAllListings: (tenantId?: string) =>
      http.get("/api/v1/catalog/listings?scope=all", { tenantId }).then(listOf(mapListing)),
    listShopListings: (tenantId: string) =>
      http
        .get(apiPath`/api/v1/catalog/shop/${tenantId}/listings`, { tenantId, ...freshFor(30) })
        .then(listOf(mapListing)),
    getListing: (listingId: string, tenantId?: string) =>
      http
        .get(apiPath`/api/v1/catalog/listings/${listingId}`, { tenantId })
        .then(recordOf(mapListing), ifMissing(undefined)),
    // Async, so the error listingBody throws for a blank currency arrives as a rejection.
    createListing: async (listing: ListingDraft) => {
      const publishStatus = listing.publishStatus ?? "PUBLISHED";
      const { tenantId } = listing;
      // The status comes after the spread so that the default wins over an unset one: a draft
      // without a status is created as PUBLISHED. The update below has no such default, so
      // changing a title does not also publish.
      const body = { ...listingBody(listing), publishStatus };
      return http.post("/api/v1/catalog/listings", body, { tenantId });
    },
    updateListing: async (listing: ListingDraft) => {
      const { listingId, tenantId } = listing;
      const path = apiPath`/api/v1/catalog/listings/${listingId}`;
      return http.put(path, listingBody(listing), { tenantId });
    },
    setListingAvailability: (change: ListingAvailability) => {
      const { listingId, available, outOfStockUntil, tenantId } = change;
      const path = apiPath`/api/v1/catalog/menu/listings/${listingId}/availability`;
      return http.put(path, { available, outOfStockUntil }, { tenantId });
    },

    listCategories: () =>
      http.get("/api/v1/catalog/categories", freshFor(300)).then(listOf(mapCategory)),
    upsertCategory: (category: JsonObject) => http.post("/api/v1/catalog/categories", category),
    deleteCategory: (categoryId: number) =>
      http.delete(apiPath`/api/v1/catalog/categories/${categoryId}`, undefined, { json: false }),

    getMediaAsset: (assetId: string, options?: RunAs) =>
      http.get(apiPath`/api/v1/media/${assetId}`, options).catch(ifMissing(null)),

    listSellerInventory: (tenantId?: string) => http.get("/api/v1/catalog/inventory", { tenantId }),
    setSellerInventory: (sku: string, availableQty: number, tenantId?: string) =>
      http.put(apiPath`/api/v1/catalog/inventory/${sku}`, { availableQty }, { tenantId }),
    receiveSellerStock: (sku: string, quantity: number, tenantId?: string) =>
      http.post(apiPath`/api/v1/catalog/inventory/${sku}/receive`, { quantity }, { tenantId }),

    /** Single products are no longer bought past the cart. */
    checkout: async (_order?: unknown): Promise<never> => {
      throw new StoreApiError(
        "Legacy checkout is retired; use checkoutCart",
        410,
        "LEGACY_CHECKOUT_GONE",
      );
    },
    // Case does not matter: "gold" matches GOLD. A null or undefined tier becomes "", which is not
    // in the list, so the answer is false.
    isVerifiedSeller: (tier: string | null | undefined): boolean =>
      VERIFIED_TIERS.includes(tier?.toUpperCase() ?? ""),
  };
}

/** The platform takes prices in major units. */
function listingBody(listing: ListingDraft) {
  // Normalised first because both the price conversion and the body need the clean code; " gbp "
  // is used as GBP in both. A blank one throws before any request is made.
  const currency = requiredCurrency(listing.currency);
  return {
    ...pick(listing, "listingId", "sku", "title", "category", "publishStatus"),
    channelPrice: listingChannelPriceMajor(listing.channelPrice, currency),
    currency,
    channel: listing.channel ?? "STORE",
  };
}
