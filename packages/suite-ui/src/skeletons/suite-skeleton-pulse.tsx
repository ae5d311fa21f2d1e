import type { ReactNode } from "react";
import { type StyleProp, View, type ViewStyle } from "react-native";
import Animated from "react-native-reanimated";
import { isOldAndroid } from "../signals/old-android";
import { usePulse } from "./use-pulse";

export type SuiteSkeletonPulseProps = { children?: ReactNode; style?: StyleProp<ViewStyle> };

const hidden = {
  "aria-hidden": true,
  accessible: false,
  importantForAccessibility: "no-hide-descendants",
} as const;

/** Lets a drawing or a group of plain views breathe as one. */
export function SuiteSkeletonPulse(props: SuiteSkeletonPulseProps) {
  return isOldAndroid ? <View {...hidden} {...props} /> : <BreathingView {...props} />;
}

function BreathingView({ style, children }: SuiteSkeletonPulseProps) {
  const pulse = usePulse();
  return (
    <Animated.View {...hidden} style={[pulse, style]}>
      {children}
    </Animated.View>
  );
}
