/*
 * Chooses the badge text and tone for an order by going through the possible endings in turn and
 * returning at the first that fits. The order of the checks sets their rank.
 */
import type { RestaurantOrder } from "@tamzo/api-client";
import type { SuiteBadgeTone } from "@tamzo/suite-ui";
import type { Translate } from "@/lib/i18n";
import {
  isClosedSale,
  isPaymentReview,
  isPickup,
  isRefunded,
  orderStatus,
} from "@/lib/order-model";
import { statusLabel } from "@/lib/order-model/status-label";

/** How an order ended, for its badge. */
export function orderOutcome(
  order: RestaurantOrder,
  t: Translate,
): { label: string; tone: SuiteBadgeTone } {
  // Comes first because a refunded order can keep its status: one that is DELIVERED and REFUNDED
  // must read as refunded, not delivered.
  if (isRefunded(order)) return { label: t("suite.restaurant.ops.refunded"), tone: "danger" };
  if (isPaymentReview(order)) {
    return { label: t("suite.restaurant.ops.paymentReview"), tone: "warning" };
  }
  const status = orderStatus(order);
  if (status === "CANCELLED") {
    return { label: t("suite.restaurant.ops.statusCancelled"), tone: "danger" };
  }
  if (status === "REJECTED") {
    return { label: t("suite.restaurant.ops.statusRejected"), tone: "danger" };
  }
  if (isClosedSale(order)) {
    const label = isPickup(order)
      ? t("suite.restaurant.ops.collected")
      : t("suite.restaurant.ops.delivered");
    return { label, tone: "success" };
  }
  // Any other status is put into words, as RETURNED_TO_SHOP becomes "Returned To Shop"; an empty
  // label gives way to the general word.
  return { label: statusLabel(status) || t("suite.restaurant.ops.completed"), tone: "primary" };
}
