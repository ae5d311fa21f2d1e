/*
 * Draws a faint full ring with a stronger arc on it and turns the two together. The drawing itself
 * never changes: the view around it carries the rotation, which is added only while useMayLoop
 * allows it, so a resting spinner still shows its arc.
 */
import type { StyleProp, ViewStyle } from "react-native";
import Animated, { css } from "react-native-reanimated";
import Svg, { Circle } from "react-native-svg";
import { useSuiteTheme } from "../theme/theme-context";
import { type SuiteColorName, suiteColorAlpha } from "../theme/tokens";
import { useMayLoop } from "./loop";

export type SuiteSpinnerProps = {
  size?: "sm" | "md" | "lg";
  tone?: "primary" | "onPrimary" | "muted" | "danger";
  /** Takes the place of the tone. */
  color?: string;
  /** Without one the spinner is hidden from screen readers. */
  accessibilityLabel?: string;
  style?: StyleProp<ViewStyle>;
};

const sizes = {
  sm: { side: 16, stroke: 2 },
  md: { side: 20, stroke: 2 },
  lg: { side: 28, stroke: 2.5 },
};

const tones: Record<NonNullable<SuiteSpinnerProps["tone"]>, SuiteColorName> = {
  primary: "primary",
  onPrimary: "onPrimary",
  muted: "inkMuted",
  danger: "danger",
};

export function SuiteSpinner({
  size = "md",
  tone = "primary",
  color,
  accessibilityLabel,
  style,
}: SuiteSpinnerProps) {
  const { colors } = useSuiteTheme();
  const mayTurn = useMayLoop();
  // A size outside the table, which untyped callers can pass, falls back to md; the tone below
  // does the same with primary.
  const { side, stroke } = sizes[size] ?? sizes.md;
  const ink = color ?? colors[tones[tone] ?? "primary"];
  // Half of the stroke lies outside the radius, so the radius is cut by that much to stay in the
  // box: for md it is (20 - 2) / 2 = 9, with the outer edge at 10.
  const ring = {
    cx: side / 2,
    cy: side / 2,
    r: (side - stroke) / 2,
    strokeWidth: stroke,
    fill: "none",
  };
  // For md this is about 56.5, of which the dash covers 39.6. The gap after it is a full
  // circumference, so no second dash begins.
  const length = 2 * Math.PI * ring.r;
  const speech = accessibilityLabel
    ? ({ accessible: true, accessibilityRole: "progressbar", accessibilityLabel } as const)
    : { "aria-hidden": true };

  return (
    <Animated.View {...speech} style={[{ width: side, height: side }, style, mayTurn && turn]}>
      <Svg width={side} height={side} viewBox={`0 0 ${side} ${side}`}>
        <Circle {...ring} stroke={suiteColorAlpha(ink, 0.18)} />
        <Circle
          {...ring}
          stroke={ink}
          strokeDasharray={`${0.7 * length} ${length}`}
          strokeLinecap="round"
          transform={`rotate(-90 ${ring.cx} ${ring.cy})`}
        />
      </Svg>
    </Animated.View>
  );
}

/**
 * Linear, because any easing would show as a hitch where one turn meets the next.
 */
const turn = {
  animationName: css.keyframes({
    from: { transform: [{ rotate: "0deg" }] },
    to: { transform: [{ rotate: "360deg" }] },
  }),
  animationDuration: 760,
  animationIterationCount: "infinite",
  animationTimingFunction: "linear",
} as const;
