/*
 * Checks how `mapOrder` turns a loosely typed order from the server into the app's record. One
 * full order is compared strictly, a table of small orders covers values that have to be looked up
 * elsewhere, and a last table covers metadata that can't be used. The cases share no state.
 */
import type { JsonObject } from "../json";
import { mapOrder, type RestaurantOrder } from "./order";

test("an order with everything in its usual place", () => {
  const order = {
    orderNumber: "TZ-1",
    status: "preparing",
    branchId: "12",
    currency: "GBP",
    amount: "2790",
    tipPence: 0,
    scheduledHoldActive: 0,
    deliveryStatus: { status: "OFFERED" },
    buyerDisplayName: " Ana Lee ",
    contactless: "TRUE",
    orderNotes: " Ring twice ",
    settlementStatus: null,
    lines: [
      {
        sku: 77,
        title: "Falafel wrap",
        quantity: "2",
        unitPrice: 850,
        notes: "  ",
        modifiers: '[{"id":"7","name":"Extra tahini","priceDeltaPence":50}]',
      },
    ],
    somethingNew: true,
  };
  // Strict equality fails even on a member that is present but undefined, so the null
  // `settlementStatus`, the blank `notes` and the unknown `somethingNew` must be left out
  // altogether. Zeros count as values: the tip stays 0 and the hold becomes false.
  expect(mapOrder(order)).toStrictEqual({
    orderNumber: "TZ-1",
    status: "preparing",
    branchId: 12,
    currency: "GBP",
    amount: 2790,
    tipPence: 0,
    scheduledHoldActive: false,
    deliveryStatus: { status: "OFFERED" },
    deliveryTracking: { status: "OFFERED" },
    buyerDisplayName: "Ana Lee",
    contactless: true,
    orderNotes: " Ring twice ",
    lines: [
      {
        sku: "77",
        title: "Falafel wrap",
        quantity: 2,
        unitPrice: 850,
        modifiers: [{ id: 7, name: "Extra tahini", priceDeltaPence: 50 }],
      },
    ],
  });
});

test.each<[string, JsonObject, Partial<RestaurantOrder>]>([
  ["its id is its number", { orderId: 1234 }, { orderNumber: "1234" }],
  ["the total is its amount", { totalAmount: "995" }, { amount: 995 }],
  [
    "metadata knows amount, currency and discount",
    { metadata: '{"pricing":{"total":"450","currency":"EUR","discount":50}}', currency: " " },
    { amount: 450, currency: "EUR", discountPence: 50 },
  ],
  [
    "a discount that is no number is looked up",
    {
      discountPence: "n/a",
      metadata: { pricing: [], couponDiscountPence: "", promoDiscountPence: 30 },
    },
    { discountPence: 30 },
  ],
  [
    "metadata knows the customer",
    {
      buyerDisplayName: "null",
      contactless: 1,
      metadata: { customerName: "Ana", phone: 4420, addressLine: "1 High St", contactless: false },
    },
    {
      buyerDisplayName: "Ana",
      buyerPhone: "4420",
      deliveryAddressLine: "1 High St",
      contactless: false,
    },
  ],
  [
    "a note in metadata counts when the order's is blank",
    { orderNotes: " ", metadata: { orderNotes: "Hot" } },
    { orderNotes: "Hot" },
  ],
])("where %s", (_, order, expected) => {
  // Compares the named members only, since a result can also hold an empty `orderNumber` and the
  // metadata itself.
  expect(mapOrder(order)).toMatchObject(expected);
});

test.each([
  ["a list", "[1]"],
  ["broken text", "{"],
  ["a number", 5],
])("metadata that is %s counts as none", (_, metadata) => {
  // The three fail at different steps: "{" doesn't parse, "[1]" parses to a list, and 5 is never
  // parsed. `orderNumber` remains because it has a default.
  expect(mapOrder({ metadata, lines: "none" })).toStrictEqual({ orderNumber: "" });
});
