import type { RestaurantBranch, StoreHours } from "@tamzo/api-client";
import {
  extraDisplayRanges,
  extrasForDay,
  type HourRow,
  listsExtraRanges,
  mapHourRows,
  mergeWeekHours,
} from "@/lib/branch/opening-hours";
import { readJsonObject } from "@/lib/json";

/**
 * The full week, Monday first. Only a day of which the platform says nothing takes its further
 * ranges from the branch: elsewhere they have been dropped on purpose.
 */
export function weekOf(
  rows: StoreHours[] | undefined,
  branch: RestaurantBranch | undefined,
): HourRow[] {
  const branchHours = readJsonObject(branch?.hoursJson);
  const sentDays = Array.isArray(rows) ? rows.filter(Boolean) : [];
  return mergeWeekHours(mapHourRows(rows)).map((row) => {
    const sent = sentDays.findLast(({ dayOfWeek }) => Number(dayOfWeek ?? 0) === row.dayOfWeek);
    const extraRanges = listsExtraRanges(sent)
      ? row.extraRanges
      : extrasForDay(branchHours, row.dayOfWeek);
    const shown = extraDisplayRanges({ ...row, extraRanges });
    return { ...row, extraRanges: shown.length > 0 ? shown : undefined };
  });
}
