/*
 * Shows a short label in a tinted, bordered box with an optional icon, for reading only. The tone
 * picks a row of `TONES`, the theme turns its names into colours, and the border gets an alpha of
 * its own. The badge is one accessible element named by its label, so the icon is hidden from
 * screen readers.
 */
import type { ReactNode } from "react";
import { type StyleProp, View, type ViewStyle } from "react-native";
import { SuiteText } from "../text/suite-text";
import { useSuiteTheme } from "../theme/theme-context";
import { type SuiteColorName, suiteColorAlpha } from "../theme/tokens";

export type SuiteBadgeTone = "primary" | "gold" | "success" | "warning" | "danger" | "neutral";

export type SuiteBadgeProps = {
  label: string;
  icon?: ReactNode;
  tone?: SuiteBadgeTone;
  style?: StyleProp<ViewStyle>;
};

/**
 * The badge is as wide as its content, up to the width of its parent; beyond that the label is cut
 * to one line.
 */
export function SuiteBadge({ label, icon, tone = "primary", style }: SuiteBadgeProps) {
  const { colors, radius, space } = useSuiteTheme();
  const [background, border, alpha, text] = TONES[tone];
  return (
    <View
      accessible
      accessibilityRole="text"
      accessibilityLabel={label}
      style={[
        {
          flexDirection: "row",
          alignItems: "center",
          alignSelf: "flex-start",
          flexShrink: 1,
          maxWidth: "100%",
          gap: space[4],
          paddingHorizontal: space[8],
          paddingVertical: space[4],
          borderRadius: radius.chip,
          borderWidth: 1,
          borderColor: suiteColorAlpha(colors[border], alpha),
          backgroundColor: colors[background],
        },
        style,
      ]}
    >
      {!!icon && <View aria-hidden>{icon}</View>}
      <SuiteText variant="label" tone={text} numberOfLines={1} style={{ flexShrink: 1 }}>
        {label}
      </SuiteText>
    </View>
  );
}

/**
 * Read by position in `SuiteBadge`. Background, border and text have the same type, so the
 * compiler won't notice if two of them are swapped.
 */
type ToneColors = [
  background: SuiteColorName,
  border: SuiteColorName,
  borderAlpha: number,
  text: SuiteColorName,
];

/**
 * The text repeats the border's colour name except for warning, written in `ink`, and neutral, in
 * `inkMuted`. Neutral alone has its border at alpha 1.
 */
const TONES: Record<SuiteBadgeTone, ToneColors> = {
  primary: ["primaryTint", "primary", 0.18, "primary"],
  gold: ["goldSoft", "gold", 0.24, "gold"],
  success: ["successSurface", "success", 0.2, "success"],
  warning: ["warningSurface", "warning", 0.22, "ink"],
  danger: ["dangerSurface", "danger", 0.18, "danger"],
  neutral: ["card", "border", 1, "inkMuted"],
};
