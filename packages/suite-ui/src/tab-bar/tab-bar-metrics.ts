/*
 * Works out the bottom bar's measures from the usable width, the system's text size and the
 * navigation inset. The arithmetic is a plain function that can be called without rendering; the
 * hook feeds it the current window and insets, so its callers follow a rotation or a new text
 * size.
 */
import { useWindowDimensions } from "react-native";
import { SUITE_COMPACT_PHONE_WIDTH } from "../layout/layout";
import { useSuiteInsets } from "../layout/use-suite-insets";
import { useSuiteNavigationInset } from "../layout/use-suite-navigation-inset";
import { suiteControl, suiteSpace, suiteType } from "../theme/tokens";

export type SuiteBottomTabBarMetrics = {
  compact: boolean;
  largeText: boolean;
  /** Labels grow with the system's text only so far as the bar has room. */
  cappedFontScale: number;
  labelLineCount: number;
  labelMinHeight: number;
  /** The room that the bar takes at the bottom of the window. */
  clearance: number;
};

const LARGEST_FONT_SCALE = 1.15;
const ICON_HEIGHT = 26;

export function suiteBottomTabBarMetrics(
  availableWidth: number,
  fontScale: number,
  navigationInset: number,
): SuiteBottomTabBarMetrics {
  // Held between 1 and 1.15: a system scale of 0.9 gives 1, and 1.3 gives 1.15.
  const cappedFontScale = Math.min(LARGEST_FONT_SCALE, Math.max(1, fontScale));
  const labelLineCount = 1;
  const labelMinHeight = suiteType.tab.line * labelLineCount * cappedFontScale;
  return {
    compact: availableWidth < SUITE_COMPACT_PHONE_WIDTH,
    largeText: fontScale > LARGEST_FONT_SCALE,
    cappedFontScale,
    labelLineCount,
    labelMinHeight,
    clearance:
      suiteSpace[4] +
      Math.max(navigationInset, suiteSpace[4]) +
      Math.max(suiteControl.touch, ICON_HEIGHT + labelMinHeight),
  };
}

export function useSuiteBottomTabBarMetrics(): SuiteBottomTabBarMetrics {
  const { width, fontScale } = useWindowDimensions();
  const { left, right } = useSuiteInsets();
  // Side insets come off first, so compact depends on the width that the tabs can use.
  return suiteBottomTabBarMetrics(width - left - right, fontScale, useSuiteNavigationInset());
}
