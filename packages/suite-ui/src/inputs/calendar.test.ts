/*
 * Checks the date arithmetic behind the calendar: the grid of weeks, the opening month, the limits
 * on paging and the first weekday. Days are handled as UTC midnights and compared as "YYYY-MM-DD"
 * keys, so a failure reads as a date.
 */
import {
  dayKey,
  dayOf,
  firstWeekday,
  isMonthBeyond,
  monthOf,
  openingMonth,
  weeksOf,
} from "./calendar";

const day = (key: string) => Date.parse(key);

test.each([
  { month: "2026-02-01", first: 0, from: "2026-02-01", to: "2026-03-07" },
  { month: "2026-02-01", first: 1, from: "2026-01-26", to: "2026-03-01" },
  { month: "2026-03-01", first: 0, from: "2026-03-01", to: "2026-04-04" },
  { month: "2026-03-01", first: 1, from: "2026-02-23", to: "2026-04-05" },
  { month: "2026-08-01", first: 0, from: "2026-07-26", to: "2026-09-05" },
  { month: "2026-12-01", first: 6, from: "2026-11-28", to: "2027-01-01" },
])("with weekday $first first, $month is shown from $from to $to", ({ month, first, from, to }) => {
  // August 2026 begins on a Saturday: with Sunday first, 6 leading days and 31 make 37, more than
  // 35, so a sixth week is added.
  const days = weeksOf(day(month), first).flat();
  expect([dayKey(days[0] ?? 0), dayKey(days.at(-1) ?? 0)]).toEqual([from, to]);
});

test.each([
  { value: "2026-05-31", range: {}, month: "2026-05-01" },
  { value: "2026-02-30", range: {}, month: "2026-09-01" },
  { value: "", range: { min: day("2026-11-20") }, month: "2026-11-01" },
  { value: "2026-05-31", range: { max: day("2025-12-31") }, month: "2025-12-01" },
])("for $value in $range a calendar opens on $month", ({ value, range, month }) => {
  // Month 8 is September. An impossible date such as 30 February falls back to this day, so the
  // clock must stand still.
  jest.useFakeTimers({ now: new Date(2026, 8, 6, 12) });
  expect(dayKey(openingMonth(value, range))).toBe(month);
  jest.useRealTimers();
});

test("a month with one day in range can be shown, one without can't", () => {
  const range = { min: day("2026-09-30"), max: day("2026-11-01") };
  const months = ["2026-08-01", "2026-09-01", "2026-11-01", "2026-12-01"];
  expect(months.map((month) => isMonthBeyond(day(month), range))).toEqual([
    true,
    false,
    false,
    true,
  ]);
});

test("months follow each other whatever their length", () => {
  // Setting the month alone would turn 31 January into 31 February, which rolls over into March;
  // the day is set to 1 in the same call.
  expect(dayKey(monthOf(day("2026-01-31"), 1))).toBe("2026-02-01");
  expect(dayKey(monthOf(day("2026-01-31"), -1))).toBe("2025-12-01");
  expect(dayOf("2026-01-32")).toBeUndefined();
});

test("a week starts as the locale has it, and on Monday where the platform can't tell", () => {
  expect(["en-GB", "en_US", "ar-EG", "?"].map(firstWeekday)).toEqual([1, 0, 6, 1]);
  const { Locale } = Intl;
  // Without the constructor, `new Intl.Locale` throws and the fallback answers; `finally` puts it
  // back for whatever runs next.
  Reflect.deleteProperty(Intl, "Locale");
  try {
    expect(firstWeekday("en-US")).toBe(1);
  } finally {
    Object.assign(Intl, { Locale });
  }
});
