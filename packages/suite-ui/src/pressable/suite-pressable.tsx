import { useEffect, useRef } from "react";
import {
  type GestureResponderEvent,
  Pressable,
  type PressableProps,
  type StyleProp,
  type ViewStyle,
} from "react-native";
import Animated, { useAnimatedStyle, useSharedValue, withTiming } from "react-native-reanimated";
import { type SuiteHapticKind, suiteHaptic } from "../signals/haptics";
import { useSuiteReduceMotion } from "../signals/reduce-motion";
import { suiteMotion } from "../theme/tokens";

export type SuitePressableProps = Omit<PressableProps, "style" | "disabled"> & {
  disabled?: boolean;
  style?: StyleProp<ViewStyle>;
  /** Played for each press that counts, just before `onPress`. */
  haptic?: SuiteHapticKind;
  /** A second press within this time is taken for a slip and ignored. */
  pressCooldownMs?: number;
};

const AnimatedPressable = Animated.createAnimatedComponent(Pressable);

export function SuitePressable({
  haptic = "none",
  pressCooldownMs = 0,
  disabled = false,
  accessibilityRole = "button",
  accessibilityState,
  onPressIn,
  onPressOut,
  onPress,
  style,
  ...rest
}: SuitePressableProps) {
  const isDisabled = disabled || accessibilityState?.disabled === true;
  const isStill = useSuiteReduceMotion();
  const lastPress = useRef(Number.NEGATIVE_INFINITY);
  const pressed = useSharedValue(0);
  const feedback = useAnimatedStyle(() => {
    const scale = 1 - pressed.value * (1 - suiteMotion.pressScale);
    if (pressed.value === 0) return { transform: [{ scale }] };
    return { transform: [{ scale }], opacity: 1 - pressed.value * 0.06 };
  });

  useEffect(() => {
    if (isDisabled || isStill) pressed.set(0);
  }, [isDisabled, isStill, pressed]);

  function press(event: GestureResponderEvent) {
    const elapsed = Date.now() - lastPress.current;
    // A negative time means that the clock was set back.
    if (elapsed >= 0 && elapsed < pressCooldownMs) return;
    lastPress.current = Date.now();
    suiteHaptic(haptic);
    onPress?.(event);
  }

  return (
    <AnimatedPressable
      disabled={isDisabled}
      accessibilityRole={accessibilityRole}
      accessibilityState={{ ...accessibilityState, disabled: isDisabled }}
      onPressIn={(event) => {
        pressed.set(withTiming(1, { duration: suiteMotion.pressMs }));
        onPressIn?.(event);
      }}
      onPressOut={(event) => {
        pressed.set(withTiming(0, { duration: suiteMotion.pressMs }));
        onPressOut?.(event);
      }}
      onPress={press}
      style={[isStill ? null : feedback, style]}
      {...rest}
    />
  );
}
