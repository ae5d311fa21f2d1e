import { useState } from "react";

/** 1 for forwards, to content that comes in from the right; -1 for back. */
export type SuiteSwapDirection = 1 | -1;

export function suiteSwapDirection(previous: number, next: number): SuiteSwapDirection {
  return next >= previous ? 1 : -1;
}

/** The direction of the last change of a value, such as the index of a tab. */
export function useSuiteSwapDirection(value: number): SuiteSwapDirection {
  const [last, setLast] = useState({ value, direction: 1 as SuiteSwapDirection });
  if (value === last.value) return last.direction;
  const direction = suiteSwapDirection(last.value, value);
  setLast({ value, direction });
  return direction;
}
