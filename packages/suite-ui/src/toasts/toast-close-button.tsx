import { useContext } from "react";
import Svg, { Path } from "react-native-svg";
import { SuitePressable } from "../pressable/suite-pressable";
import { useSuiteTheme } from "../theme/theme-context";
import { ToastStageContext } from "./toast-context";

type ToastCloseButtonProps = { label?: string; onPress: () => void };

export function ToastCloseButton({ label, onPress }: ToastCloseButtonProps) {
  const { dismissLabel } = useContext(ToastStageContext);
  const { colors, control, space } = useSuiteTheme();
  return (
    <SuitePressable
      haptic="selection"
      hitSlop={8}
      accessibilityLabel={label ?? dismissLabel}
      onPress={onPress}
      style={{
        width: control.touch,
        height: control.touch,
        // The touch target is larger than the card's padding leaves room for.
        marginVertical: -space[8],
        marginRight: -space[8],
        alignItems: "center",
        justifyContent: "center",
      }}
    >
      <Svg width={18} height={18} viewBox="0 0 24 24" fill="none">
        <Path
          d="m7 7 10 10M17 7 7 17"
          stroke={colors.inkMuted}
          strokeWidth={2}
          strokeLinecap="round"
        />
      </Svg>
    </SuitePressable>
  );
}
