/*
 * Checks the words and the kind that noticeFromItem gives to an item of the platform. The first
 * table is about orders, whose wording depends on template, age and number; the second is about
 * how the kind is found. Both change single fields of one basic item.
 */
import type { NotificationItem } from "@tamzo/api-client";
import { noticeFromItem } from "./notice-from-item";

/**
 * The cases use 5 and 7 hours, on either side of the 6 after which an order's notice is reworded.
 */
const hoursAgo = (hours: number) => new Date(Date.now() - hours * 3_600_000).toISOString();

const item = (fields: Partial<NotificationItem>): NotificationItem => ({
  id: 5,
  read: false,
  title: "New order #452 came in",
  body: " Accept it ",
  ...fields,
});

const order = { templateKey: "ORDER", category: "ORDER" };

// "soon" is no date, so that order has no age and keeps its own words; its blank title becomes the
// general one.
test.each<[string, Partial<NotificationItem>, title: string, body: string]>([
  ["a fresh order", { ...order, createdAt: hoursAgo(5) }, "New order #452 came in", "Accept it"],
  [
    "an order of long ago",
    { ...order, createdAt: hoursAgo(7), referenceId: " A-17 " },
    "Order A-17",
    "This order is no longer incoming.",
  ],
  [
    "an old order that only the title names",
    { ...order, createdAt: hoursAgo(7) },
    "Order 452",
    "This order is no longer incoming.",
  ],
  [
    "an old order without a number, told by a bare template name",
    { title: "ORDER", createdAt: hoursAgo(7) },
    "Earlier order",
    "This order is no longer incoming.",
  ],
  [
    "an order without a time",
    { ...order, createdAt: "soon", title: " " },
    "Notifications",
    "Accept it",
  ],
  [
    "no courier for an order",
    { templateKey: "NO_COURIER_SELLER", referenceId: "A-17" },
    "No courier available",
    "No courier accepted order A-17. You can offer it again.",
  ],
  [
    "no courier",
    { title: "NO_COURIER_SELLER", body: undefined },
    "No courier available",
    "No courier accepted this order. You can offer it again.",
  ],
])("%s", (_name, fields, title, body) => {
  // The cases without a courier have no "order" in category or template; their kind comes from the
  // new wording, which does mention an order.
  expect(noticeFromItem(item(fields))).toMatchObject({ id: "5", title, body, kind: "order" });
});

// Rows without a title keep "New order #452 came in", so they also show that the category or
// template outweighs the text. "DISPATCH" is in no table, which leaves "sold out" to decide. Parts
// of words count too: "starters" contains "star".
test.each<[Partial<NotificationItem>, kind: string]>([
  [{ category: "ORDER_REVIEW" }, "review"],
  [{ templateKey: "STOCK_LOW" }, "inventory"],
  // An empty category hides the template.
  [{ category: "", templateKey: "STOCK_LOW", title: "Hello", body: "" }, "general"],
  [{ category: "DISPATCH", title: "Two dishes are sold out", body: "" }, "inventory"],
  [{ title: "Your starters sell well", body: "" }, "review"],
  [{ title: "Last week's sales", body: "" }, "report"],
])("%j is about: %s", (fields, kind) => {
  expect(noticeFromItem(item(fields)).kind).toBe(kind);
});
