/*
 * Draws a labelled button on top of SuitePressable, which is handed the presses, the haptic and
 * the cooldown. The variant picks a row of `LOOKS`, the theme turns its colour names into colours,
 * and `surface` makes the background and border of them. Three flags block presses, yet each looks
 * different: `disabled` dims at once, `waiting` dims only when `useLooksWaiting` says so, and
 * `loading` puts a spinner in place of the content without dimming.
 */
import type { ReactNode } from "react";
import { type StyleProp, StyleSheet, type TextStyle, View, type ViewStyle } from "react-native";
import { SuiteSpinner } from "../motion/suite-spinner";
import { SuitePressable, type SuitePressableProps } from "../pressable/suite-pressable";
import type { SuiteHapticKind } from "../signals/haptics";
import { useLooksWaiting } from "../signals/use-looks-waiting";
import { SuiteText } from "../text/suite-text";
import { useSuiteTheme } from "../theme/theme-context";
import { type SuiteColorName, type SuiteTheme, suiteColorAlpha } from "../theme/tokens";

export type SuiteButtonVariant = "primary" | "secondary" | "ghost" | "destructive";
export type SuiteButtonSize = "lg" | "md" | "sm";

/**
 * Only these props of the pressable are open to callers. Its `disabled`, haptic and accessibility
 * state are worked out from the button's own props.
 */
export type SuiteButtonProps = Pick<
  SuitePressableProps,
  | "accessibilityHint"
  | "accessibilityLabel"
  | "accessibilityRole"
  | "accessibilityValue"
  | "ignoresPress"
  | "onPress"
  | "pressCooldownMs"
  | "testID"
> & {
  label: string;
  variant?: SuiteButtonVariant;
  size?: SuiteButtonSize;
  shape?: "rounded" | "pill";
  /** The button keeps its size and takes no presses. */
  loading?: boolean;
  /**
   * Dims the button at once, unless `loading` is set too.
   */
  disabled?: boolean;
  /** The button takes no presses for a moment, and looks disabled only when that lasts. */
  waiting?: boolean;
  fullWidth?: boolean;
  leading?: ReactNode;
  trailing?: ReactNode;
  /**
   * Comes last in the list of styles, so it wins over the computed height, opacity and surface.
   */
  style?: StyleProp<ViewStyle>;
  labelStyle?: StyleProp<TextStyle>;
};

/**
 * While loading, the content stays laid out at opacity 0 and the spinner lies over it; were it
 * removed, the button would shrink to the size of the spinner's row.
 */
export function SuiteButton({
  label,
  variant = "primary",
  size = "md",
  shape = "rounded",
  loading = false,
  disabled = false,
  waiting = false,
  fullWidth = false,
  leading,
  trailing,
  style,
  labelStyle,
  accessibilityLabel = label,
  pressCooldownMs = 500,
  ...pressable
}: SuiteButtonProps) {
  const theme = useSuiteTheme();
  // A variant outside the type gets the primary look; without the fallback, reading `look.accent`
  // would throw.
  const look = LOOKS[variant] ?? LOOKS.primary;
  const accent = theme.colors[look.accent];
  const blocked = disabled || waiting || loading;
  // The hook has to stand on the left: after `disabled ||` it would be skipped in some renders,
  // and React needs the same hooks in each.
  const looksDisabled = useLooksWaiting(waiting) || disabled;
  return (
    <SuitePressable
      {...pressable}
      accessibilityLabel={accessibilityLabel}
      accessibilityState={{ disabled: blocked, busy: loading }}
      disabled={blocked}
      haptic={look.haptic}
      pressCooldownMs={pressCooldownMs}
      android_ripple={{ color: suiteColorAlpha(accent, look.rippleAlpha), borderless: false }}
      style={[
        styles.row,
        styles.target,
        {
          minHeight: theme.control[HEIGHTS[size]],
          borderRadius: theme.radius[shape === "pill" ? "pill" : "button"],
          gap: theme.space[8],
          paddingHorizontal: theme.space[16],
          paddingVertical: theme.space[8],
          alignSelf: fullWidth ? "stretch" : "flex-start",
          ...(looksDisabled && !loading && { opacity: 0.5 }),
        },
        surface(look, theme),
        style,
      ]}
    >
      <View style={[styles.row, styles.content, { gap: theme.space[8], opacity: loading ? 0 : 1 }]}>
        {!!leading && <View>{leading}</View>}
        <SuiteText
          variant="button"
          tone={look.tone}
          numberOfLines={2}
          style={[styles.label, labelStyle]}
        >
          {label}
        </SuiteText>
        {!!trailing && <View>{trailing}</View>}
      </View>
      {loading && (
        <View style={[StyleSheet.absoluteFill, styles.row, styles.untouchable]}>
          <SuiteSpinner size="sm" color={accent} />
        </View>
      )}
    </SuitePressable>
  );
}

/**
 * Colours are kept as names, so one table serves every theme. A look without `background` is
 * transparent, and one without `border` has no line around it.
 */
type Look = {
  background?: SuiteColorName;
  border?: SuiteColorName;
  tone: SuiteColorName;
  /** Spinner and ripple. */
  accent: SuiteColorName;
  rippleAlpha: number;
  haptic: SuiteHapticKind;
};

const LOOKS: Record<SuiteButtonVariant, Look> = {
  primary: {
    background: "primary",
    tone: "onPrimary",
    accent: "onPrimary",
    rippleAlpha: 0.2,
    haptic: "light",
  },
  secondary: {
    background: "card",
    border: "primary",
    tone: "primary",
    accent: "primary",
    rippleAlpha: 0.13,
    haptic: "light",
  },
  ghost: { tone: "primary", accent: "primary", rippleAlpha: 0.13, haptic: "light" },
  destructive: {
    background: "card",
    border: "danger",
    tone: "danger",
    accent: "danger",
    rippleAlpha: 0.13,
    haptic: "medium",
  },
};

/**
 * Keys into `theme.control`, which holds the heights themselves. They are used as a minimum, so a
 * label of two lines can make the button taller.
 */
const HEIGHTS = { lg: "buttonLg", md: "buttonMd", sm: "buttonSm" } as const;

/**
 * Ghost names neither colour and comes out transparent with a border width of 0; secondary gets
 * the card colour and a line of width 1 in primary.
 */
function surface({ background, border }: Look, { colors }: SuiteTheme): ViewStyle {
  return {
    backgroundColor: background ? colors[background] : "transparent",
    borderWidth: border ? 1 : 0,
    borderColor: border && colors[border],
  };
}

/**
 * With `pointerEvents` at none, the content and the spinner's layer are not touch targets
 * themselves, so a touch on them lands on the pressable around them. `flexShrink` lets a long
 * label wrap within the row instead of pushing out of it.
 */
const styles = StyleSheet.create({
  row: { flexDirection: "row", alignItems: "center", justifyContent: "center" },
  // In a browser the frame of the focus stands off: on a dark button itself it could not be seen.
  target: { overflow: "hidden", outlineOffset: 2 },
  content: { flexShrink: 1, maxWidth: "100%", pointerEvents: "none" },
  label: { flexShrink: 1, textAlign: "center" },
  untouchable: { pointerEvents: "none" },
});
