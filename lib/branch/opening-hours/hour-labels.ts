import { formatSuiteDate, formatSuiteTime, suiteCalendarDayDelta } from "@tamzo/suite-ui/formats";
import { getMarketSnapshot } from "@/lib/branch/market";

type Instant = Date | string | number;

export function isSameCalendarDay(
  first: Instant,
  second: Instant,
  timeZone = getMarketSnapshot().timezone,
): boolean {
  return suiteCalendarDayDelta(first, second, timeZone) === 0;
}

export function formatClock(
  instant: Instant,
  locale = "en",
  timeZone = getMarketSnapshot().timezone,
): string {
  return formatSuiteTime(instant, locale, timeZone);
}

export function formatWeekday(
  instant: Instant,
  locale = "en",
  timeZone = getMarketSnapshot().timezone,
): string {
  return formatSuiteDate(instant, locale, timeZone, { weekday: "long" });
}

export function weekdayLabel(dayOfWeek: number, locale = "en"): string {
  const sunday = 7; // January 2024
  return formatWeekday(new Date(Date.UTC(2024, 0, sunday + dayOfWeek)), locale, "UTC");
}

/** "17:30" as the locale writes it; empty when it is no time. */
export function formatHm(time: string, locale = "en"): string {
  const [hour, minute] = time.slice(0, 5).split(":");
  const instant = new Date(Date.UTC(2000, 0, 1, Number(hour), Number(minute)));
  return formatSuiteTime(instant, locale, "UTC");
}

export function formatHourRange(openTime: string, closeTime: string, locale = "en"): string {
  const open = formatHm(openTime, locale);
  const close = formatHm(closeTime, locale);
  return open && close ? `${open} - ${close}` : "";
}

export function isValidHm(text: string): boolean {
  return /^([01]\d|2[0-3]):[0-5]\d$/.test(text.trim());
}
