import type { RestaurantOrder } from "@tamzo/api-client";
import { i18n } from "@/lib/i18n";
import { fulfillmentLabel, orderSearchText } from "@/lib/order-model";

/** The orders that hold what staff typed; all of them, as the very same list, for a blank text. */
export function searchOrders(orders: RestaurantOrder[], query: string): RestaurantOrder[] {
  const wanted = query.trim().toLowerCase();
  if (!wanted) return orders;
  return orders.filter((order) =>
    `${orderSearchText(order)} ${fulfillmentLabel(order, i18n.t)}`.toLowerCase().includes(wanted),
  );
}
