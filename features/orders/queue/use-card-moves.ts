import type { RestaurantOrder } from "@tamzo/api-client";
import { useLayoutEffect, useRef } from "react";
import type { LayoutChangeEvent, NativeScrollEvent, NativeSyntheticEvent } from "react-native";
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
  /** When the card at each place moved last. */
  const moved = useRef<number[]>([]);
  useLayoutEffect(() => {
    const before = last.current;
    last.current = { tab, orders };
    if (before.tab !== tab) return;
    // Those above have stayed. Where there was no card before, nobody can have aimed at another one.
    const first = firstReplaced(before.orders, orders);
    if (first >= 0) noteMove(moved.current, first, before.orders.length);
  }, [tab, orders]);
  const noteShift = () => noteMove(moved.current, 0, orders.length);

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
    if (before.tab === tab && isShorter && isAtEnd) noteShift();
  };

  // A banner that comes or goes above the list changes the list's height. One that scrolls with the
  // cards changes only that of their header.
  const onLayout = useHeightChange(tab, noteShift);
  const onHeaderLayout = useHeightChange(tab, noteShift);

  const mayBeForAnother = useSteadyCallback((order: RestaurantOrder) => {
    const at = moved.current[orders.indexOf(order)] ?? 0;
    // The device's clock may have been put back since.
    return Math.abs(Date.now() - at) < PRESS_MS;
  });

  return { onScroll, onLayout, onHeaderLayout, mayBeForAnother };
}

/** The first place that had a card and has another order's now; -1 without one. */
const firstReplaced = (before: RestaurantOrder[], now: RestaurantOrder[]) =>
  before.findIndex((order, place) => now[place] && now[place].orderNumber !== order.orderNumber);

function noteMove(moved: number[], first: number, end: number) {
  for (let place = first; place < end; place++) moved[place] = Date.now();
}

/** An `onLayout` that tells when its view gets higher or lower. Each tab has its own view. */
function useHeightChange(tab: QueueTabKey, onChange: () => void) {
  const last = useRef<{ tab: QueueTabKey; height: number }>(null);
  return ({ nativeEvent }: LayoutChangeEvent) => {
    const { width, height } = nativeEvent.layout;
    // In a browser the screen has no size while staff are on another one.
    if (width === 0) return;
    const before = last.current;
    last.current = { tab, height };
    if (before?.tab === tab && before.height !== height) onChange();
  };
}
