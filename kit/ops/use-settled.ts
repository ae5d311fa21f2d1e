import { useEffect, useState } from "react";

/** Long enough to see that the buttons have changed. */
const SETTLE_MS = 600;

/**
 * Whether the buttons for `step` have stood there long enough to be meant. While the platform is
 * slow, staff press again and again: the last of these presses must not take the step after.
 */
export function useSettled(step: string | undefined, isBusy: boolean): boolean {
  const [settled, setSettled] = useState(step);
  const isNew = step !== settled;
  useEffect(() => {
    if (isBusy || !isNew) return;
    const timer = setTimeout(() => setSettled(step), SETTLE_MS);
    return () => clearTimeout(timer);
  }, [isBusy, isNew, step]);
  return !isNew;
}
