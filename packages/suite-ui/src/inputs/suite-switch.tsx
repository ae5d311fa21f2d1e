import { Platform, Switch, View } from "react-native";
import { SuiteSpinner } from "../motion/suite-spinner";
import { SuitePressable } from "../pressable/suite-pressable";
import { useSuiteTheme } from "../theme/theme-context";

export type SuiteSwitchProps = {
  value: boolean;
  onValueChange: (value: boolean) => void;
  disabled?: boolean;
  /** The owner is saving the change. */
  loading?: boolean;
  accessibilityLabel?: string;
  accessibilityHint?: string;
};

export function SuiteSwitch({
  value,
  onValueChange,
  disabled = false,
  loading = false,
  accessibilityLabel,
  accessibilityHint,
}: SuiteSwitchProps) {
  const { colors, control, density, radius } = useSuiteTheme();
  return (
    <SuitePressable
      accessibilityRole="switch"
      accessibilityLabel={accessibilityLabel}
      accessibilityHint={accessibilityHint}
      accessibilityState={{ checked: value, disabled: disabled || loading, busy: loading }}
      haptic="selection"
      onPress={() => onValueChange(!value)}
      style={{
        width: Math.max(control.touch, density.compact ? 48 : 52),
        height: control.touch,
        alignItems: "center",
        justifyContent: "center",
        borderRadius: radius.pill,
        ...(disabled && !loading && { opacity: 0.5 }),
      }}
    >
      {/* The platform's widget only shows the value: the press belongs to the whole control. */}
      <View
        aria-hidden
        style={{
          pointerEvents: "none",
          opacity: loading ? 0 : 1,
          transform: density.compact ? [{ scale: 0.9 }] : undefined,
        }}
      >
        <Switch
          value={value}
          trackColor={{ false: colors.border, true: colors.primary }}
          // White in the dark too: a thumb like the card would be lost on its track.
          thumbColor={colors.onDark}
          {...(Platform.OS === "web" && inBrowser(colors.onDark))}
        />
      </View>
      {loading && (
        <SuiteSpinner size="sm" color={colors.primary} style={{ position: "absolute" }} />
      )}
    </SuitePressable>
  );
}

/** A browser's widget has a second colour for its thumb, and takes the focus unless disabled. */
const inBrowser = (thumb: string) => ({ activeThumbColor: thumb, disabled: true });
