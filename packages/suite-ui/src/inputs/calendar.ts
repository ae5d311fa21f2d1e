import { isSuiteDateString } from "../dates/date-input";

/**
 * The calendar counts days by their midnights in UTC, where each has 24 hours, so that no zone and
 * no change of the clocks can move one.
 */
const dayMs = 86_400_000;

export const dayKey = (day: number) => new Date(day).toISOString().slice(0, 10);

/** The day of a "YYYY-MM-DD"; none for any other text. */
export function dayOf(text: string | undefined): number | undefined {
  return text && isSuiteDateString(text) ? Date.parse(text) : undefined;
}

/** The day on the person's own calendar. */
export function today(): number {
  const now = new Date();
  return Date.UTC(now.getFullYear(), now.getMonth(), now.getDate());
}

export function monthOf(day: number, monthsLater = 0): number {
  const month = new Date(day);
  month.setUTCMonth(month.getUTCMonth() + monthsLater, 1);
  return month.getTime();
}

/** The earliest and latest day that may be picked, both included. */
export type DayRange = { min?: number; max?: number };

export const isBeyond = (day: number, { min, max }: DayRange) =>
  (min !== undefined && day < min) || (max !== undefined && day > max);

export const isMonthBeyond = (month: number, { min, max }: DayRange) =>
  (min !== undefined && monthOf(month, 1) - dayMs < min) || (max !== undefined && month > max);

/** The month on which a calendar opens. */
export function openingMonth(text: string, { min, max }: DayRange): number {
  const day = dayOf(text) ?? today();
  if (min !== undefined && day < min) return monthOf(min);
  return monthOf(max !== undefined && day > max ? max : day);
}

/** The weeks that show a month, with the days of its neighbours that fill them. */
export function weeksOf(month: number, firstWeekday: number): number[][] {
  const lead = (new Date(month).getUTCDay() - firstWeekday + 7) % 7;
  const length = (monthOf(month, 1) - month) / dayMs;
  const start = month - lead * dayMs;
  return Array.from({ length: lead + length <= 35 ? 5 : 6 }, (_, week) =>
    Array.from({ length: 7 }, (_, day) => start + (7 * week + day) * dayMs),
  );
}

/** 0 is Sunday. Monday where the platform can't tell, as on the phone, or knows no such locale. */
export function firstWeekday(locale = "en"): number {
  try {
    return new Intl.Locale(locale.replaceAll("_", "-")).getWeekInfo().firstDay % 7;
  } catch {
    return 1;
  }
}
