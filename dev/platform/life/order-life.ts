/*
 * Leads an order from its arrival to its end, one function for each thing that the restaurant,
 * customer or platform can do. Each step first checks that the order stands where the step may
 * begin, then writes its fields, and then calls setStatus, which announces the change. Accepting,
 * marking ready and cancelling also start, resume or stop the delivery, while an order that the
 * customer collects is settled here on showing its code.
 */
import { Refusal } from "../routes.ts";
import type { Order, OrderStatus, Restaurant, World } from "../world.ts";
import { settle } from "./after-sale.ts";
import { startDelivery, stopDelivery, tryHandOver } from "./courier-life.ts";
import { takePortions } from "./dish.ts";
import { notify } from "./notify.ts";
import { expectStatus, setStatus, tellOrder } from "./order-status.ts";

/** How long an order may wait in its first status, and what its customer reads after that. */
const patience: Partial<Record<OrderStatus, { ms: number; reason: string }>> = {
  PENDING_RISK_REVIEW: { ms: 15 * 60_000, reason: "The payment was not approved." },
  PLACED: { ms: 5 * 60_000, reason: "The restaurant did not answer in time." },
};

/** Takes in an order that a customer just placed, and ends it when nobody answers in time. */
export function receiveOrder(world: World, restaurant: Restaurant, order: Order) {
  // Orders are kept oldest first, and ISO times compare correctly as text. One older than all the
  // others finds -1 and goes to the front, and one with an equal time goes behind.
  const place = restaurant.orders.findLastIndex((other) => other.createdAt <= order.createdAt);
  restaurant.orders.splice(place + 1, 0, order);
  tellOrder(world, restaurant, order);
  // The order has already been announced as PLACED, so listeners hear of it twice: once as new,
  // once as accepted.
  if (order.status === "PLACED" && restaurant.profile.autoAcceptOrders === true) {
    const branch = restaurant.branches.find(({ id }) => id === order.branchId);
    acceptOrder(world, restaurant, order, branch?.avgPrepMinutes ?? 20);
    return;
  }
  const { status, createdAt } = order;
  const limit = patience[status];
  if (!limit) return;
  // The limit counts from when the order was placed, not from now: one placed two minutes ago has
  // three of its five minutes left.
  world.time.at(Date.parse(createdAt) + limit.ms, () => {
    // An order that was answered in the meantime has another status and is left alone.
    if (order.status === status) cancelOrder(world, restaurant, order, limit.reason);
  });
}

export function acceptOrder(world: World, restaurant: Restaurant, order: Order, minutes: number) {
  expectStatus(order, "PLACED");
  // The whole-number test also turns away NaN, which is what a missing or unreadable time may have
  // become.
  if (!(Number.isInteger(minutes) && minutes >= 1 && minutes <= 240)) {
    throw new Refusal(400, "Choose a preparation time between 1 and 240 minutes.");
  }
  order.prepMinutes = minutes;
  // What is wanted later is cooked later.
  const wantedIn = Date.parse(order.requestedFor ?? "") - world.time.now() || 0;
  // Accepted with 20 minutes and wanted in 60, the order is ready in 60 and cooking starts in 40.
  // Without a wanted time, or with one in the past, it is ready in 20 and cooking starts now.
  const readyIn = Math.max(minutes * 60_000, wantedIn);
  order.prepStartsAt = world.time.iso(readyIn - minutes * 60_000);
  order.prepEtaAt = world.time.iso(readyIn);
  // Portions are taken only after both checks have passed, and since the order leaves PLACED right
  // after, it can't take them twice.
  takePortions(restaurant, order);
  setStatus(world, restaurant, order, "ACCEPTED");
  // With "later" no courier is sent for on acceptance. moveCourier creates the job when it finds
  // none.
  if (order.fulfillmentMode === "DELIVERY" && order.courierChance !== "later") {
    startDelivery(world, restaurant, order);
  }
}

export function rejectOrder(world: World, restaurant: Restaurant, order: Order, reason: string) {
  expectStatus(order, "PLACED");
  if (reason.trim() === "") throw new Refusal(400, "Give the customer a reason.");
  order.reason = reason.trim();
  order.settlementStatus = "VOIDED";
  setStatus(world, restaurant, order, "REJECTED");
}

export function startPreparing(world: World, restaurant: Restaurant, order: Order) {
  expectStatus(order, "ACCEPTED");
  setStatus(world, restaurant, order, "PREPARING");
}

export function markReady(
  world: World,
  restaurant: Restaurant,
  order: Order,
  status: "READY_FOR_DISPATCH" | "READY_FOR_PICKUP",
) {
  expectStatus(order, "PREPARING");
  const isPickup = order.fulfillmentMode === "PICKUP";
  // Both sides must agree: a collected order marked READY_FOR_DISPATCH compares true with false
  // and is refused.
  if (isPickup !== (status === "READY_FOR_PICKUP")) {
    const hand = isPickup ? "the customer collects" : "a courier delivers";
    throw new Refusal(409, `Order ${order.orderNumber} is one that ${hand}.`);
  }
  setStatus(world, restaurant, order, status);
  if (isPickup) {
    world.log(`${order.orderNumber} is ready; its customer's code is ${order.pickupCode}.`);
  } else {
    // The new status has to be set before this call, because planNext lets the courier leave only
    // with an order that is READY_FOR_DISPATCH.
    tryHandOver(world, restaurant, order);
  }
}

export function handToCustomer(world: World, restaurant: Restaurant, order: Order, code: string) {
  expectStatus(order, "READY_FOR_PICKUP");
  // Spaces around the code are forgiven. A wrong code changes nothing, so the customer can try
  // again.
  if (code.trim() !== order.pickupCode) {
    throw new Refusal(422, "This code does not belong to the order. Ask the customer again.");
  }
  settle(world, restaurant, order);
  setStatus(world, restaurant, order, "COMPLETED");
}

/** The customer or the platform calls the order off, which works until it has left the kitchen. */
export function cancelOrder(world: World, restaurant: Restaurant, order: Order, reason: string) {
  expectStatus(order, "PENDING_RISK_REVIEW", "PLACED", "ACCEPTED", "PREPARING");
  order.reason = reason;
  order.settlementStatus = "VOIDED";
  setStatus(world, restaurant, order, "CANCELLED");
  // An order without a delivery, such as one not yet accepted, passes through here unchanged.
  stopDelivery(world, restaurant, order);
  const branch = restaurant.branches.find(({ id }) => id === order.branchId);
  notify(world, restaurant, {
    category: "ORDER",
    templateKey: "ORDER_CANCELLED_SELLER",
    title: `Order ${order.orderNumber} was cancelled`,
    // Staff see the orders of one branch, but everybody's notices.
    body: branch && restaurant.branches.length > 1 ? `${branch.name}: ${reason}` : reason,
    referenceId: order.orderNumber,
  });
}
