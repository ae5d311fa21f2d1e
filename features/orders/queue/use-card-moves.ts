import type { RestaurantOrder } from "@tamzo/api-client";
import { useLayoutEffect, useRef } from "react";
import { useSteadyCallback } from "@/kit/use-steady-callback";
import type { QueueTabKey } from "./queue-focus";

/** How long a press may have been on its way when the cards move under it. */
const PRESS_MS = 450;

/**
 * Tells of a press on an order's card whether it may have been meant for another one, since the
 * cards of the tab have just changed their places. It is asked at the press: no card is drawn anew.
 */
export function useCardMoves(tab: QueueTabKey, orders: RestaurantOrder[]) {
  const last = useRef({ tab, orders });
  const move = useRef({ at: 0, places: 0 });
  useLayoutEffect(() => {
    const before = last.current;
    last.current = { tab, orders };
    if (before.tab === tab && isAnyReplaced(before.orders, orders)) {
      move.current = { at: Date.now(), places: before.orders.length };
    }
  }, [tab, orders]);

  return useSteadyCallback((order: RestaurantOrder) => {
    const { at, places } = move.current;
    // The device's clock may have been put back since.
    const isRecent = Math.abs(Date.now() - at) < PRESS_MS;
    // Where there was no card before, nobody can have aimed at another one.
    return isRecent && orders.indexOf(order) < places;
  });
}

/** Whether a place that had a card has another order's now. */
const isAnyReplaced = (before: RestaurantOrder[], now: RestaurantOrder[]) =>
  before.some((order, place) => now[place] && now[place].orderNumber !== order.orderNumber);
