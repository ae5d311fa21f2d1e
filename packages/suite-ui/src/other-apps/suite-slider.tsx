/*
 * A controlled slider that draws the value it is given and keeps just its measured width in state.
 * Touches, arrow keys and screen reader actions work out a raw value, which is snapped before
 * onChange hears it. The caller must pass the new value back, or the thumb stays where it was.
 */
import { useState } from "react";
import { type GestureResponderEvent, View } from "react-native";
import { useSuiteTheme } from "../theme/theme-context";
import { snapSuiteSliderValue } from "./slider-value";

export type SuiteSliderProps = {
  value: number;
  onChange: (value: number) => void;
  min?: number;
  max?: number;
  step?: number;
  disabled?: boolean;
  accessibilityLabel?: string;
  accessibilityValueText?: string;
};

const THUMB = 24;
const STEPS_OF_KEYS: Record<string, number> = {
  ArrowUp: 1,
  ArrowRight: 1,
  ArrowDown: -1,
  ArrowLeft: -1,
};

export function SuiteSlider({
  value,
  onChange,
  min = 0,
  max = 100,
  step = 1,
  disabled = false,
  accessibilityLabel,
  accessibilityValueText,
}: SuiteSliderProps) {
  const { colors, control, radius, shadow } = useSuiteTheme();
  // It is 0 until the first layout. Until then touches are ignored, since a position can't be
  // divided by it, and the thumb isn't drawn.
  const [width, setWidth] = useState(0);
  const now = snapSuiteSliderValue(value, min, max, step);
  // How far along the thumb stands, from 0 to 1. Equal ends would divide by zero, so they give 0.
  const share = max === min ? 0 : Math.min(Math.max((now - min) / (max - min), 0), 1);
  // It reports even when the snapped value equals the current one, so a drag within one step can
  // repeat the same value.
  const change = (raw: number) => onChange(snapSuiteSliderValue(raw, min, max, step));

  // Serves the start of a touch and its moves. The clamp holds a finger beyond the edge at the
  // end: on a width of 200 with a range of 0 to 100, 50 gives 25 and 230 gives 100.
  const follow = ({ nativeEvent }: GestureResponderEvent) => {
    if (width === 0 || disabled) return;
    change(min + Math.min(Math.max(nativeEvent.locationX / width, 0), 1) * (max - min));
  };

  // The thumb travels the width less its own 24, which keeps it inside at both ends: on a width of
  // 200 it goes from 0 to 176.
  return (
    <View
      accessible
      accessibilityRole="adjustable"
      accessibilityLabel={accessibilityLabel}
      aria-disabled={disabled}
      aria-valuemin={min}
      aria-valuemax={max}
      aria-valuenow={now}
      aria-valuetext={accessibilityValueText}
      accessibilityActions={[{ name: "increment" }, { name: "decrement" }]}
      onAccessibilityAction={({ nativeEvent }) => {
        if (!disabled) change(now + (nativeEvent.actionName === "increment" ? step : -step));
      }}
      tabIndex={disabled ? -1 : 0}
      onKeyDown={(event) => {
        const steps = STEPS_OF_KEYS[event.nativeEvent.key];
        if (!steps || disabled) return;
        // Else the page would scroll.
        event.preventDefault();
        // Counts from the snapped value, so the move starts on what is shown and announced.
        change(now + steps * step);
      }}
      onLayout={({ nativeEvent }) => setWidth(nativeEvent.layout.width)}
      onStartShouldSetResponder={() => !disabled}
      onMoveShouldSetResponder={() => !disabled}
      onResponderGrant={follow}
      onResponderMove={follow}
      style={{ minHeight: control.touch, justifyContent: "center", opacity: disabled ? 0.5 : 1 }}
    >
      {/* Touches are measured from the slider itself, so nothing inside it may take them. */}
      <View
        style={{
          height: 4,
          borderRadius: radius.pill,
          backgroundColor: colors.skeletonStrong,
          pointerEvents: "none",
        }}
      >
        <View
          style={{
            width: `${share * 100}%`,
            height: 4,
            borderRadius: radius.pill,
            backgroundColor: colors.primary,
          }}
        />
      </View>
      {width > 0 && (
        <View
          style={[
            {
              position: "absolute",
              left: share * (width - THUMB),
              width: THUMB,
              height: THUMB,
              borderRadius: THUMB / 2,
              borderWidth: 2,
              borderColor: colors.primary,
              backgroundColor: colors.card,
              pointerEvents: "none",
            },
            shadow.card,
          ]}
        />
      )}
    </View>
  );
}
