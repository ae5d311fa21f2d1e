/*
 * Reads a restaurant's payout statements and a seller's settlements, requests payouts, and handles
 * the connection to Stripe. Both lists come in two forms, a page reader and a list that
 * itemsOfPage derives from it, so they share path, query and paging.
 */
import { apiPath } from "../http/api-path";
import type { StoreHttp } from "../http/store-http";
import {
  mapSellerSettlement,
  type PayoutAccountStatus,
  type PayoutRequestResult,
} from "../records/payout";
import { getPage, itemsOfPage, type Paging, pagingOf } from "./pages";

export function financeEndpoints(http: StoreHttp) {
  // Statements are passed on without a record mapper, whereas settlements go through
  // mapSellerSettlement.
  const listPayoutStatementsPage = (paging?: Paging) =>
    getPage(http, "/api/v1/restaurant/payouts/statements", pagingOf(paging, 50));
  const listSellerSettlementsPage = (tenantId?: string, paging?: Paging) => {
    // The scope is fixed here, so callers choose only the tenant and the paging.
    const query = { scope: "seller", ...pagingOf(paging, 50) };
    return getPage(http, "/api/v1/commerce/settlements", query, { tenantId }, mapSellerSettlement);
  };

  return {
    listPayoutStatementsPage,
    listPayoutStatements: itemsOfPage(listPayoutStatementsPage),
    getPayoutStatement: (statementId: string | number) =>
      http.get(apiPath`/api/v1/restaurant/payouts/statements/${statementId}`),

    listSellerSettlementsPage,
    listSellerSettlements: itemsOfPage(listSellerSettlementsPage),

    requestRestaurantPayout: () =>
      http.post<PayoutRequestResult>("/api/v1/restaurant/payouts/request", {}),
    getStripeConnectStatus: () =>
      http.get<PayoutAccountStatus>("/api/v1/restaurant/payouts/connect/status"),
    // The default argument lets this be called with nothing; without it, destructuring undefined
    // would throw.
    createStripeConnectOnboardingLink: ({ returnUrl }: { returnUrl?: string } = {}) =>
      http.post<{ url?: string }>("/api/v1/restaurant/payouts/connect/onboarding-link", {
        returnUrl,
      }),
    disconnectStripeConnect: () => http.post("/api/v1/restaurant/payouts/connect/disconnect", {}),
  };
}
