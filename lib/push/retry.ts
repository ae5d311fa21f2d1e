import { StoreApiError } from "@tamzo/api-client";
import { isPassingFault } from "@/lib/api/passing-fault";
import { createTimer } from "@/lib/network/timer";

const RETRY_MS = 60_000;

/** Does work again some time after a passing fault, if it is still wanted then. */
export function createRetry() {
  const timer = createTimer();
  return {
    stop: timer.stop,
    after(fault: unknown, isWanted: () => boolean, work: () => Promise<unknown>) {
      if (!isWanted() || !mayPass(fault)) return;
      timer.start(RETRY_MS, () => {
        if (isWanted()) void work();
      });
    },
  };
}

/**
 * The push services name their faults in many ways, so all count as passing but one: a build without
 * the project or the file by which they know the app.
 */
function mayPass(fault: unknown): boolean {
  if (fault instanceof StoreApiError) return isPassingFault(fault);
  return !/projectId|googleServicesFile/.test(String(fault));
}
