/*
 * Words the two lines about an order's courier. Caption and detail each go through a fixed chain
 * of checks in which the first hit wins, so the order of the checks is part of the result. Both
 * ask for stale progress before a stale search. The time comes in as an argument, so a caller can
 * fix it.
 */
import type { RestaurantOrder } from "@tamzo/api-client";
import { formatSuiteDateTime } from "@tamzo/suite-ui";
import { getMarketSnapshot } from "@/lib/branch/market";
import type { Translate } from "@/lib/i18n";
import {
  courierName,
  courierProgressIsStale,
  courierProgressKey,
  courierProgressUpdatedAt,
  courierSearchIsStale,
  courierUnavailable,
  etaMinutes,
  orderStatus,
} from "@/lib/order-model";
import { isCompletedOrderStatus } from "@/lib/order-model/kitchen-status";

export function courierCaption(order: RestaurantOrder, t: Translate, now: number): string {
  const name = courierName(order);
  // A completed order leaves the chain first, so its caption speaks neither of an ETA nor of old
  // news: with the name Bo it reads "Courier · Bo".
  if (isCompletedOrderStatus(order.status)) {
    return name
      ? t("suite.restaurant.ops.courierNamed", { name })
      : t("suite.restaurant.ops.courier");
  }
  if (courierProgressIsStale(order, now)) return t("suite.restaurant.ops.courierStale");
  if (courierSearchIsStale(order, now)) return t("suite.restaurant.ops.courierNoneStale");
  return name
    ? t("suite.restaurant.ops.courierEtaNamed", { name })
    : t("suite.restaurant.ops.courierEta");
}

export function courierDetail(order: RestaurantOrder, t: Translate, now: number): string {
  // Staleness is asked before the minutes; otherwise a courier who went silent would still be
  // announced with an old ETA.
  if (courierProgressIsStale(order, now)) {
    return t("suite.restaurant.ops.courierStaleDetail", { when: lastNews(order) });
  }
  if (courierSearchIsStale(order, now)) {
    return t("suite.restaurant.ops.courierNoneStaleDetail", { when: lastNews(order) });
  }
  const minutes = etaMinutes(order);
  // Compared with undefined because 0 minutes is an ETA too, and a plain truth test would skip it.
  if (minutes !== undefined) return t("suite.restaurant.ops.arrivingMins", { minutes });
  if (courierUnavailable(order)) return t("suite.restaurant.ops.courierNoneDetail");
  const progress = courierProgressKey(order);
  if (progress) return t(progress);
  // Reached only without an ETA, a failed search or any progress. A ready order then gets the hint
  // that no courier was requested; others are told that one is assigned if a name is known, or
  // else awaited.
  if (orderStatus(order) === "READY_FOR_DISPATCH") {
    return t("suite.restaurant.ops.requestCourierDetail");
  }
  return courierName(order)
    ? t("suite.restaurant.ops.courierAssignedGeneric")
    : t("suite.restaurant.ops.courierAwaiting");
}

/**
 * The time is written in the locale and timezone of the market, read anew at each call, and not in
 * those of the device.
 */
function lastNews(order: RestaurantOrder): string {
  const { locale, timezone } = getMarketSnapshot();
  return formatSuiteDateTime(courierProgressUpdatedAt(order), locale, timezone, {
    month: "short",
    day: "numeric",
    hour: "numeric",
    minute: "2-digit",
  });
}
