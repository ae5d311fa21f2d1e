/*
 * Checks the sales figures from picking a currency's totals through percentages, money and dates
 * to the bars of a trend. The last two tests go further: they build a dashboard from example
 * orders, and one hands the merged result to trendBars, so both must agree on currencies and days.
 */
import { exampleOrder } from "@/dev/test/example-order";
import { dashboardFromOrders, mergeDashboardWithOrders } from "./dashboard-from-orders";
import {
  compactTrendBars,
  formatShortDate,
  formatSignedPercent,
  moneyLabel,
  moneyLabelCompact,
  percentChange,
  totalsFor,
  trendBars,
} from "./metrics";

/**
 * Two currencies leave no single entry to fall back on, and the GBP sum is a text so that its
 * conversion to 1250 is tested too.
 */
const dashboard = {
  totalsByCurrency: {
    GBP: { totalSales: "1250", orderCount: 3 },
    EUR: { totalSales: 400, orderCount: 1 },
  },
};

test("totals need a currency when there are several", () => {
  expect(totalsFor(dashboard)).toEqual({ orders: 0 });
  expect(totalsFor(dashboard, " gbp ")).toEqual({ revenue: 1250, orders: 3 });
});

// Tenths are rounded before the sign is chosen: -2.25 gives -22.5, which Math.round takes up to
// -22, and -0.04 gives a zero without a sign.
test.each([
  [12.34, "+12.3%"],
  [5, "+5%"],
  [-2.25, "-2.2%"],
  [0.04, "0%"],
  [-0.04, "0%"],
])("%d per cent reads %s", (percent, text) => {
  expect(formatSignedPercent(percent)).toBe(text);
});

test("a change against nothing is unknown", () => {
  expect(percentChange(100, 0)).toBeUndefined();
  expect(percentChange(150, 100)).toBe(50);
});

test("compact money drops only zero pence", () => {
  expect(moneyLabelCompact(1200, "GBP")).toBe("£12");
  expect(moneyLabelCompact(1250, "GBP")).toBe("£12.50");
  expect(moneyLabel(1200, "GBP")).toBe("£12.00");
  expect(moneyLabelCompact(1200, "XXX", "–")).toBe("–");
  expect(moneyLabelCompact(undefined, "GBP", "–")).toBe("–");
});

test("a day text keeps its own day in every market", () => {
  expect(formatShortDate("2024-05-07")).toBe("May 7");
});

// Above seven bars the size is the count divided by five, rounded up: 8 days go in twos, 31 in
// sevens with 3 left over. As each day sells 1, a bar's sales count its days.
test.each([
  { count: 7, buckets: 7, last: 1 },
  { count: 8, buckets: 4, last: 2 },
  { count: 31, buckets: 5, last: 3 },
])("$count days make $buckets bars", ({ count, buckets, last }) => {
  const bars = Array.from({ length: count }, () => ({ day: "2024-05-01", label: "", sales: 1 }));
  const compact = compactTrendBars(bars);
  expect(compact).toHaveLength(buckets);
  expect(compact.at(-1)?.sales).toBe(last);
});

test("dishes without a code are told apart by their names", () => {
  const lines = [
    { sku: "", title: "Soup", quantity: 2, lineTotal: 1000 },
    { sku: " ", title: "Bread", quantity: 1, lineTotal: 300 },
    { sku: "TEA", title: " ", quantity: 1, lineTotal: 250 },
  ];
  const order = exampleOrder({ status: "DELIVERED", createdAt: "2024-05-07T18:00:00Z", lines });
  const dashboard = dashboardFromOrders([order], "2024-05-07", "2024-05-07");
  expect(dashboard?.topProducts).toMatchObject([
    { productName: "Soup", orderCount: 2, totalRevenue: 1000 },
    { productName: "Bread", orderCount: 1, totalRevenue: 300 },
    { productName: "TEA", orderCount: 1, totalRevenue: 250 },
  ]);
});

// Only the first order counts: the others differ in currency, were cancelled or fall after 8 May.
// Its line has quantity 0 and is still expected as one, worth its unit price of 500.
test("the orders' own sales replace the server's, in the first order's currency", () => {
  const order = (fields: object) =>
    exampleOrder({
      status: "DELIVERED",
      createdAt: "2024-05-07T18:00:00Z",
      currency: "GBP",
      foodAmount: 1000,
      lines: [{ sku: "soup", title: "Soup", quantity: 0, unitPrice: 500 }],
      ...fields,
    });
  const merged = mergeDashboardWithOrders(
    { peakHours: [{ slot: "12-14" }], currency: "EUR" },
    [
      order({}),
      order({ currency: "EUR" }),
      order({ status: "CANCELLED" }),
      order({ createdAt: "2024-05-09T18:00:00Z" }),
    ],
    "2024-05-01",
    "2024-05-08",
  );
  expect(merged).toMatchObject({
    currency: "GBP",
    peakHours: [{ slot: "12-14" }],
    totalsByCurrency: { GBP: { totalSales: 1000, orderCount: 1 } },
    topProducts: [{ sku: "soup", orderCount: 1, totalRevenue: 500 }],
  });
  expect(trendBars(merged, "gbp", "2024-05-06", "2024-05-07").map((bar) => bar.sales)).toEqual([
    0, 1000,
  ]);
});
