import {
  extrasForDay,
  formatHm,
  formatHourRange,
  type HourRow,
  hoursRowsToHoursJson,
  isSameCalendarDay,
  isValidHm,
  isWithinHours,
  mapHourRows,
  mergeWeekHours,
  nextOpenAt,
  weekdayLabel,
} from "./";
import { zonedLocalToUtc } from "./zoned-clock";

const SUN = 0;
const MON = 1;
const TUE = 2;
const FRI = 5;
const SAT = 6;

function day(dayOfWeek: number, openTime: string, closeTime: string, more = {}): HourRow {
  return { dayOfWeek, openTime, closeTime, closed: false, ...more };
}

/** 2026-06-01 is a Monday; the time is New York's, four hours behind UTC. */
function newYork(dayInJune: number, time: string): Date {
  return new Date(`2026-06-${String(dayInJune).padStart(2, "0")}T${time}:00-04:00`);
}

describe("inside the opening hours", () => {
  const night = [day(FRI, "22:00", "02:00"), day(SAT, "10:00", "12:00", { closed: true })];
  const allMonday = [day(MON, "00:00", "00:00")];
  const aroundTheClock = [day(MON, "09:00", "09:00")];
  const twoServices = [
    day(MON, "12:00", "14:00", { extraRanges: [{ openTime: "18:00", closeTime: "00:30" }] }),
  ];

  test.each([
    { hours: "no hours", rows: [], at: newYork(1, "04:00"), open: true },
    { hours: "a night", rows: night, at: newYork(5, "21:59"), open: false },
    { hours: "a night", rows: night, at: newYork(5, "23:00"), open: true },
    { hours: "a night into a closed day", rows: night, at: newYork(6, "01:59"), open: true },
    { hours: "a night", rows: night, at: newYork(6, "02:00"), open: false },
    { hours: "a closed day with times", rows: night, at: newYork(6, "11:00"), open: false },
    { hours: "midnight to midnight", rows: allMonday, at: newYork(1, "23:59"), open: true },
    { hours: "midnight to midnight", rows: allMonday, at: newYork(2, "00:30"), open: false },
    { hours: "nine to nine", rows: aroundTheClock, at: newYork(2, "08:59"), open: true },
    { hours: "nine to nine", rows: aroundTheClock, at: newYork(2, "09:00"), open: false },
    { hours: "two services", rows: twoServices, at: newYork(1, "15:00"), open: false },
    { hours: "two services", rows: twoServices, at: newYork(2, "00:15"), open: true },
  ])("$hours at $at: $open", ({ rows, at, open }) => {
    expect(isWithinHours(rows, at, "America/New_York")).toBe(open);
  });
});

describe("the next opening", () => {
  const lunch = [day(MON, "10:00", "14:00")];

  test.each([
    { when: "before it", rows: lunch, at: newYork(1, "09:00"), next: newYork(1, "10:00") },
    { when: "at it", rows: lunch, at: newYork(1, "10:00"), next: newYork(8, "10:00") },
    { when: "while open", rows: lunch, at: newYork(1, "11:00"), next: newYork(8, "10:00") },
    { when: "without hours", rows: [], at: newYork(1, "11:00"), next: null },
    {
      when: "with a later range first",
      rows: [
        day(TUE, "18:00", "22:00", { extraRanges: [{ openTime: "11:30", closeTime: "14:00" }] }),
      ],
      at: newYork(1, "11:00"),
      next: newYork(2, "11:30"),
    },
  ])("$when", ({ rows, at, next }) => {
    expect(nextOpenAt(rows, at, "America/New_York")).toEqual(next);
  });

  test("runs on over the end of a month and a change of clocks", () => {
    // New York leaves summer time on Sunday, 1 November 2026.
    const saturday = new Date("2026-10-31T12:00:00-04:00");
    expect(nextOpenAt([day(SUN, "10:00", "12:00")], saturday, "America/New_York")).toEqual(
      new Date("2026-11-01T10:00:00-05:00"),
    );
  });
});

test("a wall time that the clocks skip still gives an instant beside it", () => {
  const skipped = zonedLocalToUtc("America/New_York", 2026, 3, 8, 2, 30).getTime();
  expect([Date.parse("2026-03-08T06:30:00Z"), Date.parse("2026-03-08T07:30:00Z")]).toContain(
    skipped,
  );
});

test("an unknown zone is read as the device's own clock", () => {
  const rows = [day(MON, "10:00", "14:00")];
  expect(isWithinHours(rows, new Date(2026, 5, 1, 11), "Mars/Olympus")).toBe(true);
  expect(nextOpenAt(rows, new Date(2026, 5, 1, 9), "Mars/Olympus")).toEqual(
    new Date(2026, 5, 1, 10),
  );
});

test("server rows lose their seconds, and unusable times close the day", () => {
  const rows = mapHourRows([
    {
      dayOfWeek: "2",
      openTime: "09:00:00",
      closeTime: "17:30:00",
      closed: false,
      periods: [{ open: "18:00:00", close: "22:00:00" }, { open: "late" }, null],
      extra: [{ open: "01:00", close: "02:00" }],
    },
    { openTime: "9:00", closeTime: "17:00" },
  ]);
  expect(rows).toEqual([
    day(TUE, "09:00", "17:30", { extraRanges: [{ openTime: "18:00", closeTime: "22:00" }] }),
    { dayOfWeek: SUN, openTime: "", closeTime: "17:00", closed: true, extraRanges: [] },
  ]);
  expect(mapHourRows({ rows: [] })).toEqual([]);
});

test("a week written to the branch reads back, without ranges that repeat the main one", () => {
  const lunch = { openTime: "12:00", closeTime: "14:00" };
  const dinner = { openTime: "18:00", closeTime: "22:00" };
  const week = mergeWeekHours([
    day(SUN, "10:00", "12:00"),
    day(MON, "12:00", "14:00", { extraRanges: [lunch, dinner, dinner] }),
    day(7, "10:00", "12:00"),
  ]);
  expect(week.map((row) => row.dayOfWeek)).toEqual([1, 2, 3, 4, 5, 6, 0]);

  const stored = hoursRowsToHoursJson(week);
  expect(Object.keys(stored)).toEqual(["mon", "tue", "wed", "thu", "fri", "sat", "sun"]);
  expect(stored.tue).toEqual({ open: "", close: "", closed: true });
  expect(extrasForDay(stored, MON)).toEqual([dinner, dinner]);
  expect(extrasForDay(undefined, MON)).toEqual([]);
});

test("times and weekdays are written for people", () => {
  expect(weekdayLabel(SUN)).toBe("Sunday");
  expect(formatHm("17:05", "en-GB")).toBe("17:05");
  expect(formatHm("soon")).toBe("");
  expect(formatHourRange("09:00", "17:30", "en-GB")).toBe("9:00 - 17:30");
  expect(formatHourRange("09:00", "")).toBe("");
  expect([" 23:59 ", "24:00", "9:00"].map(isValidHm)).toEqual([true, false, false]);
});

test("the same instant apart can be another day in the market's zone", () => {
  const evening = "2026-06-01T23:30:00Z";
  const night = "2026-06-02T00:30:00Z";
  expect(isSameCalendarDay(evening, night, "UTC")).toBe(false);
  expect(isSameCalendarDay(evening, night, "America/New_York")).toBe(true);
  expect(isSameCalendarDay(evening, "soon", "UTC")).toBe(false);
});
