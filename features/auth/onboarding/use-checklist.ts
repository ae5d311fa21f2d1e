import { useIsFocused } from "expo-router";
import { useEffect, useEffectEvent, useRef, useState } from "react";
import { loadOnboardingSteps, type OnboardingStep } from "@/features/settings/onboarding";
import { messageFromApiError } from "@/lib/api";
import { useTranslation } from "@/lib/i18n";

/** The set-up steps, read afresh each time the screen comes to the front. */
export function useChecklist() {
  const { t } = useTranslation();
  const [steps, setSteps] = useState<OnboardingStep[]>([]);
  const [error, setError] = useState<string>();
  const newestLoad = useRef(0);

  const showError = (failure: unknown) => setError(messageFromApiError(failure, t));

  const load = async () => {
    newestLoad.current += 1;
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
  const loadOnFocus = useEffectEvent(load);
  useEffect(() => {
    if (!isFocused) return;
    void loadOnFocus();
    return () => {
      newestLoad.current += 1;
    };
  }, [isFocused]);

  return { steps, error, load, showError };
}
