/*
 * Pins down how typed days become instants, which texts count as dates, and how instants read as
 * text or as calendar days. Results for named zones are written out, while those in the phone's
 * own zone are compared with a local Date or a call without a zone, so they hold wherever the
 * tests run.
 */
import { suiteCalendarDayDelta, suiteCalendarDayIndex, suiteCalendarDayKey } from "./calendar-day";
import { formatSuiteDateInput, isSuiteDateString, suiteDateInputToIso } from "./date-input";
import { formatSuiteDate, formatSuiteDateTime, formatSuiteTime } from "./format-date";

const noon = "2024-03-10T12:00:00Z";

// New York's 10 March 2024 lasts 23 hours: it starts at UTC-5 and ends at UTC-4, so its two ends
// need different offsets. For São Paulo's missing midnight the guess swings between 02:00Z, shown
// as 23:00, and 03:00Z, shown as 01:00, and never matches.
test.each([
  ["2024-03-10", "America/New_York", false, "2024-03-10T05:00:00.000Z"],
  ["2024-03-10", "America/New_York", true, "2024-03-11T03:59:59.000Z"],
  // Clocks went from 00:00 straight to 01:00.
  ["2018-11-04", "America/Sao_Paulo", false, undefined],
  ["2018-11-04", "America/Sao_Paulo", true, "2018-11-05T01:59:59.000Z"],
  [" 2024-06-01 ", "Asia/Kolkata", false, "2024-05-31T18:30:00.000Z"],
  ["2024-06-01", "Asia/Kathmandu", true, "2024-06-01T18:14:59.000Z"],
  ["2024-06-01", "Mars/Olympus", false, undefined],
  ["2024-02-30", "UTC", false, undefined],
])("%s in %s (its end: %s) is %s", (text, timeZone, isEndOfDay, iso) => {
  expect(suiteDateInputToIso(text, timeZone, isEndOfDay)).toBe(iso);
});

test("a day starts at midnight where the phone calls that hour 24", () => {
  // Taken before the spy is set, or the mock would call itself.
  const { formatToParts } = Intl.DateTimeFormat.prototype;
  const spy = jest.spyOn(Intl.DateTimeFormat.prototype, "formatToParts");
  spy.mockImplementation(function (this: Intl.DateTimeFormat, instant) {
    const parts = formatToParts.call(this, instant);
    return parts.map((part) =>
      part.type === "hour" && Number(part.value) === 0 ? { ...part, value: "24" } : part,
    );
  });
  // Taken as it stands, hour 24 would count as the next day's midnight, and the search would
  // settle a whole day early, on 2024-05-30T18:30Z.
  expect(suiteDateInputToIso("2024-06-01", "Asia/Kolkata")).toBe("2024-05-31T18:30:00.000Z");
  spy.mockRestore();
});

test("without a zone the phone's counts", () => {
  expect(suiteDateInputToIso("2024-06-01")).toBe(new Date(2024, 5, 1).toISOString());
  expect(suiteDateInputToIso("2024-06-01", " ", true)).toBe(
    new Date(2024, 5, 1, 23, 59, 59).toISOString(),
  );
});

// Date.UTC reads the years 0 to 99 as 1900 to 1999, so "0099" comes back as "1999" and is refused.
// Days that do not exist roll over, as 2023-02-29 does to 2023-03-01, and no longer match their
// text.
test.each([
  ["2024-02-29", true],
  ["0100-01-01", true],
  ["0099-12-31", false],
  ["2023-02-29", false],
  ["2024-13-01", false],
  ["2024-00-10", false],
  ["2024-1-05", false],
  [" 2024-01-05", false],
])("%j is a date: %s", (text, isDate) => {
  expect(isSuiteDateString(text)).toBe(isDate);
});

test("dashes come while a date is typed", () => {
  const typed = ["", "2024", "20241", "202412", "2024123", "2024/12/31 9"];
  expect(typed.map(formatSuiteDateInput)).toEqual([
    "",
    "2024",
    "2024-1",
    "2024-12",
    "2024-12-3",
    "2024-12-31",
  ]);
});

test("dates and times read as the locale and the zone have them", () => {
  expect(formatSuiteDate(noon, "en", "UTC")).toBe("Mar 10, 2024");
  expect(formatSuiteDate(noon, "", "UTC")).toBe("Mar 10, 2024");
  expect(formatSuiteDate(noon, "en_GB", "UTC")).toBe("10 Mar 2024");
  expect(formatSuiteDate(noon, "not a locale", "UTC")).toBe("Mar 10, 2024");
  expect(formatSuiteDate(0, "en", "UTC", { year: "numeric" })).toBe("1970");
  expect(formatSuiteTime(noon, "en-GB", "Asia/Kolkata")).toBe("17:30");
  expect(formatSuiteDateTime(noon, "en-GB", "UTC")).toBe("10 Mar 2024, 12:00");
  expect(formatSuiteDate(noon, "en", "Mars/Olympus")).toBe(formatSuiteDate(noon, "en"));
  expect([null, undefined, "", "soon"].map((value) => formatSuiteDate(value, "en"))).toEqual(
    Array(4).fill(""),
  );
});

test("the day of an instant is the zone's", () => {
  const night = "2024-03-10T03:00:00Z";
  expect(suiteCalendarDayKey(night, "America/New_York")).toBe("2024-03-09");
  expect(suiteCalendarDayKey(night, "Europe/London")).toBe("2024-03-10");
  expect(suiteCalendarDayKey("soon")).toBe("");
  // One millisecond before 1970 is already the day before, so the index rounds down, not towards
  // zero.
  expect(suiteCalendarDayIndex(-1, "UTC")).toBe(-1);
  // In New York these are 22:00 on 9 March and 08:00 on 10 March: ten hours apart, yet one day.
  expect(suiteCalendarDayDelta(noon, night, "America/New_York")).toBe(1);
  expect(suiteCalendarDayDelta("2024-03-10T23:00:00Z", "2024-03-11T01:00:00Z", "Asia/Tokyo")).toBe(
    0,
  );
  expect(suiteCalendarDayDelta(noon, null, "UTC")).toBeNull();
});
