import { Circle, Path, Svg } from "react-native-svg";
import { SuitePressable } from "../pressable/suite-pressable";
import { useSuiteTheme } from "../theme/theme-context";

export type PasswordRevealProps = {
  revealed: boolean;
  label: string;
  disabled: boolean;
  onPress: () => void;
};

/** Lies over the right end of a password's input box. */
export function PasswordReveal({ revealed, label, disabled, onPress }: PasswordRevealProps) {
  const { control, space } = useSuiteTheme();
  return (
    <SuitePressable
      accessibilityLabel={label}
      accessibilityState={{ disabled, selected: revealed }}
      disabled={disabled}
      haptic="selection"
      onPress={onPress}
      style={{
        position: "absolute",
        top: 0,
        bottom: 0,
        right: space[8],
        width: control.touch,
        minHeight: control.touch,
        alignItems: "center",
        justifyContent: "center",
        ...(disabled && { opacity: 0.45 }),
      }}
    >
      <PasswordVisibilityIcon open={revealed} />
    </SuitePressable>
  );
}

function PasswordVisibilityIcon({ open }: { open: boolean }) {
  const { colors, density } = useSuiteTheme();
  const size = density.compact ? 20 : 22;
  return (
    <Svg
      width={size}
      height={size}
      viewBox="0 0 24 24"
      fill="none"
      stroke={colors.inkMuted}
      strokeWidth={1.8}
      strokeLinecap="round"
      strokeLinejoin="round"
    >
      <Path d="M2.5 12C5 7.6 8.2 5.5 12 5.5s7 2.1 9.5 6.5c-2.5 4.4-5.7 6.5-9.5 6.5S5 16.4 2.5 12Z" />
      <Circle cx={12} cy={12} r={2.6} />
      {!open && <Path d="M4 4l16 16" />}
    </Svg>
  );
}
