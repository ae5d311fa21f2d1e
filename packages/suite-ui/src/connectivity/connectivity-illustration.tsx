/*
 * Draws the round picture for a connectivity state: a tinted disc, a ring, a raised tile in the
 * middle and a small status dot. The state picks what the tile holds, a spinner while reconnecting
 * and otherwise a struck-through cloud or signal. One accent colour at several strengths tints the
 * parts, and a screen reader meets them as a single image.
 */
import { StyleSheet, View, type ViewStyle } from "react-native";
import { SuiteSpinner } from "../motion/suite-spinner";
import { useSuiteTheme } from "../theme/theme-context";
import { suiteColorAlpha } from "../theme/tokens";
import { ConnectivityGlyph } from "./connectivity-glyph";
import type { SuiteConnectivityState } from "./connectivity-look";

export type ConnectivityIllustrationProps = {
  state: SuiteConnectivityState;
  label?: string;
  accent: string;
  /** Smaller, for a small window. */
  tight: boolean;
};

export function ConnectivityIllustration({
  state,
  label,
  accent,
  tight,
}: ConnectivityIllustrationProps) {
  const { colors, radius, shadow } = useSuiteTheme();
  // The ring is placed by half the difference to the disc. For 96 and 80 that is 8, less 1 for the
  // disc's border, so 7; the tight pair of 82 and 68 gives 6. Other sizes stay centred as long as
  // the border is 1 wide.
  const disc = tight ? 82 : 96;
  const ring = tight ? 68 : 80;
  return (
    <View
      accessible
      accessibilityRole="image"
      accessibilityLabel={label}
      style={[
        circle(disc),
        {
          borderColor: suiteColorAlpha(accent, 0.16),
          backgroundColor: suiteColorAlpha(accent, 0.07),
        },
      ]}
    >
      <View
        style={[
          circle(ring),
          // The disc's own border lies outside the box that this is placed in.
          { position: "absolute", top: (disc - ring) / 2 - 1, left: (disc - ring) / 2 - 1 },
          { borderColor: suiteColorAlpha(accent, 0.12) },
        ]}
      />
      <View
        style={[
          circle(tight ? 54 : 60),
          {
            borderRadius: radius.xxl,
            borderColor: suiteColorAlpha(accent, 0.18),
            backgroundColor: colors.card,
          },
          shadow.float,
        ]}
      >
        {state === "reconnecting" ? (
          <SuiteSpinner size="lg" color={accent} />
        ) : (
          <ConnectivityGlyph name={state === "service" ? "cloud" : "signal"} color={accent} />
        )}
      </View>
      <View
        style={[
          circle(14),
          styles.status,
          tight ? { right: 5, bottom: 8 } : { right: 8, bottom: 10 },
          { borderColor: suiteColorAlpha(accent, 0.22), backgroundColor: colors.card },
        ]}
      >
        <View style={[styles.dot, { backgroundColor: accent }]} />
      </View>
    </View>
  );
}

/**
 * Gives a round box with a thin border that centres its children. Styles listed after it can
 * replace parts of it, as the middle tile does with its corner radius.
 */
const circle = (side: number): ViewStyle => ({
  width: side,
  height: side,
  alignItems: "center",
  justifyContent: "center",
  borderRadius: side / 2,
  borderWidth: 1,
});

/**
 * The dot is 6 wide inside a badge of 14, which centres it through the style from circle.
 */
const styles = StyleSheet.create({
  status: { position: "absolute" },
  dot: { width: 6, height: 6, borderRadius: 3 },
});
