import { useContext, useEffect, useId, useRef } from "react";
import type { LayoutChangeEvent } from "react-native";
import { type ToastAvoidance, ToastAvoidanceContext } from "./toast-context";

/** Keeps toasts above a bar at the bottom of its window: give the bar the returned `onLayout`. */
export function useSuiteToastAvoidance(kind: keyof ToastAvoidance, enabled = true) {
  const bars = useContext(ToastAvoidanceContext)[kind];
  const id = useId();
  const height = useRef(0);

  useEffect(() => {
    if (!enabled) return;
    bars.set(id, height.current);
    return () => bars.remove(id);
  }, [bars, id, enabled]);

  return (event: LayoutChangeEvent) => {
    height.current = event.nativeEvent.layout.height;
    if (enabled) bars.set(id, height.current);
  };
}
