/*
 * Turns a seller dashboard into the figures and texts of a sales report. pickCurrency chooses a
 * currency, and totalsFor and trendBars select by a normalised code. Amounts stay in minor units
 * until a money label is made, and undefined travels through as unknown, so that labels show their
 * fallback and percentChange gives no result. Bare days are formatted at noon in UTC, so the
 * market's zone can't move them. trendBars gives the days of a range their bars, and
 * compactTrendBars merges such bars when there are too many.
 */
import type { SellerDashboard } from "@tamzo/api-client";
import { formatMinorUnits, formatSuiteDate, minorUnitDigits } from "@tamzo/suite-ui/formats";
import { getMarketSnapshot } from "@/lib/branch/market";
import { eachIsoDay, isDayText } from "./report-range";

/** A revenue that the dashboard doesn't give is unknown, not nothing. */
export type PeriodTotals = { revenue?: number; orders: number };
export type TrendBar = { day: string; label: string; sales: number };

/**
 * Undefined and blank texts both become an empty text, which the callers treat as no currency.
 */
export const currencyCode = (text: string | undefined) => (text ?? "").trim().toUpperCase();

export function asFinite(value: unknown): number | undefined {
  // A blank text is refused first because Number would turn it into 0, a revenue that was never
  // given. "1250" gives 1250, while null and texts that aren't numbers give undefined.
  const isNumeric = typeof value === "number" || (typeof value === "string" && value.trim() !== "");
  const number = isNumeric ? Number(value) : Number.NaN;
  return Number.isFinite(number) ? number : undefined;
}

export function pickCurrency(dashboard: SellerDashboard | undefined): string | undefined {
  const own = currencyCode(dashboard?.currency);
  if (own) return own;
  // The key is returned as it is written, so that it still matches its entry in totalsByCurrency.
  const first = Object.keys(dashboard?.totalsByCurrency ?? {})[0];
  if (first) return first;
  const ofDay = dashboard?.dailySalesSummary?.find((row) => row.currency)?.currency;
  return currencyCode(ofDay) || undefined;
}

export function totalsFor(dashboard?: SellerDashboard, currency?: string): PeriodTotals {
  const entries = Object.entries(dashboard?.totalsByCurrency ?? {});
  const code = currencyCode(currency);
  // The normalised key wins, then the key as given, then one that differs only in case or spaces.
  // Without a currency a lone entry is taken; with several, none is, since it would be a guess.
  const match = code
    ? (entries.find(([key]) => key === code) ??
      entries.find(([key]) => key === currency?.trim()) ??
      entries.find(([key]) => currencyCode(key) === code))
    : entries.length === 1
      ? entries[0]
      : undefined;
  if (!match) return { orders: 0 };
  return { revenue: asFinite(match[1].totalSales), orders: Number(match[1].orderCount ?? 0) };
}

export function moneyLabel(
  amount?: number,
  currency?: string,
  fallback = "",
  locale = getMarketSnapshot().locale,
): string {
  if (amount === undefined || !currency) return fallback;
  return formatMinorUnits(amount, currency, locale) || fallback;
}

/**
 * One formatter for each pair of locale and currency, shared between calls for as long as the
 * module lives.
 */
const wholeFormats = new Map<string, Intl.NumberFormat>();

/** Money without the minor digits where they are all zero, for narrow places. */
export function moneyLabelCompact(amount?: number, currency?: string, fallback = ""): string {
  const { locale } = getMarketSnapshot();
  const label = moneyLabel(amount, currency, "", locale);
  if (amount === undefined || !label) return fallback;
  // With two minor digits the unit is 100: 1200 leaves no remainder and is shown as 12, while 1250
  // leaves 50 and keeps its full label.
  const unit = 10 ** minorUnitDigits(currency);
  if (amount % unit !== 0) return label;
  const code = currencyCode(currency);
  // Kept: a year has hundreds of amounts, and a phone is slow to make a formatter.
  const format =
    wholeFormats.get(`${locale} ${code}`) ??
    new Intl.NumberFormat(locale, {
      style: "currency",
      currency: code,
      minimumFractionDigits: 0,
      maximumFractionDigits: 0,
    });
  wholeFormats.set(`${locale} ${code}`, format);
  return format.format(amount / unit);
}

