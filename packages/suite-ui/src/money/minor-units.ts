import { marketMoney } from "./market-money";

/** The formatter gives the afghani no minor units, but amounts are counted in them. */
const knownDigits = new Map([["AFN", 2]]);

/** How many digits a currency has after the point; throws where that can't be told. */
export function minorUnitDigits(
  currency: string | undefined = marketMoney.currency,
  locale: string | undefined = marketMoney.locale,
): number {
  if (!currency) throw new Error("Market currency is not configured");
  const code = currency.trim().toUpperCase();
  const digits =
    knownDigits.get(code) ?? currencyFormat(code, locale).resolvedOptions().maximumFractionDigits;
  if (digits === undefined || !(digits >= 0 && digits < Number.POSITIVE_INFINITY)) {
    throw new Error(`Currency fraction digits unavailable for ${currency}`);
  }
  return digits;
}

export function majorUnitStep(currency?: string, locale?: string): number {
  return 1 / 10 ** minorUnitDigits(currency, locale);
}

type Amount = number | null | undefined;
type Market = [currency?: string | null, locale?: string];

/**
 * An amount as people read it, empty where it can't be told. The market's currency serves only when
 * none is given at all: an amount whose own currency is missing isn't in the market's.
 */
export function formatMinorUnits(amount: Amount, ...market: Market): string {
  const [currency, locale = marketMoney.locale] = market.length ? market : [marketMoney.currency];
  if (!Number.isFinite(amount) || typeof currency !== "string") return "";
  const code = currency.trim().toUpperCase();
  // XXX is the code for no currency.
  if (!/^[A-Z]{3}$/.test(code) || code === "XXX") return "";
  try {
    const digits = minorUnitDigits(code, locale);
    return currencyFormat(code, locale, digits).format(Number(amount) / 10 ** digits);
  } catch {
    return "";
  }
}

/** Like `formatMinorUnits`, for callers that always know the currency: without one, nothing. */
export function formatDualCurrency(amount: Amount, ...market: Market): string {
  return market.length ? formatMinorUnits(amount, ...market) : "";
}

const formats = new Map<string, Intl.NumberFormat>();

/** Kept, for making a formatter takes the phone far longer than using it. */
function currencyFormat(currency: string, locale?: string, digits?: number): Intl.NumberFormat {
  const key = `${locale} ${currency} ${digits}`;
  const known = formats.get(key);
  if (known) return known;
  const format = new Intl.NumberFormat(locale?.replaceAll("_", "-"), {
    style: "currency",
    currency,
    minimumFractionDigits: digits,
    maximumFractionDigits: digits,
  });
  formats.set(key, format);
  return format;
}
