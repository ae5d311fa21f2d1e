import { takesOrders } from "@/lib/branch/takes-orders";
import { serverNow } from "@/lib/server-clock";
import type { KitchenCore } from "./kitchen-core";
import type { KitchenData } from "./state";

const READ_AGAIN_MS = 60_000;
/** Timers take no more than some weeks, and the clock may be set meanwhile. */
const LONGEST_WAIT_MS = 3_600_000;

/**
 * A colleague may have paused the restaurant, may lengthen the pause or close for the day, and a
 * pause ends by itself. While the selected branch is closed, calls `read` every minute, and at once
 * when no end ahead is known or the restaurant opens, perhaps with this branch, until stopped.
 */
export function followPauseEnd({ store }: KitchenCore, read: () => void): () => void {
  let end: ReturnType<typeof setTimeout> | undefined;
  let reads: ReturnType<typeof setInterval> | undefined;
  let isEndRead = false;
  let wasRestaurantOpen = true;

  function stopReading() {
    clearInterval(reads);
    reads = undefined;
  }

  function check() {
    clearTimeout(end);
    const data = store.getState();
    const left = pauseLeftMs(data);
    if (left === null) stopReading();
    else reads ??= setInterval(read, READ_AGAIN_MS);

    const isOver = left !== null && left <= 0;
    if (left !== null && !isOver) end = setTimeout(check, Math.min(left, LONGEST_WAIT_MS));
    const isRestaurantOpen = takesOrders(data.profile, null);
    const isNews =
      (isOver && !isEndRead) || (left !== null && isRestaurantOpen && !wasRestaurantOpen);
    isEndRead = isOver;
    wasRestaurantOpen = isRestaurantOpen;
    if (isNews) read();
  }

  check();
  const unsubscribe = store.subscribe(check);
  return () => {
    unsubscribe();
    clearTimeout(end);
    stopReading();
  };
}

/** Null while there is no pause, or staff are changing it; 0 or less when no end is known. */
function pauseLeftMs({ profile, branch, pauseRecord, openBusy }: KitchenData): number | null {
  if (!profile || takesOrders(profile, branch) || openBusy) return null;
  return (pauseRecord?.resumeAt ?? 0) - serverNow();
}
