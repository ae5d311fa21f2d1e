import { asJsonObject, parseJson } from "@tamzo/api-client";
import { suitePersistedKey } from "@tamzo/suite-ui/persisted-key";
import { useSessionStore } from "@/lib/account/session";
import { inTurn } from "@/lib/in-turn";
import {
  deletePersistedStrict,
  readPersistedStrict,
  writePersistedStrict,
} from "@/lib/storage/persisted-text";
import type { QueuedOrderAction } from "./order-action";

const oneByOne = inTurn();

/**
 * Stores what `change` makes of a tenant's list, oldest action first, and answers it. Changes run
 * one after the other, since each rewrites the whole list. A list that can't be read is left alone.
 */
export function changeStoredActions(
  tenantId: string | undefined,
  change: (stored: QueuedOrderAction[]) => QueuedOrderAction[],
): Promise<QueuedOrderAction[]> {
  const key = suitePersistedKey("tamzo_restaurant_order_queue", tenantText(tenantId));
  return oneByOne(async () => {
    const stored = readActions(await readPersistedStrict(key));
    const changed = change(stored);
    if (changed === stored) return stored;
    if (changed.length > 0) await writePersistedStrict(key, JSON.stringify(changed));
    else await deletePersistedStrict(key);
    return changed;
  });
}

/** A tenant's list as it is once all changes under way are done. */
export const readStoredActions = (tenantId: string | undefined) =>
  changeStoredActions(tenantId, (stored) => stored);

export const signedInTenant = () => useSessionStore.getState().session?.tenantId;

const tenantText = (tenantId: string | undefined) =>
  tenantId?.trim() || signedInTenant()?.trim() || "unknown";

function readActions(text: string | null): QueuedOrderAction[] {
  const list: unknown = parseJson(text ?? "");
  return Array.isArray(list) ? list.filter(isAction) : [];
}

function isAction(value: unknown): value is QueuedOrderAction {
  const action = asJsonObject(value);
  return typeof action?.type === "string" && typeof action.orderNumber === "string";
}
