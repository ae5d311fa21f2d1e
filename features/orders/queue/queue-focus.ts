import type { RestaurantOrder } from "@tamzo/api-client";
import { queueKeyFor } from "@/lib/order-model/kitchen-buckets";

export const QUEUE_TABS = ["new", "preparing", "ready"] as const;
export type QueueTabKey = (typeof QUEUE_TABS)[number];

export const isQueueTab = (text: string): text is QueueTabKey =>
  (QUEUE_TABS as readonly string[]).includes(text);

/** What staff look at: one part of the queue and, beside it on tablets, one order. */
export type QueueFocus = {
  tab: QueueTabKey;
  selected: string | null;
  /** The order selected before has left, and staff have chosen none since. */
  cameUpByItself: boolean;
  /** Someone chose the tab, so orders that come in don't change it. */
  isChosen: boolean;
  /** The tab that the screen's address named last. */
  addressTab: string;
};

export type QueueSituation = {
  addressTab: string;
  isLoading: boolean;
  queues: Record<QueueTabKey, RestaurantOrder[]>;
  orders: RestaurantOrder[];
  /** The orders of the tab that the search leaves. */
  visible: RestaurantOrder[];
  isSearching: boolean;
  isTablet: boolean;
};

export const NEW_FOCUS: QueueFocus = {
  tab: "new",
  selected: null,
  cameUpByItself: false,
  isChosen: false,
  addressTab: "",
};

/** Where the focus goes as the queue changes; the same record when it stays. */
export function followQueue(focus: QueueFocus, now: QueueSituation): QueueFocus {
  if (focus.addressTab !== now.addressTab) return followAddress(focus, now.addressTab);
  if (!focus.isChosen && !now.isLoading) {
    const tab = QUEUE_TABS.find((each) => now.queues[each].length > 0);
    if (tab) return { ...focus, tab, isChosen: true };
  }
  return followSelected(focus, now);
}

function followAddress(focus: QueueFocus, addressTab: string): QueueFocus {
  if (!isQueueTab(addressTab)) return { ...focus, addressTab };
  // An order that stays selected would bring its own tab back.
  return { tab: addressTab, selected: null, cameUpByItself: false, isChosen: true, addressTab };
}

function followSelected(focus: QueueFocus, now: QueueSituation): QueueFocus {
  const { selected } = focus;
  const first = now.isTablet ? (now.visible[0]?.orderNumber ?? null) : null;
  if (selected === null) return first === null ? focus : { ...focus, selected: first };

  const isSelected = (order: RestaurantOrder) => order.orderNumber === selected;
  if (now.visible.some(isSelected)) return focus;
  // One that is still in the tab is hidden by a search: staff look for another.
  const hasLeft = !now.queues[focus.tab].some(isSelected);
  const goOn = { ...focus, selected: first, cameUpByItself: hasLeft };
  if (now.isTablet && now.isSearching) return goOn;

  const order = now.orders.find(isSelected);
  const tab = order && queueKeyFor(order);
  if (!tab || tab === "history") return goOn;
  return tab === focus.tab ? focus : { ...focus, tab };
}
