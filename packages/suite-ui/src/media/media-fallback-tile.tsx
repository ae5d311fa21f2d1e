/*
 * Shows a small framed picture mark in the middle of the space where a picture should be. The
 * caller's style comes first, so size and shape are the caller's, while centring and padding are
 * set here.
 */
import { View, type ViewProps } from "react-native";
import Svg, { Circle, Path, Rect } from "react-native-svg";
import { useSuiteTheme } from "../theme/theme-context";
import { suiteColorAlpha } from "../theme/tokens";

/** Fills the frame of a picture that can't be shown. */
export function MediaFallbackTile({ style, ...view }: ViewProps) {
  const { colors, radius, space } = useSuiteTheme();
  // The inner box takes 34% of the width within limits: 60 would give 20.4 and is raised to 26,
  // 200 would give 68 and is cut to 42.
  return (
    <View
      {...view}
      style={[style, { alignItems: "center", justifyContent: "center", padding: space[8] }]}
    >
      <View
        aria-hidden
        style={{
          width: "34%",
          aspectRatio: 1,
          minWidth: 26,
          maxWidth: 42,
          // The phone takes the height from the width before that is limited.
          minHeight: 26,
          maxHeight: 42,
          alignItems: "center",
          justifyContent: "center",
          borderWidth: 1,
          borderColor: suiteColorAlpha(colors.primary, 0.18),
          borderRadius: radius.lg,
          backgroundColor: colors.card,
        }}
      >
        <MediaFallbackMark />
      </View>
    </View>
  );
}

/**
 * Its numbers are units of the 48 by 48 view box, so the strokes grow and shrink with the box
 * around it.
 */
function MediaFallbackMark() {
  const { colors } = useSuiteTheme();
  return (
    <Svg
      width="58%"
      height="58%"
      viewBox="0 0 48 48"
      fill="none"
      stroke={colors.primary}
      strokeWidth={2.4}
      strokeLinecap="round"
      strokeLinejoin="round"
      opacity={0.72}
    >
      <Rect x={7} y={9} width={34} height={30} rx={6} />
      <Path d="M10 34l9-9 7 6 5-5 7 8" />
      <Circle cx={16.5} cy={18.5} r={2.25} fill={colors.primary} stroke="none" />
    </Svg>
  );
}
