import { formatSuiteDate, formatSuiteTime, suiteCalendarDayDelta } from "@tamzo/suite-ui/formats";
import { getMarketSnapshot } from "./branch/market";
import { serverNow } from "./server-clock";

/** An ISO 8601 text of the platform. */
type Instant = string | null | undefined;

export type ReviewDay =
  | { kind: "today" | "yesterday" }
  /** 2 to 6. */
  | { kind: "days"; count: number }
  /** Empty without a valid instant. */
  | { kind: "date"; value: string };

export type ElapsedTime =
  | { kind: "minutes" | "hours" | "days"; count: number }
  /** A date, empty without a valid instant. */
  | { kind: "clock"; value: string };

export type DayGroup = "today" | "yesterday" | "thisWeek" | "earlier";

const MINUTE_MS = 60_000;
const HOUR = 60;
const DAY = 24 * HOUR;

const marketZone = () => getMarketSnapshot().timezone;
const isInstant = (instant: Instant) => !Number.isNaN(Date.parse(instant ?? ""));

export const formatDay = (instant: Instant, locale: string, timeZone = marketZone()) =>
  formatSuiteDate(instant, locale, timeZone);

export const formatClock = (instant: Instant, locale: string, timeZone = marketZone()) =>
  formatSuiteTime(instant, locale, timeZone);

/** Counts calendar days: what was written just before midnight is a day old just after it. */
export function reviewRelative(
  instant: Instant,
  locale: string,
  now = serverNow(),
  timeZone = marketZone(),
): ReviewDay {
  if (!isInstant(instant)) return { kind: "date", value: "" };
  const days = suiteCalendarDayDelta(now, instant, timeZone) ?? 0;
  if (days <= 0) return { kind: "today" };
  if (days === 1) return { kind: "yesterday" };
  if (days < 7) return { kind: "days", count: days };
  return { kind: "date", value: formatDay(instant, locale, timeZone) };
}

/** Counts the time that has passed, at least one minute, whatever the calendar says. */
export function notifyRelative(
  instant: Instant,
  locale: string,
  now = serverNow(),
  timeZone = marketZone(),
): ElapsedTime {
  if (!isInstant(instant)) return { kind: "clock", value: "" };
  const minutes = Math.floor((now - Date.parse(instant ?? "")) / MINUTE_MS);
  if (minutes < HOUR) return { kind: "minutes", count: Math.max(1, minutes) };
  if (minutes < DAY) return { kind: "hours", count: Math.floor(minutes / HOUR) };
  if (minutes < 7 * DAY) return { kind: "days", count: Math.floor(minutes / DAY) };
  return { kind: "clock", value: formatDay(instant, locale, timeZone) };
}

/** Month and day, with the year only where it isn't the current one. */
export function formatCompactNoticeDate(
  instant: Instant,
  locale: string,
  now = serverNow(),
  timeZone = marketZone(),
): string {
  const yearOf = (value: Instant | number) =>
    formatSuiteDate(value, locale, timeZone, { year: "numeric" });
  return formatSuiteDate(instant, locale, timeZone, {
    month: "short",
    day: "numeric",
    ...(yearOf(instant) !== yearOf(now) && { year: "numeric" }),
  });
}

/** The heading under which a notice stands. "thisWeek" is the five days before yesterday. */
export function notifyGroup(
  instant: Instant,
  now = serverNow(),
  timeZone = marketZone(),
): DayGroup {
  const days = suiteCalendarDayDelta(now, instant, timeZone);
  if (days === null || days >= 7) return "earlier";
  if (days <= 0) return "today";
  return days === 1 ? "yesterday" : "thisWeek";
}
