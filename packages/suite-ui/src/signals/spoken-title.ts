import { useEffect } from "react";
import { AccessibilityInfo } from "react-native";
import { useSuiteReduceMotion } from "./reduce-motion";
import { useIsInFront } from "./screen-in-front";

/** Reads out what has just come up, once it has faded in. */
export function useSpokenTitle(title: string | undefined, isShown: boolean) {
  const isStill = useSuiteReduceMotion();
  useEffect(() => {
    if (!isShown || !title) return;
    const announce = () => AccessibilityInfo.announceForAccessibility(title);
    const timer = setTimeout(announce, isStill ? 0 : 180);
    return () => clearTimeout(timer);
  }, [isShown, title, isStill]);
}

/**
 * Reads out a screen's title as the screen opens and when staff come back to it: the phone itself
 * says only the name of whatever gets the focus, which mostly is the back button.
 */
export function useSuiteSpokenScreen(title: string) {
  useSpokenTitle(title, useIsInFront());
}
