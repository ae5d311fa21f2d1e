/*
 * Chooses one translated line for a delivery; the first condition that holds wins. Outdated or
 * failed searches come before reported progress, and the courier's name or assignment counts only
 * when nothing earlier applied.
 */
import type { RestaurantOrder } from "@tamzo/api-client";
import type { Translate } from "@/lib/i18n";
import {
  courierAssigned,
  courierName,
  courierProgressIsStale,
  courierProgressKey,
  courierSearchIsStale,
  courierUnavailable,
  orderStatus,
} from "@/lib/order-model";

/** How far the courier of a delivery is, in one line. */
export function courierLine(order: RestaurantOrder, t: Translate, now: number): string {
  // This must precede the progress check: a job at pickup for 7 hours would otherwise still read
  // as a courier at the restaurant.
  if (courierProgressIsStale(order, now)) return t("suite.restaurant.ops.courierStale");
  if (courierSearchIsStale(order, now) || courierUnavailable(order)) {
    return t("suite.restaurant.ops.courierNone");
  }
  const progress = courierProgressKey(order);
  if (progress) return t(progress);
  // Without progress, a ready order reads "No courier requested", while one still in preparation
  // reads "Courier: Pending".
  if (orderStatus(order) === "READY_FOR_DISPATCH") {
    return t("suite.restaurant.ops.courierNotRequested");
  }
  const isAssigned = courierAssigned(order);
  const name = courierName(order);
  if (name) {
    return isAssigned
      ? t("suite.restaurant.ops.courierAssigned", { name })
      : t("suite.restaurant.ops.courierPendingNamed", { name });
  }
  return isAssigned
    ? t("suite.restaurant.ops.courierAssignedLine")
    : t("suite.restaurant.ops.courierPending");
}
