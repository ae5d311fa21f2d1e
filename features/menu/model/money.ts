import { formatMinorUnits, minorUnitDigits, parseMajorUnitsInRange } from "@tamzo/suite-ui";
import { getMarketSnapshot } from "@/lib/branch/market";

type Currency = string | null | undefined;

const UNKNOWN = "—";

/** An amount that somebody typed; NaN when it isn't one. */
export const majorToMinor = (text: string, currency: Currency): number =>
  parseMajorUnitsInRange(text, currency ?? undefined) ?? Number.NaN;

/** An amount as a field shows it, to be typed over; throws without any currency. */
export function minorToMajor(amount: number, currency: Currency): string {
  const digits = minorUnitDigits(currency ?? undefined);
  return (amount / 10 ** digits).toFixed(digits);
}

/** Components give the locale themselves: the compiler would keep an amount in the first one. */
export const moneyLabel = (
  amount: number,
  currency: Currency,
  locale = getMarketSnapshot().locale,
): string => formatMinorUnits(amount, currency, locale) || UNKNOWN;

/** What a choice adds to the price, or takes off it. */
export function signedMoneyLabel(amount: number, currency: Currency, locale?: string): string {
  const label = moneyLabel(Math.abs(amount), currency, locale);
  if (label === UNKNOWN || amount === 0) return label;
  return `${amount > 0 ? "+" : "-"}${label}`;
}
