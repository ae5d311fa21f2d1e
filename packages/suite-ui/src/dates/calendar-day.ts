import { dateTimeFormat, partsOf, readInstant, type SuiteDateValue } from "./date-time-format";

const dayMs = 86_400_000;

/** The calendar day of an instant in a zone, counted from 1 January 1970; null without an instant. */
export function suiteCalendarDayIndex(value: SuiteDateValue, timeZone?: string): number | null {
  const instant = readInstant(value);
  if (!instant) return null;
  const format = dateTimeFormat("en-US", timeZone, {
    year: "numeric",
    month: "numeric",
    day: "numeric",
  });
  const part = partsOf(format, instant);
  const midnight = Date.UTC(part("year"), part("month") - 1, part("day"));
  return Number.isFinite(midnight) ? Math.floor(midnight / dayMs) : null;
}

/** The same day as "YYYY-MM-DD", or empty text. */
export function suiteCalendarDayKey(value: SuiteDateValue, timeZone?: string): string {
  const index = suiteCalendarDayIndex(value, timeZone);
  return index === null ? "" : new Date(index * dayMs).toISOString().slice(0, 10);
}

/** How many calendar days the first value lies after the second. */
export function suiteCalendarDayDelta(
  first: SuiteDateValue,
  second: SuiteDateValue,
  timeZone?: string,
): number | null {
  const to = suiteCalendarDayIndex(first, timeZone);
  const from = suiteCalendarDayIndex(second, timeZone);
  return to === null || from === null ? null : to - from;
}
