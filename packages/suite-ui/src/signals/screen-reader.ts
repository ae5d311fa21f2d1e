import { AccessibilityInfo, Platform } from "react-native";
import { systemSetting } from "./system-setting";

/** Whether a screen reader is on; a browser can't tell, and the toolkit would always say yes. */
export const useScreenReader = systemSetting("screenReaderChanged", async () =>
  Platform.OS === "web" ? false : AccessibilityInfo.isScreenReaderEnabled(),
);
