import { StoreApiError } from "@tamzo/api-client";
import { isPassingFault } from "@/lib/api/passing-fault";
import { serverNow } from "@/lib/server-clock";
import type { QueuedOrderAction } from "./order-action";

const MINUTE_MS = 60_000;

export type Fault = "answered" | "unanswered" | "expired";

/** How a call failed that may succeed later; undefined when the platform refused it. */
export function faultOf(error: unknown): Fault | undefined {
  // A gateway's page, or half an order, in place of the order that was asked for.
  if (error instanceof SyntaxError) return "answered";
  if (!isPassingFault(error)) return undefined;
  const status = error instanceof StoreApiError ? error.statusCode : undefined;
  if (status === 401) return "expired";
  return status === undefined ? "unanswered" : "answered";
}

/** Since when an action has met nothing but answered faults, by the platform's clock. */
const faultySince = new Map<string, number>();

const keyOf = ({ type, orderNumber }: QueuedOrderAction) => `${type}:${orderNumber}`;

export function noteFault(action: QueuedOrderAction, fault: Fault | undefined) {
  const key = keyOf(action);
  if (fault !== "answered") faultySince.delete(key);
  else if (!faultySince.has(key)) faultySince.set(key, serverNow());
}

/**
 * Whether the platform has failed over an action for too long. The order of an accept or decline is
 * about to run out: staff have to hear of it while they can still answer.
 */
export function hasFailedTooLong(action: QueuedOrderAction): boolean {
  const isAnswer = action.type === "accept" || action.type === "reject";
  const since = faultySince.get(keyOf(action));
  return since !== undefined && serverNow() - since >= (isAnswer ? 2 : 10) * MINUTE_MS;
}
