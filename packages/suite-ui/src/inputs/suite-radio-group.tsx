/*
 * Lays out a column of radios and shares the chosen value, the disabled state and the change
 * handler with them through `RadioGroupContext`. Radios in `children` therefore work the same way
 * as those made from `options`. The owner holds the value; nothing is stored here.
 */
import type { ReactNode } from "react";
import { View } from "react-native";
import { useSuiteTheme } from "../theme/theme-context";
import { RadioGroupContext } from "./radio-context";
import { SuiteRadio } from "./suite-radio";

export type SuiteRadioOption<Value extends string | number = string> = {
  value: Value;
  label: string;
  /**
   * Adds to the group's `disabled`: an option is off if either is true, so `false` here can't turn
   * one on in a disabled group.
   */
  disabled?: boolean;
};

export type SuiteRadioGroupProps<Value extends string | number = string> = {
  value?: Value;
  onChange: (value: Value) => void;
  /**
   * Each value is also the React key, so values must be unique, and 1 clashes with "1".
   */
  options?: SuiteRadioOption<Value>[];
  children?: ReactNode;
  disabled?: boolean;
  accessibilityLabel?: string;
};

export function SuiteRadioGroup<Value extends string | number>({
  value,
  onChange,
  options = [],
  children,
  disabled = false,
  accessibilityLabel,
}: SuiteRadioGroupProps<Value>) {
  const { space } = useSuiteTheme();
  // Its radios only ever report the values that they were given.
  const report = onChange as (value: string | number) => void;
  return (
    <RadioGroupContext value={{ value, disabled, onChange: report }}>
      <View
        accessibilityRole="radiogroup"
        accessibilityLabel={accessibilityLabel}
        style={{ gap: space[4] }}
      >
        {options.map((option) => (
          <SuiteRadio key={option.value} {...option} />
        ))}
        {children}
      </View>
    </RadioGroupContext>
  );
}
