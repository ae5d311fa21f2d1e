import { useContext } from "react";
import { SafeAreaInsetsContext } from "react-native-safe-area-context";

const noInsets = { top: 0, right: 0, bottom: 0, left: 0 };

/** The safe-area insets; none where no safe-area provider stands above, as in tests. */
export function useSuiteInsets() {
  return useContext(SafeAreaInsetsContext) ?? noInsets;
}
