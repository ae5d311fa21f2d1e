import type { RestaurantOrder } from "@tamzo/api-client";
import { useLayoutEffect, useRef } from "react";
import type { NativeScrollEvent, NativeSyntheticEvent } from "react-native";
import { useSteadyCallback } from "@/kit/use-steady-callback";
import type { QueueTabKey } from "./queue-focus";

/** How long a press may have been on its way when the cards move under it. */
const PRESS_MS = 450;

/**
 * Tells of a press on an order's card whether it may have been meant for another one, since the
 * cards of the tab have just moved. It is asked at the press: no card is drawn anew.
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

  // At its end a list that gets shorter slides down, though each card keeps its place in it.
  const scrolled = useRef({ tab, offset: 0, height: 0 });
  const onScroll = ({ nativeEvent }: NativeSyntheticEvent<NativeScrollEvent>) => {
    const { contentOffset, contentSize, layoutMeasurement } = nativeEvent;
    const before = scrolled.current;
    const now = { tab, offset: contentOffset.y, height: contentSize.height };
    scrolled.current = now;
    const isShorter = now.height < before.height && now.offset < before.offset;
    // Whoever scrolls up by hand leaves the end. Browsers round what they measure.
    const isAtEnd = now.height - now.offset - layoutMeasurement.height < 2;
    if (before.tab === tab && isShorter && isAtEnd) {
      move.current = { at: Date.now(), places: orders.length };
    }
  };

  const mayBeForAnother = useSteadyCallback((order: RestaurantOrder) => {
    const { at, places } = move.current;
    // The device's clock may have been put back since.
    const isRecent = Math.abs(Date.now() - at) < PRESS_MS;
    // Where there was no card before, nobody can have aimed at another one.
    return isRecent && orders.indexOf(order) < places;
  });

  return { onScroll, mayBeForAnother };
}

/** Whether a place that had a card has another order's now. */
const isAnyReplaced = (before: RestaurantOrder[], now: RestaurantOrder[]) =>
  before.some((order, place) => now[place] && now[place].orderNumber !== order.orderNumber);
