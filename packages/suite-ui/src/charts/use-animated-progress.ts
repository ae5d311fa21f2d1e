/*
 * Turns a plain number into a shared value for animated styles, which moves to each new number or
 * jumps there.
 */
import { useEffect, useRef } from "react";
import { cancelAnimation, useSharedValue, withTiming } from "react-native-reanimated";
import { useSuiteAppActive } from "../signals/app-active";
import { useSuiteReduceMotion } from "../signals/reduce-motion";
import { useSuiteTheme } from "../theme/theme-context";

/** Follows a share with a short motion; the first value stands at once. */
export function useAnimatedProgress(progress: number) {
  const { motion } = useSuiteTheme();
  const isStill = useSuiteReduceMotion();
  const isActive = useSuiteAppActive();
  const shown = useSharedValue(progress);
  const isDrawn = useRef(false);
  useEffect(() => {
    // No motion on the first run, in an inactive app or with reduced motion; the value is then set
    // directly.
    const moves = isDrawn.current && isActive && !isStill;
    isDrawn.current = true;
    shown.set(moves ? withTiming(progress, { duration: motion.swapMs }) : progress);
  }, [progress, isActive, isStill, motion.swapMs, shown]);
  // Stops a motion that is still running when the component goes away.
  useEffect(() => () => cancelAnimation(shown), [shown]);
  return shown;
}
