/*
 * Binds the catalogue, media and seller inventory calls to one StoreHttp. A read builds its path,
 * passes the tenant as a request option and, where it returns listings or categories, runs the
 * answer through a record mapper; the writes hand back what http answers. Two of the listing reads
 * also pass their rows through withTenant, which fills in a tenant the row lacks. checkout and
 * isVerifiedSeller make no request at all.
 */
import { StoreApiError } from "../errors";
import { apiPath, withQuery } from "../http/api-path";
import type { StoreHttp } from "../http/store-http";
import type { JsonObject } from "../json";
import { type Listing, mapCategory, mapListing } from "../records/listing";
import { ifMissing, listOf, recordOf } from "./answers";
import { freshFor } from "./fresh-for";
import { type ListingDraft, listingBody } from "./listings";
import type { RunAs } from "./run-as";

/**
 * Entries must be in upper case, because isVerifiedSeller upper-cases the tier before it looks
 * here.
 */
const VERIFIED_TIERS = ["VERIFIED", "GOLD", "TRUSTED", "TIER_1"];

/** What the platform sells, and how much of it a seller has. */
export function catalogueEndpoints(http: StoreHttp) {
  // A tenant the listing already names wins over the one asked for. The listing is copied only
  // when a tenant has to be added; otherwise the same object comes back.
  const withTenant = (listing: Listing, tenantId: string | null | undefined): Listing =>
    listing.tenantId || !tenantId ? listing : { ...listing, tenantId };

  return {
    listListings: async (tenantId?: string) => {
      const answer = await http.get("/api/v1/catalog/listings", { tenantId, ...freshFor(30) });
      return listOf(mapListing)(answer).map((listing) => withTenant(listing, tenantId));
    },
    // Unlike listListings, this does not pass its rows through withTenant, so a listing mapped
    // without a tenant stays without one.
    searchListings: (text: string, channel?: string, tenantId?: string) =>
      http
        .get(withQuery("/api/v1/catalog/listings/search", { q: text, channel }, "q"), {
          tenantId,
          ...freshFor(15),
        })
        .then(listOf(mapListing)),
    findListingBySku: (sku: string, ofTenant?: string) => {
      // Settled once, so that the request and the tenant filled into the listing cannot differ.
      const tenantId = ofTenant ?? http.host.getDefaultTenantId();
      // ifMissing is the second argument of then, so it handles a failed request but not an error
      // thrown while the row is being mapped.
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
    createListing: async (listing: ListingDraft) => {
      // A new listing that names no status goes out as PUBLISHED. Callers who want anything else
      // must say so in the draft.
      const publishStatus = listing.publishStatus ?? "PUBLISHED";
      const { tenantId } = listing;
      // publishStatus comes after the spread, so the defaulted value replaces whatever listingBody
      // took from the draft.
      const body = { ...listingBody(listing), publishStatus };
      return http.post("/api/v1/catalog/listings", body, { tenantId });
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
      // Because checkout is async, callers get a rejected promise and not a synchronous throw. The
      // argument is ignored.
      throw new StoreApiError(
        "Legacy checkout is retired; use checkoutCart",
        410,
        "LEGACY_CHECKOUT_GONE",
      );
    },
    // Case does not matter: "gold" becomes "GOLD" and matches. Spaces are not trimmed, so "gold "
    // does not.
    isVerifiedSeller: (tier: string | null | undefined): boolean =>
      VERIFIED_TIERS.includes(tier?.toUpperCase() ?? ""),
  };
}