export function percentChange(current?: number, previous?: number): number | undefined {
  // A previous 0 is refused along with undefined, as dividing by it gives no finite change.
  if (current === undefined || !previous) return undefined;
  return ((current - previous) / previous) * 100;
}

export function formatSignedPercent(percent: number): string {
  // Rounding comes before the test for zero, so a tiny change gets no sign. 12.34 gives 123 tenths
  // and "+12.3%", while 5 gives 50 and drops the decimal. A minus comes from the number itself.
  const tenths = Math.round(percent * 10);
  if (tenths === 0) return "0%";
  const text = (tenths / 10).toFixed(tenths % 10 === 0 ? 0 : 1);
  return `${tenths > 0 ? "+" : ""}${text}%`;
}

const noon = (day: string) => new Date(`${day}T12:00:00Z`);

/**
 * A day's short name. A text that begins with a day names that day whatever the market's zone:
 * noon in UTC is already the next day in the far east.
 */
export function formatShortDate(value?: string, locale = "en"): string {
  if (!value) return "";
  const day = value.slice(0, 10);
  const hasDay = isDayText(day);
  const zone = hasDay ? "UTC" : getMarketSnapshot().timezone;
  return formatSuiteDate(hasDay ? noon(day) : value, locale, zone, {
    month: "short",
    day: "numeric",
  });
}

const dayLabel = (day: string, locale: string, fields: Intl.DateTimeFormatOptions) =>
  formatSuiteDate(noon(day), locale, "UTC", fields) || day.slice(5);

export const weekdayLabel = (day: string, locale = "en") =>
  dayLabel(day, locale, { weekday: "short" });

export function trendBars(
  dashboard: SellerDashboard | undefined,
  currency: string | undefined,
  from: string,
  to: string,
): TrendBar[] {
  const code = currencyCode(currency);
  const sales = new Map<string, number>();
  for (const row of dashboard?.dailySalesSummary ?? []) {
    // A row without a day has no bar to go to. With a blank code the currency isn't compared.
    if (!row.day || (code && currencyCode(row.currency) !== code)) continue;
    sales.set(row.day, (sales.get(row.day) ?? 0) + Number(row.totalSales ?? 0));
  }
  const { locale } = getMarketSnapshot();
  // The range decides the bars: a day without rows gets 0, rows outside the range are left out,
  // and eachIsoDay stops at 366 days.
  return eachIsoDay(from, to).map((day) => ({
    day,
    label: weekdayLabel(day, locale || "en"),
    sales: sales.get(day) ?? 0,
  }));
}

/** Gathers a long trend into at most five bars, each named by its first day. */
export function compactTrendBars(bars: TrendBar[], maximum = 7): TrendBar[] {
  // At least 1, so that the division below can't be by zero.
  const limit = Math.max(1, Math.floor(maximum));
  if (bars.length <= limit) return bars;
  // Rounding up keeps the number of bars within the limit: 31 bars give a size of 7, hence four
  // full bars and one of 3.
  const size = Math.ceil(bars.length / Math.min(5, limit));
  const { locale } = getMarketSnapshot();
  const buckets: TrendBar[] = [];
  for (let start = 0; start < bars.length; start += size) {
    const bucket = bars.slice(start, start + size);
    const day = bucket[0]?.day ?? "";
    buckets.push({
      day,
      label: dayLabel(day, locale || "en", { month: "numeric", day: "numeric" }),
      sales: bucket.reduce((sum, bar) => sum + bar.sales, 0),
    });
  }
  return buckets;
}
