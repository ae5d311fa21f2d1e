import { useContext } from "react";
import { View } from "react-native";
import { SuitePressable } from "../pressable/suite-pressable";
import { SuiteText } from "../text/suite-text";
import { useSuiteTheme } from "../theme/theme-context";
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
  accessibilityLabel = label,
}: SuiteRadioProps) {
  const { colors, control, density, space } = useSuiteTheme();
  const group = useContext(RadioGroupContext);
  const checked = selected ?? (group !== null && value !== undefined && value === group.value);
  const isDisabled = disabled || group?.disabled === true;
  const ring = density.compact ? 20 : 22;
  const dot = density.compact ? 10 : 12;
  return (
    <SuitePressable
      accessibilityRole="radio"
      accessibilityLabel={accessibilityLabel}
      accessibilityState={{ checked, disabled: isDisabled }}
      haptic="selection"
      onPress={() => {
        onPress?.();
        if (value !== undefined) group?.onChange(value);
      }}
      style={{
        flexDirection: "row",
        alignItems: "center",
        gap: space[12],
        minHeight: control.touch,
        opacity: isDisabled ? 0.5 : 1,
      }}
    >
      <View
        style={{
          width: ring,
          height: ring,
          alignItems: "center",
          justifyContent: "center",
          borderRadius: ring / 2,
          borderWidth: 1.5,
          borderColor: checked ? colors.primary : colors.controlBorder,
          backgroundColor: isDisabled ? colors.actionSecondary : colors.card,
        }}
      >
        {checked && (
          <View
            style={{
              width: dot,
              height: dot,
              borderRadius: dot / 2,
              backgroundColor: colors.primary,
            }}
          />
        )}
      </View>
      <SuiteText style={{ flex: 1 }}>{label}</SuiteText>
    </SuitePressable>
  );
}
