import { asJsonObject } from "@tamzo/api-client";
import {
  formatMinorUnits,
  formatSuiteDate,
  minorUnitDigits,
  parseMajorUnitsInRange,
} from "@tamzo/suite-ui";
import { getMarketSnapshot } from "@/lib/branch/market";
import { readText } from "@/lib/json";

const MAX_AMOUNT = 2_147_483_647;

/** "thai - fusion" becomes "Thai-Fusion"; a short word in capitals, such as "BBQ", stays. */
export function formatCuisineTag(tag: string): string {
  const capitalise = (word: string) =>
    /^[A-Z\d&+]{2,5}$/.test(word)
      ? word
      : word.charAt(0).toUpperCase() + word.slice(1).toLowerCase();
  return tag
    .split(/([-/])/)
    .map((piece) => piece.split(/\s+/).filter(Boolean).map(capitalise).join(" "))
    .join("");
}

/** Components give the locale themselves: the compiler would keep an amount in the first one. */
export function moneyLabel(
  amountPence: number | undefined,
  fallback: string,
  currency?: string,
  locale?: string,
): string {
  return (currency?.trim() && formatMinorUnits(amountPence, currency, locale)) || fallback;
}

/** An amount as staff type it: 250 becomes "2.5" where the currency has two digits. */
export function majorFromMinor(amountPence: number | undefined, currency?: string): string {
  if (!Number.isFinite(amountPence) || !currency) return "";
  try {
    return String(Number(amountPence) / 10 ** minorUnitDigits(currency));
  } catch {
    return "";
  }
}

export function minorFromMajorInput(text: string, currency?: string): number | undefined {
  if (!currency) return undefined;
  const { locale } = getMarketSnapshot();
  return parseMajorUnitsInRange(text, currency, locale, 0, MAX_AMOUNT) ?? undefined;
}

export function statementStatus(status: string | undefined): "completed" | "processing" {
  const word = status?.toUpperCase() ?? "";
  // "UNPAID" must not be found to hold "PAID".
  return /COMPLETE|PAID|SETTLED/.test(word) && !word.includes("UNPAID")
    ? "completed"
    : "processing";
}

export function statementAmount(statement: unknown, fallback: string, locale?: string): string {
  const row = asJsonObject(statement);
  const amount = row?.netPence ?? row?.amountPence ?? row?.net ?? row?.amount ?? 0;
  return moneyLabel(Number(amount), fallback, readText(row?.currency), locale);
}

export function statementDate(statement: unknown, locale: string): string {
  const row = asJsonObject(statement);
  const text = String(row?.periodEnd ?? row?.paidAt ?? row?.createdAt ?? "");
  // A date alone means midnight UTC, which is the day before in the west.
  return formatSuiteDate(text.length === 10 ? `${text}T12:00:00` : text, locale);
}
