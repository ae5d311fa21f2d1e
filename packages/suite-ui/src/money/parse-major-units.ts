import { marketMoney } from "./market-money";
import { minorUnitDigits } from "./minor-units";

/** An amount that someone typed, in minor units; null when it isn't one or lies out of bounds. */
export function parseMajorUnitsInRange(
  input: string | number,
  currency: string | undefined = marketMoney.currency,
  locale: string | undefined = marketMoney.locale,
  minimum = 0,
  maximum = Number.MAX_SAFE_INTEGER,
): number | null {
  try {
    const digits = minorUnitDigits(currency, locale);
    const product = readAmount(input, digits) * 10 ** digits;
    const units = Math.round(product);
    // More digits than the currency has are refused, not dropped; sums such as 0.1 + 0.2 pass.
    if (!Number.isSafeInteger(units) || Math.abs(units - product) > 1e-7) return null;
    return units >= minimum && units <= maximum ? units : null;
  } catch {
    return null;
  }
}

function readAmount(input: string | number, digits: number): number {
  if (typeof input === "number") return input;
  const text = input.trim();
  const pattern = digits === 0 ? /^\d+$/ : new RegExp(`^\\d+(?:[.,]\\d{1,${digits}})?$`);
  return pattern.test(text) ? Number(text.replace(",", ".")) : Number.NaN;
}
