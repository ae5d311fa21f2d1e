/*
 * Narrows orders by a named filter, then by a search text. The table's keys make up the filter
 * type, so a new entry widens it by itself.
 */
import type { RestaurantOrder } from "@tamzo/api-client";
import type { MessageKey } from "@/lib/i18n";
import { isClosedSale, isRefunded, orderSearchText, orderStatus } from "@/lib/order-model";

type Filter = { label: MessageKey; keeps: (order: RestaurantOrder) => boolean };

export const HISTORY_FILTERS = {
  all: { label: "suite.restaurant.ops.filterAll", keeps: () => true },
  completed: {
    label: "suite.restaurant.ops.completed",
    // A refunded sale is left to the refunded filter, so that no order stands under both.
    keeps: (order) => isClosedSale(order) && !isRefunded(order),
  },
  cancelled: {
    label: "suite.restaurant.ops.statusCancelled",
    keeps: (order) => ["CANCELLED", "REJECTED"].includes(orderStatus(order)),
  },
  refunded: { label: "suite.restaurant.ops.refunded", keeps: isRefunded },
} as const satisfies Record<string, Filter>;

export type HistoryFilter = keyof typeof HISTORY_FILTERS;

export function findOrders(
  orders: RestaurantOrder[],
  filter: HistoryFilter,
  search: string,
): RestaurantOrder[] {
  const kept = orders.filter(HISTORY_FILTERS[filter].keeps);
  // Spaces alone count as no search, and " BEN " is looked for as "ben", which relies on
  // orderSearchText being in small letters.
  const wanted = search.trim().toLowerCase();
  return wanted ? kept.filter((order) => orderSearchText(order).includes(wanted)) : kept;
}
