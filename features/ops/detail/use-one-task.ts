import { useSuiteToast } from "@tamzo/suite-ui";
import { usePreventRemove } from "expo-router";
import { useRef, useState } from "react";
import { messageFromApiError } from "@/lib/api";
import { useTranslation } from "@/lib/i18n";
import { useSessionStore } from "@/lib/session";

/** What staff can set going in an order, by the control that shows it running. */
export type OrderTask = "step" | "courier" | "print";

export type OneTask = ReturnType<typeof useOneTask>;

/**
 * Runs one task at a time, also after the view has gone on to another order. Until it ends the
 * screen can't be left.
 */
export function useOneTask() {
  const { t } = useTranslation();
  const toast = useSuiteToast();
  const isTaken = useRef(false);
  const [running, setRunning] = useState<{ task: OrderTask; orderNumber: string } | null>(null);
  const isSignedIn = useSessionStore((store) => store.session !== null);
  // Signing out leads to the sign-in screen, whatever runs.
  usePreventRemove(running !== null && isSignedIn);

  function run(task: OrderTask, orderNumber: string, work: () => Promise<void>) {
    // A second press can come before the screen shows what the first one did.
    if (isTaken.current) return;
    isTaken.current = true;
    setRunning({ task, orderNumber });
    void work()
      .catch((error: unknown) =>
        toast.show({ tone: "danger", title: messageFromApiError(error, t) }),
      )
      .finally(() => {
        isTaken.current = false;
        setRunning(null);
      });
  }

  return {
    running,
    run,
    isRunning: (task: OrderTask, orderNumber: string) =>
      running?.task === task && running.orderNumber === orderNumber,
  };
}
