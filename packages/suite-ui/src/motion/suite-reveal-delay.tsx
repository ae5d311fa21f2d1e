import { createContext, type ReactNode, useContext } from "react";

const RevealDelayContext = createContext(0);

export type SuiteRevealDelayProps = { delay: number; children: ReactNode };

/** Holds back every entrance below it by so many milliseconds. */
export function SuiteRevealDelay({ delay, children }: SuiteRevealDelayProps) {
  return <RevealDelayContext value={delay}>{children}</RevealDelayContext>;
}

export function useSuiteRevealDelay(): number {
  return useContext(RevealDelayContext);
}
