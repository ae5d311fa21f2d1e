/*
 * Reads and writes what the platform holds about a buyer: referral, addresses, personalization
 * state, profile and returns. Reads, and those writes whose answer is a full record, pass through
 * a mapper from the records, while saving an address or acting on a return hands the raw answer
 * back. Bodies are mostly assembled with pick from named keys, and the tenant travels as a request
 * option beside them. No state is held here between calls.
 */
import { apiPath } from "../../http/api-path";
import type { StoreHttp } from "../../http/store-http";
import type { JsonObject } from "../../json";
import { listOf, nothing, recordOf } from "../answers";
import { getPage, itemsOfPage, type Paging } from "../pages";
import { pick } from "../pick";
import {
  type Address,
  type BuyerPersonalizationState,
  mapAddress,
  mapBuyerPersonalizationState,
  mapBuyerProfile,
  mapReferralStatus,
  mapReturn,
} from "./records/buyer";

/**
 * Joined to argument types that carry the tenant next to the data. The methods lift it out into
 * the request options, so it does not end up in a body.
 */
type OfTenant = { tenantId?: string };

/**
 * A new field here does not reach the platform by itself: updateBuyerProfile names what it sends,
 * so it has to be added there too.
 */
export type BuyerProfileChanges = OfTenant & {
  displayName?: string;
  email?: string;
  preferredCurrency?: string;
  preferredLocale?: string;
  allergenPreferences?: string[];
  /** Null takes the picture away. */
  photoUrl?: string | null;
  /**
   * Null is sent as an empty text, as for the picture; undefined stays undefined.
   */
  dateOfBirth?: string | null;
  /**
   * Unlike the two fields above, null is passed on as null.
   */
  dietaryLifestyle?: JsonObject | null;
};

/** Who a buyer is, where they live, what they like and what they send back. */
export function buyerEndpoints(http: StoreHttp) {
  // Defined ahead of the returned object because two methods rest on it: it is exposed as it is,
  // and itemsOfPage wraps it to make listReturns. Without paging, page and size are both
  // undefined.
  const listReturnsPage = (scope?: string, tenantId?: string, { page, size }: Paging = {}) =>
    getPage(http, "/api/v1/commerce/returns", { scope, page, size }, { tenantId }, mapReturn);

  return {
    getReferralStatus: (tenantId?: string) =>
      http.get("/api/v1/commerce/referral", { tenantId }).then(recordOf(mapReferralStatus)),
    applyReferralCode: (code: string, tenantId?: string) =>
      http
        .post("/api/v1/commerce/referral/apply", { code }, { tenantId })
        .then(recordOf(mapReferralStatus)),

    listAddresses: async (tenantId?: string) => {
      const addresses = await http.get("/api/v1/commerce/addresses", { tenantId });
      // A row that mapAddress turns into undefined is dropped, so the result can be shorter than
      // the platform's list: three rows with one unmappable give two addresses.
      return listOf(mapAddress)(addresses).filter((address) => address !== undefined);
    },
    saveAddress: (address: Partial<Address> & OfTenant) => {
      // The three picks name different keys, so their order has no effect. A field added to
      // Address is left out of the request until it is named here.
      const body = {
        ...pick(address, "id", "label", "recipientName", "phone", "countryCode", "province"),
        ...pick(address, "district", "village", "addressLine", "line1", "line2", "city"),
        ...pick(address, "postcode", "lat", "lng", "deliveryNotes", "isDefault"),
      };
      return http.post("/api/v1/commerce/addresses", body, { tenantId: address.tenantId });
    },
    deleteAddress: (addressId: number, tenantId?: string) =>
      http
        .delete(apiPath`/api/v1/commerce/addresses/${addressId}`, undefined, {
          tenantId,
          json: false,
        })
        .then(nothing),

    getBuyerPersonalizationState: (tenantId?: string) =>
      http
        .get("/api/v1/commerce/buyer/state", { tenantId })
        .then(recordOf(mapBuyerPersonalizationState)),
    // The answer goes through the same mapper as the read above, so a caller can take the result
    // as its new state without asking again. The lists and their UpdatedAtMs times are separate
    // keys, and a caller who changes a list has to supply the time itself.
    updateBuyerPersonalizationState: (state: Partial<BuyerPersonalizationState> & OfTenant) => {
      const body = {
        ...pick(state, "wishlist", "wishlistUpdatedAtMs", "recentItems", "recentKeywords"),
        ...pick(state, "recentsUpdatedAtMs", "favoriteRestaurants"),
        ...pick(state, "favoriteRestaurantsUpdatedAtMs"),
      };
      return http
        .put("/api/v1/commerce/buyer/state", body, { tenantId: state.tenantId })
        .then(recordOf(mapBuyerPersonalizationState));
    },

    getBuyerProfile: (tenantId?: string) =>
      http.get("/api/v1/iam/buyer/profile", { tenantId }).then(recordOf(mapBuyerProfile)),
    // The buyer is named in the path and no tenant option is sent, unlike in the calls that act
    // for the buyer.
    getBuyerProfileAdmin: (buyerTenantId: string) =>
      http.get(apiPath`/api/v1/iam/buyer/profile/${buyerTenantId}`).then(recordOf(mapBuyerProfile)),
    updateBuyerProfile: (profile: BuyerProfileChanges) => {
      const { photoUrl, dateOfBirth } = profile;
      // The strict tests against null keep "clear it" apart from "not mentioned": null becomes "",
      // undefined stays undefined, and a text goes through unchanged. A truthiness test would blur
      // the first two.
      const body = {
        ...pick(profile, "displayName", "email", "preferredCurrency", "preferredLocale"),
        allergenPreferences: profile.allergenPreferences,
        // The platform clears these two by an empty text.
        photoUrl: photoUrl === null ? "" : photoUrl,
        dateOfBirth: dateOfBirth === null ? "" : dateOfBirth,
        dietaryLifestyle: profile.dietaryLifestyle,
      };
      return http
        .put("/api/v1/iam/buyer/profile", body, { tenantId: profile.tenantId })
        .then(recordOf(mapBuyerProfile));
    },

    // The type does not stop a wider object from being passed at run time; pick limits the body to
    // the two named keys.
    createReturn: ({ tenantId, ...request }: OfTenant & { orderNumber: string; reason: string }) =>
      http.post("/api/v1/commerce/returns", pick(request, "orderNumber", "reason"), { tenantId }),
    listReturnsPage,
    listReturns: itemsOfPage(listReturnsPage),
    // Put takes the body before the options, so undefined holds the body's place; without it the
    // tenant would be sent as the body.
    approveReturn: (returnId: string | number, tenantId?: string) =>
      http.put(apiPath`/api/v1/commerce/returns/${returnId}/approve`, undefined, { tenantId }),
    denyReturn: (returnId: string | number, tenantId?: string) =>
      http.put(apiPath`/api/v1/commerce/returns/${returnId}/deny`, undefined, { tenantId }),
    // A null amount is turned into undefined, while 0 is kept, since ?? replaces just null and
    // undefined. So 0 states an amount and null states none.
    markReturnRefunded: (
      returnId: string | number,
      refundAmount?: number | null,
      tenantId?: string,
    ) =>
      http.put(
        apiPath`/api/v1/commerce/returns/${returnId}/refunded`,
        { refundAmount: refundAmount ?? undefined },
        { tenantId },
      ),
  };
}
