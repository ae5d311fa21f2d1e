import type { RestaurantOrder } from "@tamzo/api-client";
import { useDeferredValue, useState } from "react";
import { findOrders, type HistoryFilter } from "./history-filters";

export type HistoryChoice = ReturnType<typeof useHistoryChoice>;

/** What staff look for among the loaded orders, and the one that they opened beside the list. */
export function useHistoryChoice(loaded: RestaurantOrder[]) {
  const [filter, setFilter] = useState<HistoryFilter>("all");
  const [search, setSearch] = useState("");
  const [selected, select] = useState<string | null>(null);
  // A letter shows at once, also while a thousand orders are looked through for the one before.
  const orders = findOrders(loaded, filter, useDeferredValue(search));
  if (selected !== null && !orders.some((order) => order.orderNumber === selected)) select(null);
  return {
    orders,
    search,
    setSearch,
    filter,
    chooseFilter: (chosen: HistoryFilter) => {
      setFilter(chosen);
      select(null);
    },
    selected,
    select,
  };
}
