/*
 * Gives an animated opacity style that swings between 0.8 and 1 while the app is active and motion
 * is allowed, and otherwise rests at 1.
 */
import { useEffect } from "react";
import {
  cancelAnimation,
  Easing,
  useAnimatedStyle,
  useSharedValue,
  withRepeat,
  withTiming,
} from "react-native-reanimated";
import { useSuiteAppActive } from "../signals/app-active";
import { useSuiteReduceMotion } from "../signals/reduce-motion";

const timing = { duration: 1100, easing: Easing.inOut(Easing.quad) };

/** The slow breathing of things that are still being loaded. */
export function usePulse() {
  const opacity = useSharedValue(1);
  const isStill = useSuiteReduceMotion();
  const isActive = useSuiteAppActive();
  const moves = isActive && !isStill;
  useEffect(() => {
    // Must come first: the timing runs from the current value to 1, so starting at 1 would show no
    // movement.
    opacity.set(moves ? 0.8 : 1);
    // -1 repeats without end and `true` reverses each pass, so a full breath takes 2 × 1100 ms.
    if (moves) opacity.set(withRepeat(withTiming(1, timing), -1, true));
    // Without this the endless loop would outlive the component.
    return () => cancelAnimation(opacity);
  }, [moves, opacity]);
  return useAnimatedStyle(() => ({ opacity: opacity.get() }));
}
