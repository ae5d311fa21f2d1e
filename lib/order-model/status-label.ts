/*
 * Turns an order's raw fields into short texts: a status label, a customer's name and phone,
 * initials and a one-line list of items. The functions don't call one another. The customer's
 * details are looked up in the loosely typed metadata under several keys, where the first usable
 * text wins, and each function has an answer for missing data, so callers need no check
 * beforehand.
 */
import type { RestaurantOrder } from "@tamzo/api-client";
import { i18n } from "@/lib/i18n";
import { modifierNames } from "./lines";
import { firstString } from "./loose-text";

/**
 * Keys must be in upper case, because the status is upper-cased before the lookup. Spellings that
 * mean the same to staff share one text.
 */
const STATUS_TEXTS = {
  PLACED: "suite.restaurant.ops.statusNew",
  ACCEPTED: "suite.restaurant.ops.statusAccepted",
  PREPARING: "suite.restaurant.ops.statusPreparing",
  READY_FOR_PICKUP: "suite.restaurant.ops.statusReadyPickup",
  READY_FOR_COLLECTION: "suite.restaurant.ops.statusReadyPickup",
  READY_FOR_DISPATCH: "suite.restaurant.ops.statusReadyDispatch",
  COMPLETED: "suite.restaurant.ops.statusCompleted",
  FULFILLED: "suite.restaurant.ops.statusCompleted",
  DELIVERED: "suite.restaurant.ops.statusDelivered",
  CANCELLED: "suite.restaurant.ops.statusCancelled",
  CANCELED: "suite.restaurant.ops.statusCancelled",
  REJECTED: "suite.restaurant.ops.statusRejected",
  PENDING_PAYMENT: "suite.account.status.PENDING_PAYMENT",
  PAYMENT_PENDING: "suite.account.status.PAYMENT_PENDING",
  NO_COURIER: "suite.account.status.NO_COURIER",
} as const;

/**
 * Tests own keys only and narrows the name to a key of the table, so the lookup that follows has
 * an entry.
 */
const isKnownStatus = (status: string): status is keyof typeof STATUS_TEXTS =>
  Object.hasOwn(STATUS_TEXTS, status);

export function statusLabel(status: string | undefined): string {
  if (!status) return "";
  const name = status.toUpperCase();
  // Comes before the table, so that a status with either word in it reads as a payment check, such
  // as `pending_risk_review`.
  if (/RISK|REVIEW/.test(name)) return i18n.t("suite.restaurant.ops.paymentReview");
  if (isKnownStatus(name)) return i18n.t(STATUS_TEXTS[name]);
  // An unlisted status is made readable but not translated: `OUT_FOR_DELIVERY` becomes `Out For
  // Delivery`. Lower-casing has to come before the capitals, or the whole word would stay in upper
  // case.
  return status
    .replaceAll("_", " ")
    .toLowerCase()
    .replace(/\b[a-z]/g, (letter) => letter.toUpperCase());
}

/** No screen calls this: they take `customerName`, which also looks through the delivery. */
export function customerNameFromOrder(order: RestaurantOrder | undefined, fallback: string) {
  // `||` rather than `??`, so that a name of blanks is passed over too. The order of the keys is
  // their precedence.
  return (
    order?.buyerDisplayName?.trim() ||
    firstString(order?.metadata, [
      "buyerName",
      "customerName",
      "customerDisplayName",
      "deliveryName",
      "recipientName",
    ]) ||
    fallback
  );
}

/** A number that can be called: a text with fewer than six digits is none. No screen calls this. */
export function customerPhoneFromOrder(order: RestaurantOrder | undefined): string | null {
  const phone = firstString(order?.metadata, [
    "phone",
    "buyerPhone",
    "customerPhone",
    "contactPhone",
    "deliveryPhone",
  ]);
  // Only digits are counted, but the text is returned as written, with its plus sign and spaces.
  return phone && phone.replace(/\D/g, "").length >= 6 ? phone : null;
}

/** No screen calls this. */
export function initialsFromName(name: string): string {
  // Splitting an empty text gives one empty word, which the next line answers with a question
  // mark. Words after the second are ignored.
  const [first = "", second] = name.trim().split(/\s+/);
  if (!first) return "?";
  // Spreading splits by code point, so a character made of two UTF-16 units isn't cut in half as
  // it would be by slicing the string.
  const letters = second
    ? [...first].slice(0, 1).concat([...second].slice(0, 1))
    : [...first].slice(0, 2);
  return letters.join("").toUpperCase();
}

/** All items in one line, such as "2x Burger · Cheese, Bacon · no onions · 1x Fries". No screen calls this. */
export function orderLinesSummary(order: RestaurantOrder | undefined): string {
  const lines = order?.lines ?? [];
  if (lines.length === 0) return order?.sku?.trim() ?? "";
  return lines
    .map((line) => {
      // A line with neither title nor SKU drops out entirely, along with its options and note.
      const title = line.title?.trim() || line.sku?.trim();
      if (!title) return "";
      const options = modifierNames(line).join(", ");
      // `||` turns a missing quantity, 0 and NaN into 1, and the maximum raises a negative one.
      const quantity = Math.max(1, line.quantity || 1);
      return [`${quantity}x ${title}`, options, line.notes?.trim()].filter(Boolean).join(" · ");
    })
    .filter(Boolean)
    .join(" · ");
}
