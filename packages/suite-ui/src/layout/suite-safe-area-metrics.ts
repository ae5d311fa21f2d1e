import { Dimensions, StatusBar } from "react-native";
import { initialWindowMetrics, type Metrics } from "react-native-safe-area-context";

/** What a safe-area provider can start with, so that the first frame is in place. */
export function suiteSafeAreaMetrics(): Metrics {
  if (initialWindowMetrics) return initialWindowMetrics;
  const { width, height } = Dimensions.get("window");
  return {
    frame: { x: 0, y: 0, width, height },
    insets: { top: StatusBar.currentHeight ?? 24, right: 0, bottom: 0, left: 0 },
  };
}
