/*
 * Draws one choice as a `ChoiceRow` with a dot as its mark. Inside a group it takes its checked
 * and disabled state from the context and reports its value there; alone, it is driven by
 * `selected` and `onPress`.
 */
import { useContext } from "react";
import { View } from "react-native";
import { useSuiteTheme } from "../theme/theme-context";
import { ChoiceRow } from "./choice-row";
import { RadioGroupContext } from "./radio-context";

export type SuiteRadioProps = {
  label: string;
  value?: string | number;
  /** Given, it holds whatever the group says. */
  selected?: boolean;
  disabled?: boolean;
  onPress?: () => void;
  accessibilityLabel?: string;
};

export function SuiteRadio({
  label,
  value,
  selected,
  disabled = false,
  onPress,
  accessibilityLabel,
}: SuiteRadioProps) {
  const { colors, density, radius } = useSuiteTheme();
  // Null without a group. `checked` tests for an undefined value first, because a radio without
  // one would otherwise equal a group value that is missing or not chosen yet, and look selected.
  const group = useContext(RadioGroupContext);
  const side = density.compact ? 10 : 12;
  return (
    <ChoiceRow
      role="radio"
      label={label}
      accessibilityLabel={accessibilityLabel}
      checked={selected ?? (value !== undefined && value === group?.value)}
      disabled={disabled || group?.disabled === true}
      onPress={() => {
        onPress?.();
        // Runs after the radio's own `onPress`. A press on the radio that is already chosen isn't
        // filtered out here.
        if (value !== undefined) group?.onChange(value);
      }}
      boxStyle={{ borderRadius: radius.pill }}
      mark={
        <View
          style={{
            width: side,
            height: side,
            borderRadius: radius.pill,
            backgroundColor: colors.primary,
          }}
        />
      }
    />
  );
}
