/*
 * Builds the links to the orders screen. queueHref picks the tab by the first queue that has
 * orders, and ordersHref writes the address for it.
 */
import type { KitchenState } from "@/lib/kitchen";
import { routes } from "@/navigation/routes";

type Queues = Pick<KitchenState, "incoming" | "preparing" | "ready">;

/** The queue, opened where the kitchen has to act first. */
export function queueHref({ incoming, preparing, ready }: Queues) {
  // With 0 incoming, 2 preparing and 5 ready the link opens "preparing"; the lengths are not
  // compared. With all three empty it opens "new".
  if (incoming.length > 0) return ordersHref("new");
  if (preparing.length > 0) return ordersHref("preparing");
  return ordersHref(ready.length > 0 ? "ready" : "new");
}

export const ordersHref = (tab: "new" | "preparing" | "ready") => `${routes.orders}?tab=${tab}`;
