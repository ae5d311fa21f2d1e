import { apiPath, withQuery } from "../../http/api-path";
import type { StoreHttp } from "../../http/store-http";
import { asJsonObject } from "../../json";
import type { RestaurantOrder } from "../../records/order";
import { recordOf } from "../answers";
import { getPage, itemsOfPage, type Paging, readPlainPage } from "../pages";

/** The payment provider's keys that move real money begin so. */
const LIVE_KEY_PREFIX = "pk_live_";

export type PaymentPublicConfig = { publishableKey: string; liveMode: boolean };

type PaymentIntent = { tenantId?: string; orderNumber: string; paymentMode?: string };

export type GetOrder = (orderNumber: string, tenantId?: string) => Promise<RestaurantOrder>;

/** How orders are paid, what sellers get of it, and the payments that somebody has to look at. */
export function paymentEndpoints(http: StoreHttp, getOrder: GetOrder) {
  const listRiskQueuePage = ({ page, size }: Paging = {}) =>
    getPage(http, "/api/v1/commerce/risk/queue", { page, size });

  return {
    createPaymentIntent: ({ tenantId, orderNumber, paymentMode }: PaymentIntent) =>
      http.post("/api/v1/commerce/payments/intent", { orderNumber, paymentMode }, { tenantId }),
    getPaymentIntent: (intentId: string, tenantId?: string) =>
      http.get(apiPath`/api/v1/commerce/payments/intent/${intentId}`, { tenantId }),
    getPaymentPublicConfig: () =>
      http.get("/api/v1/commerce/payments/public-config", { anonymous: true }).then(
        recordOf(({ publishableKey, liveMode }): PaymentPublicConfig => {
          const key = typeof publishableKey === "string" ? publishableKey.trim() : "";
          return {
            publishableKey: key,
            liveMode: Boolean(liveMode) || key.startsWith(LIVE_KEY_PREFIX),
          };
        }),
      ),
    /** The order knows its own settlement too, and may answer when the payments don't. */
    getSettlementStatus: (orderNumber: string, tenantId?: string) =>
      http
        .get(apiPath`/api/v1/commerce/payments/settlement/${orderNumber}`, { tenantId })
        .catch(async (failure: unknown) => {
          const order = await getOrder(orderNumber, tenantId).catch(() => undefined);
          const settlement = asJsonObject(order?.settlementStatus);
          if (!settlement) throw failure;
          return settlement;
        }),
    formatStatusBlock,

    listRiskQueuePage,
    listRiskQueue: itemsOfPage(listRiskQueuePage),
    approveRiskOrder: (orderNumber: string) =>
      http.post(apiPath`/api/v1/commerce/risk/queue/${orderNumber}/approve`, undefined, {
        json: false,
      }),
    rejectRiskOrder: (orderNumber: string, reason?: string) =>
      http.post(apiPath`/api/v1/commerce/risk/queue/${orderNumber}/reject`, { reason }),
    listPaymentDisputesPage: ({ page, size }: Paging = {}) =>
      http
        .get(withQuery("/api/v1/commerce/risk/disputes", { page, size }))
        .then((answer) => readPlainPage(answer, { page, size })),
  };
}

/** What a settlement or a risk check says of itself, in one line. */
function formatStatusBlock(value: unknown): string {
  if (!value) return "—";
  const { status, decision, message } = asJsonObject(value) ?? {};
  return String(status ?? decision ?? message ?? JSON.stringify(value));
}
