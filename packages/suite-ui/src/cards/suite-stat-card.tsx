/*
 * Shows one figure with its label above and an optional hint below, inside a raised SuiteCard. The
 * card is a single accessible element: label, value and hint are joined by commas unless the
 * caller gives a text of its own.
 */
import { useWindowDimensions } from "react-native";
import { SuiteText } from "../text/suite-text";
import { useSuiteTheme } from "../theme/theme-context";
import type { SuiteColorName } from "../theme/tokens";
import { SuiteCard } from "./suite-card";

export type SuiteStatCardProps = {
  label: string;
  /** The figure, formatted. */
  value: string;
  /**
   * An empty hint counts as none: it is neither drawn nor read out.
   */
  hint?: string;
  hintTone?: "success" | "danger" | "warning";
  accessibilityLabel?: string;
};

/** A tile of one figure; several share a row. */
export function SuiteStatCard({
  label,
  value,
  hint,
  hintTone = "success",
  accessibilityLabel,
}: SuiteStatCardProps) {
  const { space } = useSuiteTheme();
  // Sets the card's minimum width: at scale 1 it is 96, as 72 is less; from about 1.33 on the
  // letters decide, and at 2 it is 144.
  const { fontScale } = useWindowDimensions();
  return (
    <SuiteCard
      accessible
      accessibilityRole="summary"
      accessibilityLabel={accessibilityLabel ?? [label, value, hint].filter(Boolean).join(", ")}
      // Wider with much enlarged letters, or the label's words would break.
      style={{ flex: 1, minWidth: Math.max(96, 72 * fontScale), gap: space[4] }}
    >
      <SuiteText variant="overline" tone="inkMuted" numberOfLines={2}>
        {label}
      </SuiteText>
      <SuiteText variant="displaySm" numberOfLines={1} adjustsFontSizeToFit minimumFontScale={0.7}>
        {value}
      </SuiteText>
      {!!hint && (
        <SuiteText variant="caption" tone={HINT_TONES[hintTone]} numberOfLines={2}>
          {hint}
        </SuiteText>
      )}
    </SuiteCard>
  );
}

/**
 * The hint's tone is a meaning, not a colour name: a warning is written in gold.
 */
const HINT_TONES: Record<NonNullable<SuiteStatCardProps["hintTone"]>, SuiteColorName> = {
  success: "success",
  danger: "danger",
  warning: "gold",
};
