/*
 * Checks which source and which currency historySummary counts by, from dashboards with and
 * without usable days.
 */
import { exampleOrder } from "@/dev/test/example-order";
import { historySummary } from "./history-summary";

/**
 * The space after the code, like the small letters of "gbp" below, must not keep the day from
 * matching.
 */
const pounds = { currency: "GBP ", orderCount: 2, totalSales: 3001 };
const euros = { currency: "EUR", orderCount: 5, totalSales: 9000 };

/**
 * Two of these count in pounds: 1000 + 2001 = 3001, and 3001 / 2 = 1500.5 rounds up to 1501. The
 * others drop out for a missing amount, another currency, a refund and a cancellation.
 */
const closed = [
  exampleOrder({ status: "DELIVERED", foodAmount: 1000 }),
  exampleOrder({ status: "DELIVERED", foodAmount: 2001 }),
  exampleOrder({ status: "DELIVERED", foodAmount: undefined }),
  exampleOrder({ status: "DELIVERED", currency: "EUR" }),
  exampleOrder({ status: "DELIVERED", settlementStatus: "REFUNDED" }),
  exampleOrder({ status: "CANCELLED" }),
];

test.each([
  {
    about: "the days in the dashboard's currency",
    dashboard: { currency: "gbp", dailySalesSummary: [euros, pounds] },
    orders: closed,
    summary: { orders: 2, revenue: 3001, average: 1501, currency: "GBP" },
  },
  {
    about: "the first currency that a day names",
    dashboard: { dailySalesSummary: [{ ...pounds, currency: " " }, euros] },
    orders: closed,
    summary: { orders: 5, revenue: 9000, average: 1800, currency: "EUR" },
  },
  {
    about: "the sold orders when the days hold none",
    dashboard: { dailySalesSummary: [] },
    orders: closed,
    summary: { orders: 2, revenue: 3001, average: 1501, currency: "GBP" },
  },
  {
    about: "nothing without a currency",
    dashboard: { dailySalesSummary: [{ orderCount: 4, totalSales: 10 }] },
    orders: [],
    summary: { orders: 0, revenue: 0, average: undefined, currency: "" },
  },
])("the figures count $about", ({ dashboard, orders, summary }) => {
  expect(historySummary(dashboard, orders)).toEqual(summary);
});
