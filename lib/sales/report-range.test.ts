/*
 * Checks the calendar days that bound a report: the day of an instant, the ranges counted back
 * from it, and which ranges and instants are accepted. Days are texts with the year first, so
 * their order as text is their order in time.
 */
import {
  eachIsoDay,
  isoDate,
  isoDayInRange,
  isValidRange,
  previousRange,
  reportRange,
} from "./report-range";

test("the day of an instant follows the market's zone, not the device's", () => {
  // In Paris it is already 01:30 on the next day. A zone that doesn't exist must give the device's
  // own day.
  const lateEvening = new Date("2024-05-07T23:30:00Z");
  expect(isoDate(lateEvening, "Europe/Paris")).toBe("2024-05-08");
  expect(isoDate(lateEvening, "UTC")).toBe("2024-05-07");
  expect(isoDate(lateEvening, "Nowhere/At all")).toBe(isoDate(lateEvening));
});

// The week crosses 29 February: six days back from 3 March is 26 February.
test.each([
  { key: "today", now: "2024-03-03", range: { from: "2024-03-03", to: "2024-03-03" } },
  { key: "week", now: "2024-03-03", range: { from: "2024-02-26", to: "2024-03-03" } },
  { key: "month", now: "2024-03-01", range: { from: "2024-03-01", to: "2024-03-01" } },
])("$key of $now", ({ key, now, range }) => {
  expect(reportRange(key, new Date(`${now}T12:00:00Z`), "UTC")).toEqual(range);
});

test("the range before has the same number of days", () => {
  expect(previousRange("2024-05-01", "2024-05-15")).toEqual({
    from: "2024-04-16",
    to: "2024-04-30",
  });
  // A reversed range counts as one day, so the result is just the day before its start.
  expect(previousRange("2024-05-10", "2024-05-01")).toEqual({
    from: "2024-05-09",
    to: "2024-05-09",
  });
});

test.each([
  { from: "2024-5-07", to: "2024-05-08", valid: false },
  { from: "2023-02-29", to: "2023-03-01", valid: false },
  { from: "2024-05-08", to: "2024-05-07", valid: false },
  { from: "2024-05-07", to: "2024-05-12", valid: false },
  { from: "2020-01-01", to: "2024-05-11", valid: true },
])("$from to $to is valid up to 11 May: $valid", ({ from, to, valid }) => {
  expect(isValidRange(from, to, "2024-05-11")).toBe(valid);
});

// 2023 fills 365 days, so the last one kept is 1 January 2024.
test("a long range is cut off after 366 days", () => {
  const days = eachIsoDay("2023-01-01", "2024-12-31");
  expect(days).toHaveLength(366);
  expect(days[0]).toBe("2023-01-01");
});

test("an instant counts for the date written in it", () => {
  expect(isoDayInRange("2024-05-07T23:59:59Z", "2024-05-07", "2024-05-07")).toBe(true);
  expect(isoDayInRange("", "2024-05-07", "2024-05-07")).toBe(false);
});
