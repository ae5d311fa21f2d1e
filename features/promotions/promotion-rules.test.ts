/*
 * Checks the rules for buckets, schedules, titles, typed days and the sales trend. The bucket and
 * schedule tests pass in a fixed moment, so they don't depend on when they run. The time zone
 * comes from the shared market store, which the day functions read when no zone is given.
 */
import { useMarketSnapshot } from "@/lib/branch/market";
import {
  dateInputToIso,
  isoToDateInput,
  promoBucket,
  promoSchedule,
  promoTitle,
  revenueTrend,
} from "./promotion-rules";

const now = Date.parse("2026-05-08T12:00:00Z");
/**
 * The instant that lies so many milliseconds after now, or before it for a negative number.
 */
const at = (ms: number) => new Date(now + ms).toISOString();

// Tokyo is nine hours ahead of UTC, so its days begin at 15:00 UTC on the day before.
beforeEach(() => useMarketSnapshot.setState({ timezone: "Asia/Tokyo" }));

// Both edges belong to the offer: one that starts and ends at this very moment is live, and a
// millisecond after its end it is past. Dates that can't be read count as not given.
test.each([
  { active: true, bucket: "live" },
  { active: false, bucket: "past" },
  { active: false, startsAt: at(1), bucket: "past" },
  { active: true, startsAt: at(0), endsAt: at(0), bucket: "live" },
  { active: true, endsAt: at(-1), bucket: "past" },
  { active: true, startsAt: at(1), bucket: "scheduled" },
  { active: true, startsAt: "soon", endsAt: "later", bucket: "live" },
])("active $active from $startsAt to $endsAt is $bucket", ({ bucket, ...promotion }) => {
  expect(promoBucket(promotion, now)).toBe(bucket);
});

// 20:00 UTC on 4 March is already 05:00 on 5 March in Tokyo. An end makes it a range, with or
// without a start.
test.each([
  {
    startsAt: "2025-03-04T20:00:00Z",
    endsAt: "2025-03-31T14:59:59Z",
    kind: "range",
    text: "Mar 5, 2025 – Mar 31, 2025",
  },
  { endsAt: "2025-03-31T14:59:59Z", kind: "range", text: "Mar 31, 2025" },
  { startsAt: "2026-05-09T12:00:00Z", kind: "starts", text: "May 9, 2026" },
  { startsAt: "2026-05-08T12:00:00Z", kind: "ongoing", text: "May 8, 2026" },
  { startsAt: "soon", kind: "ongoing", text: "" },
])("the schedule from $startsAt to $endsAt is $kind $text", ({ kind, text, ...dates }) => {
  expect(promoSchedule(dates, "en", now)).toEqual({ kind, text });
});

test("a blank description leaves the code as the title", () => {
  expect(promoTitle({ description: " ", code: " LUNCH " })).toBe("LUNCH");
  expect(promoTitle({})).toBe("");
});

test("a typed day begins and ends where the restaurant trades", () => {
  // Spaces around the day are ignored, but a month of one digit is refused.
  expect(dateInputToIso(" 2025-03-31 ")).toBe("2025-03-30T15:00:00.000Z");
  expect(dateInputToIso("2025-03-31", true)).toBe("2025-03-31T14:59:59.000Z");
  expect(dateInputToIso("2025-3-31")).toBeUndefined();
  // Clocks went forward at midnight that day.
  expect(dateInputToIso("2018-11-04", false, "America/Sao_Paulo")).toBeUndefined();
  expect(isoToDateInput("2025-03-30T15:00:00Z")).toBe("2025-03-31");
});

const day = (totalSales: number, currency = "GBP") => ({ currency, totalSales });

// Only the last two usable rows count: 200 to 150 is -25%, and the row without sales is skipped,
// so 112 is set against 100. A rise from 0 has no finite percentage and gives no trend.
test.each([
  { days: [day(9), day(200), day(150)], trend: { value: "-25%", up: false } },
  { days: [day(100), { currency: "GBP" }, day(112)], trend: { value: "+12%", up: true } },
  { days: [day(0), day(150)], trend: undefined },
  { days: [day(100), day(150, "EUR")], trend: undefined },
  { days: [day(100)], trend: undefined },
])("the sales $days are a trend of $trend", ({ days, trend }) => {
  expect(revenueTrend({ dailySalesSummary: days })).toEqual(trend);
});
