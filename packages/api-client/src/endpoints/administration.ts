/*
 * Offers the calls for looking after the platform as a whole, from its sellers to referral fraud.
 * Sellers and the fraud queue are fetched through `getPage`, and their plain lists are derived
 * from those page functions. The audit log, the expansion interest and the settlements read their
 * answers here instead.
 */
import { apiPath, withQuery } from "../http/api-path";
import type { StoreHttp } from "../http/store-http";
import { mapPlatformSettlement } from "../records/payout";
import { listOf, recordOf } from "./answers";
import { getPage, itemsOfPage, type Paging, pagingOf, readPlainPage } from "./pages";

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
    listAuditLog: async (filter: AuditLogFilter = {}) => {
      const { actor, action, target, from, to, q, page, size } = filter;
      // Named one by one, so other members of the caller's object can't slip into the address.
      const query = { actor, action, target, from, to, q, page, size };
      const answer = await http.get(withQuery("/api/v1/merchant/platform/audit-log", query));
      // A bare list is first wrapped as the items of a page, so that one reader serves both
      // shapes.
      return readPlainPage(Array.isArray(answer) ? { items: answer } : answer);
    },

    listExpansionInterest: ({ page, size }: Paging = {}) =>
      http
        .get(withQuery("/api/v1/restaurant/platform/expansion-interest", { page, size }))
        .then((answer) => readPlainPage(answer)),
    // Missing notes are sent as null, because JSON would leave out an undefined field.
    markExpansionInterestContacted: (entryId: string | number, notes?: string) =>
      http.post(apiPath`/api/v1/restaurant/platform/expansion-interest/${entryId}/contacted`, {
        notes: notes ?? null,
      }),
    rebuildSearchIndex: () => http.post("/api/v1/search/index/rebuild", {}),

    // The inner `page` and `size` are the answer's and hide those asked for. An answer that is no
    // object, or whose items are no list, fails with status 502 instead of passing for an empty
    // list.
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

    listReferralFraudQueuePage,
    listReferralFraudQueue: itemsOfPage(listReferralFraudQueuePage),
    // The fixed text replaces a reason that is null or undefined; an empty text is sent as it is.
    flagReferralFraud: (entryId: string | number, reason?: string | null) =>
      http.post(apiPath`/api/v1/commerce/admin/referral-fraud/${entryId}/flag`, {
        reason: reason ?? "Velocity threshold exceeded",
      }),
  };
}
