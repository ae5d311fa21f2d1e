import type { RefObject } from "react";
import type { TextInputInstance } from "react-native";

/** For a button beside an input: its press took the focus, and with it back the keyboard stays. */
export function focusAgain(input: RefObject<TextInputInstance | null>) {
  requestAnimationFrame(() => input.current?.focus());
}
