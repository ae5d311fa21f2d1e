/*
 * Draws the cross that closes a toast; what closing does is left to `onPress`.
 */
import { useContext } from "react";
import { SuitePressable } from "../pressable/suite-pressable";
import { SuiteLineDrawing } from "../text/suite-line-drawing";
import { useSuiteTheme } from "../theme/theme-context";
import { ToastStageContext } from "./toast-context";

type ToastCloseButtonProps = { label?: string; onPress: () => void };

export function ToastCloseButton({ label, onPress }: ToastCloseButtonProps) {
  // The toast's own label wins, and the provider's serves only where none is given.
  const { dismissLabel } = useContext(ToastStageContext);
  // With a `touch` of 44 and a margin of -8 above and below, the button takes up 28 of the row's
  // height, the same as the icon tile.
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
      <SuiteLineDrawing path="m7 7 10 10M17 7 7 17" size={18} color={colors.inkMuted} />
    </SuitePressable>
  );
}
