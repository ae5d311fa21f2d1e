import { filledText } from "@/lib/json";
import { serverNow } from "@/lib/server-clock";

/** From this count down, staff are warned. */
export const LOW_STOCK_THRESHOLD = 8;

/** Without a count, a dish never runs low. */
export const isLowStock = (stockCount: number | null) =>
  stockCount !== null && stockCount <= LOW_STOCK_THRESHOLD;

export const isSoldOut = (stockCount: number | null) => stockCount !== null && stockCount <= 0;

/** Whether a dish is off until a time that is still to come. */
export const isTimedUnavailable = (until: string | null, now = serverNow()) =>
  until !== null && Date.parse(until) > now;

type Offer = {
  active: boolean;
  available: boolean;
  unavailableUntil: string | null;
  stockCount: number | null;
};

export function isItemAvailable(item: Offer): boolean {
  if (!item.active || isTimedUnavailable(item.unavailableUntil) || !item.available) return false;
  return !isSoldOut(item.stockCount);
}

/** The instant in its usual form; null for what isn't one. */
export function parseUnavailableUntil(value: unknown): string | null {
  const instant = value instanceof Date ? value.getTime() : Date.parse(filledText(value) ?? "");
  return Number.isNaN(instant) ? null : new Date(instant).toISOString();
}
