/*
 * Draws a share as an arc around a circle, with text in its centre. Two circles share one
 * geometry: the track is drawn whole, and the arc above it is shortened by shifting its dash with
 * the animated progress. Progress and sizes are normalized before anything is worked out from
 * them, so the arc, the percentage and the announced value rest on the same number.
 */
import { StyleSheet, View } from "react-native";
import Animated, { useAnimatedProps } from "react-native-reanimated";
import Svg, { Circle } from "react-native-svg";
import { SuiteText } from "../text/suite-text";
import { useSuiteTheme } from "../theme/theme-context";
import {
  normalizeSuiteProgress,
  normalizeSuiteProgressRing,
  percentOf,
  progressAccessibility,
} from "./progress";
import { useAnimatedProgress } from "./use-animated-progress";

export type SuiteProgressRingProps = {
  /** From 0 to 1. */
  progress: number;
  /**
   * The whole diameter, stroke included: at least 24, or 72 when left out.
   */
  size?: number;
  strokeWidth?: number;
  tone?: "primary" | "gold";
  /** "inverse" is for dark surfaces. */
  variant?: "default" | "inverse";
  /** Stands in the centre in place of the percentage; null leaves the centre empty. */
  label?: string | null;
  /**
   * Shown as `current/goal` when both are given; the pair then takes the place of `label`, even of
   * a null one.
   */
  current?: string | number | null;
  goal?: string | number | null;
  /**
   * Shown only beneath a current and goal.
   */
  caption?: string;
  accessibilityLabel?: string;
};

/**
 * Made once, outside the component: made anew in each render it would be a new component type, and
 * React would mount the circle again every time.
 */
const AnimatedCircle = Animated.createAnimatedComponent(Circle);

export function SuiteProgressRing(props: SuiteProgressRingProps) {
  const { tone = "primary", variant = "default", accessibilityLabel } = props;
  const { colors } = useSuiteTheme();
  const progress = normalizeSuiteProgress(props.progress);
  const { size, strokeWidth } = normalizeSuiteProgressRing(props.size, props.strokeWidth);
  // A stroke lies half on each side of its path, so the path runs half a stroke inside the edge:
  // 72 and 8 give a radius of 32.
  const radius = (size - strokeWidth) / 2;
  const around = 2 * Math.PI * radius;
  const shown = useAnimatedProgress(progress);
  // The dash is as long as the whole circle and is shifted by the share still open. With a radius
  // of 32 the circle is about 201 long; at 0.25 the offset is about 151, which leaves an arc of
  // about 50.
  const arc = useAnimatedProps(() => ({ strokeDashoffset: around * (1 - shown.get()) }));
  const isInverse = variant === "inverse";
  // Used by track and arc alike, so that one covers the other. The arc is also turned by -90
  // degrees, because an SVG circle starts at three o'clock and the progress should start at the
  // top.
  const circle = { cx: size / 2, cy: size / 2, r: radius, strokeWidth, fill: "none" };
  return (
    <View
      {...progressAccessibility(progress, accessibilityLabel)}
      style={{ width: size, height: size }}
    >
      <Svg width={size} height={size} viewBox={`0 0 ${size} ${size}`}>
        <Circle {...circle} stroke={isInverse ? colors.inverse : colors.skeletonStrong} />
        <AnimatedCircle
          {...circle}
          animatedProps={arc}
          stroke={isInverse ? colors.gold : colors[tone]}
          strokeLinecap="round"
          strokeDasharray={`${around} ${around}`}
          transform={`rotate(-90 ${size / 2} ${size / 2})`}
        />
      </Svg>
      <View style={[StyleSheet.absoluteFill, { alignItems: "center", justifyContent: "center" }]}>
        <RingCentre {...props} progress={progress} width={Math.max(0, size - 2 * strokeWidth)} />
      </View>
    </View>
  );
}

/**
 * Gets the ring's own props, but with the normalized `progress` and with `width` as the room
 * inside the stroke: 72 - 2 * 8 = 56.
 */
function RingCentre(props: SuiteProgressRingProps & { width: number }) {
  const { progress, width, label, current, goal, caption, tone = "primary", variant } = props;
  const { colors, fonts } = useSuiteTheme();
  const isInverse = variant === "inverse";
  const ink = isInverse ? "onPrimary" : tone;
  const box = { width, paddingHorizontal: 4, textAlign: "center" } as const;
  // Compared with null and undefined rather than tested for truth, so that a current of 0 still
  // shows as 0/5.
  const hasGoal = current !== undefined && current !== null && goal !== undefined && goal !== null;
  if (!hasGoal) {
    // Only null leaves the centre empty. An undefined label falls through to the percentage.
    if (label === null) return null;
    return (
      <SuiteText
        variant="label"
        tone={ink}
        numberOfLines={1}
        adjustsFontSizeToFit
        minimumFontScale={0.7}
        // The ring doesn't grow: a larger countdown would lose its seconds.
        maxFontSizeMultiplier={1.5}
        style={box}
      >
        {label ?? `${percentOf(progress)}%`}
      </SuiteText>
    );
  }
  return (
    <>
      <SuiteText
        variant="displayMd"
        tone={ink}
        numberOfLines={1}
        adjustsFontSizeToFit
        minimumFontScale={0.55}
        style={[box, { fontFamily: fonts.bodyExtra }]}
      >
        {`${current}/${goal}`}
      </SuiteText>
      {!!caption && (
        <SuiteText
          variant="overline"
          tone="inkMuted"
          numberOfLines={2}
          style={[box, isInverse && { color: colors.primaryTint }]}
        >
          {caption}
        </SuiteText>
      )}
    </>
  );
}
