/*
 * Offers the calls that follow a checkout: cancelling an order, tipping, reading and redeeming
 * loyalty, and running a group order. The request methods turn their arguments into a path, a body
 * and a tenant option, and return the promise of the StoreHttp they were given, with the answer
 * left unmapped. Nothing is stored between calls, so the caller keeps order numbers and group keys
 * itself.
 */
import { apiPath } from "../../http/api-path";
import type { StoreHttp } from "../../http/store-http";
import type { JsonObject, JsonValue } from "../../json";
import { requiredCurrency } from "./currency";
import { orderStatusColor } from "./records/seller-queue";

/** A buyer's orders after checkout, those that several buyers fill together, and what loyalty earns. */
export function buyerOrderEndpoints(http: StoreHttp) {
  return {
    cancelBuyerOrder: (orderNumber: string, tenantId?: string) =>
      http.post(apiPath`/api/v1/commerce/orders/${orderNumber}/cancel`, undefined, { tenantId }),
    previewOrderCancellation: (orderNumber: string, tenantId?: string) =>
      http.get(apiPath`/api/v1/commerce/orders/${orderNumber}/cancellation-preview`, { tenantId }),
    // The tip goes out unscaled, so 250 is posted as tipPence 250. To pass a payment source
    // without a tenant, give undefined as the third argument.
    addOrderTip: (
      orderNumber: string,
      tipPence: number,
      tenantId?: string,
      paymentSource?: string,
    ) =>
      http.post(
        apiPath`/api/v1/commerce/orders/${orderNumber}/tip`,
        { tipPence, paymentSource },
        { tenantId },
      ),
    confirmOrderTip: (orderNumber: string, tenantId?: string) =>
      http.post(apiPath`/api/v1/commerce/orders/${orderNumber}/tip/confirm`, {}, { tenantId }),
    orderStatusColor,

    // Async matters here: requiredCurrency throws on a blank code, and inside an async function
    // that becomes a rejected promise instead of an exception at the call. " gbp " is sent as GBP.
    getLoyaltyMe: async (currency: string, tenantId?: string) =>
      http.get(apiPath`/api/v1/commerce/loyalty/me?currency=${requiredCurrency(currency)}`, {
        tenantId,
      }),
    redeemLoyalty: async (
      { rewardId, currency }: { rewardId: string; currency: string },
      tenantId?: string,
    ) => {
      // Built before the post, so a blank currency rejects without any request being made.
      const body = { rewardId, currency: requiredCurrency(currency) };
      return http.post("/api/v1/commerce/loyalty/redeem", body, { tenantId });
    },

    createGroupOrder: (groupOrder: JsonObject, tenantId?: string) =>
      http.post("/api/v1/commerce/group-orders", groupOrder, { tenantId }),
    getGroupOrder: (groupOrderKey: string, tenantId?: string) =>
      http.get(apiPath`/api/v1/commerce/group-orders/${groupOrderKey}`, { tenantId }),
    // Null and undefined details both become an empty object, so the post has a body either way.
    joinGroupOrder: (groupOrderKey: string, details?: JsonObject | null, tenantId?: string) =>
      http.post(apiPath`/api/v1/commerce/group-orders/${groupOrderKey}/join`, details ?? {}, {
        tenantId,
      }),
    updateGroupOrder: (groupOrderKey: string, changes: JsonObject, tenantId?: string) =>
      http.put(apiPath`/api/v1/commerce/group-orders/${groupOrderKey}`, changes, { tenantId }),
    // The items are wrapped under a key: a bare list [a, b] goes out as { items: [a, b] }.
    updateGroupOrderItems: (groupOrderKey: string, items: JsonValue, tenantId?: string) =>
      http.put(
        apiPath`/api/v1/commerce/group-orders/${groupOrderKey}/items`,
        { items },
        { tenantId },
      ),
  };
}
