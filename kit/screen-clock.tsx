import { useIsFocused } from "expo-router";
import type { ReactNode } from "react";
import { ClockRunsContext } from "./use-by-the-clock";

/** Lets the clocks of a screen rest while another one lies in front of it. */
export function ScreenClock({ children }: { children: ReactNode }) {
  return <ClockRunsContext value={useIsFocused()}>{children}</ClockRunsContext>;
}
