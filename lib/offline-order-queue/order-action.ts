import { type RestaurantOrder, RESTAURANT_ORDER_STATUS as STATUS } from "@tamzo/api-client";
import { api } from "@/lib/api";
import { DEFAULT_PREP_MINUTES } from "@/lib/order-model";
import {
  type HeldKitchenStatus,
  isCompletedOrderStatus,
  kitchenStatusRank,
} from "@/lib/order-model/kitchen-status";

export type OrderActionType = "accept" | "reject" | "preparing" | "ready-dispatch" | "ready-pickup";

/** What staff decided about an order. */
export type QueuedOrderAction = {
  type: OrderActionType;
  orderNumber: string;
  tenantId?: string;
  /** For "accept". */
  prepMinutes?: number;
  /** For "reject", in the platform's words. */
  reason?: string;
};

type Step = { status: string; send: (action: QueuedOrderAction) => Promise<unknown> };

const STEPS: Record<OrderActionType, Step> = {
  accept: {
    status: STATUS.ACCEPTED,
    send: ({ orderNumber, prepMinutes = DEFAULT_PREP_MINUTES, tenantId }) =>
      api.acceptRestaurantOrder(orderNumber, prepMinutes, tenantId),
  },
  reject: {
    status: STATUS.REJECTED,
    send: ({ orderNumber, reason = "", tenantId }) =>
      api.rejectRestaurantOrder(orderNumber, reason, tenantId),
  },
  preparing: {
    status: STATUS.PREPARING,
    send: ({ orderNumber, tenantId }) => api.startRestaurantPreparing(orderNumber, tenantId),
  },
  "ready-dispatch": {
    status: STATUS.READY_FOR_DISPATCH,
    send: ({ orderNumber, tenantId }) => api.markRestaurantReadyForDispatch(orderNumber, tenantId),
  },
  "ready-pickup": {
    status: STATUS.READY_FOR_PICKUP,
    send: ({ orderNumber, tenantId }) => api.markRestaurantReadyForPickup(orderNumber, tenantId),
  },
};

/** Absent for an action that another version of the app has stored, which alone knows it. */
const stepOf = ({ type }: QueuedOrderAction): Step | undefined => STEPS[type];

export async function sendOrderAction(action: QueuedOrderAction): Promise<void> {
  await stepOf(action)?.send(action);
}

/** What an action makes of its order. */
export function effectOf(action: QueuedOrderAction): HeldKitchenStatus {
  const status = stepOf(action)?.status;
  const { prepMinutes } = action;
  return prepMinutes === undefined ? { status } : { status, prepMinutes };
}

/**
 * Asks the platform whether an order already is as a stored action should make it, or further on.
 * Staff then have what they wanted: the first answer was lost, or a colleague did the same.
 */
export async function isDoneAnyway(action: QueuedOrderAction): Promise<boolean> {
  return isInEffect(action, await api.getOrder(action.orderNumber, action.tenantId));
}

function isInEffect(action: QueuedOrderAction, order: RestaurantOrder): boolean {
  const { status, prepMinutes } = effectOf(action);
  const rank = kitchenStatusRank(order.status);
  const hasFailed =
    rank === kitchenStatusRank(STATUS.CANCELLED) && !isCompletedOrderStatus(order.status);
  if (action.type === "reject" || hasFailed) return order.status === status;
  const lead = rank - kitchenStatusRank(status);
  // A colleague who has just promised the customer another time did something else.
  return lead > 0 || (lead === 0 && [undefined, order.prepMinutes].includes(prepMinutes));
}
