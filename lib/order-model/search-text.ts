/*
 * Flattens an order into one lower-case text that can be searched for a phrase. The caller has to
 * lower-case what it looks for. Flags become words, and an undefined `utensils` adds none, since
 * nothing was said about it.
 */
import type { RestaurantOrder } from "@tamzo/api-client";
import { customerName } from "./customer";
import { compactItemSummary, modifierNames } from "./lines";
import { isPickup } from "./status";

/** Everything staff may type to find the order, in lower case. */
export function orderSearchText(order: RestaurantOrder): string {
  const parts = [
    order.orderNumber,
    customerName(order),
    order.orderNotes,
    compactItemSummary(order),
    isPickup(order) ? "pickup collection" : "delivery",
    order.fulfillmentMode,
    order.fulfillmentType,
    order.dietaryNotes,
    order.dropOff,
    order.contactless ? "contactless" : "",
    order.utensils === false ? "no utensils" : order.utensils ? "utensils" : "",
    ...(order.lines ?? []).flatMap((line) => [
      line.title,
      line.sku,
      line.notes,
      ...modifierNames(line),
    ]),
  ];
  // Blanks go before the join, so neighbours stand one space apart and a phrase such as
  // `contactless no utensils` can span two parts.
  return parts
    .filter((part) => part?.trim())
    .join(" ")
    .toLowerCase();
}
