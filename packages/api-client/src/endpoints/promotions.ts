/*
 * Lists, creates, changes and deletes discount codes. Creating and updating share one body
 * builder, so both send the same members and the same default. The tenant goes as a request option
 * throughout, never in the query or the body.
 */
import { apiPath } from "../http/api-path";
import type { StoreHttp } from "../http/store-http";
import { mapPromotion } from "../records/promotion";
import { nothing, recordOf } from "./answers";
import { getPage, itemsOfPage, type Paging, pagingOf } from "./pages";
import { pick } from "./pick";

/** A discount code as it is written. Amounts are in major units. */
export type PromotionDraft = {
  tenantId?: string;
  code: string;
  description?: string;
  discountType: string;
  discountValue: number;
  minOrderAmount?: number;
  currency?: string;
  maxRedemptions?: number;
  startsAt?: string;
  endsAt?: string;
  active?: boolean;
  campaignScope?: string;
  category?: string;
};

export function promotionEndpoints(http: StoreHttp) {
  // Without paging this asks for page 0 with 200 rows; `{ page: 2 }` alone gives page 2 of the
  // same size. `listPromotions` wraps this call and returns the items of that one page, so it does
  // not gather later pages.
  const listPromotionsPage = (tenantId?: string, paging?: Paging) =>
    getPage(http, "/api/v1/promotions", pagingOf(paging, 200), { tenantId }, mapPromotion);

  return {
    listPromotionsPage,
    listPromotions: itemsOfPage(listPromotionsPage),
    createPromotion: (draft: PromotionDraft) =>
      http
        .post("/api/v1/promotions", promotionBody(draft), { tenantId: draft.tenantId })
        .then(recordOf(mapPromotion)),
    updatePromotion: (promotionId: string | number, draft: PromotionDraft) =>
      http
        .put(apiPath`/api/v1/promotions/${promotionId}`, promotionBody(draft), {
          tenantId: draft.tenantId,
        })
        .then(recordOf(mapPromotion)),
    deletePromotion: (promotionId: string | number, tenantId?: string) =>
      http
        .delete(apiPath`/api/v1/promotions/${promotionId}`, undefined, { tenantId, json: false })
        .then(nothing),
  };
}

/**
 * `pick` leaves `tenantId` out, and `active` is set apart because it has a default. That default
 * holds for updates too: a draft without `active` sends true, so a promotion that is to stay off
 * needs an explicit false.
 */
function promotionBody(draft: PromotionDraft) {
  const body = pick(
    draft,
    "code",
    "description",
    "discountType",
    "discountValue",
    "minOrderAmount",
    "currency",
    "maxRedemptions",
    "startsAt",
    "endsAt",
    "campaignScope",
    "category",
  );
  return { ...body, active: draft.active ?? true };
}
