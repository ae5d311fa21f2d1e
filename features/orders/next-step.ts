/*
 * Maps an order's status to the one step that the kitchen can take and the message key that names
 * it. Only the last step's wording depends on whether the order is picked up or dispatched.
 */
import type { RestaurantOrder } from "@tamzo/api-client";
import type { MessageKey } from "@/lib/i18n";
import { isPickup, orderStatus } from "@/lib/order-model";

type NextStep = { step: "accept" | "startPreparing" | "markReady"; label: MessageKey };

/** What the kitchen does with the order next; nothing once it waits to be fetched. */
export function nextStep(order: RestaurantOrder): NextStep | undefined {
  switch (orderStatus(order)) {
    case "PLACED":
      return { step: "accept", label: "suite.restaurant.ops.acceptOrder" };
    case "ACCEPTED":
      return { step: "startPreparing", label: "suite.restaurant.ops.startPreparing" };
    case "PREPARING":
      return {
        step: "markReady",
        label: isPickup(order)
          ? "suite.restaurant.ops.markReadyPickup"
          : "suite.restaurant.ops.markReadyDispatch",
      };
    // Callers must handle undefined, which every status outside the three above gives.
    default:
      return undefined;
  }
}
