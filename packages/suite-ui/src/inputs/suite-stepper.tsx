/*
 * Shows a number between a minus and a plus button and asks the owner for the next one. No number
 * is stored: a press starts from the `value` of the last render, moves it by one stride, stops it
 * at the limit on that side and passes it to `onChange`. Both buttons receive the same range and
 * the id of the number's text, so the value can be read out from either.
 */
import { useId } from "react";
import { View } from "react-native";
import { SuitePressable } from "../pressable/suite-pressable";
import { SuiteGlyph } from "../text/suite-glyph";
import { SuiteText } from "../text/suite-text";
import { useSuiteStrings, useSuiteTheme } from "../theme/theme-context";

export type SuiteStepperProps = {
  /**
   * Shown as given, even outside the range; being outside just turns off the button that leads
   * further out.
   */
  value: number;
  onChange: (value: number) => void;
  min?: number;
  max?: number;
  /**
   * The last step may be shorter: with a value of 97, a step of 5 and a maximum of 99, plus gives
   * 99. Minus then gives 94, so the values do not stay on a grid.
   */
  step?: number;
  variant?: "default" | "pill";
  /** Shown and spoken in place of the number. */
  valueLabel?: string;
  accessibilityIncreaseLabel?: string;
  accessibilityDecreaseLabel?: string;
  disabled?: boolean;
};

export function SuiteStepper({
  value,
  onChange,
  min = 0,
  max = 99,
  step = 1,
  variant = "default",
  valueLabel,
  accessibilityIncreaseLabel,
  accessibilityDecreaseLabel,
  disabled = false,
}: SuiteStepperProps) {
  const { colors, density, fonts, radius, space, type } = useSuiteTheme();
  const strings = useSuiteStrings();
  const isPill = variant === "pill";
  // A step of 0 would leave the number where it is, and a negative one would swap the two buttons.
  // These, NaN and infinity all count as 1, while fractions are kept.
  const stride = Number.isFinite(step) && step > 0 ? step : 1;
  const valueId = useId();
  // Spread into both buttons, so that they cannot disagree on the range. `text` stays undefined
  // without a `valueLabel`, which leaves `now` to speak for the value.
  const button = { isPill, valueId, range: { min, max, now: value, text: valueLabel } };
  return (
    <View
      style={[
        {
          flexDirection: "row",
          alignItems: "center",
          gap: space[12],
          opacity: disabled ? 0.6 : 1,
        },
        isPill && {
          gap: space[density.compact ? 8 : 16],
          padding: density.compact ? 0 : space[4],
          borderWidth: 1,
          borderColor: colors.border,
          borderRadius: radius.pill,
        },
      ]}
    >
      <StepButton
        {...button}
        glyph="minus"
        label={accessibilityDecreaseLabel ?? strings.decrease}
        disabled={disabled || value <= min}
        onPress={() => onChange(Math.max(min, value - stride))}
      />
      <SuiteText
        variant="bodyLg"
        nativeID={valueId}
        // A phone says nothing by itself when a button's value changes.
        accessibilityLiveRegion="polite"
        style={{
          fontFamily: fonts.bodyExtra,
          fontSize: type.title.size,
          lineHeight: type.title.line,
        }}
      >
        {valueLabel ?? value}
      </SuiteText>
      <StepButton
        {...button}
        glyph="plus"
        label={accessibilityIncreaseLabel ?? strings.increase}
        disabled={disabled || value >= max}
        onPress={() => onChange(Math.min(max, value + stride))}
      />
    </View>
  );
}

type StepButtonProps = {
  glyph: "minus" | "plus";
  isPill: boolean;
  valueId: string;
  label: string;
  range: { min: number; max: number; now: number; text?: string };
  disabled: boolean;
  /**
   * The parent has already bound the stride and the limit into this, so the button knows nothing
   * of the arithmetic.
   */
  onPress: () => void;
};

function StepButton(props: StepButtonProps) {
  const { glyph, isPill, valueId, label, range, disabled, onPress } = props;
  const { colors, control, density, radius } = useSuiteTheme();
  // In a compact theme just the drawn circle shrinks to 36; the pressable around it keeps
  // `control.touch` in width and height, so the area to hit does not shrink along with the circle.
  const circle = density.compact ? 36 : control.touch;
  const isPlus = glyph === "plus";
  return (
    <SuitePressable
      accessibilityLabel={label}
      accessibilityValue={range}
      // A browser lets no button have a value, so the shown one describes it.
      {...{ "aria-describedby": valueId }}
      disabled={disabled}
      haptic="selection"
      onPress={onPress}
      style={{
        width: control.touch,
        height: control.touch,
        alignItems: "center",
        justifyContent: "center",
        borderRadius: radius.pill,
        ...(disabled && { opacity: 0.45 }),
      }}
    >
      <View
        style={{
          width: circle,
          height: circle,
          alignItems: "center",
          justifyContent: "center",
          borderRadius: radius.pill,
          borderWidth: isPlus || isPill ? 0 : 1,
          borderColor: colors.primary,
          backgroundColor: isPlus ? colors.primary : isPill ? colors.canvas : colors.card,
        }}
      >
        <SuiteGlyph
          name={glyph}
          size={18}
          strokeWidth={2.2}
          color={isPlus ? colors.onPrimary : colors.primary}
        />
      </View>
    </SuitePressable>
  );
}
