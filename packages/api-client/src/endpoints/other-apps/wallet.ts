/*
 * Builds the calls for a buyer's wallet: balance, ledger, top-ups, automatic top-up settings and
 * stored payment methods. Each call hands the tenant to `http` as a request option, apart from
 * address and body. Balance, settings, setup intent and payment methods pass through a reader
 * before the caller gets them, while the ledger and the top-up calls return what `http` gives.
 */
import { apiPath, withQuery } from "../../http/api-path";
import type { StoreHttp } from "../../http/store-http";
import { listOf, recordOf } from "../answers";
import { pick } from "../pick";
import {
  mapPaymentMethod,
  mapPaymentSetupIntent,
  readWalletAutoTopUp,
  readWalletBalance,
  type WalletAutoTopUp,
} from "./records/wallet";

type AutoTopUpChanges = Partial<WalletAutoTopUp> & { tenantId?: string };

/** A buyer's money on the platform, and the cards that fill it. */
export function walletEndpoints(http: StoreHttp) {
  return {
    getWalletBalance: (tenantId: string | undefined, currency: string) =>
      http
        .get(apiPath`/api/v1/commerce/wallet?currency=${currency}`, { tenantId })
        .then(recordOf(readWalletBalance)),
    listWalletLedger: (request: { tenantId?: string; currency: string; limit?: number }) => {
      const { tenantId, currency, limit = 20 } = request;
      // Naming "currency" as the value that may be empty keeps it in the address even when blank;
      // `limit` comes first, as in `?limit=20&currency=GBP`.
      const query = { limit, currency };
      return http.get(withQuery("/api/v1/commerce/wallet/ledger", query, "currency"), { tenantId });
    },
    startWalletTopUp: (amountPence: number, tenantId: string | undefined, currency: string) =>
      http.post("/api/v1/commerce/wallet/top-up", { amountPence, currency }, { tenantId }),
    confirmWalletTopUp: (topUpId: string, tenantId?: string) =>
      http.post(apiPath`/api/v1/commerce/wallet/top-up/${topUpId}/confirm`, undefined, {
        tenantId,
      }),
    getWalletAutoTopUp: (currency: string, tenantId?: string) =>
      http
        .get(apiPath`/api/v1/commerce/wallet/auto-top-up?currency=${currency}`, { tenantId })
        .then(recordOf(readWalletAutoTopUp)),
    updateWalletAutoTopUp: (settings: AutoTopUpChanges) => {
      // `tenantId` stays out of the body and goes as an option instead. A setting that the caller
      // left out is picked as undefined, not as null.
      const body = pick(
        settings,
        "currency",
        "enabled",
        "thresholdPence",
        "amountPence",
        "paymentMethodId",
      );
      return http
        .put("/api/v1/commerce/wallet/auto-top-up", body, { tenantId: settings.tenantId })
        .then(recordOf(readWalletAutoTopUp));
    },

    createPaymentSetupIntent: (tenantId?: string) =>
      http
        .post("/api/v1/commerce/payments/setup-intent", {}, { tenantId })
        .then(recordOf(mapPaymentSetupIntent)),
    // An answer of null or undefined is read as an empty list.
    listPaymentMethods: (tenantId?: string) =>
      http
        .get("/api/v1/commerce/payments/methods", { tenantId })
        .then((answer) => listOf(mapPaymentMethod)(answer ?? [])),
    deletePaymentMethod: (methodId: string, tenantId?: string) =>
      http.delete(apiPath`/api/v1/commerce/payments/methods/${methodId}`, undefined, { tenantId }),
  };
}
