/*
 * Draws the surface that other content sits on: one view for most variants, two for a raised card.
 * The styles are registered once for each theme and picked by variant. When raised, the caller's
 * style is split, so that the wrapper carries the shadow and the place among neighbours while the
 * inner view carries the look and the content.
 */
import { View, type ViewProps } from "react-native";
import { useSuiteTheme } from "../theme/theme-context";
import { splitRaisedCardStyle } from "./split-raised-card-style";
import { themedStyles } from "./themed-styles";

export type SuiteCardVariant = "raised" | "inverse" | "tinted" | "flat";

export type SuiteCardProps = ViewProps & {
  variant?: SuiteCardVariant;
  padded?: boolean;
};

export function SuiteCard({ variant = "raised", padded = true, style, ...view }: SuiteCardProps) {
  const styles = stylesOf(useSuiteTheme());
  const look = [styles.card, styles[variant], padded && styles.padded];
  if (variant !== "raised") return <View {...view} style={[look, style]} />;

  // `outline` comes after `styles.shadow` below, so a caller's own radius or background also
  // shapes the shadow. The other view props go to the inner view, not to the wrapper.
  const { outer, surface, outline, fills } = splitRaisedCardStyle(style);
  return (
    <View style={[styles.shadow, outline, outer]}>
      <View {...view} style={[look, surface, fills && styles.filling]} />
    </View>
  );
}

/**
 * `filling` is added only when the wrapper has a size of its own; without it the surface would
 * stay as tall as its content.
 */
const stylesOf = themedStyles(({ colors, radius, shadow, space }) => ({
  card: { backgroundColor: colors.card, borderRadius: radius.card, overflow: "hidden" },
  raised: { borderColor: colors.border, borderWidth: 1 },
  inverse: { backgroundColor: colors.inverse },
  tinted: { backgroundColor: colors.primarySurface },
  flat: { backgroundColor: colors.canvas },
  padded: { padding: space[16] },
  shadow: {
    ...shadow.card,
    backgroundColor: colors.card,
    borderRadius: radius.card,
    pointerEvents: "box-none",
  },
  filling: { flex: 1 },
}));
