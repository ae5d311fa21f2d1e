import { createContext, type ReactNode, useContext } from "react";

const LaunchRouteContext = createContext(() => {});

export type SuiteLaunchRouteProviderProps = { children: ReactNode; onReady: () => void };

/** Hands `onReady` to whoever decides on the first screen, far below. */
export function SuiteLaunchRouteProvider({ children, onReady }: SuiteLaunchRouteProviderProps) {
  return <LaunchRouteContext value={onReady}>{children}</LaunchRouteContext>;
}

/** To be called once the first screen is settled. */
export function useSuiteLaunchRouteReady(): () => void {
  return useContext(LaunchRouteContext);
}
