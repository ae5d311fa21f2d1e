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

const NAMES =
  /^(name|title|businessName|displayName|buyerDisplayName|itemName|description|body|label|addressLine1)$/;

/** What staff and customers type can be three times as long as expected. */
function lengthen(record: object) {
  const values = record instanceof Map ? record.values() : Object.entries(record);
  for (const entry of values) {
    const [key, value] = Array.isArray(entry) ? entry : ["", entry];
    if (typeof value === "string" && NAMES.test(key) && value) {
      (record as Record<string, unknown>)[key] = `${value} Donaudampfschifffahrt ${value} ${value}`;
    } else if (value && typeof value === "object") {
      lengthen(value);
    }
  }
}
