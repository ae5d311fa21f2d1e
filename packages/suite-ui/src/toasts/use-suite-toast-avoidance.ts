import type { LayoutChangeEvent } from "react-native";
import { useToastObstacle } from "./use-toast-obstacle";

/** Keeps toasts above a bar at the bottom of its window: give the bar the returned `onLayout`. */
export function useSuiteToastAvoidance(kind: "navigation" | "sticky", enabled = true) {
  const report = useToastObstacle(kind, enabled);
  return ({ nativeEvent }: LayoutChangeEvent) => report(nativeEvent.layout.height);
}
