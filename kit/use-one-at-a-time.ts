import { useRef, useState } from "react";

/** Runs what a press started, and ignores every other press until it ends. */
export function useOneAtATime() {
  // A second press can come before the screen shows what the first one did.
  const isTaken = useRef(false);
  const [isBusy, setBusy] = useState(false);

  /** The work tells people about its own failure. */
  const run = (work: () => Promise<void>) => {
    if (isTaken.current) return;
    isTaken.current = true;
    setBusy(true);
    void work().finally(() => {
      isTaken.current = false;
      setBusy(false);
    });
  };

  return { isBusy, run };
}
