import { getMarketSnapshot } from "@/lib/branch/market";
import type { HourRange, HourRow } from "./hour-rows";
import { zonedClock, zonedLocalToUtc } from "./zoned-clock";

/** Whether the restaurant is inside its hours; without any hours it always is. */
export function isWithinHours(
  rows: HourRow[],
  instant = new Date(),
  timeZone = getMarketSnapshot().timezone,
): boolean {
  if (rows.length === 0) return true;
  const { weekday, minutes } = zonedClock(instant, timeZone);
  return (
    openRanges(rows, weekday).some(
      ({ open, close }) => open <= minutes && (minutes < close || close <= open),
    ) ||
    // The night that began yesterday may still run.
    openRanges(rows, (weekday + 6) % 7).some(({ open, close }) => close <= open && minutes < close)
  );
}

/** The next opening after an instant, even while the restaurant is open. */
export function nextOpenAt(
  rows: HourRow[],
  instant = new Date(),
  timeZone = getMarketSnapshot().timezone,
): Date | null {
  if (rows.length === 0) return null;
  const today = zonedClock(instant, timeZone);
  let next: Date | null = null;
  // A week from today counts too: today's only opening may have passed.
  for (let ahead = 0; ahead <= 7; ahead += 1) {
    for (const { open } of openRanges(rows, (today.weekday + ahead) % 7)) {
      const opening = zonedLocalToUtc(
        timeZone,
        today.year,
        today.month,
        today.day + ahead,
        Math.floor(open / 60),
        open % 60,
      );
      if (opening > instant && (!next || opening < next)) next = opening;
    }
  }
  return next;
}

function openRanges(rows: HourRow[], weekday: number) {
  const row = rows.find(({ dayOfWeek }) => dayOfWeek === weekday);
  if (!row || row.closed) return [];
  return [row, ...(row.extraRanges ?? [])].map((range: HourRange) => ({
    open: minutesOf(range.openTime),
    close: minutesOf(range.closeTime),
  }));
}

function minutesOf(time: string): number {
  const [hours, minutes] = time.split(":");
  const total = Number(hours) * 60 + Number(minutes);
  return Number.isFinite(total) ? total : 0;
}
