/** An instant in any form that it comes in; a date alone counts as midnight UTC. */
export type SuiteDateValue = Date | number | string | null | undefined;

export function readInstant(value: SuiteDateValue): Date | null {
  if (value === null || value === undefined || value === "") return null;
  const instant = new Date(value);
  return Number.isNaN(instant.getTime()) ? null : instant;
}

const formats = new Map<string, Intl.DateTimeFormat>();

/** A zone that the formatter refuses gives way to the phone's, a locale to English. */
export function dateTimeFormat(
  locale: string | undefined,
  timeZone: string | undefined,
  options: Intl.DateTimeFormatOptions,
): Intl.DateTimeFormat {
  const zone = timeZone?.trim();
  const tag = usableLocale(locale);
  // Not kept without a zone: the phone may be carried into another one.
  if (!zone) return new Intl.DateTimeFormat(tag, options);

  // Making a formatter takes the phone far longer than using it.
  const key = JSON.stringify([tag, zone, options]);
  const known = formats.get(key);
  if (known) return known;
  try {
    const format = new Intl.DateTimeFormat(tag, { ...options, timeZone: zone });
    formats.set(key, format);
    return format;
  } catch {
    return new Intl.DateTimeFormat(tag, options);
  }
}

/** The market's settings may hold "en_GB", or worse. */
export function usableLocale(locale: string | undefined): string {
  if (!locale) return "en";
  try {
    return Intl.getCanonicalLocales(locale.replaceAll("_", "-"))[0] ?? "en";
  } catch {
    return "en";
  }
}

/** Gives the parts of an instant, such as its year, as numbers. */
export function partsOf(format: Intl.DateTimeFormat, instant: Date | number) {
  const parts = format.formatToParts(instant);
  return (type: Intl.DateTimeFormatPartTypes) =>
    Number(parts.find((part) => part.type === type)?.value);
}
