import { isOldAndroid } from "../signals/old-android";
import { useSuiteReduceMotion } from "../signals/reduce-motion";
import { useSuiteTheme } from "../theme/theme-context";
import { suiteMotion } from "../theme/tokens";

/** How every stack of screens looks and moves; an animation that is named is not used. */
export function useSuiteStackScreenOptions(_animation?: string) {
  const background = { backgroundColor: useSuiteTheme().colors.canvas };
  return {
    headerShown: false,
    animation: "none",
    animationDuration: useTransitionMs(),
    animationTypeForReplace: "push",
    gestureEnabled: !isOldAndroid,
    freezeOnBlur: false,
    contentStyle: background,
    // What the stack that a script draws calls the same.
    cardStyle: background,
  } as const;
}

export function useSuiteTabScreenOptions() {
  const { colors } = useSuiteTheme();
  return {
    animation: "none",
    transitionSpec: { animation: "timing", config: { duration: useTransitionMs() } },
    sceneStyle: { backgroundColor: colors.canvas },
  } as const;
}

function useTransitionMs() {
  return useSuiteReduceMotion() ? suiteMotion.reduceFadeMs : suiteMotion.tabMs;
}
