import { isRetryableApiError, StoreApiError } from "@tamzo/api-client";
import { DEFAULT_PREP_MINUTES } from "@/features/ops/order-model";
import { api } from "@/lib/api";
import { isInEffect } from "@/lib/order-action-effect";
import { isPassingFault } from "@/lib/passing-fault";
import { useSessionStore } from "@/lib/session";
import {
  changeStoredActions,
  type QueuedOrderAction,
  readStoredActions,
} from "@/lib/stored-order-actions";

export type { OrderActionType, QueuedOrderAction } from "@/lib/stored-order-actions";

export type QueueFlushResult = {
  flushed: number;
  /** What the platform refused. It is stored no longer. */
  failed: QueuedOrderAction[];
};

/** "now" when staff act on an order whose earlier action still waits; "soon" for the rest. */
export type FlushWish = "now" | "soon";

let askForFlush: (wish: FlushWish) => void = () => {};

/** Whoever knows the connection decides when stored actions are sent. */
export function setFlushWishHandler(handler: (wish: FlushWish) => void): void {
  askForFlush = handler;
}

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
    // Signed out by the platform, staff have to know it; else the token just can't be renewed now.
    const mayWait = signedInTenant() ? isPassingFault(error) : isRetryableApiError(error);
    if (!mayWait) {
      if (await isDoneAnyway(action).catch(() => false)) return "synced";
      throw error;
    }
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

let flushing = false;

/** Sends what is stored for the signed-in tenant, in order, until the platform can't be reached. */
export async function flushOrderQueue(): Promise<QueueFlushResult> {
  const result: QueueFlushResult = { flushed: 0, failed: [] };
  const tenantId = signedInTenant();
  if (flushing || tenantId === undefined) return result;
  flushing = true;
  try {
    let [next] = await readStoredActions(tenantId);
    while (next) {
      const sent = next;
      try {
        if (signedInTenant() !== tenantId) throw new StoreApiError("Not signed in", 401);
        await sendStoredAction(sent);
        result.flushed += 1;
      } catch (error) {
        if (isPassingFault(error)) {
          askForFlush("soon");
          break;
        }
        result.failed.push(sent);
      }
      // Taken out one by one: a restart in the middle must not send the list again.
      [next] = await changeStoredActions(tenantId, (stored) => without(stored, sent));
    }
  } catch {
    // The device's storage failed. What was sent so far is still to be told.
    askForFlush("soon");
  } finally {
    flushing = false;
  }
  return result;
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

async function sendStoredAction(action: QueuedOrderAction): Promise<void> {
  try {
    await sendOrderAction(action);
  } catch (refusal) {
    if (isPassingFault(refusal) || !(await isDoneAnyway(action))) throw refusal;
  }
}

/** Asks the platform whether the order already is as the refused action should make it. */
async function isDoneAnyway(action: QueuedOrderAction): Promise<boolean> {
  return isInEffect(action, await api.getOrder(action.orderNumber, action.tenantId));
}

function sendOrderAction(action: QueuedOrderAction): Promise<unknown> {
  const { type, orderNumber, tenantId } = action;
  const { prepMinutes = DEFAULT_PREP_MINUTES, reason = "" } = action;
  switch (type) {
    case "accept":
      return api.acceptRestaurantOrder(orderNumber, prepMinutes, tenantId);
    case "reject":
      return api.rejectRestaurantOrder(orderNumber, reason, tenantId);
    case "preparing":
      return api.startRestaurantPreparing(orderNumber, tenantId);
    case "ready-dispatch":
      return api.markRestaurantReadyForDispatch(orderNumber, tenantId);
    case "ready-pickup":
      return api.markRestaurantReadyForPickup(orderNumber, tenantId);
    default:
      // Stored by another version of the app, which alone knows what it means.
      return Promise.resolve();
  }
}

function signedInTenant(): string | undefined {
  return useSessionStore.getState().session?.tenantId;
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

/** Leaves an action in place that staff have changed while the older one was being sent. */
function without(stored: QueuedOrderAction[], sent: QueuedOrderAction): QueuedOrderAction[] {
  return stored.filter((action) => JSON.stringify(action) !== JSON.stringify(sent));
}
