/*
 * Carries a radio group's value, disabled state and change handler down to its radios; it is null
 * outside a group.
 */
import { createContext } from "react";

type RadioGroup = {
  value: string | number | undefined;
  disabled: boolean;
  onChange: (value: string | number) => void;
};

export const RadioGroupContext = createContext<RadioGroup | null>(null);
