/**
 * Checks a week's opening hours, given as one row per range, and names the first problem found.
 * Each row is tested alone and turned into minutes since midnight; overlaps are looked for only
 * once every row has passed.
 */
export type StoreHoursRow = {
  /** 0 is Sunday. */
  dayOfWeek: number;
  closed?: boolean;
  /** "HH:MM" */
  openTime?: string | null;
  closeTime?: string | null;
};

export type StoreHoursProblem =
  "invalidDay" | "missingTimes" | "invalidTimes" | "openAfterClose" | "overlap";

type Range = { open: number; close: number };

/** The first problem of a week's opening hours. Several rows of one day are its ranges. */
export function validateStoreHours(rows: readonly StoreHoursRow[]): StoreHoursProblem | undefined {
  const days = new Map<number, Range[]>();
  for (const { dayOfWeek, closed, openTime, closeTime } of rows) {
    if (dayOfWeek < 0 || dayOfWeek > 6) return "invalidDay";
    if (closed) continue;
    if (!openTime || !closeTime) return "missingTimes";
    const [open, close] = [minutesOfDay(openTime), minutesOfDay(closeTime)];
    // Written as a negation so that NaN is caught: NaN >= 0 is false, while a test for open < 0
    // would let it through.
    if (!(open >= 0 && close >= 0)) return "invalidTimes";
    if (open >= close) return "openAfterClose";
    days.set(dayOfWeek, [...(days.get(dayOfWeek) ?? []), { open, close }]);
  }
  return [...days.values()].some(overlaps) ? "overlap" : undefined;
}

function overlaps(ranges: Range[]): boolean {
  const sorted = ranges.sort((a, b) => a.open - b.open);
  // Once sorted, neighbours are enough to compare: 09:00 to 12:00 is 540 to 720, and a next range
  // from 11:30 starts at 690, below 720. The first range is held against 0 and passes.
  return sorted.some((range, index) => range.open < (sorted[index - 1]?.close ?? 0));
}

/** NaN when the text is no time. */
function minutesOfDay(time: string): number {
  const [hours, minutes] = time.split(":").map(Number);
  return (hours ?? Number.NaN) * 60 + (minutes ?? Number.NaN);
}
