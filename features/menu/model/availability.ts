import { serverNow } from "@/lib/server-clock";
import type { MenuItem } from "./menu-item";

/** From this count down, staff are warned. */
export const LOW_STOCK_THRESHOLD = 8;

/** Without a count, a dish never runs low. */
export const isLowStock = (stockCount: number | null) =>
  stockCount !== null && stockCount <= LOW_STOCK_THRESHOLD;

export const isSoldOut = (stockCount: number | null) => stockCount !== null && stockCount <= 0;

/** Whether a dish is off until a time that is still to come. */
export const isTimedUnavailable = (until: string | null, now = serverNow()) =>
  until !== null && Date.parse(until) > now;

export function isItemAvailable(item: MenuItem): boolean {
  if (!item.active || isTimedUnavailable(item.unavailableUntil) || !item.available) return false;
  return !isSoldOut(item.stockCount);
}

/** The instant in its usual form; null for what isn't one. */
export function parseUnavailableUntil(value: unknown): string | null {
  const instant = value instanceof Date ? value.getTime() : Date.parse(textOf(value));
  return Number.isNaN(instant) ? null : new Date(instant).toISOString();
}

const textOf = (value: unknown) => (typeof value === "string" ? value.trim() : "");
