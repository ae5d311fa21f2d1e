/*
 * Answers questions about an order from its text fields, without regard to case: how it reaches
 * the customer, and how its payment and sale stand. Nothing is stored; each answer is worked out
 * afresh from the order.
 */
import type { RestaurantOrder } from "@tamzo/api-client";
import { isCompletedOrderStatus } from "./kitchen-status";

export function orderStatus(order: RestaurantOrder): string {
  return (order.status ?? "").toUpperCase();
}

/** Whether the customer collects the order; every other order is delivered. */
export function isPickup(order: RestaurantOrder): boolean {
  const fulfilment = (order.fulfillmentMode ?? order.fulfillmentType ?? "").toUpperCase();
  return fulfilment.startsWith("PICKUP") || fulfilment.includes("COLLECTION");
}

export function isRefunded(order: RestaurantOrder): boolean {
  // Either field may be a text or a record, so it is serialised and searched at any depth: `{
  // state: "PARTIAL_REFUND" }` matches. The metadata counts only when there is no settlement.
  const settlement = order.settlementStatus ?? order.metadata ?? {};
  return JSON.stringify(settlement).toUpperCase().includes("REFUND");
}

/** Whether the payment is still being checked. */
export function isPaymentReview(order: RestaurantOrder): boolean {
  return /RISK|REVIEW/.test(orderStatus(order));
}

/**
 * Cancelled and rejected orders have ended too, but they are no sale and give false.
 */
export function isClosedSale(order: RestaurantOrder): boolean {
  return isCompletedOrderStatus(order.status);
}
