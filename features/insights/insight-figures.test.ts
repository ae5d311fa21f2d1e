/*
 * Checks the calculations behind the insights without rendering or fetching: the figures made from
 * one or two dashboards, and those made from a list of reviews. The cases build small dashboards
 * that carry little more than the rule at hand needs, and look at the matching part of the result.
 * One fixed day serves as the range throughout.
 */
import type { RestaurantReview, SellerDashboard } from "@tamzo/api-client";
import { insightFigures } from "./insight-figures";
import { reviewFigures } from "./review-figures";

const day = { from: "2026-05-08", to: "2026-05-08" };

/**
 * Amounts are in minor units: 10_000 is shown as £100.
 */
const sales = (totalSales: number, orderCount: number): SellerDashboard => ({
  currency: "GBP",
  totalsByCurrency: { GBP: { totalSales, orderCount } },
  dailySalesSummary: [{ day: "2026-05-08", currency: "GBP", totalSales, orderCount }],
});

test("a day is compared with the one before", () => {
  // The change is (10000 - 8000) / 8000 = 25%. The average falls all the same, from 8000 / 2 =
  // 4000 to 10000 / 3, rounded to 3333.
  expect(insightFigures(sales(10_000, 3), sales(8000, 2), day)).toMatchObject({
    revenue: "£100",
    change: 25,
    average: "£33.33",
    averageBefore: "£40",
    hasRisingAverage: false,
    days: 1,
    sparkline: [10_000],
  });
  // Without an earlier period the comparisons are left out, not set to zero.
  expect(insightFigures(sales(10_000, 3), undefined, day)).toMatchObject({
    change: undefined,
    averageBefore: "",
  });
});

test("without a currency no amount is shown as one", () => {
  // The currency of the earlier period isn't borrowed for the current one, so even a known earlier
  // amount gives no change.
  expect(insightFigures({ dailySalesSummary: [] }, sales(8000, 2), day)).toMatchObject({
    revenue: "",
    change: undefined,
    bars: [],
    sparkline: undefined,
  });
});

test("busy hours show only when some stand out, always in the same five parts of the day", () => {
  const hours = (slot: string, intensity: "peak" | "low") =>
    insightFigures({ peakHours: [{ slot, intensity }] }, undefined, day).busyHours;
  // A low hour alone doesn't stand out, so there is no list at all.
  expect(hours("12-14", "low")).toBeUndefined();
  expect(hours("17-21", "peak")?.map(({ intensity }) => intensity)).toEqual([
    "low",
    "low",
    "low",
    "peak",
    "low",
  ]);
  // The peak is enough for a list, but 10-11 is none of the five parts, so each of them stays low.
  expect(hours("10-11", "peak")?.every(({ intensity }) => intensity === "low")).toBe(true);
});

test("the share of returning guests is short enough to read", () => {
  const share = (repeatPercent?: number) =>
    insightFigures({ customerCohort: { repeatPercent } }, undefined, day).returningGuests;
  // 33.333 is kept to one decimal, and a missing share counts as 0.
  expect([share(100 / 3), share(40), share()]).toEqual([33.3, 40, 0]);
});

test("the three best sellers show, less those without a name", () => {
  const dish = (productName: string, currency = " gbp ") => ({
    productName,
    currency,
    orderCount: 2,
  });
  // Tea goes first, for its currency. Soup, the blank one and Bread are then the first three, and
  // the blank one is dropped last, so Rice doesn't move up.
  const topProducts = [dish("Soup"), dish("Tea", "EUR"), dish(" "), dish("Bread"), dish("Rice")];
  expect(insightFigures({ currency: "GBP", topProducts }, undefined, day).topItems).toEqual([
    { name: "Soup", sold: 2 },
    { name: "Bread", sold: 2 },
  ]);
});

describe("reviews of a range", () => {
  const review = (createdAt: string, rating?: number) =>
    ({ createdAt, rating }) as RestaurantReview;
  const many = Array.from({ length: 500 }, () => review("2026-05-08T10:00:00Z", 4));

  test("only those written then count, and only given ratings make the mean", () => {
    const reviews = [
      review("2026-05-08T10:00:00Z", 5),
      review("2026-05-08T11:00:00Z", 2),
      review("2026-05-08T12:00:00Z"),
      review("2026-05-07T12:00:00Z", 1),
    ];
    // The review of the day before is left out. The one without a rating counts among the three
    // but not in the mean, (5 + 2) / 2 = 3.5.
    expect(reviewFigures(reviews, 4, day)).toEqual({ isCapped: false, rating: 3.5, count: 3 });
    expect(reviewFigures([], 0, day)).toEqual({ isCapped: false, rating: undefined, count: 0 });
  });

  test.each([
    { total: 500, isCapped: false },
    { total: 501, isCapped: true },
    { total: undefined, isCapped: true },
  ])("of $total reviews 500 are capped: $isCapped", ({ total, isCapped }) => {
    // A total of 501 against 500 in hand means that one is missing, and an unknown total is taken
    // the same way.
    expect(reviewFigures(many, total, day).isCapped).toBe(isCapped);
  });
});
