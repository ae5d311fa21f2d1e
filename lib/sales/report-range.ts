import { suiteCalendarDayKey } from "@tamzo/suite-ui/formats";
import { dayKey } from "@/lib/order-model";

export type ReportRange = { from: string; to: string };
export type ReportRangeKey = "today" | "week" | "month";

const DAY_MS = 86_400_000;
const MAX_DAYS = 366;
const DAY_FORM = /^\d{4}-\d{2}-\d{2}$/;

export const isDayText = (text: string) => DAY_FORM.test(text);

const dayText = (date: Date) => date.toISOString().slice(0, 10);

/** The calendar day of an instant in a time zone; the device's own day without a usable zone. */
export const isoDate = (instant: Date, timeZone?: string): string =>
  timeZone?.trim() ? suiteCalendarDayKey(instant, timeZone) : dayKey(instant);

/** Calendar arithmetic on the day's own numbers, which no time zone or clock change can shift. */
export function addDays(day: string, count: number): string {
  const [year = Number.NaN, month = Number.NaN, date = Number.NaN] = day.split("-").map(Number);
  return dayText(new Date(Date.UTC(year, month - 1, date + count)));
}

const midnight = (day: string) => Date.parse(`${day}T00:00:00Z`);

export function inclusiveDayCount(from: string, to: string): number {
  const days = Math.round((midnight(to) - midnight(from)) / DAY_MS);
  return days >= 0 ? days + 1 : 1;
}

export function eachIsoDay(from: string, to: string): string[] {
  const days: string[] = [];
  for (let day = from; day <= to && days.length < MAX_DAYS; day = addDays(day, 1)) days.push(day);
  return days;
}

export function reportRange(key: string, now = new Date(), timeZone?: string): ReportRange {
  const to = isoDate(now, timeZone);
  if (key === "today") return { from: to, to };
  if (key === "week") return { from: addDays(to, -6), to };
  return { from: `${to.slice(0, 7)}-01`, to };
}

/** As many days as the range has, ending the day before it. */
export function previousRange(from: string, to: string): ReportRange {
  return { from: addDays(from, -inclusiveDayCount(from, to)), to: addDays(from, -1) };
}

function isRealDay(day: string): boolean {
  if (!isDayText(day)) return false;
  const time = midnight(day);
  return !Number.isNaN(time) && dayText(new Date(time)) === day;
}

export function isValidRange(from: string, to: string, max?: string): boolean {
  if (!isRealDay(from) || !isRealDay(to) || from > to) return false;
  return !max || to <= max;
}

/** Whether an instant's own date, as it is written in the text, lies in the range. */
export function isoDayInRange(instant: string | undefined, from: string, to: string): boolean {
  const day = (instant ?? "").slice(0, 10);
  return isDayText(day) && day >= from && day <= to;
}
