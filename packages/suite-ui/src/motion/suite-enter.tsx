import { type ReactNode, useState } from "react";
import { type StyleProp, StyleSheet, type ViewStyle } from "react-native";
import Animated, { css, cubicBezier } from "react-native-reanimated";
import { useSuiteAppActive } from "../signals/app-active";
import { useSuiteReduceMotion } from "../signals/reduce-motion";
import { suiteMotion } from "../theme/tokens";
import { suiteEaseOut } from "./ease-out";
import { useSuiteRevealDelay } from "./suite-reveal-delay";

export type SuiteEnterProps = {
  children?: ReactNode;
  delay?: number;
  /** The place in a list: each item rises a little after the one before. */
  index?: number;
  variant?: "copy" | "hero";
  style?: StyleProp<ViewStyle>;
};

/** Lifts its content into place when it first shows. */
export function SuiteEnter({
  children,
  delay = 0,
  index = 0,
  variant = "copy",
  style,
}: SuiteEnterProps) {
  const revealDelay = useSuiteRevealDelay();
  const isStill = useSuiteReduceMotion();
  const isActive = useSuiteAppActive();
  // Kept from the first drawing: content whose place in the list changes must not rise again.
  const [rise] = useState(() => ({
    animationName: riseFrames,
    animationDuration: variant === "hero" ? suiteMotion.enterHeroMs : suiteMotion.enterCopyMs,
    animationDelay: delay + revealDelay + index * suiteMotion.staggerMs,
    animationTimingFunction: cubicBezier(...suiteEaseOut),
    animationFillMode: "backwards" as const,
  }));
  const [mayRise, setMayRise] = useState(true);
  if (mayRise && (isStill || !isActive)) setMayRise(false);

  return <Animated.View style={[styles.across, style, mayRise && rise]}>{children}</Animated.View>;
}

const riseFrames = css.keyframes({
  from: { transform: [{ translateY: suiteMotion.enterRisePx }] },
  to: { transform: [{ translateY: 0 }] },
});

const styles = StyleSheet.create({ across: { alignSelf: "stretch", flexShrink: 0 } });
