import { inTurn } from "@/lib/in-turn";
import { pushDevice } from "@/lib/push/push-device";
import {
  deletePersistedStrict,
  readPersistedStrict,
  writePersisted,
} from "@/lib/storage/persisted-text";

/**
 * Between two accounts lies a boundary: until every notification of the last one is gone from the
 * phone, none is shown and no tap is followed. The marker outlives an app that is closed midway.
 */
const MARKER = "tamzo_restaurant_notification_boundary";
const RETRY_MS = 2000;

let isSafe = false;
let isClearPending = false;
let retry: ReturnType<typeof setTimeout> | undefined;
const listeners = new Set<() => void>();
const stepInTurn = inTurn();

export const isNotificationBoundarySafe = () => isSafe;

/** Calls the listener each time the boundary becomes safe. Answers the function that ends this. */
export function onNotificationBoundarySafe(listener: () => void): () => void {
  listeners.add(listener);
  return () => listeners.delete(listener);
}

/** Finishes what a sign-out left undone, and lets notifications through. */
export function reconcileRestaurantNotificationBoundary(): Promise<void> {
  return takeStep(async () => {
    const marker = await readPersistedStrict(MARKER);
    if (marker === "1" || isClearPending) await removeNotifications();
  });
}

/** Removes every notification that the phone shows for the account that signs out. */
export function clearRestaurantDeliveredNotifications(): Promise<void> {
  isSafe = false;
  isClearPending = true;
  return takeStep(async () => {
    isClearPending = true;
    await writePersisted(MARKER, "1");
    await removeNotifications();
  });
}

function takeStep(work: () => Promise<void>): Promise<void> {
  return stepInTurn(async () => {
    clearTimeout(retry);
    isSafe = false;
    try {
      await work();
    } catch (error) {
      retry = setTimeout(() => {
        reconcileRestaurantNotificationBoundary().catch(() => {});
      }, RETRY_MS);
      throw error;
    }
    isSafe = true;
    for (const listener of listeners) listener();
  });
}

async function removeNotifications(): Promise<void> {
  const outcomes = await Promise.allSettled([
    pushDevice.dismissAll(),
    (async () => pushDevice.forgetLastTap())(),
  ]);
  for (const outcome of outcomes) if (outcome.status === "rejected") throw outcome.reason;
  await deletePersistedStrict(MARKER);
  isClearPending = false;
}
