/*
 * Sends the staff's administration calls and shapes what comes back. Several lists exist twice: a
 * page call that returns items with their numbers, and a shorter one built on it that keeps only
 * the items. The lists don't all read their answers alike: some go through the shared page
 * readers, while brands and settlements hold on to the numbers as the server sent them. Changing a
 * list to another reader therefore changes what callers see.
 */
import { apiPath, withQuery } from "../../http/api-path";
import type { StoreHttp } from "../../http/store-http";
import { asJsonObject, type JsonObject, type JsonValue } from "../../json";
import { mapPlatformSettlement } from "../../records/payout";
import { mapPromotion } from "../../records/promotion";
import { listOf, recordOf } from "../answers";
import {
  getPage,
  itemsOfPage,
  type PageResult,
  type Paging,
  pagingOf,
  readPage,
  readPlainPage,
} from "../pages";

/**
 * Each field is optional, and each is passed to the server as given; no dates are checked or
 * converted here.
 */
export type AuditLogFilter = Paging & {
  actor?: string;
  action?: string;
  target?: string;
  from?: string;
  to?: string;
  q?: string;
};

/** What the platform's own staff look after. */
export function administrationEndpoints(http: StoreHttp) {
  const listPlatformSellersPage = (paging?: Paging) =>
    getPage(http, "/api/v1/merchant/platform/sellers", pagingOf(paging, 50));
  // Callers must be ready for numbers that arrive as text, since the cast to `PageResult` converts
  // nothing.
  const listPlatformBrandsPage = async (filter: Paging & { status?: string } = {}) => {
    const { status, page, size } = filter;
    const query = { status, page, size };
    const answer = await http.get(withQuery("/api/v1/restaurant/platform/brands", query));
    const brands = readPage(answer, query);
    // Without an object there are no server numbers to keep, so the page from `readPage` stands.
    // Otherwise each number is the server's, then the one asked for, then a default: `{ items: [],
    // total: "17" }` with no filter gives total "17", page 0 and size 50. `??` lets a 0 from the
    // server through.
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
  const listPlatformPromotionsPage = (paging?: Paging) => {
    const query = { scope: "platform", ...pagingOf(paging, 200) };
    return getPage(http, "/api/v1/promotions", query, {}, mapPromotion);
  };
  // Page and size are sent as given, with no default set here.
  const listReferralFraudQueuePage = (threshold?: number, { page, size }: Paging = {}) =>
    getPage(http, "/api/v1/commerce/admin/referral-fraud", { threshold, page, size });

  return {
    listPlatformSellersPage,
    listPlatformSellers: itemsOfPage(listPlatformSellersPage),
    updateSellerVerification: (sellerId: string, verificationTier: string) =>
      http.put(apiPath`/api/v1/merchant/platform/sellers/${sellerId}/verification`, {
        verificationTier,
      }),
    platformSummary: () => http.get("/api/v1/merchant/platform/summary"),
    // Naming the fields one by one keeps anything else on the filter out of the query.
    listAuditLog: async (filter: AuditLogFilter = {}) => {
      const { actor, action, target, from, to, q, page, size } = filter;
      const query = { actor, action, target, from, to, q, page, size };
      const answer = await http.get(withQuery("/api/v1/merchant/platform/audit-log", query));
      // `readPlainPage` finds no rows in a bare list, so one is wrapped first. Three bare rows
      // then read as total 3, page 0 and size 3, even when page 4 of size 9 was asked for.
      return readPlainPage(Array.isArray(answer) ? { items: answer } : answer);
    },
    listPlatformSettings: () => http.get("/api/v1/platform/settings"),
    // Without a type the key doubles as one; an empty text is kept, as `??` replaces only null and
    // undefined.
    updatePlatformSetting: (key: string, value: JsonValue, type?: string | null) =>
      http.put(apiPath`/api/v1/platform/settings/${key}`, { type: type ?? key, value }),

    listPlatformBrandsPage,
    // Asks for a single page of 200 and doesn't go on to the next, so brands beyond it are not in
    // the result.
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

    listPlatformPromotionsPage,
    listPlatformPromotions: () => listPlatformPromotionsPage().then((page) => page.items),

    // The answer is not wrapped as in the audit log, so a bare list reads as an empty page with
    // total 0.
    listExpansionInterest: ({ page, size }: Paging = {}) =>
      http
        .get(withQuery("/api/v1/restaurant/platform/expansion-interest", { page, size }))
        .then((answer) => readPlainPage(answer)),
    // Notes that aren't given go out as an explicit null, which JSON keeps, whereas it would drop
    // undefined.
    markExpansionInterestContacted: (entryId: string | number, notes?: string) =>
      http.post(apiPath`/api/v1/restaurant/platform/expansion-interest/${entryId}/contacted`, {
        notes: notes ?? null,
      }),
    rebuildSearchIndex: () => http.post("/api/v1/search/index/rebuild", {}),

    // Inside `recordOf` the names `total`, `page` and `size` are the server's and hide the ones
    // asked for. A number the server leaves out stays undefined, and an answer without items makes
    // the call reject.
    listPlatformSettlements: ({ page, size }: Paging = {}) =>
      http.get(withQuery("/api/v1/commerce/settlements", { scope: "platform", page, size })).then(
        // This list alone keeps the server's own numbers as they are.
        recordOf(({ items, total, page, size }) => ({
          items: listOf(mapPlatformSettlement)(items),
          total,
          page,
          size,
        })),
      ),

    getPlatformFinance: (from?: string, to?: string) =>
      http.get(withQuery("/api/v1/commerce/admin/finance", { from, to })),
    listAdminPayoutStatements: ({ page, size }: Paging = {}) =>
      http.get(withQuery("/api/v1/restaurant/payouts/admin/statements", { page, size })),
    getPayoutSummary: () => http.get("/api/v1/restaurant/payouts/admin/summary"),
    runWeeklyPayouts: () => http.post("/api/v1/restaurant/payouts/admin/run-weekly"),

    listReferralFraudQueuePage,
    listReferralFraudQueue: itemsOfPage(listReferralFraudQueuePage),
    // An empty reason is sent as it is; only null or undefined gets the standard text.
    flagReferralFraud: (entryId: string | number, reason?: string | null) =>
      http.post(apiPath`/api/v1/commerce/admin/referral-fraud/${entryId}/flag`, {
        reason: reason ?? "Velocity threshold exceeded",
      }),
  };
}
