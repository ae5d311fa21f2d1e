import type { AuthTokenResponse } from "@tamzo/api-client";
import { useSuiteToast } from "@tamzo/suite-ui";
import { useRef, useState } from "react";
import { maybeCompleteOnboarding } from "@/features/auth/onboarding/onboarding-steps";
import { persistStaffSession } from "@/lib/account/auth";
import { useSessionStore } from "@/lib/account/session";
import { api, messageFromApiError } from "@/lib/api";
import { useTranslation } from "@/lib/i18n";

type SignInWay = "password" | "google";

/** Signs in by one way at a time. The launch gate then leads on; this never navigates. */
export function useStaffSignIn(persist: boolean) {
  const { t } = useTranslation();
  const toast = useSuiteToast();
  const [busy, setBusy] = useState<SignInWay | null>(null);
  const inFlight = useRef<SignInWay | null>(null);

  const showFailure = (error: unknown) =>
    toast.show({ tone: "danger", title: messageFromApiError(error, t) });

  /** The gate waits meanwhile, so that it sees the new account's own preferences. */
  async function finish(answer: AuthTokenResponse) {
    try {
      await persistStaffSession(answer, { persist, gateReady: false });
      await maybeCompleteOnboarding();
    } finally {
      useSessionStore.getState().setGateReady(true);
    }
  }

  function begin(way: SignInWay): boolean {
    if (inFlight.current) return false;
    inFlight.current = way;
    setBusy(way);
    return true;
  }

  function end(way: SignInWay) {
    // Two fingers can start both ways at once; the one that came second ends nothing.
    if (inFlight.current !== way) return;
    inFlight.current = null;
    setBusy(null);
  }

  return {
    busy,
    async withPassword(identifier: string, password: string) {
      if (!begin("password")) return;
      try {
        await finish(await api.loginWithPassword({ identifier, password }));
      } catch (error) {
        showFailure(error);
      }
      end("password");
    },
    google: {
      onBusyChange: (isBusy: boolean) => {
        if (isBusy) begin("google");
        else end("google");
      },
      onToken: async (idToken: string) => finish(await api.loginWithGoogle({ idToken })),
      onError: (message: string, error?: unknown) => {
        if (error instanceof Error) showFailure(error);
        else toast.show({ tone: "danger", title: message });
      },
    },
    apple: {
      onToken: async (identityToken: string) => finish(await api.loginWithApple({ identityToken })),
    },
  };
}
