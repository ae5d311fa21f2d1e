/*
 * Wraps its children in a view that fades in and out, or in a plain one on old Android, and hides
 * both from screen readers.
 */
import type { ReactNode } from "react";
import { type StyleProp, View, type ViewStyle } from "react-native";
import Animated from "react-native-reanimated";
import { isOldAndroid } from "../signals/old-android";
import { usePulse } from "./use-pulse";

export type SuiteSkeletonPulseProps = { children?: ReactNode; style?: StyleProp<ViewStyle> };

/** Lets a drawing or a group of plain views breathe as one. */
export function SuiteSkeletonPulse(props: SuiteSkeletonPulseProps) {
  // The choice is between two components, so the hook in `BreathingView` never runs on old Android
  // and is never called conditionally.
  return isOldAndroid ? <View aria-hidden {...props} /> : <BreathingView {...props} />;
}

function BreathingView({ style, children }: SuiteSkeletonPulseProps) {
  const pulse = usePulse();
  return (
    <Animated.View aria-hidden style={[pulse, style]}>
      {children}
    </Animated.View>
  );
}
