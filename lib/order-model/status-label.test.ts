/*
 * Checks the wording shown around an order: status labels, the item line, phone, initials and
 * notes that repeat the badges, together with charges, tips, chat messages and day headings from
 * other features. The inputs are loosely shaped, so the cases include blank, missing and malformed
 * values and pin what comes back for them.
 */
import { exampleOrder } from "@/dev/test/example-order";
import { formatDayHeading, toSuiteChatMessages } from "@/features/help/message-display";
import { orderChargeRows, orderTipMinor } from "@/features/orders/detail/order-charges";
import { isRedundantStructuredNote } from "./redundant-note";
import {
  customerPhoneFromOrder,
  initialsFromName,
  orderLinesSummary,
  statusLabel,
} from "./status-label";

// Statuses outside the table get a general wording. Only underscores become spaces there, so
// `in-transit` keeps its hyphen, and nothing is trimmed, so ` PLACED` misses the table and keeps
// its space.
test.each([
  ["pending_risk_review", "Payment under review"],
  ["canceled", "Cancelled"],
  ["OUT_FOR_DELIVERY", "Out For Delivery"],
  ["in-transit", "In-Transit"],
  ["constructor", "Constructor"],
  [" PLACED", " Placed"],
  ["", ""],
])("the status %j reads %j", (status, label) => {
  expect(statusLabel(status)).toBe(label);
});

// Case, punctuation and the word `the` don't count, and a note may match whole or piece by piece.
// `ring twice` matches no badge, so that note still says something new.
test.each([
  ["Leave at the door, Contactless delivery", true],
  ["leave at door", true],
  ["Leave at the door, ring twice", false],
])("the note %j only repeats the badges: %j", (note, redundant) => {
  expect(isRedundantStructuredNote(note, ["Leave at the door", "Contactless delivery"])).toBe(
    redundant,
  );
  // Without badges there is nothing to repeat, whatever the note says.
  expect(isRedundantStructuredNote(note, [])).toBe(false);
});

test("charges are read from numbers and texts, and tax falls back to VAT only without a tax", () => {
  const pricing = { shipping: "199", vat: 120, discount: -50 };
  // A tax of 0 counts as given, so the VAT of 120 is not used. Neither the zero tax nor the
  // negative discount gets a row.
  expect(orderChargeRows(JSON.stringify({ pricing: { ...pricing, tax: 0 } }))).toEqual([
    { key: "delivery", minor: 199 },
  ]);
  expect(orderChargeRows({ pricing })).toEqual([
    { key: "delivery", minor: 199 },
    { key: "tax", minor: 120 },
  ]);
  // Broken JSON and pricing of the wrong shape give no rows instead of an error.
  expect(orderChargeRows("{cut off")).toEqual([]);
  expect(orderChargeRows({ pricing: [1] })).toEqual([]);
});

test("the tip comes from the order, else from its pricing", () => {
  const metadata = { pricing: { tip: "250" } };
  // Unlike the tax above, a tip of 0 on the order doesn't count as given, so the pricing's text
  // `250` is read.
  expect(orderTipMinor(exampleOrder({ tipPence: 0, metadata }))).toBe(250);
  expect(orderTipMinor(exampleOrder({ tipPence: 180, metadata }))).toBe(180);
  expect(orderTipMinor(exampleOrder({ tipPence: undefined, metadata: undefined }))).toBe(0);
});

test("the items stand in one line with their options and notes", () => {
  const order = exampleOrder({
    lines: [
      {
        quantity: 2,
        title: "Burger",
        modifiers: [{ name: "Cheese" }, { name: " Bacon " }],
        notes: "no onions",
      },
      { quantity: 0, title: " Fries " },
      { quantity: 1 },
    ],
  });
  // The quantity of 0 is printed as 1, and the last line drops out because it has neither title
  // nor SKU.
  expect(orderLinesSummary(order)).toBe("2x Burger · Cheese, Bacon · no onions · 1x Fries");
});

test("the first phone decides, and too short a one is no phone", () => {
  const metadata = { phone: "1234", buyerPhone: "+44 20 7946 0958" };
  // `phone` is chosen before its length is checked, so `1234` ends the search and `buyerPhone` is
  // not tried. A blank `phone` is passed over.
  expect(customerPhoneFromOrder(exampleOrder({ metadata }))).toBeNull();
  expect(customerPhoneFromOrder(exampleOrder({ metadata: { ...metadata, phone: " " } }))).toBe(
    "+44 20 7946 0958",
  );
});

// A single word gives its first two letters. With more words the first two give one each, so
// `lopez` adds nothing.
test.each([
  [" ", "?"],
  ["amira", "AM"],
  ["ana maria lopez", "AM"],
])("the initials of %j are %s", (name, initials) => {
  expect(initialsFromName(name)).toBe(initials);
});

test("a chat message without id and role is told apart by place and by the reader's own role", () => {
  const [message] = toSuiteChatMessages([{ body: "Hello" }], "t1", "RESTAURANT_STAFF");
  expect(message).toMatchObject({ id: "msg-0", senderIsSelf: true });
  const [other] = toSuiteChatMessages([{ authorRole: "BUYER" }], "t1", "RESTAURANT_STAFF");
  expect(other?.senderIsSelf).toBe(false);
});

test("a heading names today, another day, and nothing for no date", () => {
  const now = new Date("2024-03-05T12:00:00Z");
  const heading = (instant: string) => formatDayHeading(instant, "en", "Today", "UTC", now);
  // Some versions of the locale data put a narrow no-break space before AM, which `\s` matches as
  // well as a plain one.
  expect(heading("2024-03-05T09:05:00Z")).toMatch(/^Today, 9:05\sAM$/);
  expect(heading("2024-03-04T09:05:00Z")).toMatch(/^Mar 4, 9:05\sAM$/);
  expect(heading("nonsense")).toBe("");
});
