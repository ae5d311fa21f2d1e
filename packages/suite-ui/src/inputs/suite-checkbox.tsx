import { View } from "react-native";
import Svg, { Path } from "react-native-svg";
import { SuitePressable } from "../pressable/suite-pressable";
import { SuiteText } from "../text/suite-text";
import { useSuiteTheme } from "../theme/theme-context";

export type SuiteCheckboxProps = {
  checked: boolean;
  onChange: (checked: boolean) => void;
  label: string;
  disabled?: boolean;
  accessibilityHint?: string;
};

export function SuiteCheckbox(props: SuiteCheckboxProps) {
  const { checked, onChange, label, disabled = false, accessibilityHint } = props;
  const { colors, control, density, space } = useSuiteTheme();
  const box = density.compact ? 20 : 22;
  const mark = density.compact ? 14 : 15;
  return (
    <SuitePressable
      accessibilityRole="checkbox"
      accessibilityLabel={label}
      accessibilityHint={accessibilityHint}
      accessibilityState={{ checked, disabled }}
      haptic="selection"
      onPress={() => onChange(!checked)}
      style={{
        flexDirection: "row",
        alignItems: "center",
        gap: space[12],
        minHeight: control.touch,
        opacity: disabled ? 0.5 : 1,
      }}
    >
      <View
        style={{
          width: box,
          height: box,
          alignItems: "center",
          justifyContent: "center",
          borderRadius: 6,
          borderWidth: 1.5,
          borderColor: checked ? colors.primary : colors.controlBorder,
          backgroundColor: disabled
            ? colors.actionSecondary
            : checked
              ? colors.primary
              : colors.card,
        }}
      >
        {checked && (
          <Svg width={mark} height={mark} viewBox="0 0 20 20" fill="none">
            <Path
              d="m4.5 10.5 3.5 3.5 7.5-8"
              stroke={colors.onPrimary}
              strokeWidth={2.2}
              strokeLinecap="round"
              strokeLinejoin="round"
            />
          </Svg>
        )}
      </View>
      <SuiteText style={{ flexShrink: 1 }}>{label}</SuiteText>
    </SuitePressable>
  );
}
