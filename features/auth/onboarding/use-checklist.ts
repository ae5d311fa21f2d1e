/*
 * Keeps the onboarding steps and the latest error for the screen, loading when it is focused and a
 * session exists, or when load is called for a retry. A shared counter decides which load may
 * still write its result.
 */
import { useIsFocused } from "expo-router";
import { useEffect, useEffectEvent, useRef, useState } from "react";
import { useSessionStore } from "@/lib/account/session";
import { messageFromApiError } from "@/lib/api";
import { useTranslation } from "@/lib/i18n";
import { loadOnboardingSteps, type OnboardingStep } from "./onboarding-steps";

/** The set-up steps, read afresh each time the screen comes to the front. */
export function useChecklist() {
  const { t } = useTranslation();
  const [steps, setSteps] = useState<OnboardingStep[]>([]);
  const [error, setError] = useState<string>();
  const newestLoad = useRef(0);

  const showError = (failure: unknown) => setError(messageFromApiError(failure, t));

  const load = async () => {
    newestLoad.current += 1;
    // Each load remembers its number. If a second starts before the first answers, the first finds
    // 2 instead of its own 1 and is dropped, success or failure. Steps already shown stay during a
    // reload; only the error is cleared.
    const own = newestLoad.current;
    setError(undefined);
    try {
      const loaded = await loadOnboardingSteps();
      if (own === newestLoad.current) setSteps(loaded);
    } catch (failure) {
      if (own === newestLoad.current) showError(failure);
    }
  };

  const isFocused = useIsFocused();
  // A browser opens this address before the stored session has been read.
  const isSignedIn = useSessionStore((store) => store.session !== null);
  // load is a new function on every render. As a plain dependency it would restart the effect
  // after each state change it causes.
  const loadOnFocus = useEffectEvent(load);
  useEffect(() => {
    if (!isFocused || !isSignedIn) return;
    void loadOnFocus();
    return () => {
      // On losing focus or the session, the counter moves on, so a late answer is ignored.
      newestLoad.current += 1;
    };
  }, [isFocused, isSignedIn]);

  return { steps, error, load, showError };
}
