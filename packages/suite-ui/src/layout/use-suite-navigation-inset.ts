import { Platform } from "react-native";
import { resolveSuiteNavigationInset } from "./layout";
import { useSuiteInsets } from "./use-suite-insets";

/** What to keep free at the bottom for the system's navigation. */
export function useSuiteNavigationInset(): number {
  return resolveSuiteNavigationInset({
    safeAreaBottom: useSuiteInsets().bottom,
    platform: Platform.OS,
    androidApiLevel: Platform.Version,
  });
}
