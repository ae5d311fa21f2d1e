import { type SuiteToastMessage, useSuiteToast } from "@tamzo/suite-ui";
import { useEffect } from "react";
import { expireStaffSession } from "@/lib/account/auth";
import { useSessionStore } from "@/lib/account/session";
import { setApiSessionExpiredHandler } from "@/lib/api";
import { i18n } from "@/lib/i18n";

/**
 * Tidies up when the platform no longer accepts the session, and says so: on an unattended tablet
 * nothing rings from then on.
 */
export function useSessionExpiry() {
  const toast = useSuiteToast();
  useEffect(() => {
    const notice: SuiteToastMessage = {
      tone: "warning",
      title: i18n.t("portal.loginAgain"),
      durationMs: 0,
    };
    setApiSessionExpiredHandler((expired) => {
      if (!useSessionStore.getState().session) toast.show(notice);
      return expireStaffSession(expired);
    });
    const unsubscribe = useSessionStore.subscribe(({ session }) => {
      if (session) toast.hide(notice);
    });
    return () => {
      unsubscribe();
      setApiSessionExpiredHandler(undefined);
    };
  }, [toast]);
}
