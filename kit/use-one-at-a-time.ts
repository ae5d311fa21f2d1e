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
  const failure = useRef<SuiteToastMessage>(null);

  /**
   * People are told when the work fails; work that has more to say catches its own error. False when
   * the press was ignored.
   */
  const run = (work: () => Promise<void>): boolean => {
    if (isTaken.current) return false;
    isTaken.current = true;
    setBusy(true);
    // Beside the "Saved" of the next attempt, "Please try again" would be untrue.
    if (failure.current) toast.hide(failure.current);
    void work()
      .catch((error: unknown) => {
        failure.current = { tone: "danger", title: messageFromApiError(error, t) };
        toast.show(failure.current);
      })
      .finally(() => {
        isTaken.current = false;
        setBusy(false);
      });
    return true;
  };

  return { isBusy, run };
}
