import type { RestaurantOrder } from "@tamzo/api-client";

/**
 * Gives each order of a new list the record of the last list when nothing in it changed, so that
 * a screen draws only what is new. A list without any change is the last list itself.
 */
export function keepUnchangedOrders(
  last: RestaurantOrder[],
  next: RestaurantOrder[],
): RestaurantOrder[] {
  const known = new Map(last.map((order) => [order.orderNumber, order]));
  const kept = next.map((order) => {
    const before = known.get(order.orderNumber);
    return before && isSameValue(before, order) ? before : order;
  });
  const nothingNew = kept.length === last.length && kept.every((order, at) => order === last[at]);
  return nothingNew ? last : kept;
}

/** Equality of JSON values; a field without a value counts as absent. */
function isSameValue(one: unknown, other: unknown): boolean {
  if (one === other) return true;
  if (typeof one !== "object" || typeof other !== "object" || !one || !other) return false;
  if (Array.isArray(one) || Array.isArray(other)) {
    if (!Array.isArray(one) || !Array.isArray(other) || one.length !== other.length) return false;
    return one.every((value, at) => isSameValue(value, other[at]));
  }
  const a = one as Record<string, unknown>;
  const b = other as Record<string, unknown>;
  for (const key in a) if (!isSameValue(a[key], b[key])) return false;
  for (const key in b) if (b[key] !== undefined && a[key] === undefined) return false;
  return true;
}
