import { type ComponentProps, useRef, useState } from "react";
import {
  type GestureResponderEvent,
  type KeyDownEvent,
  Platform,
  type Pressable,
  type StyleProp,
  StyleSheet,
  type ViewStyle,
} from "react-native";
import { type SuiteHapticKind, suiteHaptic } from "../signals/haptics";
import { useSuiteReduceMotion } from "../signals/reduce-motion";
import { suiteMotion } from "../theme/tokens";
import { browserAccessibility, describeInBrowser, pressWithKey } from "./browser-accessibility";
import { PressTarget } from "./press-target";
import { wasMeantForAnother } from "./second-tap";

export type SuitePressableProps = Omit<ComponentProps<typeof Pressable>, "style" | "disabled"> & {
  disabled?: boolean;
  /** Wins over the fade of a press, so an opacity belongs in it only while the control is dimmed. */
  style?: StyleProp<ViewStyle>;
  /** Played for each press that counts, just before `onPress`. */
  haptic?: SuiteHapticKind;
  /** A second press within this time is taken for a slip and ignored. */
  pressCooldownMs?: number;
  /** Asked at each press: true for one that was meant for something else. It leaves no trace. */
  ignoresPress?: () => boolean;
};

export function SuitePressable({
  haptic = "none",
  pressCooldownMs = 0,
  ignoresPress,
  disabled = false,
  accessibilityRole = "button",
  accessibilityState,
  accessibilityValue,
  onPressIn,
  onPressOut,
  onPress,
  onKeyDown,
  style,
  ...rest
}: SuitePressableProps) {
  const isDisabled = disabled || accessibilityState?.disabled === true;
  const state = { ...accessibilityState, disabled: isDisabled };
  const isStill = useSuiteReduceMotion();
  const lastPress = useRef(Number.NEGATIVE_INFINITY);
  // Animated values would cost every control, not just the pressed one; a press draws this view alone.
  const [isPressed, setPressed] = useState(false);
  if (isPressed && isDisabled) setPressed(false);

  function press(event: GestureResponderEvent) {
    // The toolkit still reports a finger that was down before the control was disabled.
    if (isDisabled) return;
    const elapsed = Date.now() - lastPress.current;
    // A negative time means that the clock was set back.
    if (elapsed >= 0 && elapsed < pressCooldownMs) return;
    if (wasMeantForAnother(event) || ignoresPress?.()) return;
    lastPress.current = Date.now();
    suiteHaptic(haptic);
    onPress?.(event);
  }

  return (
    <PressTarget
      {...(Platform.OS === "web" ? inBrowser(onKeyDown) : { onKeyDown })}
      disabled={isDisabled}
      accessibilityRole={accessibilityRole}
      accessibilityState={state}
      accessibilityValue={accessibilityValue}
      {...browserAccessibility(accessibilityRole, state, accessibilityValue)}
      {...describeInBrowser(
        accessibilityRole === "adjustable" ? undefined : accessibilityValue?.text,
        rest.accessibilityHint,
      )}
      onPressIn={(event) => {
        setPressed(true);
        onPressIn?.(event);
      }}
      onPressOut={(event) => {
        setPressed(false);
        if (!isDisabled) onPressOut?.(event);
      }}
      onPress={press}
      style={[
        feedback.target,
        !isStill && feedback.moving,
        !isStill && isPressed && feedback.pressed,
        style,
      ]}
      {...rest}
    />
  );
}

const inBrowser = (onKeyDown: SuitePressableProps["onKeyDown"]) => ({
  // There the toolkit waits 50 ms before it reports a finger; on the phone it doesn't.
  delayPressIn: 0,
  onKeyDown(event: KeyDownEvent) {
    pressWithKey(event);
    onKeyDown?.(event);
  },
});

const feedback = StyleSheet.create({
  // A browser takes a quick second press for the wish to mark a word.
  target: { userSelect: "none" } as ViewStyle,
  moving: {
    transition: `transform ${suiteMotion.pressMs}ms, opacity ${suiteMotion.pressMs}ms`,
  } as ViewStyle,
  pressed: { transform: [{ scale: suiteMotion.pressScale }], opacity: 0.94 },
});
