/*
 * Finds the customer's name, address and phone among the order's own fields, its metadata and its
 * tracking record, in that order. Each lookup stops at the first source that yields a usable text,
 * so a reordering changes what staff see. Blank texts have to become undefined on the way, because
 * the chains of ?? move on only from a missing value.
 */
import {
  asJsonObject,
  type JsonObject,
  type JsonValue,
  type RestaurantOrder,
} from "@tamzo/api-client";
import { streetLine } from "./drop-off";
import { firstString, namesOtherPlatform, trackingRecord } from "./loose-text";

/** The customer's name, from the first of the many places where the platform may put it. */
export function customerName(order: RestaurantOrder): string | undefined {
  const own = order.buyerDisplayName?.trim();
  // Returned before the platform check below, which applies to names from the tracking alone.
  if (own) return own;

  const { metadata } = order;
  // The order is the priority: a buyer's name is preferred to the one on an address.
  const people = ["buyer", "customer", "contact", "deliveryAddress", "dropoffAddress"];
  const known = personName(metadata) ?? nestedName(metadata, people);
  if (known) return known;

  const tracking = trackingRecord(order);
  // A bare "name" beside the tracking data may be the courier's, so personLabel is used here
  // instead of personName. Inside an address record a bare "name" is accepted.
  const tracked =
    personLabel(tracking) ?? nestedName(tracking, ["dropoffAddress", "deliveryAddress"]);
  return tracked && !namesOtherPlatform(tracked) ? tracked : undefined;
}

export function customerAddress(order: RestaurantOrder): string | undefined {
  const { metadata } = order;
  const tracking = trackingRecord(order);
  // streetLine refuses a drop-off choice that arrives as an address, and the next source gets its
  // turn. Within one source the first text found is the only one judged.
  return (
    streetLine(order.deliveryAddressLine) ??
    streetLine(
      addressText(metadata?.deliveryAddress) ??
        addressText(metadata?.dropoffAddress) ??
        firstString(metadata, ["deliveryAddressLine", "addressLine"]),
    ) ??
    streetLine(
      addressText(tracking?.dropoffAddress) ?? firstString(tracking, ["dropoffAddressLine"]),
    )
  );
}

export function customerPhone(order: RestaurantOrder): string | undefined {
  // The || is needed since trimming a blank phone leaves "", which ?? would keep.
  return (
    order.buyerPhone?.trim() ||
    (firstString(order.metadata, ["buyerPhone", "customerPhone", "phone", "msisdn"]) ??
      firstString(trackingRecord(order), ["buyerPhone", "customerPhone", "phone"]))
  );
}

/** A person's name from fields that can mean nothing else. */
function personLabel(record: JsonObject | undefined): string | undefined {
  const whole = firstString(record, [
    "buyerName",
    "customerName",
    "buyerDisplayName",
    "displayName",
    "recipientName",
    "dropoffName",
    "fullName",
    "contactName",
  ]);
  if (whole) return whole;
  const first = firstString(record, ["firstName", "givenName"]);
  const last = firstString(record, ["lastName", "familyName"]);
  // A first name will do alone, but a last name without a first gives undefined.
  return first && last ? `${first} ${last}` : first;
}

function personName(record: JsonObject | undefined): string | undefined {
  return personLabel(record) ?? firstString(record, ["name"]);
}

function nestedName(record: JsonObject | undefined, keys: string[]): string | undefined {
  for (const key of keys) {
    const name = personName(asJsonObject(record?.[key]));
    if (name) return name;
  }
  return undefined;
}

/** An address that may be a text or a record of its parts. */
function addressText(value: JsonValue | undefined): string | undefined {
  // A blank text must not stop the caller's chain from trying the next field.
  if (typeof value === "string") return value.trim() || undefined;
  const record = asJsonObject(value);
  // Each inner list holds the alternatives for one part, and the first text found fills it. With
  // street "1 High St" and postalCode "AB1 2CD" the result is "1 High St, AB1 2CD".
  const parts = [
    ["line1", "addressLine", "addressLine1", "street"],
    ["line2", "addressLine2"],
    ["city", "district"],
    ["postcode", "postalCode"],
  ].map((keys) => firstString(record, keys));
  return parts.filter(Boolean).join(", ") || undefined;
}
