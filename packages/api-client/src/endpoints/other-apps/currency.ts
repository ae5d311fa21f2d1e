/** Digits by currency, filled as they are asked for: building a formatter is slow on a phone. */
const fractionDigits = new Map([["AFN", 2]]);

/** The code as the platform takes it. */
export function requiredCurrency(currency: string | null | undefined): string {
  const code = currency?.trim().toUpperCase();
  if (!code) throw new Error("Currency is required");
  return code;
}

/** How many digits the currency's minor unit has, as in 2 for GBP. */
export function currencyFractionDigits(currency: string | null | undefined): number {
  const code = requiredCurrency(currency);
  const digits = fractionDigits.get(code) ?? readFractionDigits(code, currency);
  fractionDigits.set(code, digits);
  return digits;
}

function readFractionDigits(code: string, asGiven: unknown): number {
  const unsupported = `Unsupported ISO 4217 currency: ${asGiven}`;
  if (!/^[A-Z]{3}$/.test(code) || code === "XXX") throw new Error(unsupported);
  let digits: number | undefined;
  try {
    const format = new Intl.NumberFormat("en", { style: "currency", currency: code });
    digits = format.resolvedOptions().maximumFractionDigits;
  } catch (cause) {
    throw new Error(unsupported, { cause });
  }
  if (digits === undefined || !(digits >= 0 && digits < Number.POSITIVE_INFINITY)) {
    throw new Error(`Unsupported ISO 4217 currency fraction digits: ${asGiven}`);
  }
  return digits;
}
