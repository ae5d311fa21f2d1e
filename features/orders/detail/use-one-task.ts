import { useState } from "react";
import { useLeaveGuard } from "@/kit/use-leave-guard";
import { useOneAtATime } from "@/kit/use-one-at-a-time";

/** What staff can set going in an order, by the control that shows it running. */
export type OrderTask = "step" | "courier" | "print";

export type OneTask = ReturnType<typeof useOneTask>;

/**
 * Runs one task at a time, also after the view has gone on to another order. Until it ends the
 * screen can't be left.
 */
export function useOneTask() {
  const alone = useOneAtATime();
  const [latest, setLatest] = useState<{ task: OrderTask; orderNumber: string } | null>(null);
  const running = alone.isBusy ? latest : null;
  useLeaveGuard({ isBusy: running !== null });

  function run(task: OrderTask, orderNumber: string, work: () => Promise<void>) {
    alone.run(() => {
      setLatest({ task, orderNumber });
      return work();
    });
  }

  return {
    running,
    /** Something is on its way to the platform. A ticket on its way to the printer stops no typing. */
    isSending: running !== null && running.task !== "print",
    run,
    isRunning: (task: OrderTask, orderNumber: string) =>
      running?.task === task && running.orderNumber === orderNumber,
  };
}
