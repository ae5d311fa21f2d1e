/*
 * Draws a small bar whose width and colour follow a flag, with Reanimated running the change as a
 * style transition. It is hidden from screen readers, so the page shown must be announced
 * elsewhere.
 */
import Animated from "react-native-reanimated";
import { useSuiteReduceMotion } from "../signals/reduce-motion";
import { useSuiteTheme } from "../theme/theme-context";

export type SuiteDotProps = { active: boolean; activeColor?: string; inactiveColor?: string };

/** Marks a page among others; the one on show stretches into a pill. */
export function SuiteDot({ active, activeColor, inactiveColor }: SuiteDotProps) {
  const { colors, motion, radius, space } = useSuiteTheme();
  // With reduced motion the duration becomes 0, and the dot jumps to its new look at once.
  const isStill = useSuiteReduceMotion();
  return (
    <Animated.View
      aria-hidden
      style={{
        width: active ? space[24] : space[8],
        height: space[8],
        borderRadius: radius.sm,
        backgroundColor: active
          ? (activeColor ?? colors.primary)
          : (inactiveColor ?? colors.border),
        transitionProperty: ["width", "backgroundColor"],
        transitionDuration: isStill ? 0 : motion.swapMs,
      }}
    />
  );
}
