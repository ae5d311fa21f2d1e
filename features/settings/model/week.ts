import type { RestaurantBranch, StoreHours } from "@tamzo/api-client";
import {
  extraDisplayRanges,
  extrasForDay,
  type HourRow,
  isReadableDay,
  listsExtraRanges,
  mapHourRows,
  mergeWeekHours,
} from "@/lib/branch/opening-hours";
import { readJsonObject } from "@/lib/json";
import { isSameValue } from "@/lib/same-value";

/**
 * The full week, Monday first. Only a day of which the platform says nothing takes its further
 * ranges from the branch: elsewhere they have been dropped on purpose.
 */
export function weekOf(
  rows: StoreHours[] | undefined,
  branch: RestaurantBranch | undefined,
): HourRow[] {
  const branchHours = readJsonObject(branch?.hoursJson);
  const named = daysIn(rows);
  return mergeWeekHours(mapHourRows(rows)).map((row) => {
    const extraRanges = listsExtraRanges(named.get(row.dayOfWeek))
      ? row.extraRanges
      : extrasForDay(branchHours, row.dayOfWeek);
    const shown = extraDisplayRanges({ ...row, extraRanges });
    return { ...row, extraRanges: shown.length > 0 ? shown : undefined };
  });
}

/**
 * What staff did to their copy of the week, laid over the platform's own. A day that they left alone
 * stays as it is there, unless the answer doesn't name it. `asSent` is such a day that the app can't
 * read: only as it came does it keep its times.
 */
export function mergeWeeks(
  { before, after }: { before: HourRow[]; after: HourRow[] },
  answer: StoreHours[] | undefined,
  branch: RestaurantBranch | undefined,
): { row: HourRow; asSent?: StoreHours }[] {
  const named = daysIn(answer);
  const stored = weekOf(answer, branch);
  const dayIn = (week: HourRow[], { dayOfWeek }: HourRow) =>
    week.find((row) => row.dayOfWeek === dayOfWeek);
  return after.map((row) => {
    const own = named.get(row.dayOfWeek);
    if (!own || !isSameValue(row, dayIn(before, row))) return { row };
    return { row: dayIn(stored, row) ?? row, asSent: isReadableDay(own) ? undefined : own };
  });
}

/** The platform's rows by their weekday; it may leave days out, or send no list at all. */
function daysIn(answer: StoreHours[] | undefined): Map<number, StoreHours> {
  const rows = Array.isArray(answer) ? answer.filter(Boolean) : [];
  return new Map(rows.map((row) => [Number(row.dayOfWeek ?? 0), row]));
}
