import { asJsonObject } from "@tamzo/api-client";

/** Times are "HH:MM"; a close time not later than the open time lies on the next day. */
export type HourRange = { openTime: string; closeTime: string };

/** One weekday's hours; 0 is Sunday. A day without usable times is closed, with empty texts. */
export type HourRow = HourRange & {
  dayOfWeek: number;
  closed: boolean;
  extraRanges?: HourRange[];
};

type BranchDayHours = {
  open: string;
  close: string;
  closed: boolean;
  extra?: { open: string; close: string }[];
};
/** The week as a branch record stores it. */
export type BranchHoursJson = Partial<Record<DayName, BranchDayHours>>;

const DAY_NAMES = ["sun", "mon", "tue", "wed", "thu", "fri", "sat"] as const;
type DayName = (typeof DAY_NAMES)[number];

export const WEEK_ORDER = [1, 2, 3, 4, 5, 6, 0];
/** The same by another name, which no screen uses. */
export const DISPLAY_DAYS = WEEK_ORDER;

export function mapHourRows(rows: unknown): HourRow[] {
  if (!Array.isArray(rows)) return [];
  return rows.flatMap((value) => {
    const row = asJsonObject(value);
    if (!row) return [];
    const openTime = readHm(row.openTime);
    const closeTime = readHm(row.closeTime);
    return {
      dayOfWeek: Number(row.dayOfWeek ?? 0),
      openTime,
      closeTime,
      closed: Boolean(row.closed) || !openTime || !closeTime,
      extraRanges: readExtraRanges(row),
    };
  });
}

export function extrasForDay(hours: object | undefined, dayOfWeek: number): HourRange[] {
  const day = DAY_NAMES[dayOfWeek];
  return day ? readExtraRanges(asJsonObject(hours)?.[day]) : [];
}

/** A day's further ranges, without those that only repeat its main one. */
export function extraDisplayRanges(row: HourRow): HourRange[] {
  return (row.extraRanges ?? []).filter(
    (range) =>
      range.openTime.slice(0, 5) !== row.openTime.slice(0, 5) ||
      range.closeTime.slice(0, 5) !== row.closeTime.slice(0, 5),
  );
}

export function hoursRowsToHoursJson(rows: HourRow[]): BranchHoursJson {
  const hours: BranchHoursJson = {};
  for (const row of rows) {
    const day = DAY_NAMES[row.dayOfWeek];
    if (!day) continue;
    const open = row.openTime.slice(0, 5);
    const close = row.closeTime.slice(0, 5);
    const extra = extraDisplayRanges(row).map((range) => ({
      open: range.openTime,
      close: range.closeTime,
    }));
    hours[day] = {
      open,
      close,
      closed: row.closed || open.length < 5 || close.length < 5,
      ...(extra.length > 0 && { extra }),
    };
  }
  return hours;
}

export function defaultHours(): HourRow[] {
  return DAY_NAMES.map((_, dayOfWeek) => ({
    dayOfWeek,
    openTime: "",
    closeTime: "",
    closed: true,
  }));
}

/** A full week, Sunday first; days that the rows lack are closed. */
export function mergeHourRows(rows: HourRow[]): HourRow[] {
  return defaultHours().map(
    (closedDay) => rows.findLast((row) => row.dayOfWeek === closedDay.dayOfWeek) ?? closedDay,
  );
}

/** The same week, Monday first. */
export function mergeWeekHours(rows: HourRow[]): HourRow[] {
  const [sunday, ...weekdays] = mergeHourRows(rows);
  return sunday ? [...weekdays, sunday] : weekdays;
}

/** Whether the app understands every time that a row of the platform names. */
export function isReadableDay(row: unknown): boolean {
  const further = extraRangesOf(row);
  return [row, ...(Array.isArray(further) ? further : [])].every((value) => {
    const range = asJsonObject(value);
    const times = [range?.openTime ?? range?.open, range?.closeTime ?? range?.close];
    return times.every((time) => !time || readHm(time) !== "");
  });
}

/** Whether a row of the platform says which further ranges its day has, be it none. */
export const listsExtraRanges = (row: unknown) => Array.isArray(extraRangesOf(row));

function extraRangesOf(value: unknown) {
  const day = asJsonObject(value);
  return day?.periods ?? day?.extraRanges ?? day?.extra;
}

function readExtraRanges(value: unknown): HourRange[] {
  const ranges = extraRangesOf(value);
  if (!Array.isArray(ranges)) return [];
  return ranges.flatMap((entry) => {
    const range = asJsonObject(entry);
    const openTime = readHm(range?.openTime ?? range?.open);
    const closeTime = readHm(range?.closeTime ?? range?.close);
    return openTime && closeTime ? { openTime, closeTime } : [];
  });
}

/** "09:00:00" becomes "09:00"; anything else than two digits, a colon, two digits becomes "". */
function readHm(value: unknown): string {
  const text = String(value ?? "").slice(0, 5);
  return /^\d\d:\d\d$/.test(text) ? text : "";
}
