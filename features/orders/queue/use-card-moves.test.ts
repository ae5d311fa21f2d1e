/*
 * Feeds hand-made scroll and layout events to the hook and asks right after them whether a press
 * may be for another card. The answer must come within the hook's 450 ms, so nothing slow belongs
 * between an event and its question.
 */
import { renderHook } from "@testing-library/react-native";
import type { LayoutChangeEvent, NativeScrollEvent, NativeSyntheticEvent } from "react-native";
import { exampleOrder } from "@/dev/test/example-order";
import { useCardMoves } from "./use-card-moves";

type Scrolled = { y: number; height: number };

/** What a list says of itself that has room for 600. */
const scrollEvent = ({ y, height }: Scrolled) =>
  ({
    nativeEvent: {
      contentOffset: { x: 0, y },
      contentSize: { width: 390, height },
      layoutMeasurement: { width: 390, height: 600 },
    },
  }) as NativeSyntheticEvent<NativeScrollEvent>;

// A slide needs a lower height, a lower offset and a place at the end. In the first case 1600 -
// 1000.4 - 600 is -0.4, which is below 2 and counts as the end. The second and third keep their
// height. In the last, 1600 - 800 - 600 leaves 200 below the screen.
test.each<{ when: string; before: Scrolled; now: Scrolled; isSlide: boolean }>([
  {
    when: "the list gets shorter at its end",
    before: { y: 1400, height: 2000 },
    now: { y: 1000.4, height: 1600 },
    isSlide: true,
  },
  {
    when: "staff scroll up",
    before: { y: 1400, height: 2000 },
    now: { y: 1000, height: 2000 },
    isSlide: false,
  },
  {
    when: "staff let go of a list that they pulled beyond its end",
    before: { y: 1450, height: 2000 },
    now: { y: 1400, height: 2000 },
    isSlide: false,
  },
  {
    when: "staff scroll up in a list that has got shorter further down",
    before: { y: 900, height: 2000 },
    now: { y: 800, height: 1600 },
    isSlide: false,
  },
])("a press may be for another card when $when: $isSlide", async ({ before, now, isSlide }) => {
  const order = exampleOrder({});
  // The hook finds an order by identity, so the question must be put with this same object.
  const { result } = await renderHook(() => useCardMoves("preparing", [order]));
  // The first event has a height of 0 before it, so it can't count as shorter and just sets the
  // starting point.
  result.current.onScroll(scrollEvent(before));
  expect(result.current.mayBeForAnother(order)).toBe(false);
  result.current.onScroll(scrollEvent(now));
  expect(result.current.mayBeForAnother(order)).toBe(isSlide);
});

test("cards that staff come back to from another screen take a press at once", async () => {
  const order = exampleOrder({});
  const { result } = await renderHook(() => useCardMoves("preparing", [order]));
  // A browser gives a screen that is left no size.
  for (const [width, height] of [
    [390, 600],
    [0, 0],
    [390, 600],
  ]) {
    // The empty size must be skipped and not remembered, or 0 to 600 would pass for a change of
    // height.
    result.current.onLayout({ nativeEvent: { layout: { width, height } } } as LayoutChangeEvent);
  }
  expect(result.current.mayBeForAnother(order)).toBe(false);
});
