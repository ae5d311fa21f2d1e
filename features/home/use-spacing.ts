import { type SuiteTheme, useSuiteLayout, useSuiteTheme } from "@tamzo/suite-ui";
import { isCompactPortraitLayout, isLowWindow } from "@/kit/window-size";

type Step = Exclude<keyof SuiteTheme["space"], "page">;

/** The theme's step for a gap of the home screen: the smaller the window, the tighter. */
export function useSpacing(steps: { tightest: Step; tight: Step; wide: Step }): number {
  const { space } = useSuiteTheme();
  const layout = useSuiteLayout();
  if (isLowWindow(layout)) return space[steps.tightest];
  return space[isCompactPortraitLayout(layout) ? steps.tight : steps.wide];
}
