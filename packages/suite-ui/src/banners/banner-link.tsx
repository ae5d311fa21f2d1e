/*
 * Draws a banner's action as a tinted pill with a label and a chevron, or with a spinner in their
 * place while the action runs. Colours come from the banner, so the pill matches its tone. It
 * keeps no state; the parent passes in whether it is loading or disabled.
 */
import { ActivityIndicator } from "react-native";
import { SuitePressable } from "../pressable/suite-pressable";
import { SuiteGlyph } from "../text/suite-glyph";
import { SuiteText } from "../text/suite-text";
import { useSuiteTheme } from "../theme/theme-context";
import { type SuiteColorName, suiteColorAlpha } from "../theme/tokens";

export type BannerLinkProps = {
  label: string;
  onPress: () => void;
  /**
   * Blocks presses like disabled, but doesn't fade the pill and is announced as busy.
   */
  loading: boolean;
  disabled: boolean;
  /**
   * Needed while loading: the visible label is gone then, and the spinner gives the button no
   * words of its own.
   */
  accessibilityLabel?: string;
  accessibilityHint?: string;
  /**
   * A resolved colour value, for the tint, spinner and chevron; tone below is a theme colour's
   * name, which the text looks up itself.
   */
  accent: string;
  tone: SuiteColorName;
};

/** The small action of a banner. */
export function BannerLink({
  label,
  onPress,
  loading,
  disabled,
  accessibilityLabel,
  accessibilityHint,
  accent,
  tone,
}: BannerLinkProps) {
  // The touch size is a minimum in both directions, so a short label or a lone spinner still
  // leaves a full target.
  const { control, fonts, radius, space } = useSuiteTheme();
  return (
    <SuitePressable
      accessibilityLabel={accessibilityLabel}
      accessibilityHint={accessibilityHint}
      accessibilityState={{ disabled, busy: loading }}
      disabled={disabled || loading}
      onPress={onPress}
      style={{
        flexDirection: "row",
        alignItems: "center",
        justifyContent: "center",
        alignSelf: "flex-start",
        flexShrink: 0,
        gap: space[4],
        minWidth: control.touch,
        minHeight: control.touch,
        paddingHorizontal: space[12],
        paddingVertical: space[8],
        borderRadius: radius.pill,
        backgroundColor: suiteColorAlpha(accent, 0.1),
        ...(disabled && { opacity: 0.55 }),
      }}
    >
      {loading ? (
        <ActivityIndicator size="small" color={accent} />
      ) : (
        <>
          <SuiteText
            variant="label"
            tone={tone}
            numberOfLines={1}
            adjustsFontSizeToFit
            minimumFontScale={0.72}
            style={{ flexShrink: 1, fontFamily: fonts.bodySemi }}
          >
            {label}
          </SuiteText>
          <SuiteGlyph name="chevronRight" size={15} color={accent} strokeWidth={2} />
        </>
      )}
    </SuitePressable>
  );
}
