/*
 * Draws a square pressable around one icon, or around a spinner while loading. Its styles are laid
 * over each other in order: the base, the variant's surface, the shadow and last the caller's
 * style, so the later one wins where two set the same property.
 */
import type { ReactNode } from "react";
import type { StyleProp, ViewStyle } from "react-native";
import { SuiteSpinner } from "../motion/suite-spinner";
import { SuitePressable, type SuitePressableProps } from "../pressable/suite-pressable";
import { useSuiteTheme } from "../theme/theme-context";
import type { SuiteTheme } from "../theme/tokens";
import { SuiteChevronLeft } from "./suite-chevron-left";

export type SuiteIconButtonVariant = "white" | "tinted" | "mint" | "plain";
export type SuiteIconButtonShape = "rounded" | "circle";

export type SuiteIconButtonProps = Pick<
  SuitePressableProps,
  "accessibilityHint" | "accessibilityLabel" | "onPress" | "pressCooldownMs" | "testID"
> & {
  /** The icon; a left chevron when left out. */
  children?: ReactNode;
  variant?: SuiteIconButtonVariant;
  /**
   * Decides the corners of the white and plain variants. Tinted and mint bring a radius of their
   * own, which comes later in the styles and wins.
   */
  shape?: SuiteIconButtonShape;
  /** Only the white variant has a shadow. */
  elevated?: boolean;
  disabled?: boolean;
  /**
   * Puts a spinner in the icon's place, marks the button as busy and blocks presses.
   */
  loading?: boolean;
  style?: StyleProp<ViewStyle>;
};

export function SuiteIconButton({
  children,
  variant = "white",
  shape = "rounded",
  elevated = true,
  disabled = false,
  loading = false,
  pressCooldownMs = 350,
  style,
  ...pressable
}: SuiteIconButtonProps) {
  const theme = useSuiteTheme();
  const { colors, control } = theme;
  // Used for the press handling and the accessibility state alike, so that both agree. Disabled
  // and loading together give a blocked, busy button at full opacity, because the dimming needs
  // disabled without loading.
  const blocked = disabled || loading;
  // Picks the spinner's colour: primary on tinted and mint, ink on white and plain.
  const onTint = variant === "tinted" || variant === "mint";
  return (
    <SuitePressable
      {...pressable}
      accessibilityState={{ disabled: blocked, busy: loading }}
      disabled={blocked}
      haptic="light"
      pressCooldownMs={pressCooldownMs}
      style={[
        {
          width: control.iconButton,
          height: control.iconButton,
          alignItems: "center",
          justifyContent: "center",
          borderRadius: theme.radius[shape === "circle" ? "pill" : "lg"],
          ...(disabled && !loading && { opacity: 0.5 }),
        },
        SURFACES[variant]?.(theme),
        variant === "white" && elevated && theme.shadow.card,
        style,
      ]}
    >
      {loading ? (
        <SuiteSpinner size="sm" color={onTint ? colors.primary : colors.ink} />
      ) : (
        (children ?? <SuiteChevronLeft color={colors.ink} />)
      )}
    </SuitePressable>
  );
}

/**
 * Read when a button renders, by which time the module has loaded, so it can stand below the
 * component. The entries are functions so that the colours come from the theme in use.
 */
const SURFACES: Record<SuiteIconButtonVariant, (theme: SuiteTheme) => ViewStyle> = {
  white: ({ colors }) => ({
    backgroundColor: colors.card,
    borderColor: colors.border,
    borderWidth: 1,
  }),
  tinted: ({ colors, radius }) => ({
    backgroundColor: colors.primarySurface,
    borderRadius: radius.pill,
  }),
  mint: ({ colors, radius }) => ({
    backgroundColor: colors.actionSecondary,
    borderRadius: radius.xxl,
  }),
  plain: () => ({ backgroundColor: "transparent" }),
};
