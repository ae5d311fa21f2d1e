import { css } from "react-native-reanimated";
import { useSuiteAppActive } from "../signals/app-active";
import { useSuiteReduceMotion } from "../signals/reduce-motion";

/** Endless motion rests when nobody sees it or somebody minds it. */
export function useMayLoop(): boolean {
  const isStill = useSuiteReduceMotion();
  const isActive = useSuiteAppActive();
  return isActive && !isStill;
}

/** To a scale and back, without end. */
export function growAndShrink(scale: number) {
  return {
    animationName: css.keyframes({
      from: { transform: [{ scale: 1 }] },
      to: { transform: [{ scale }] },
    }),
    animationIterationCount: "infinite",
    animationDirection: "alternate",
  } as const;
}
