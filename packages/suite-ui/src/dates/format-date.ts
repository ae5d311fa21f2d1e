/*
 * Turns an instant into text for a locale and a zone. The exported functions differ in their
 * default options and share one private path.
 */
import { dateTimeFormat, readInstant, type SuiteDateValue } from "./date-time-format";

type Options = Intl.DateTimeFormatOptions;

/** Each gives empty text when there is no date; `options` take the place of all the defaults. */
export function formatSuiteDate(
  value: SuiteDateValue,
  locale?: string,
  timeZone?: string,
  options: Options = { day: "numeric", month: "short", year: "numeric" },
): string {
  return format(value, locale, timeZone, options);
}

export function formatSuiteTime(
  value: SuiteDateValue,
  locale?: string,
  timeZone?: string,
  options: Options = { hour: "numeric", minute: "2-digit" },
): string {
  return format(value, locale, timeZone, options);
}

/**
 * Intl refuses dateStyle or timeStyle beside single fields such as hour, so options merged into
 * these defaults could throw.
 */
export function formatSuiteDateTime(
  value: SuiteDateValue,
  locale?: string,
  timeZone?: string,
  options: Options = { dateStyle: "medium", timeStyle: "short" },
): string {
  return format(value, locale, timeZone, options);
}

function format(
  value: SuiteDateValue,
  locale: string | undefined,
  timeZone: string | undefined,
  options: Options,
) {
  // Zero gives a Date, which is truthy, so it is formatted as 1970 and not taken for a missing
  // value.
  const instant = readInstant(value);
  return instant ? dateTimeFormat(locale, timeZone, options).format(instant) : "";
}
