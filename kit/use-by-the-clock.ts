import { useSuiteAppActive } from "@tamzo/suite-ui";
import { createContext, use, useSyncExternalStore } from "react";
import { serverNow } from "@/lib/server-clock";

/** False for what lies behind another screen, where nobody reads the time. */
export const ClockRunsContext = createContext(true);

/**
 * What `read` makes of the current time, kept true while the app is in front. The component is
 * drawn again only when the answer changes, not each second.
 */
export function useByTheClock<Answer extends string | number | boolean | undefined>(
  read: (now: number) => Answer,
): Answer {
  const isRunning = useSuiteAppActive() && use(ClockRunsContext);
  return useSyncExternalStore(isRunning ? everySecond : never, () => read(serverNow()));
}

const listeners = new Set<() => void>();
let timer: ReturnType<typeof setInterval> | undefined;

/** One timer for all, so that the clocks of a list tick together. */
function everySecond(listener: () => void) {
  listeners.add(listener);
  timer ??= setInterval(() => {
    for (const each of listeners) each();
  }, 1000);
  return () => {
    listeners.delete(listener);
    if (listeners.size > 0) return;
    clearInterval(timer);
    timer = undefined;
  };
}

const never = () => () => {};
