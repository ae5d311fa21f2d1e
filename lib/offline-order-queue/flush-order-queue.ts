import { isPassingFault } from "@/lib/api/passing-fault";
import { askForFlush } from "./flush-wish";
import { isDoneAnyway, type QueuedOrderAction, sendOrderAction } from "./order-action";
import { changeStoredActions, readStoredActions, signedInTenant } from "./stored-actions";

export type QueueFlushResult = {
  flushed: number;
  /** What the platform refused. It is stored no longer. */
  failed: QueuedOrderAction[];
};

let flushing = false;

/** Sends what is stored for the signed-in tenant, in order, until the platform can't be reached. */
export async function flushOrderQueue(): Promise<QueueFlushResult> {
  const result: QueueFlushResult = { flushed: 0, failed: [] };
  const tenantId = signedInTenant();
  if (flushing || tenantId === undefined) return result;
  flushing = true;
  // When the device's storage fails, what was sent so far is still to be told.
  const isAllSent = await sendAll(tenantId, result).catch(() => false);
  flushing = false;
  if (!isAllSent) askForFlush("soon");
  return result;
}

async function sendAll(tenantId: string, result: QueueFlushResult): Promise<boolean> {
  const isSignedIn = () => signedInTenant() === tenantId;
  let [next] = await readStoredActions(tenantId);
  while (next && isSignedIn()) {
    const sent = next;
    try {
      await sendOrRecognize(sent);
      result.flushed += 1;
    } catch (error) {
      if (isPassingFault(error) || !isSignedIn()) return false;
      result.failed.push(sent);
    }
    // Taken out one by one: a restart in the middle must not send the list again.
    [next] = await changeStoredActions(tenantId, (stored) => without(stored, sent));
  }
  return !next;
}

async function sendOrRecognize(action: QueuedOrderAction): Promise<void> {
  try {
    await sendOrderAction(action);
  } catch (refusal) {
    if (isPassingFault(refusal) || !(await isDoneAnyway(action))) throw refusal;
  }
}

/** Leaves an action in place that staff have changed while the older one was being sent. */
function without(stored: QueuedOrderAction[], sent: QueuedOrderAction): QueuedOrderAction[] {
  return stored.filter((action) => JSON.stringify(action) !== JSON.stringify(sent));
}
