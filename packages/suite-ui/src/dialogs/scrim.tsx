/*
 * Fills its parent with the theme's overlay colour and fades that layer in over 140 ms and out
 * over 110 ms.
 */
import type { ReactNode } from "react";
import { StyleSheet } from "react-native";
import Animated, { FadeIn, FadeOut } from "react-native-reanimated";
import { useSuiteReduceMotion } from "../signals/reduce-motion";
import { useSuiteTheme } from "../theme/theme-context";

/** Dims all that lies behind a modal window's panel; its child takes the taps. */
export function Scrim({ children }: { children: ReactNode }) {
  const { colors } = useSuiteTheme();
  // With reduced motion both animations are undefined, so the layer comes and goes at once.
  const isStill = useSuiteReduceMotion();
  return (
    <Animated.View
      entering={isStill ? undefined : FadeIn.duration(140)}
      exiting={isStill ? undefined : FadeOut.duration(110)}
      style={[StyleSheet.absoluteFill, { backgroundColor: colors.overlay }]}
    >
      {children}
    </Animated.View>
  );
}
