/*
 * Shows a share as a horizontal bar whose fill follows an animated value. The progress is
 * normalized once, and that number feeds both the animation and the accessibility props, so the
 * announced percentage is the one being moved to.
 */
import { View } from "react-native";
import Animated, { useAnimatedStyle } from "react-native-reanimated";
import { useSuiteTheme } from "../theme/theme-context";
import { normalizeSuiteProgress, progressAccessibility } from "./progress";
import { useAnimatedProgress } from "./use-animated-progress";

export type SuiteProgressBarProps = {
  /** From 0 to 1. */
  progress: number;
  tone?: "primary" | "gold";
  accessibilityLabel?: string;
};

export function SuiteProgressBar(props: SuiteProgressBarProps) {
  const { tone = "primary", accessibilityLabel } = props;
  const { colors, radius } = useSuiteTheme();
  const progress = normalizeSuiteProgress(props.progress);
  const shown = useAnimatedProgress(progress);
  // The fill is a percentage of the track, so 0.4 becomes 40% and no layout has to be measured.
  // Reading the shared value in here lets the fill move without rendering the component again.
  const fill = useAnimatedStyle(() => ({ width: `${shown.get() * 100}%` }));
  return (
    <View
      {...progressAccessibility(progress, accessibilityLabel)}
      style={{
        height: 8,
        overflow: "hidden",
        borderRadius: radius.pill,
        backgroundColor: colors.skeletonStrong,
      }}
    >
      <Animated.View
        style={[{ height: 8, borderRadius: radius.pill, backgroundColor: colors[tone] }, fill]}
      />
    </View>
  );
}
