/*
 * Describes the conditions under which screens are drawn: who signs in, how the platform is set
 * up, and what is changed once they are in. arrange works either by making requests fail or, for
 * "long", by stretching the restaurant's own data in place.
 */
import type { Control, PlatformOptions } from "@/dev/platform/platform";
import type { sampleAccounts } from "@/dev/platform/sample/accounts";
import type { Restaurant } from "@/dev/platform/world";

export type State = {
  account: keyof typeof sampleAccounts;
  options?: PlatformOptions;
  /** What the platform is like before a screen opens. */
  arrange?: (control: Control, restaurant: Restaurant) => unknown;
  /** The placeholders are what is to be seen. */
  staysLoading?: boolean;
};

const busy = { sampleOrders: true };

export const states: Record<string, State> = {
  full: { account: "owner", options: busy },
  empty: { account: "newcomer" },
  long: { account: "owner", options: busy, arrange: (_, restaurant) => lengthen(restaurant) },
  loading: {
    account: "owner",
    options: busy,
    // Two minutes outlast the 12 seconds that a screen is given to settle, so the placeholders are
    // still there for the picture.
    arrange: (control) => control.fail({ path: "/api/", method: "GET", delayMs: 120_000 }),
    staysLoading: true,
  },
  failed: {
    account: "owner",
    options: busy,
    arrange: (control) => control.fail({ path: "/api/", method: "GET", status: 500 }),
  },
  offline: {
    account: "owner",
    options: busy,
    arrange: (control) => control.fail({ path: "/api/", cut: "before" }),
  },
};

const TEXTS =
  /^(name|en|title|businessName|displayName|buyerDisplayName|courierName|payoutBankName|itemName|description|body|label|addressLine1|deliveryAddressLine|orderNotes|dietaryNotes|notes|sellerReply)$/;
const AMOUNTS = /Pence$|^(amount|foodAmount|unitPrice|lineTotal|shipping|serviceFee|total)$/;

/** What people type can be three times as long as expected, and amounts have two digits more. */
function lengthen(record: object) {
  // A Map has no fields to rewrite, so only its values are walked through. Each object should be
  // reachable by one path: met twice, it would be stretched twice.
  const values = record instanceof Map ? record.values() : Object.entries(record);
  for (const entry of values) {
    const [key, value] = Array.isArray(entry) ? entry : ["", entry];
    const fields = record as Record<string, unknown>;
    // Empty text stays empty, so that a missing note isn't drawn as a long one.
    if (typeof value === "string" && TEXTS.test(key) && value) {
      fields[key] = `${value} Donaudampfschifffahrt ${value} ${value}`;
    } else if (typeof value === "number" && AMOUNTS.test(key)) {
      // An amount of 850 becomes 85000.
      fields[key] = value * 100;
    } else if (value && typeof value === "object") {
      lengthen(value);
    }
  }
}
