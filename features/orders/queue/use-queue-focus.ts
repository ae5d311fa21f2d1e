import { useSuiteLayout } from "@tamzo/suite-ui";
import { useLocalSearchParams, useNavigation } from "expo-router";
import { useEffect, useState } from "react";
import type { KitchenState } from "@/lib/kitchen";
import { firstParam } from "@/navigation/first-param";
import { followQueue, isQueueTab, NEW_FOCUS, type QueueTabKey } from "./queue-focus";
import { searchOrders } from "./search-orders";

/** The part of the queue and the order that staff look at, as they choose and as orders move on. */
export function useQueueFocus(kitchen: KitchenState, query: string) {
  const { incoming, preparing, ready, orders, loading } = kitchen;
  const { isTablet } = useSuiteLayout();
  const addressTab = firstParam(useLocalSearchParams<{ tab?: string | string[] }>().tab);
  const { setParams } = useNavigation<{ setParams: (params: { tab?: string }) => void }>();
  const [focus, setFocus] = useState(NEW_FOCUS);

  // Once taken over it goes from the address: staff who leave the tab may be led to it again.
  useEffect(() => {
    if (isQueueTab(addressTab)) setParams({ tab: undefined });
  }, [addressTab, setParams]);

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
      setFocus((last) => ({
        ...last,
        tab,
        selected: null,
        cameUpByItself: false,
        isChosen: true,
      })),
    select: (selected: string | null) =>
      setFocus((last) => ({ ...last, selected, cameUpByItself: false })),
  };
}
