import { useSessionStore } from "@/lib/account/session";
import {
  flushOrderQueue,
  type QueueFlushResult,
  setFlushWishHandler,
} from "@/lib/offline-order-queue";
import { createTimer } from "./timer";

const SOON_MS = 30_000;

/** What became of the actions that were stored for a restaurant. */
export type QueueNews = QueueFlushResult & { tenantId?: string };

/** Decides when stored order actions are sent, and passes on what became of them. */
export function createQueueSender(isOnline: () => boolean, onResult: (news: QueueNews) => void) {
  const soon = createTimer();

  async function send() {
    if (!isOnline()) return;
    const tenantId = useSessionStore.getState().session?.tenantId;
    const result = await flushOrderQueue();
    if (result.flushed > 0 || result.failed.length > 0) onResult({ ...result, tenantId });
  }

  return {
    send,
    /** From now on it also sends by itself: after a sign-in, and while an action waits. */
    start() {
      setFlushWishHandler((wish) => {
        if (!soon.isRunning()) soon.start(SOON_MS, () => void send());
        if (wish === "now") void send();
      });
      useSessionStore.subscribe(({ session }, before) => {
        if (session && session.tenantId !== before.session?.tenantId) void send();
      });
    },
  };
}
