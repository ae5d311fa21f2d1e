/*
 * Lays out a pressable row with a small box and its label, for a checkbox or a radio button. The
 * row holds no state: `checked` decides the border colour and whether the mark is drawn, and a
 * press goes to the caller's `onPress`.
 */
import type { ReactNode } from "react";
import { View, type ViewStyle } from "react-native";
import { SuitePressable, type SuitePressableProps } from "../pressable/suite-pressable";
import { SuiteText } from "../text/suite-text";
import { useSuiteTheme } from "../theme/theme-context";

export type ChoiceRowProps = Pick<
  SuitePressableProps,
  "accessibilityHint" | "accessibilityLabel" | "onPress"
> & {
  role: "checkbox" | "radio";
  /**
   * The visible text, also read aloud unless `accessibilityLabel` gives a fuller one.
   */
  label: string;
  checked: boolean;
  /**
   * Fades the row, tints the box and reaches the pressable through `accessibilityState`.
   */
  disabled: boolean;
  /** Of the box in which the mark stands. */
  boxStyle: ViewStyle;
  /** Shows while it is checked. */
  mark: ReactNode;
};

/** A box that can be marked, and what it stands for. */
export function ChoiceRow({
  role,
  label,
  accessibilityLabel = label,
  checked,
  disabled,
  boxStyle,
  mark,
  ...pressable
}: ChoiceRowProps) {
  const { colors, control, density, space } = useSuiteTheme();
  // The border lies inside this side, so a mark has 17 or 19 across, unless `boxStyle`, which is
  // spread last, changes the box.
  const side = density.compact ? 20 : 22;
  return (
    <SuitePressable
      {...pressable}
      accessibilityRole={role}
      accessibilityLabel={accessibilityLabel}
      accessibilityState={{ checked, disabled }}
      haptic="selection"
      style={{
        flexDirection: "row",
        alignItems: "center",
        gap: space[12],
        minHeight: control.touch,
        ...(disabled && { opacity: 0.5 }),
      }}
    >
      <View
        style={{
          width: side,
          height: side,
          alignItems: "center",
          justifyContent: "center",
          borderWidth: 1.5,
          borderColor: checked ? colors.primary : colors.controlBorder,
          backgroundColor: disabled ? colors.actionSecondary : colors.card,
          ...boxStyle,
        }}
      >
        {checked && mark}
      </View>
      <SuiteText style={{ flexShrink: 1 }}>{label}</SuiteText>
    </SuitePressable>
  );
}
