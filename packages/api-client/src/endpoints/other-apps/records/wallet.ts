import type { JsonObject, JsonValue } from "../../../json";
import { recordReader } from "../../../records/record-reader";
import { asNumber, asText, asTextOrEmpty } from "../../../records/values";

export type WalletBalance = ReturnType<typeof readWalletBalance>;
export const readWalletBalance = recordReader({
  buyerTenantId: asTextOrEmpty,
  balancePence: (value) => asNumber(value) ?? 0,
  currency: walletResponseCurrency,
});

/** When the wallet falls below the threshold, the amount is charged to the card. */
export type WalletAutoTopUp = ReturnType<typeof readWalletAutoTopUp>;
export function readWalletAutoTopUp(row: JsonObject) {
  return {
    enabled: Boolean(row.enabled),
    thresholdPence: requireAutoTopUpMinor(row.thresholdPence, "thresholdPence"),
    amountPence: requireAutoTopUpMinor(row.amountPence, "amountPence"),
    currency: walletResponseCurrency(row.currency),
    paymentMethodId: asText(row.paymentMethodId) ?? null,
  };
}

/** What the payment provider needs to save a card. It is handed on and kept nowhere. */
export type PaymentSetupIntent = ReturnType<typeof mapPaymentSetupIntent>;
export const mapPaymentSetupIntent = recordReader({
  clientSecret: asText,
  customerId: asText,
  customerEphemeralKey: asText,
  setupIntentId: asText,
});

export type SavedPaymentMethod = ReturnType<typeof mapPaymentMethod>;
export const mapPaymentMethod = recordReader({
  id: asTextOrEmpty,
  brand: asText,
  last4: asText,
  expMonth: asNumber,
  expYear: asNumber,
});

/** The currency code of a wallet; empty when the answer names none that exists. */
export function walletResponseCurrency(value: JsonValue | undefined): string {
  const code = typeof value === "string" ? value.trim().toUpperCase() : "";
  return /^[A-Z]{3}$/.test(code) && code !== "XXX" ? code : "";
}

/** An amount in minor units without which automatic top-up can't be shown or changed. */
export function requireAutoTopUpMinor(value: JsonValue | undefined, name: string): number {
  if (value == null || value === "") throw new Error(`Wallet auto top-up ${name} is required`);
  const amount = Number(value);
  if (!Number.isFinite(amount)) throw new Error(`Wallet auto top-up ${name} is invalid`);
  return Math.trunc(amount);
}
