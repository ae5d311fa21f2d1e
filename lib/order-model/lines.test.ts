/*
 * Checks what is read out of an order for display and search: its dishes, its amounts, whether it
 * is collected and whether it was refunded. One order with untidy lines runs through all the dish
 * summaries, which shows where they treat blanks, duplicates and a zero quantity differently.
 */
import { exampleOrder } from "@/dev/test/example-order";
import {
  compactItemSummary,
  formattedLines,
  itemCount,
  modifierSummary,
  queueItemSummary,
} from "./lines";
import { formatOrderMoney, lineSubtotal } from "./money";
import { orderSearchText } from "./search-text";
import { isPickup, isRefunded } from "./status";

/**
 * The second line has neither title nor SKU, so each summary must either drop it or name it with a
 * fallback.
 */
const order = exampleOrder({
  lines: [
    {
      sku: "WRAP",
      title: " Falafel wrap ",
      quantity: 2,
      lineTotal: 1700,
      notes: " no onions ",
      modifiers: [{ name: "Tahini " }, { name: " " }, { name: "Tahini" }],
    },
    { quantity: 0, unitPrice: 300, currency: " " },
  ],
});

test("an order's dishes read the same on a card, in a list and in a search", () => {
  // The count raises a quantity of 0 to 1, giving 2 + 1 = 3, whereas the queue summary below
  // prints the 0 as it stands.
  expect(itemCount(order)).toBe(3);
  expect(compactItemSummary(order)).toBe("Falafel wrap");
  expect(queueItemSummary(order)).toBe("2× Falafel wrap, 0× Item");
  // Options are listed once for the whole order, but a formatted line repeats them as often as
  // they were chosen.
  expect(modifierSummary(order)).toBe("Tahini");
  // `toEqual` ignores undefined properties, so `currency` is not listed: the first line has none,
  // and the blank one of the second becomes undefined. The 300 is the unit price, used because
  // that line has no total.
  expect(formattedLines(order, "Dish")).toEqual([
    {
      key: "WRAP-0",
      quantity: 2,
      title: "Falafel wrap",
      modifiers: "Tahini, Tahini",
      note: "no onions",
      amount: 1700,
    },
    { key: "line-1", quantity: 0, title: "Dish", modifiers: "", note: "", amount: 300 },
  ]);
  const search = orderSearchText({ ...order, utensils: false, contactless: true });
  for (const words of ["tz-1042", "ana lee", "delivery", "contactless no utensils", "tahini"]) {
    expect(search).toContain(words);
  }
});

test("an order without lines is its one article", () => {
  // This order has no `lines` at all, so its own SKU, quantity and amount are read as if it were a
  // line.
  const single = { orderNumber: "TZ-1", sku: "SOUP", quantity: 3, amount: 900, currency: "GBP" };
  expect(itemCount(single)).toBe(3);
  expect(queueItemSummary(single)).toBe("3× SOUP");
  expect(formattedLines(single)).toMatchObject([{ title: "SOUP", quantity: 3, amount: 900 }]);
  expect(formattedLines({ orderNumber: "TZ-2" })).toEqual([]);
});

test("a quantity that is no number counts as one", () => {
  // A default value replaces only undefined. NaN passes through it and needs its own check.
  const unclear = exampleOrder({ lines: [{ title: "Fries", quantity: Number("two") }] });
  expect(queueItemSummary(unclear)).toBe("1× Fries");
  expect(formattedLines(unclear)).toMatchObject([{ quantity: 1 }]);
});

test("a dish with an Arabic name leaves the next dish's quantity where it is", () => {
  // The expected text carries an invisible left-to-right mark after the Arabic name, and none
  // after the Latin one.
  const lines = ["شاورما", "Fries"].map((title) => ({ sku: "", title, quantity: 2 }));
  expect(queueItemSummary(exampleOrder({ lines }))).toBe("2× شاورما\u200e, 2× Fries");
});

test("an order is worth its food, and its lines' sum only when every line has a total", () => {
  expect(formatOrderMoney(exampleOrder({ foodAmount: 2450 }))).toBe("£24.50");
  // The currency is also looked for in the lines, so they are emptied too; without a currency no
  // amount is written.
  expect(formatOrderMoney(exampleOrder({ currency: "", lines: [] }))).toBe("");
  expect(formatOrderMoney(exampleOrder({ foodAmount: -5 }))).toBe("£0.00");
  expect(
    lineSubtotal(exampleOrder({ foodAmount: 1, lines: [{ lineTotal: 3 }, { lineTotal: 4 }] })),
  ).toBe(7);
  // A line without a total makes the whole sum NaN, so the food amount is taken instead of a
  // partial sum. A sum of 0 falls back in the same way.
  expect(lineSubtotal(exampleOrder({ foodAmount: 1, lines: [{ lineTotal: 3 }, {}] }))).toBe(1);
  expect(lineSubtotal(exampleOrder({ foodAmount: 1, lines: [{ lineTotal: 0 }] }))).toBe(1);
});

// An empty mode is still a value for `??`, so the type beside it is not consulted. `PICKUP` has to
// start the text, which rules out `NO_PICKUP`, while `COLLECTION` may stand anywhere in it.
test.each([
  { fields: { fulfillmentMode: "pickup_later" }, pickup: true },
  { fields: { fulfillmentMode: undefined, fulfillmentType: "STORE_COLLECTION" }, pickup: true },
  { fields: { fulfillmentMode: "", fulfillmentType: "PICKUP" }, pickup: false },
  { fields: { fulfillmentMode: "NO_PICKUP" }, pickup: false },
])("$fields means pickup: $pickup", ({ fields, pickup }) => {
  expect(isPickup(exampleOrder(fields))).toBe(pickup);
});

test("a refund shows in the settlement, and in the metadata only without one", () => {
  const metadata = { payment: "refunded" };
  expect(isRefunded(exampleOrder({ settlementStatus: { state: "PARTIAL_REFUND" } }))).toBe(true);
  expect(isRefunded(exampleOrder({ metadata }))).toBe(true);
  expect(isRefunded(exampleOrder({ settlementStatus: "SETTLED", metadata }))).toBe(false);
});
