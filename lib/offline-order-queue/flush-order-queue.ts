import { StoreApiError } from "@tamzo/api-client";
import { type Fault, faultOf, hasFailedTooLong, noteFault } from "./faults";
import { askForFlush } from "./flush-wish";
import { isDoneAnyway, type QueuedOrderAction, sendOrderAction } from "./order-action";
import { changeStoredActions, readStoredActions, signedInTenant } from "./stored-actions";

export type QueueFlushResult = {
  flushed: number;
  /** What the platform refused. It is stored no longer. */
  failed: QueuedOrderAction[];
};

let flushing = false;

/**
 * Sends what is stored for the signed-in tenant, in order, until the platform can't be reached. An
 * order that it fails over holds up no other.
 */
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

/** Answers whether nothing is left. */
async function sendAll(tenantId: string, result: QueueFlushResult): Promise<boolean> {
  const isSignedIn = () => signedInTenant() === tenantId;
  // The later steps of an order that met a fault would be refused before the first.
  const stuck = new Set<string>();
  let stored = await readStoredActions(tenantId);
  for (;;) {
    const next = stored.find(({ orderNumber }) => !stuck.has(orderNumber));
    if (!next || !isSignedIn()) return stored.length === 0;
    const outcome = await send(next);
    if (outcome !== "done" && !isSignedIn()) return false;
    switch (outcome) {
      case "done":
        result.flushed += 1;
        break;
      case "refused":
        result.failed.push(next);
        break;
      case "answered":
        stuck.add(next.orderNumber);
        continue;
      case "unanswered":
        // It may be this very call that the connection swallows.
        await changeStoredActions(tenantId, (all) => orderLast(all, next.orderNumber));
        return false;
      case "expired":
        return false;
    }
    noteFault(next, undefined);
    // Taken out one by one: a restart in the middle must not send the list again.
    stored = await changeStoredActions(tenantId, (all) => without(all, next));
  }
}

async function send(action: QueuedOrderAction): Promise<"done" | "refused" | Fault> {
  try {
    await sendOrderAction(action);
    return "done";
  } catch (error) {
    const fault = faultOf(error);
    noteFault(action, fault);
    if (fault && !hasFailedTooLong(action)) return fault;
  }
  // Refused or given up. Only the platform knows whether staff have what they wanted.
  try {
    return (await isDoneAnyway(action)) ? "done" : "refused";
  } catch (error) {
    // Also where a gateway says so: the action would else be sent for ever.
    const isNotFound = error instanceof StoreApiError && error.statusCode === 404;
    return isNotFound ? "refused" : (faultOf(error) ?? "refused");
  }
}

function orderLast(stored: QueuedOrderAction[], orderNumber: string): QueuedOrderAction[] {
  const isOfOrder = (action: QueuedOrderAction) => action.orderNumber === orderNumber;
  return [...stored.filter((action) => !isOfOrder(action)), ...stored.filter(isOfOrder)];
}

/** Leaves an action in place that staff have changed while the older one was being sent. */
function without(stored: QueuedOrderAction[], sent: QueuedOrderAction): QueuedOrderAction[] {
  return stored.filter((action) => JSON.stringify(action) !== JSON.stringify(sent));
}
