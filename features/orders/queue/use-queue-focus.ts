import { useSuiteLayout } from "@tamzo/suite-ui";
import { useLocalSearchParams } from "expo-router";
import { useState } from "react";
import type { KitchenState } from "@/lib/kitchen";
import { firstParam } from "@/navigation/first-param";
import { followQueue, NEW_FOCUS, type QueueTabKey } from "./queue-focus";
import { searchOrders } from "./search-orders";

/** The part of the queue and the order that staff look at, as they choose and as orders move on. */
export function useQueueFocus(kitchen: KitchenState, query: string) {
  const { incoming, preparing, ready, orders, loading } = kitchen;
  const { isTablet } = useSuiteLayout();
  const addressTab = firstParam(useLocalSearchParams<{ tab?: string | string[] }>().tab);
  const [focus, setFocus] = useState(NEW_FOCUS);

  const queues = { new: incoming, preparing, ready };
  const visible = searchOrders(queues[focus.tab], query);
  const next = followQueue(focus, {
    addressTab,
    isLoading: loading,
    queues,
    orders,
    visible,
    isSearching: query.trim() !== "",
    isTablet,
  });
  if (next !== focus) setFocus(next);

  return {
    ...focus,
    queues,
    visible,
    showTab: (tab: QueueTabKey) =>
      setFocus((last) => ({ ...last, tab, selected: null, isChosen: true })),
    select: (selected: string | null) => setFocus((last) => ({ ...last, selected })),
  };
}
