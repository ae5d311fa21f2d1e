import { formatSuiteDate, isSuiteDateString } from "@tamzo/suite-ui";
import type { Translate } from "@/lib/i18n";
import type { HolidayRecord, HolidayRow } from "../model";

/** The list without what the row stands for: entries are told apart by day and label alone. */
export const withoutHoliday = (records: HolidayRecord[], row: HolidayRow) =>
  records.filter(
    ({ date, label }) => date !== row.date || (label?.trim() ?? "") !== (row.label ?? ""),
  );

/** What the restaurant does on that day, after the day itself where the title is no date. */
export function holidayLine(row: HolidayRow, locale: string, t: Translate): string {
  const status = row.closed
    ? t("suite.restaurant.settings.closed")
    : row.hours || t("suite.restaurant.settings.holidayHint");
  const date =
    row.date && isSuiteDateString(row.date) ? formatSuiteDate(row.date, locale, "UTC") : "";
  return date && date !== row.title ? `${date} · ${status}` : status;
}
