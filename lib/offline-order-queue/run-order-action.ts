import { faultOf, noteFault } from "./faults";
import { askForFlush } from "./flush-wish";
import type { QueuedOrderAction } from "./order-action";
import { changeStoredActions, signedInTenant } from "./stored-actions";

/** Makes an order action's call, or stores the action when the platform can't be reached. */
export async function runOrderAction(
  action: QueuedOrderAction,
  call: () => Promise<unknown>,
): Promise<"synced" | "queued"> {
  if (await storeBehindEarlier(action)) return "queued";
  try {
    await call();
    return "synced";
  } catch (error) {
    const fault = faultOf(error);
    if (!fault) throw error;
    noteFault(action, fault);
    try {
      await enqueueOrderAction(action);
    } catch {
      // "Queued" would be a promise that nobody keeps.
      throw error;
    }
    return "queued";
  }
}

/** Stores the action behind all others, in place of an earlier one of its type for the order. */
export async function enqueueOrderAction(action: QueuedOrderAction): Promise<void> {
  const kept = forTenant(action);
  await changeStoredActions(kept.tenantId, (stored) => append(stored, kept));
  askForFlush("soon");
}

/** Sent ahead of an order's stored action, a later one would be refused. */
async function storeBehindEarlier(action: QueuedOrderAction): Promise<boolean> {
  const kept = forTenant(action);
  let isBehind = false;
  try {
    await changeStoredActions(kept.tenantId, (stored) => {
      isBehind = stored.some((earlier) => earlier.orderNumber === kept.orderNumber);
      return isBehind ? append(stored, kept) : stored;
    });
  } catch {
    return false;
  }
  if (isBehind) askForFlush("now");
  return isBehind;
}

function forTenant(action: QueuedOrderAction): QueuedOrderAction {
  return { ...action, tenantId: action.tenantId || signedInTenant() };
}

function append(stored: QueuedOrderAction[], action: QueuedOrderAction): QueuedOrderAction[] {
  const others = stored.filter(
    ({ type, orderNumber }) => type !== action.type || orderNumber !== action.orderNumber,
  );
  return [...others, action];
}
