/*
 * Wraps its children in a view whose zoom is merged onto the caller's style while looping is
 * allowed.
 */
import type { ReactNode } from "react";
import type { StyleProp, ViewStyle } from "react-native";
import Animated, { cubicBezier } from "react-native-reanimated";
import { growAndShrink, useMayLoop } from "../motion/loop";
import { suiteMotion } from "../theme/tokens";

export type SuiteKenBurnsProps = {
  children?: ReactNode;
  style?: StyleProp<ViewStyle>;
  /** The time of one way. */
  durationMs?: number;
};

/** A slow zoom in and out, for pictures. */
export function SuiteKenBurns({
  children,
  style,
  durationMs = suiteMotion.kenBurnsMs,
}: SuiteKenBurnsProps) {
  // When this is false the style list holds false, which React Native skips, so the children rest
  // as the caller styled them.
  const mayMove = useMayLoop();
  return (
    <Animated.View style={[style, mayMove && { ...zoom, animationDuration: durationMs }]}>
      {children}
    </Animated.View>
  );
}

/**
 * The curve is symmetrical and slows at both ends, which softens the turn.
 */
const zoom = {
  ...growAndShrink(suiteMotion.kenBurnsScale),
  animationTimingFunction: cubicBezier(0.45, 0, 0.55, 1),
};
