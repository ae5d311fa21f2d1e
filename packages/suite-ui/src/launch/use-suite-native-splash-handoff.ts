import { useEffect, useEffectEvent, useRef } from "react";

type SplashHandoff = {
  ready: boolean;
  hide: () => unknown;
  /** The splash goes after this long in any case, so that a start that never ends is seen. */
  maximumHoldMs?: number;
};

/** Hides the system's splash screen once, as soon as the app is ready. */
export function useSuiteNativeSplashHandoff({
  ready,
  hide,
  maximumHoldMs = 8000,
}: SplashHandoff): void {
  const isHidden = useRef(false);

  const handOff = useEffectEvent(async () => {
    if (isHidden.current) return;
    isHidden.current = true;
    try {
      await hide();
    } catch {
      // The other trigger may still try.
      isHidden.current = false;
    }
  });

  useEffect(() => {
    if (ready) void handOff();
  }, [ready]);

  useEffect(() => {
    const timer = setTimeout(handOff, maximumHoldMs);
    return () => clearTimeout(timer);
  }, [maximumHoldMs]);
}
