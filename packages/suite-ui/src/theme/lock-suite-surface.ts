import { Appearance, I18nManager } from "react-native";
import type { SuiteColorScheme } from "./theme-context";

/** Makes the system's own surfaces follow the app's scheme, and keeps the layout left to right. */
export function lockSuiteSurface(scheme: SuiteColorScheme = "light", followsSystem = false) {
  // Browsers have no such override.
  Appearance.setColorScheme?.(followsSystem ? "unspecified" : scheme);
  I18nManager.allowRTL(false);
  if (I18nManager.isRTL) I18nManager.forceRTL(false);
}
