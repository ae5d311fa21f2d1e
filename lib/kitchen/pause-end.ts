import { serverNow } from "@/lib/server-clock";
import type { KitchenCore } from "./kitchen-core";
import type { KitchenData } from "./state";

const READ_AGAIN_MS = 60_000;
/** Timers take no more than some weeks, and the clock may be set meanwhile. */
const LONGEST_WAIT_MS = 3_600_000;

/**
 * A colleague may have paused the restaurant, and a pause ends by itself. While the restaurant is
 * closed and no end ahead is known, calls `read` at once and then every minute, until stopped.
 */
export function followPauseEnd({ store }: KitchenCore, read: () => void): () => void {
  let end: ReturnType<typeof setTimeout> | undefined;
  let reads: ReturnType<typeof setInterval> | undefined;

  function stopReading() {
    clearInterval(reads);
    reads = undefined;
  }

  function check() {
    clearTimeout(end);
    const left = pauseLeftMs(store.getState());
    if (left === null || left > 0) {
      stopReading();
      if (left !== null) end = setTimeout(check, Math.min(left, LONGEST_WAIT_MS));
    } else if (reads === undefined) {
      reads = setInterval(read, READ_AGAIN_MS);
      read();
    }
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
function pauseLeftMs({ profile, pauseRecord, openBusy }: KitchenData): number | null {
  if (profile?.storeOpen !== false || openBusy) return null;
  return (pauseRecord?.resumeAt ?? 0) - serverNow();
}
