import { AccessibilityInfo } from "react-native";
import { isOldAndroid } from "./old-android";
import { systemSetting } from "./system-setting";

const useReduceMotionSetting = systemSetting("reduceMotionChanged", () =>
  AccessibilityInfo.isReduceMotionEnabled(),
);

/** Whether things should move as little as possible: the person asked for it, or the phone is old. */
export function useSuiteReduceMotion(): boolean {
  return useReduceMotionSetting() || isOldAndroid;
}
