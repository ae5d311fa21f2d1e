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
  const hasSize = useRef(false);
  const [hasNews, setHasNews] = useState(false);

  function goToEnd(animated: boolean) {
    isTravelling.current = animated;
    // The list itself would go by the rows that it has measured, which are those of before.
    list.current?.getScrollResponder()?.scrollToEnd({ animated });
  }

  useEffect(() => {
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
      // Not as a message arrives: its row has no height yet.
      onContentSizeChange: () => {
        if (isPinned.current) goToEnd(hasSize.current && !isStill);
        hasSize.current = true;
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
        if (!isNear && isTravelling.current) return;
        isTravelling.current = false;
        isPinned.current = isNear;
        if (isNear) setHasNews(false);
      },
    },
  };
}
