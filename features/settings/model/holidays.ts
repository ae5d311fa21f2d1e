/*
 * Turns holidays as the platform and the branches keep them into two shapes. readHolidayRecord
 * gives the typed record that staff edit and that is merged back on saving; parseHolidays gives
 * rows ready to show, from a list or from an object keyed by day. Both check a day's form through
 * dateText, but they differ on a missing `closed`: the record takes it as closed, the row as open.
 */
import { asJsonObject, type JsonObject, type StoreHoliday } from "@tamzo/api-client";
import { formatSuiteDate } from "@tamzo/suite-ui";
import { filledText, readText } from "@/lib/json";

export type HolidayRecord = {
  /** "YYYY-MM-DD" */
  date: string;
  label?: string;
  closed: boolean;
  openTime?: string;
  closeTime?: string;
};

/** A holiday as a list shows it. */
export type HolidayRow = {
  id: string;
  title: string;
  /** Empty when the restaurant is closed. */
  hours: string;
  date?: string;
  closed?: boolean;
  label?: string;
  openTime?: string;
  closeTime?: string;
};

/** Nothing for a holiday without a day. */
export function readHolidayRecord(holiday: StoreHoliday): HolidayRecord | undefined {
  const date = dateText(holiday.date);
  return date === undefined
    ? undefined
    : {
        date,
        label: filledText(holiday.label),
        closed: holiday.closed !== false,
        openTime: filledText(holiday.openTime),
        closeTime: filledText(holiday.closeTime),
      };
}

/** Reads holidays in each of the forms in which branches and the platform keep them. */
export function parseHolidays(data: unknown, locale = "en"): HolidayRow[] {
  const record = asJsonObject(data);
  // The first array wins: `holidays`, then `days`, then the data itself. Without one, the object's
  // keys are taken for days.
  const list = [record?.holidays, record?.days, data].find(Array.isArray);
  if (list) {
    // The position counts skipped entries too: after a null in second place, an unnamed holiday is
    // "Holiday 3".
    return list.flatMap((value, index) => {
      const holiday = asJsonObject(value);
      return holiday ? listedHoliday(holiday, index + 1) : [];
    });
  }
  return Object.entries(record ?? {}).flatMap(([key, value]) => {
    const holiday = asJsonObject(value);
    return holiday ? keyedHoliday(key, holiday, locale) : [];
  });
}

function listedHoliday(holiday: JsonObject, position: number): HolidayRow {
  const title = String(holiday.label || holiday.name || holiday.date || `Holiday ${position}`);
  const { openTime, closeTime } = timesOf(holiday);
  return {
    id: String(holiday.id ?? holiday.date ?? title),
    title,
    hours: hoursText(holiday),
    date: dateText(holiday.date),
    closed: Boolean(holiday.closed),
    label: String(holiday.label || holiday.name || "").trim() || undefined,
    openTime: openTime.slice(0, 5) || undefined,
    closeTime: closeTime.slice(0, 5) || undefined,
  };
}

function keyedHoliday(key: string, holiday: JsonObject, locale: string): HolidayRow {
  const title = String(holiday.label || holiday.name || key);
  // Noon keeps the local day, where a bare date would be read as midnight UTC.
  const day = dateText(key) && new Date(`${key}T12:00:00`);
  const date = day && formatSuiteDate(day, locale, undefined, { day: "numeric", month: "short" });
  return { id: key, title: date ? `${title} (${date})` : title, hours: hoursText(holiday) };
}

function hoursText(holiday: JsonObject): string {
  if (holiday.closed) return "";
  const { openTime, closeTime } = timesOf(holiday);
  // A single known time stands alone, without a dash.
  return [openTime, closeTime].filter(Boolean).join(" - ");
}

/**
 * Where both spellings are present, the short one wins.
 */
function timesOf(holiday: JsonObject) {
  return {
    openTime: readText(holiday.open ?? holiday.openTime),
    closeTime: readText(holiday.close ?? holiday.closeTime),
  };
}

function dateText(value: unknown): string | undefined {
  const text = readText(value);
  // Checks the form alone: "2026-02-31" passes.
  return /^\d{4}-\d\d-\d\d$/.test(text) ? text : undefined;
}
