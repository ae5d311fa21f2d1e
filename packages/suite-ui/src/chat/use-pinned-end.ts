import { useEffect, useRef, useState } from "react";
import type { FlatList, NativeScrollEvent, NativeSyntheticEvent } from "react-native";
import { useSuiteReduceMotion } from "../signals/reduce-motion";
import type { SuiteChatMessage } from "./chat-message";

/**
 * Keeps a list at its newest message, unless the person has scrolled up to read: then they are
 * told that there is more.
 */
export function usePinnedEnd(content: string, nearEnd: number) {
  const isStill = useSuiteReduceMotion();
  const list = useRef<FlatList<SuiteChatMessage>>(null);
  const isPinned = useRef(true);
  /** The list is on its way to the end by itself, which is no wish to stay further up. */
  const isTravelling = useRef(false);
  /** A message has come and its row is still to be drawn. */
  const hasArrival = useRef(false);
  /** How high the messages were when the list was last sent to their end. */
  const knownHeight = useRef<number>(undefined);
  const [hasNews, setHasNews] = useState(false);

  function goToEnd(animated: boolean) {
    isTravelling.current = animated;
    // The list itself would go by the rows that it has measured, which are those of before.
    list.current?.getScrollResponder()?.scrollToEnd({ animated });
  }

  useEffect(() => {
    hasArrival.current = knownHeight.current !== undefined;
    if (!isPinned.current) setHasNews(true);
  }, [content]);

  return {
    hasNews,
    showNews: () => {
      isPinned.current = true;
      setHasNews(false);
      goToEnd(!isStill);
    },
    listProps: {
      ref: list,
      scrollEventThrottle: 16,
      // Not as a message arrives: its row has no height yet. A long list also grows by itself, as
      // it draws one part after another, and then nobody should see it move.
      onContentSizeChange: (_width: number, height: number) => {
        knownHeight.current = height;
        if (isPinned.current) goToEnd(hasArrival.current && !isStill);
        hasArrival.current = false;
      },
      // The keyboard takes its room from the end.
      onLayout: () => {
        if (isPinned.current) goToEnd(false);
      },
      onScrollBeginDrag: () => {
        isTravelling.current = false;
      },
      onScroll: ({ nativeEvent }: NativeSyntheticEvent<NativeScrollEvent>) => {
        const { contentOffset, contentSize, layoutMeasurement } = nativeEvent;
        const below = contentSize.height - contentOffset.y - layoutMeasurement.height;
        const isNear = below < nearEnd;
        // The messages have grown under a list that didn't move; it is about to hear of it.
        const hasGrown = Math.abs(contentSize.height - (knownHeight.current ?? 0)) > 1;
        if (!isNear && (isTravelling.current || hasGrown)) return;
        isTravelling.current = false;
        isPinned.current = isNear;
        if (isNear) setHasNews(false);
      },
    },
  };
}
