import type { RestaurantOrder } from "@tamzo/api-client";
import { suiteCalendarDayKey } from "@tamzo/suite-ui/formats";
import { getMarketSnapshot } from "@/lib/branch/market";
import { serverNow } from "@/lib/server-clock";
import { isCompletedOrderStatus } from "./kitchen-status";

export type QueueKey = "new" | "preparing" | "ready" | "history";

/** Narrower than the status ranks: what the table doesn't name is no work for the kitchen. */
const LIVE_QUEUES: Record<string, QueueKey> = {
  PLACED: "new",
  ACCEPTED: "preparing",
  PREPARING: "preparing",
  READY_FOR_DISPATCH: "ready",
  READY_FOR_PICKUP: "ready",
  READY_FOR_COLLECTION: "ready",
};

/** Every status of an order that the kitchen still has to do something for. */
export const LIVE_STATUSES = Object.keys(LIVE_QUEUES);

export function queueKeyFor(order: RestaurantOrder): QueueKey {
  return LIVE_QUEUES[(order.status ?? "").toUpperCase()] ?? "history";
}

export function ordersInQueue(orders: RestaurantOrder[], key: QueueKey): RestaurantOrder[] {
  return orders.filter((order) => queueKeyFor(order) === key);
}

/** The same orders, those in work before the others. */
export function liveOrdersFirst(orders: RestaurantOrder[]): RestaurantOrder[] {
  const isLive = (order: RestaurantOrder) => queueKeyFor(order) !== "history";
  return [...orders.filter(isLive), ...orders.filter((order) => !isLive(order))];
}

/** How many orders the kitchen still has to do something for. */
export function activeKitchenCount(orders: RestaurantOrder[]): number {
  return orders.filter((order) => queueKeyFor(order) !== "history").length;
}

/** Finished sales of the market's current day; an order without a creation time counts as today's. */
export function completedTodayCount(orders: RestaurantOrder[], now = serverNow()): number {
  const zone = getMarketSnapshot().timezone;
  const today = suiteCalendarDayKey(now, zone);
  return orders.filter(
    (order) =>
      isCompletedOrderStatus(order.status) &&
      (!order.createdAt || suiteCalendarDayKey(order.createdAt, zone) === today),
  ).length;
}
