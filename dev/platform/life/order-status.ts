/*
 * Guards and announces the status of an order. Steps elsewhere call expectStatus before they
 * change anything, then setStatus, which writes the status and tells the restaurant's order
 * stream. No order of statuses is enforced by setStatus itself, so the check beforehand is what
 * keeps an order from jumping.
 */
import { Refusal } from "../routes.ts";
import type { Order, OrderStatus, Restaurant, World } from "../world.ts";

const situation: Record<OrderStatus, string> = {
  PENDING_RISK_REVIEW: "still under payment review",
  PLACED: "still waiting to be accepted",
  ACCEPTED: "already accepted",
  PREPARING: "already being prepared",
  READY_FOR_DISPATCH: "already waiting for its courier",
  READY_FOR_PICKUP: "already waiting for the customer",
  OUT_FOR_DELIVERY: "already on its way",
  DELIVERED: "already delivered",
  COMPLETED: "already collected",
  REJECTED: "already declined",
  CANCELLED: "cancelled",
};

/** Refuses a step that the order can't take from where it stands. */
export function expectStatus(order: Order, ...allowed: OrderStatus[]) {
  // The refusal names where the order stands now, for instance "Order TZ-10050 is already on its
  // way."
  if (!allowed.includes(order.status)) {
    throw new Refusal(409, `Order ${order.orderNumber} is ${situation[order.status]}.`);
  }
}

export function setStatus(world: World, restaurant: Restaurant, order: Order, status: OrderStatus) {
  order.status = status;
  // The time is renewed before the event is sent, because the event carries it.
  order.updatedAt = world.time.iso();
  tellOrder(world, restaurant, order);
}

export function tellOrder(world: World, restaurant: Restaurant, order: Order) {
  const { orderNumber, status, branchId, updatedAt } = order;
  const event = { orderNumber, status, branchId, updatedAt };
  world.streams.tell(restaurant.tenantId, "seller-orders", "order-updated", event);
}
