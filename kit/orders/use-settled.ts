import { useEffect, useState } from "react";

/** Long enough to see that the buttons have changed. */
const SETTLE_MS = 600;

/**
 * Whether the buttons for `step` have stood there long enough to be meant. While the platform is
 * slow, staff press again and again: the last of these presses must not take the step after.
 * With `opens` their first moment counts too: a double press must not open an order and work it.
 */
export function useSettled(
  step: string | undefined,
  isBusy: boolean,
  { opens = false } = {},
): boolean {
  const [settled, setSettled] = useState(opens ? undefined : step);
  const isNew = step !== settled;
  useEffect(() => {
    if (isBusy || !isNew) return;
    const timer = setTimeout(() => setSettled(step), SETTLE_MS);
    return () => clearTimeout(timer);
  }, [isBusy, isNew, step]);
  return !isNew;
}
