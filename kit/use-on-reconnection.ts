import { useEffect, useEffectEvent, useRef } from "react";
import { useNetworkStore } from "@/lib/network";

/** For what failed while the platform was out of reach: nobody should have to ask for it again. */
export function useOnReconnection(run: () => void) {
  const isOnline = useNetworkStore(({ phase }) => phase === "online");
  const wasOnline = useRef(isOnline);
  const runNow = useEffectEvent(run);
  useEffect(() => {
    if (isOnline && !wasOnline.current) runNow();
    wasOnline.current = isOnline;
  }, [isOnline]);
}
