/*
 * Checks how earningsMix filters, divides and refuses, and where orderPromoPence finds a discount.
 * The shared week, currency and revenue are varied one at a time, so each refusal has a single
 * cause.
 */
import { exampleOrder } from "@/dev/test/example-order";
import { earningsMix, orderPromoPence } from "./earnings-mix";

const week = { from: "2026-05-02", to: "2026-05-08" };
const known = { week, currency: "GBP", revenue: 20_00 };

/**
 * The total equals the number of items unless given, which makes the list count as whole.
 */
const pageOf = (items: ReturnType<typeof exampleOrder>[], total = items.length) => ({
  items,
  total,
  page: 0,
  size: 200,
});

const order = (createdAt: string, discountPence: number, currency = "GBP") =>
  exampleOrder({ createdAt, discountPence, currency });

test("the mix sets the week's discounts against its revenue", () => {
  // Only the first two orders count: the third is from the day before the week, and the fourth is
  // in another currency. That sets 1000 of discounts against 2000 of revenue: 2000 / 3000 rounds
  // to 67, and 1000 / 3000 to 33.
  const orders = pageOf([
    order("2026-05-02T00:10:00Z", 6_00),
    order("2026-05-08T23:50:00Z", 4_00, "gbp"),
    order("2026-05-01T23:50:00Z", 9_00),
    order("2026-05-05T12:00:00Z", 9_00, "EUR"),
  ]);
  expect(earningsMix(orders, known)).toEqual({ foodPct: 67, promosPct: 33, complete: true });
  expect(earningsMix(pageOf([]), { ...known, revenue: 0 })).toEqual({
    foodPct: 0,
    promosPct: 0,
    complete: true,
  });
});

test.each([
  { why: "the list of orders is cut off", orders: pageOf([], 201), known },
  { why: "the currency is unknown", orders: pageOf([]), known: { ...known, currency: undefined } },
  { why: "the revenue is unknown", orders: pageOf([]), known: { ...known, revenue: undefined } },
  { why: "no orders were read", orders: undefined, known },
])("there is no mix while $why", ({ orders, known }) => {
  expect(earningsMix(orders, known).complete).toBe(false);
});

test.each([
  { discountPence: 150, metadata: { discountPence: 900 }, promo: 150 },
  { metadata: { discountPence: 0, couponDiscountPence: "250" }, promo: 250 },
  { metadata: { pricing: { discount: 99.6 } }, promo: 100 },
  { metadata: { pricing: [{ discount: 5 }] }, promo: 0 },
  { discountPence: -5, promo: 0 },
])("$discountPence and $metadata are a discount of $promo", ({ promo, ...fields }) => {
  // Both sources are emptied before the case's own fields go in, so that nothing from the example
  // order can supply the discount.
  const record = { ...exampleOrder(), discountPence: undefined, metadata: undefined, ...fields };
  expect(orderPromoPence(record)).toBe(promo);
});
