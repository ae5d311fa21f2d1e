/*
 * Gives an order's status its badge text and tone. Completed orders are settled first in both.
 */
import type { RestaurantOrder } from "@tamzo/api-client";
import type { SuiteBadgeTone } from "@tamzo/suite-ui";
import type { Translate } from "@/lib/i18n";
import { isPickup, orderStatus } from "@/lib/order-model";
import { isCompletedOrderStatus } from "@/lib/order-model/kitchen-status";
import { statusLabel } from "@/lib/order-model/status-label";

export function orderStatusText(order: RestaurantOrder, t: Translate): string {
  if (isCompletedOrderStatus(order.status)) {
    return t(
      isPickup(order)
        ? "suite.restaurant.ops.statusCollected"
        : "suite.restaurant.ops.statusDelivered",
    );
  }
  // An empty label falls back too, which ?? would let through.
  return statusLabel(order.status) || t("suite.restaurant.ops.statusUnknown");
}

/** The first that fits; every other status is an order on its way. */
const TONES: [SuiteBadgeTone, RegExp][] = [
  ["danger", /^(REJECTED|CANCELLED)$|FAIL|EXPIRE/],
  ["warning", /^(PLACED|PENDING_PAYMENT|PAYMENT_PENDING|NO_COURIER)$|RISK|REVIEW/],
  ["success", /^READY_FOR_(PICKUP|COLLECTION|DISPATCH)$|REFUND/],
];

/**
 * PAYMENT_FAILED contains FAIL and is danger; OUT_FOR_DELIVERY fits no pattern and ends as
 * primary. A status that fitted two rows would take the upper one, so the order of TONES matters.
 */
export function orderStatusTone(order: RestaurantOrder): SuiteBadgeTone {
  if (isCompletedOrderStatus(order.status)) return "success";
  const status = orderStatus(order);
  return TONES.find(([, statuses]) => statuses.test(status))?.[0] ?? "primary";
}
