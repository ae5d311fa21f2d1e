import { useSuiteInsets } from "../layout/use-suite-insets";
import { useSuiteTheme } from "../theme/theme-context";

/** A top inset below this is no status bar. */
const LEAST_STATUS_BAR = 12;

/** The height of the status bar where the safe area doesn't tell it. */
export function useSuiteStatusFallback(): number {
  return useSuiteInsets().top;
}

/** What a screen leaves free above its content, inside the safe area. */
export function useSuiteScreenTopInset(applyTop = true): number {
  const { space } = useSuiteTheme();
  const { top } = useSuiteInsets();
  const fallback = useSuiteStatusFallback();
  if (!applyTop) return 0;
  return space[8] + (top < LEAST_STATUS_BAR ? fallback : 0);
}

export type NavigationInsetCompensation = {
  includeBottomInset: boolean;
  /** The screen's container keeps clear of the bottom inset by itself. */
  bottomEdgeApplied: boolean;
  keyboardVisible: boolean;
  safeAreaBottom: number;
  navigationInset: number;
};

/** The part of the system's navigation that content still has to keep clear of. */
export function suiteNavigationInsetCompensation({
  includeBottomInset,
  bottomEdgeApplied,
  keyboardVisible,
  safeAreaBottom,
  navigationInset,
}: NavigationInsetCompensation): number {
  if (!includeBottomInset || keyboardVisible) return 0;
  const covered = bottomEdgeApplied ? Math.max(0, safeAreaBottom) : 0;
  return Math.max(0, navigationInset - covered);
}
