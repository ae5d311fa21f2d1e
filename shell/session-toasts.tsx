import { SuiteToastContext, useSuiteToast } from "@tamzo/suite-ui";
import type { ReactNode } from "react";
import { useEndedSessions, whileSessionLasts } from "@/lib/account/session-end";

/** Silences screens whose session has ended: by then somebody else may be reading. */
export function SessionToasts({ children }: { children: ReactNode }) {
  const { show, hide } = useSuiteToast();
  const endedBefore = useEndedSessions();
  const toast = { show: whileSessionLasts(show, endedBefore), hide };
  return <SuiteToastContext value={toast}>{children}</SuiteToastContext>;
}
