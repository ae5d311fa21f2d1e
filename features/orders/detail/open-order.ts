import type { RestaurantOrder } from "@tamzo/api-client";
import type { HeldKitchenStatus } from "@/lib/order-model/kitchen-status";
import type { OneTask } from "./use-one-task";
import type { OrderCopy } from "./use-order-copy";

export type OrderChangedHandler = (orderNumber: string, patch: HeldKitchenStatus) => void;

/** The order on screen, with what its controls need to work on it. */
export type OpenOrder = {
  order: RestaurantOrder;
  tenantId: string | undefined;
  copy: OrderCopy;
  tasks: OneTask;
  onOrderChanged?: OrderChangedHandler;
  /** It took the place of another order, and nobody has chosen it. */
  cameUpByItself?: boolean;
};
