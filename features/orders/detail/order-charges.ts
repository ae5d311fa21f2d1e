/*
 * Turns an order's loosely typed pricing metadata into charge rows and a courier's tip, both in
 * whole minor units. Malformed JSON or an amount that isn't a finite number counts as absent.
 */
import { asJsonObject, type RestaurantOrder } from "@tamzo/api-client";

export type ChargeKey = "discount" | "delivery" | "service" | "smallOrder" | "tax";
export type ChargeRow = { key: ChargeKey; minor: number };

const FIELDS: [ChargeKey, string, string?][] = [
  ["discount", "discount"],
  ["delivery", "shipping"],
  ["service", "serviceFee"],
  ["smallOrder", "smallOrderFee"],
  ["tax", "tax", "vat"],
];

function pricingOf(metadata: unknown) {
  let record = metadata;
  if (typeof metadata === "string") {
    try {
      record = JSON.parse(metadata);
    } catch {
      return undefined;
    }
  }
  return asJsonObject(asJsonObject(record)?.pricing);
}

/**
 * Number("") would be 0, so blanks are turned away first; "249.6" gives 250.
 */
function minorAmount(value: unknown): number | undefined {
  if (value === undefined || value === null || value === "") return undefined;
  const amount = Number(value);
  return Number.isFinite(amount) ? Math.round(amount) : undefined;
}

export function orderChargeRows(metadata: unknown): ChargeRow[] {
  const pricing = pricingOf(metadata);
  if (!pricing) return [];
  return FIELDS.flatMap(([key, field, fallback]) => {
    // A tax of 0 still counts as read, so vat isn't tried and no row appears; vat steps in when
    // tax is absent or unreadable.
    const minor = minorAmount(pricing[field]) ?? (fallback && minorAmount(pricing[fallback]));
    return minor && minor > 0 ? [{ key, minor }] : [];
  });
}

/** The courier's tip, 0 when there is none. */
export function orderTipMinor(order: RestaurantOrder): number {
  const own = order.tipPence ?? 0;
  if (Number.isFinite(own) && own > 0) return Math.round(own);
  return Math.max(0, minorAmount(pricingOf(order.metadata)?.tip) ?? 0);
}
