/*
 * Reads orders and the merchant profile and moves a restaurant order through its kitchen steps.
 * Orders are mapped by mapOrder, both in lists and singly. The steps, from accepting to verifying
 * a pickup, share the helper act, which posts to the order's path and reports success by
 * resolving. This code does not check the order of the steps; a refusal shows up only as a
 * rejected promise.
 */
import { type ApiPath, apiPath } from "../http/api-path";
import { NoJsonError } from "../http/json-call";
import type { StoreHttp } from "../http/store-http";
import type { JsonObject } from "../json";
import { mapOrder } from "../records/order";
import type { MerchantProfile } from "../records/restaurant";
import { recordOf } from "./answers";
import { getPage, itemsOfPage, type Paging } from "./pages";

export type OrderFilter = Paging & {
  branchId?: number;
  status?: string | string[];
  buyerTenantId?: string;
};

export function orderEndpoints(http: StoreHttp) {
  const listOrdersPage = (scope: string, tenantId?: string, filter: OrderFilter = {}) => {
    const { page, size, branchId, buyerTenantId } = filter;
    // Several statuses travel as one comma-separated value: ["A", "B"] becomes "A,B". A single
    // string is sent as it is.
    const status = Array.isArray(filter.status) ? filter.status.join(",") : filter.status;
    // tenantId and buyerTenantId are different things: the first is a request option, while the
    // second narrows the list through the query.
    const query = { scope, page, size, branchId, status, buyerTenantId };
    return getPage(http, "/api/v1/commerce/orders", query, { tenantId }, mapOrder);
  };

  /** One step of the kitchen: it succeeds or fails, and the answer says no more. */
  const act = (path: ApiPath, tenantId?: string, body?: object): Promise<unknown> =>
    http.post(path, body, { tenantId }).catch((failure: unknown) => {
      // Only a success is parsed. Where half of it has come, the step is done.
      const isCutOff = failure instanceof SyntaxError && !(failure instanceof NoJsonError);
      // Refused requests, network failures and NoJsonError are all thrown on to the caller. Only a
      // plain SyntaxError is swallowed, and the promise then resolves with undefined, so callers
      // must not read anything from the result of a step.
      if (!isCutOff) throw failure;
    });

  return {
    listOrdersPage,
    listOrders: itemsOfPage(listOrdersPage),
    // There is no ifMissing here, so an order that does not exist rejects, where getListing would
    // give undefined.
    getOrder: (orderNumber: string, tenantId?: string) =>
      http
        .get(apiPath`/api/v1/commerce/orders/${orderNumber}`, { tenantId })
        .then(recordOf(mapOrder)),

    getMerchantProfile: (tenantId?: string) =>
      http.get<MerchantProfile>("/api/v1/merchant/profile", { tenantId }),
    // The tenant is taken from the profile itself, so there is no separate argument, and the
    // profile is sent whole.
    updateMerchantProfile: (profile: MerchantProfile) =>
      http.put("/api/v1/merchant/profile", profile, { tenantId: profile.tenantId }),

    acceptRestaurantOrder: (orderNumber: string, prepEtaMinutes: number, tenantId?: string) =>
      act(apiPath`/api/v1/commerce/orders/${orderNumber}/accept`, tenantId, { prepEtaMinutes }),
    rejectRestaurantOrder: (orderNumber: string, reason: string, tenantId?: string) =>
      act(apiPath`/api/v1/commerce/orders/${orderNumber}/reject`, tenantId, { reason }),
    startRestaurantPreparing: (orderNumber: string, tenantId?: string) =>
      act(apiPath`/api/v1/commerce/orders/${orderNumber}/preparing`, tenantId),
    markRestaurantReadyForDispatch: (orderNumber: string, tenantId?: string) =>
      act(apiPath`/api/v1/commerce/orders/${orderNumber}/ready-for-dispatch`, tenantId),
    requestRestaurantCourier: (orderNumber: string, tenantId?: string) =>
      act(apiPath`/api/v1/commerce/orders/${orderNumber}/request-courier`, tenantId),
    markRestaurantReadyForPickup: (orderNumber: string, tenantId?: string) =>
      act(apiPath`/api/v1/commerce/orders/${orderNumber}/ready-for-pickup`, tenantId),
    // A code that is turned down arrives as a rejection, not as a false result, so callers have to
    // catch it.
    verifyRestaurantPickup: (orderNumber: string, pickupCode: string, tenantId?: string) =>
      act(apiPath`/api/v1/commerce/orders/${orderNumber}/verify-pickup`, tenantId, { pickupCode }),
    // Uses http.get directly and not act, because here the answer is the point: one that is cut
    // off must fail.
    getKitchenTicket: (orderNumber: string, tenantId?: string) =>
      http.get<JsonObject>(apiPath`/api/v1/commerce/orders/${orderNumber}/kitchen-ticket`, {
        tenantId,
      }),
  };
}
