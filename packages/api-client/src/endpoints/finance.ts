import { apiPath, withQuery } from "../http/api-path";
import type { StoreHttp } from "../http/store-http";
import { asJsonObject, type JsonObject } from "../json";
import type { PayoutAccountStatus, PayoutRequestResult } from "../records/payout";
import { getPage, itemsOfPage, type PageResult, type Paging, pagingOf, readPage } from "./pages";
import type { RunAs } from "./run-as";

export function financeEndpoints(http: StoreHttp) {
  const listPlatformBrandsPage = async (filter: Paging & { status?: string } = {}) => {
    const { status, page, size } = filter;
    const query = { status, page, size };
    const answer = await http.get(withQuery("/api/v1/restaurant/platform/brands", query));
    const brands = readPage(answer, query);
    const sent = asJsonObject(answer);
    if (!sent) return brands;
    // This list alone keeps the server's own numbers, even those that come as texts.
    return {
      items: brands.items,
      total: sent.total ?? brands.items.length,
      page: sent.page ?? page ?? 0,
      size: sent.size ?? size ?? 50,
    } as PageResult<JsonObject>;
  };
  const listPayoutStatementsPage = (paging?: Paging) =>
    getPage(http, "/api/v1/restaurant/payouts/statements", pagingOf(paging, 50));

  return {
    getPlatformFinance: (from?: string, to?: string) =>
      http.get(withQuery("/api/v1/commerce/admin/finance", { from, to })),
    getCommercePlatformStats: () => http.get("/api/v1/commerce/admin/stats"),

    listPlatformBrandsPage,
    listPlatformBrands: (status?: string) =>
      listPlatformBrandsPage({ status, page: 0, size: 200 }).then((page) => page.items),
    suspendBrand: (brandId: string | number, reason?: string) =>
      http.post(apiPath`/api/v1/restaurant/platform/brands/${brandId}/suspend`, { reason }),
    reactivateBrand: (brandId: string | number) =>
      http.post(apiPath`/api/v1/restaurant/platform/brands/${brandId}/reactivate`),
    updateBrandCommission: (brandId: string | number, commissionPct: number) =>
      http.patch(apiPath`/api/v1/restaurant/platform/brands/${brandId}/commission`, {
        commissionPct,
      }),

    listPayoutStatementsPage,
    listPayoutStatements: itemsOfPage(listPayoutStatementsPage),
    getPayoutStatement: (statementId: string | number) =>
      http.get(apiPath`/api/v1/restaurant/payouts/statements/${statementId}`),
    requestRestaurantPayout: () =>
      http.post<PayoutRequestResult>("/api/v1/restaurant/payouts/request", {}),
    requestCourierPayout: (options?: RunAs) =>
      http.post("/api/v1/restaurant/payouts/courier/request", {}, options),
    getStripeConnectStatus: () =>
      http.get<PayoutAccountStatus>("/api/v1/restaurant/payouts/connect/status"),
    createStripeConnectOnboardingLink: ({ returnUrl }: { returnUrl?: string } = {}) =>
      http.post<{ url?: string }>("/api/v1/restaurant/payouts/connect/onboarding-link", {
        returnUrl,
      }),
    disconnectStripeConnect: () => http.post("/api/v1/restaurant/payouts/connect/disconnect", {}),

    listAdminPayoutStatements: ({ page, size }: Paging = {}) =>
      http.get(withQuery("/api/v1/restaurant/payouts/admin/statements", { page, size })),
    getPayoutSummary: () => http.get("/api/v1/restaurant/payouts/admin/summary"),
    runWeeklyPayouts: () => http.post("/api/v1/restaurant/payouts/admin/run-weekly"),
  };
}
