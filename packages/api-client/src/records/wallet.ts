import type { JsonValue } from "../json";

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
