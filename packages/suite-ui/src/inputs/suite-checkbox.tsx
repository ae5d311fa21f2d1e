/*
 * Draws a checkbox as a `ChoiceRow` with a tick as its mark. It keeps no state: a press hands the
 * opposite of `checked` to the owner, and the box changes when the owner passes the new value
 * back.
 */
import { SuiteLineDrawing } from "../text/suite-line-drawing";
import { useSuiteTheme } from "../theme/theme-context";
import { ChoiceRow } from "./choice-row";

export type SuiteCheckboxProps = {
  checked: boolean;
  onChange: (checked: boolean) => void;
  label: string;
  disabled?: boolean;
  accessibilityHint?: string;
};

/**
 * The primary fill is added when the box is both checked and enabled, while the tick's color
 * depends on `disabled` alone. The two must change together, or the tick could vanish into its
 * background.
 */
export function SuiteCheckbox({
  checked,
  onChange,
  label,
  disabled = false,
  accessibilityHint,
}: SuiteCheckboxProps) {
  const { colors, density } = useSuiteTheme();
  return (
    <ChoiceRow
      role="checkbox"
      label={label}
      accessibilityHint={accessibilityHint}
      checked={checked}
      disabled={disabled}
      onPress={() => onChange(!checked)}
      boxStyle={{
        borderRadius: 6,
        ...(checked && !disabled && { backgroundColor: colors.primary }),
      }}
      mark={
        <SuiteLineDrawing
          path="m4.5 10.5 3.5 3.5 7.5-8"
          box={20}
          size={density.compact ? 14 : 15}
          // On the pale fill of a disabled box a white mark could not be seen.
          color={disabled ? colors.primary : colors.onPrimary}
          strokeWidth={2.2}
        />
      }
    />
  );
}
