import { type RestaurantOrder, RESTAURANT_ORDER_STATUS as STATUS } from "@tamzo/api-client";
import {
  type HeldKitchenStatus,
  isCompletedOrderStatus,
  kitchenStatusRank,
} from "@/lib/kitchen-status";
import type { OrderActionType, QueuedOrderAction } from "@/lib/stored-order-actions";

const STATUS_AFTER: Record<OrderActionType, string> = {
  accept: STATUS.ACCEPTED,
  reject: STATUS.REJECTED,
  preparing: STATUS.PREPARING,
  "ready-dispatch": STATUS.READY_FOR_DISPATCH,
  "ready-pickup": STATUS.READY_FOR_PICKUP,
};

/** What an action makes of its order. */
export function effectOf({ type, prepMinutes }: QueuedOrderAction): HeldKitchenStatus {
  const status = STATUS_AFTER[type];
  return prepMinutes === undefined ? { status } : { status, prepMinutes };
}

/**
 * Whether an order already is as an action should make it, or further on. The platform refuses
 * such an action, though staff have what they wanted: its first answer was lost, or a colleague
 * did the same.
 */
export function isInEffect(action: QueuedOrderAction, order: RestaurantOrder): boolean {
  const { status, prepMinutes } = effectOf(action);
  const rank = kitchenStatusRank(order.status);
  const hasFailed =
    rank === kitchenStatusRank(STATUS.CANCELLED) && !isCompletedOrderStatus(order.status);
  if (action.type === "reject" || hasFailed) return order.status === status;
  const lead = rank - kitchenStatusRank(status);
  // A colleague who has just promised the customer another time did something else.
  return lead > 0 || (lead === 0 && [undefined, order.prepMinutes].includes(prepMinutes));
}
