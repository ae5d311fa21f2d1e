/*
 * Wraps content in a view that grows and shrinks for as long as looping is allowed, and otherwise
 * leaves it at its own size.
 */
import type { ReactNode } from "react";
import { type StyleProp, StyleSheet, type ViewStyle } from "react-native";
import Animated from "react-native-reanimated";
import { suiteMotion } from "../theme/tokens";
import { growAndShrink, useMayLoop } from "./loop";

export type SuiteBreatheProps = { children?: ReactNode; style?: StyleProp<ViewStyle> };

/** Swells and shrinks a little while something is being waited for. */
export function SuiteBreathe({ children, style }: SuiteBreatheProps) {
  const mayMove = useMayLoop();
  return (
    <Animated.View style={[styles.centred, style, mayMove && breathe]}>{children}</Animated.View>
  );
}

/**
 * The iterations alternate, so one of them is only half a breath, out or back, and takes half the
 * time.
 */
const breathe = {
  ...growAndShrink(suiteMotion.breatheScale),
  animationDuration: suiteMotion.breatheMs / 2,
  animationTimingFunction: "ease-in-out",
} as const;

const styles = StyleSheet.create({ centred: { alignSelf: "center" } });
