import { SuiteToastContext, type SuiteToastMessage, useSuiteToast } from "@tamzo/suite-ui";
import type { ReactNode } from "react";
import { useEndedSessions } from "@/lib/account/session-end";

/** Silences screens whose session has ended: by then somebody else may be reading. */
export function SessionToasts({ children }: { children: ReactNode }) {
  const { show, hide } = useSuiteToast();
  const endedBefore = useEndedSessions();
  const toast = {
    show: (message: SuiteToastMessage) => {
      if (useEndedSessions.getState() === endedBefore) show(message);
    },
    hide,
  };
  return <SuiteToastContext value={toast}>{children}</SuiteToastContext>;
}
