/*
 * Fades and slides new content in when its key or its direction changes; the old content is simply
 * replaced. One shared value is the progress from 0 to 1, the other the signed distance at which
 * the slide starts.
 */
import { type ReactNode, useLayoutEffect, useRef } from "react";
import type { StyleProp, ViewStyle } from "react-native";
import Animated, {
  Easing,
  useAnimatedStyle,
  useSharedValue,
  withTiming,
} from "react-native-reanimated";
import { useSuiteReduceMotion } from "../signals/reduce-motion";
import { suiteMotion } from "../theme/tokens";
import { suiteEaseOut } from "./ease-out";

export type SuiteSwapProps = {
  /** Names the content: when it changes, the new content slides in. */
  swapKey: string | number;
  children?: ReactNode;
  style?: StyleProp<ViewStyle>;
  direction?: number;
};

export function SuiteSwap({ swapKey, children, style, direction = 1 }: SuiteSwapProps) {
  const isStill = useSuiteReduceMotion();
  // Starting at 1 shows the first content at once, without a slide.
  const arrival = useSharedValue(1);
  const from = useSharedValue(0);
  const arriving = useAnimatedStyle(() => ({
    opacity: arrival.get(),
    transform: [{ translateX: (1 - arrival.get()) * from.get() }],
  }));

  const shown = useRef({ swapKey, direction });
  // A layout effect runs before the new content is painted, which would otherwise flash in place
  // before sliding.
  useLayoutEffect(() => {
    const last = shown.current;
    // Noted even when motion is reduced, so a change made meanwhile isn't played once motion is
    // allowed again.
    shown.current = { swapKey, direction };
    if (isStill || (last.swapKey === swapKey && last.direction === direction)) return;
    from.set(direction >= 0 ? suiteMotion.swapSlidePx : -suiteMotion.swapSlidePx);
    arrival.set(0);
    arrival.set(withTiming(1, slide));
    // Whatever becomes of the animation, the content must not stay invisible.
    const timer = setTimeout(() => arrival.set(1), suiteMotion.swapMs + 80);
    // A change in mid-slide ends the old one at full opacity before the next starts from 0.
    return () => {
      clearTimeout(timer);
      arrival.set(1);
    };
  }, [swapKey, direction, isStill, arrival, from]);

  return <Animated.View style={[style, arriving]}>{children}</Animated.View>;
}

const slide = { duration: suiteMotion.swapMs, easing: Easing.bezier(...suiteEaseOut) };
