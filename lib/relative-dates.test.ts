/*
 * Tests how instants are worded, against a fixed noon UTC that is 13:00 in London. Elapsed time is
 * checked at the edges of its units, calendar days around London's midnight, and the compact date
 * around a new year.
 */
import { useMarketSnapshot } from "./branch/market";
import {
  formatCompactNoticeDate,
  notifyGroup,
  notifyRelative,
  reviewRelative,
} from "./relative-dates";

const MINUTE = 60_000;
const zone = "Europe/London";
const now = Date.parse("2026-06-20T12:00:00Z");
const ago = (ms: number) => new Date(now - ms).toISOString();

// Units are rounded down: 1439 minutes are 23 hours, and 10,079 are 6 days. An instant in the
// future still counts as one minute.
test.each([
  [-MINUTE, { kind: "minutes", count: 1 }],
  [90_000, { kind: "minutes", count: 1 }],
  [59 * MINUTE, { kind: "minutes", count: 59 }],
  [60 * MINUTE, { kind: "hours", count: 1 }],
  [1439 * MINUTE, { kind: "hours", count: 23 }],
  [1440 * MINUTE, { kind: "days", count: 1 }],
  [10_079 * MINUTE, { kind: "days", count: 6 }],
  [10_080 * MINUTE, { kind: "clock", value: "Jun 13, 2026" }],
])("%i ms ago reads %j", (ms, elapsed) => {
  expect(notifyRelative(ago(ms), "en", now, zone)).toEqual(elapsed);
});

// London is an hour ahead of UTC in June, so 22:30Z on the 19th is 23:30 that day, hence
// yesterday, though less than 14 hours have passed.
test.each([
  ["2026-06-21T12:00:00Z", { kind: "today" }, "today"],
  // 00:30 of this very day in London.
  ["2026-06-19T23:30:00Z", { kind: "today" }, "today"],
  ["2026-06-19T22:30:00Z", { kind: "yesterday" }, "yesterday"],
  ["2026-06-14T12:00:00Z", { kind: "days", count: 6 }, "thisWeek"],
  ["2026-06-13T22:00:00Z", { kind: "date", value: "Jun 13, 2026" }, "earlier"],
])("%s is %j, under %s", (instant, day, group) => {
  expect(reviewRelative(instant, "en", now, zone)).toEqual(day);
  expect(notifyGroup(instant, now, zone)).toBe(group);
});

test.each([undefined, "", "soon"])("%j is no date", (instant) => {
  expect(reviewRelative(instant, "en", now)).toEqual({ kind: "date", value: "" });
  expect(notifyRelative(instant, "en", now)).toEqual({ kind: "clock", value: "" });
  expect(formatCompactNoticeDate(instant, "en", now)).toBe("");
  expect(notifyGroup(instant, now)).toBe("earlier");
});

test("a compact date has a year only where the market's calendar shows another one", () => {
  const january = Date.parse("2026-01-05T12:00:00Z");
  // In Cairo, two hours ahead, this is already 01:30 on 1 January 2026, so no year is shown there.
  const lastEvening = "2025-12-31T23:30:00Z";
  const compact = (timeZone?: string) =>
    formatCompactNoticeDate(lastEvening, "en", january, timeZone);
  expect(compact("Europe/London")).toBe("Dec 31, 2025");
  expect(compact("Africa/Cairo")).toBe("Jan 1");
  useMarketSnapshot.setState({ timezone: "Africa/Cairo" });
  // Without a zone argument, the market's zone is read at each call.
  expect(compact()).toBe("Jan 1");
  expect(() => compact("Mars/Olympus")).not.toThrow();
});
