import { type SuiteToastMessage, useSuiteToast } from "@tamzo/suite-ui";
import { useRef, useState } from "react";
import { messageFromApiError } from "@/lib/api";
import { useTranslation } from "@/lib/i18n";

/** Runs what a press started, and ignores every other press until it ends. */
export function useOneAtATime() {
  const { t } = useTranslation();
  const toast = useSuiteToast();
  // A second press can come before the screen shows what the first one did.
  const isTaken = useRef(false);
  const [isBusy, setBusy] = useState(false);
  const complaint = useRef<SuiteToastMessage>(null);

  /** Says what is wrong until staff try again: beside a "Saved" it would be untrue. */
  const complain = (message: SuiteToastMessage) => {
    complaint.current = message;
    toast.show(message);
  };

  /**
   * People are told when the work fails; work that has more to say catches its own error. False when
   * the press was ignored.
   */
  const run = (work: () => Promise<void>): boolean => {
    if (isTaken.current) return false;
    isTaken.current = true;
    setBusy(true);
    if (complaint.current) toast.hide(complaint.current);
    void work()
      .catch((error: unknown) => complain({ tone: "danger", title: messageFromApiError(error, t) }))
      .finally(() => {
        isTaken.current = false;
        setBusy(false);
      });
    return true;
  };

  return { isBusy, run, complain };
}
