import type { RestaurantOrder } from "@tamzo/api-client";
import { isSameValue } from "@/lib/same-value";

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
