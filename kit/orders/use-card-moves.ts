import type { RestaurantOrder } from "@tamzo/api-client";
import { useLayoutEffect, useRef } from "react";

/** A press this soon after a card has moved was aimed at what was there before. */
const SLIP_MS = 350;

/** Answers whether a card has only just come to its place, because others came or went. */
export function useCardMoves(tab: string, orders: RestaurantOrder[]) {
  const last = useRef({ tab, orders });
  const movedAt = useRef(new Map<string, number>());

  useLayoutEffect(() => {
    const before = last.current;
    last.current = { tab, orders };
    // Whoever opens another tab has yet to look where its cards are.
    if (tab !== before.tab || orders === before.orders) return;
    const now = Date.now();
    const arrivals = orders.map(({ orderNumber }, at): [string, number] => {
      const stayed = before.orders[at]?.orderNumber === orderNumber;
      return [orderNumber, stayed ? (movedAt.current.get(orderNumber) ?? 0) : now];
    });
    movedAt.current = new Map(arrivals);
  }, [tab, orders]);

  return (orderNumber: string) => {
    const age = Date.now() - (movedAt.current.get(orderNumber) ?? 0);
    // Below 0, somebody has set the device's clock back.
    return age >= 0 && age < SLIP_MS;
  };
}
