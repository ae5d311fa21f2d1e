import type { RestaurantOrder } from "@tamzo/api-client";
import { asJsonObject, type JsonObject } from "@tamzo/api-client";

/** What staff did to an order, shown until the server's own copy has caught up. */
export type HeldKitchenStatus = { status?: string; prepMinutes?: number };

const RANKS: Record<string, number> = {
  PLACED: 1,
  ACCEPTED: 2,
  CONFIRMED: 2,
  PREPARING: 3,
  READY: 4,
  READY_FOR_DISPATCH: 4,
  READY_FOR_PICKUP: 4,
  READY_FOR_COLLECTION: 4,
  OUT_FOR_DELIVERY: 5,
  IN_TRANSIT: 5,
};
const ENDED = 6;

const COMPLETED = new Set(["DELIVERED", "COMPLETED", "FULFILLED"]);

/** The one test for a finished sale. */
export function isCompletedOrderStatus(status: string | undefined): boolean {
  return COMPLETED.has((status ?? "").trim().toUpperCase());
}

/** How far an order has come, from 1 (placed) to 6 (ended, well or badly); 0 for an unknown status. */
export function kitchenStatusRank(status: string | undefined): number {
  const name = (status ?? "").toUpperCase();
  const rank = RANKS[name];
  if (rank) return rank;
  return /CANCEL|REJECT|REFUND/.test(name) || isCompletedOrderStatus(name) ? ENDED : 0;
}

/** Joins two copies of one order: the fields of `base`, with the status that is further along. */
export function preferFurtherStatus(
  preferred: RestaurantOrder,
  base: RestaurantOrder,
): RestaurantOrder {
  const lead = kitchenStatusRank(preferred.status) - kitchenStatusRank(base.status);
  const joined = { ...base };
  if (lead > 0) joined.status = preferred.status;
  if (lead >= 0) joined.prepMinutes = preferred.prepMinutes ?? base.prepMinutes;
  const tracking = mergeDeliveryTracking(preferred.deliveryTracking, base.deliveryTracking);
  if (tracking) joined.deliveryTracking = tracking;
  const delivery = mergeDeliveryTracking(preferred.deliveryStatus, base.deliveryStatus);
  if (delivery) joined.deliveryStatus = delivery;
  return joined;
}

/** Joins two records of a courier's progress; where both have a field, the later record's holds. */
export function mergeDeliveryTracking(first: unknown, second: unknown): JsonObject | undefined {
  const [one, other] = [asJsonObject(first), asJsonObject(second)];
  if (!one || !other) return one || other ? { ...(one ?? other) } : undefined;
  const otherIsLater = Date.parse(String(other.updatedAt)) > Date.parse(String(one.updatedAt));
  return otherIsLater ? { ...one, ...other } : { ...other, ...one };
}

/** Lays the held statuses over the server's list, and drops each one that the server has reached. */
export function mergeHeldKitchenOrders(
  orders: RestaurantOrder[],
  held: Map<string, HeldKitchenStatus>,
): RestaurantOrder[] {
  if (held.size === 0) return orders;
  return orders.map((order) => {
    const hold = held.get(order.orderNumber);
    if (!hold?.status) return order;
    if (kitchenStatusRank(hold.status) > kitchenStatusRank(order.status)) {
      return {
        ...order,
        status: hold.status,
        prepMinutes: hold.prepMinutes ?? order.prepMinutes,
      };
    }
    held.delete(order.orderNumber);
    return order;
  });
}
