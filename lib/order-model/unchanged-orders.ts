/*
 * Hands both lists to keepUnchanged, with the order number as each order's key.
 */
import type { RestaurantOrder } from "@tamzo/api-client";
import { keepUnchanged } from "@/lib/keep-unchanged";

export const keepUnchangedOrders = (last: RestaurantOrder[], next: RestaurantOrder[]) =>
  keepUnchanged(last, next, (order) => order.orderNumber);
