/*
 * Draws a bordered button with a provider's icon and label, and lays a spinner over them while a
 * sign-in runs. The content stays in the layout at zero opacity when busy, so the button keeps its
 * size. It holds no state: the parent decides when it is disabled or busy.
 */
import type { ReactNode } from "react";
import { StyleSheet, View } from "react-native";
import { SuiteSpinner } from "../motion/suite-spinner";
import { SuitePressable } from "../pressable/suite-pressable";
import { SuiteText } from "../text/suite-text";
import { useSuiteTheme } from "../theme/theme-context";

export type SocialButtonProps = {
  label: string;
  icon: ReactNode;
  /**
   * This alone blocks presses and fades the button. Busy changes just what is drawn and announced,
   * so a caller must set both to stop a second press.
   */
  disabled: boolean;
  busy: boolean;
  onPress: () => void;
};

/** One sign-in provider; two share a row, one alone takes all of it. */
export function SocialButton({ label, icon, disabled, busy, onPress }: SocialButtonProps) {
  // The 45% basis lets two buttons fit a row with a gap between them, since 45 + 45 leaves 10%
  // over; at 50% the gap would push the second onto a new line. Growth then fills what is left.
  const { colors, control, fonts, radius, space } = useSuiteTheme();
  return (
    <SuitePressable
      accessibilityLabel={label}
      accessibilityState={{ disabled, busy }}
      disabled={disabled}
      onPress={onPress}
      style={{
        flexGrow: 1,
        flexShrink: 1,
        flexBasis: "45%",
        minHeight: control.buttonLg,
        alignItems: "center",
        justifyContent: "center",
        overflow: "hidden",
        borderRadius: radius.xxl,
        borderWidth: 1,
        borderColor: colors.border,
        backgroundColor: colors.card,
        ...(disabled && { opacity: 0.6 }),
      }}
    >
      <View style={[styles.content, { gap: space[8], opacity: busy ? 0 : 1 }]}>
        <View style={styles.icon}>{icon}</View>
        <SuiteText numberOfLines={2} style={[styles.label, { fontFamily: fonts.bodySemi }]}>
          {label}
        </SuiteText>
      </View>
      {busy && (
        <View style={[StyleSheet.absoluteFill, styles.spinner]}>
          <SuiteSpinner />
        </View>
      )}
    </SuitePressable>
  );
}

/**
 * Content and spinner ignore pointer events, so the touch lands on the pressable around them.
 */
const styles = StyleSheet.create({
  content: { flexDirection: "row", alignItems: "center", pointerEvents: "none" },
  icon: { width: 24, height: 24, alignItems: "center", justifyContent: "center" },
  label: { flexShrink: 1, textAlign: "center" },
  spinner: { alignItems: "center", justifyContent: "center", pointerEvents: "none" },
});
