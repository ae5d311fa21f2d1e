import { asJsonObject, PAUSE_KINDS, type PauseKind, parseJson } from "@tamzo/api-client";
import { restaurantTenantPersistedKey } from "@/lib/account/account-owner";
import { serverNow } from "@/lib/server-clock";
import { readPersisted, writePersisted } from "@/lib/storage/persisted-text";

export type { PauseKind };

export type PauseRecord = {
  /** In epoch milliseconds; null while the pause has no known end. */
  resumeAt: number | null;
  kind: PauseKind;
  /** How many orders were active when the pause began. */
  queueCount?: number;
};

/** From this many active orders on, a pause says that the kitchen is full. */
export const CAPACITY_PAUSE_THRESHOLD = 10;

export const inferPauseKind = (activeOrders: number): PauseKind =>
  activeOrders >= CAPACITY_PAUSE_THRESHOLD ? "capacity" : "manual";

export const readPauseKind = (value: unknown): PauseKind | undefined =>
  PAUSE_KINDS.find((kind) => kind === String(value).toLowerCase());

export function remainingPauseMinutes(
  resumeAt: number | null | undefined,
  now = serverNow(),
): number | null {
  if (resumeAt === null || resumeAt === undefined) return null;
  return Math.max(0, Math.ceil((resumeAt - now) / 60_000));
}

const storageKey = () => restaurantTenantPersistedKey("tamzo_suite_pause_record");

/** No screen calls this, or the next: the platform keeps the pause. */
export const writePauseRecord = (record: PauseRecord | null) =>
  writePersisted(storageKey(), record ? JSON.stringify(record) : "");

export async function readPauseRecord(): Promise<PauseRecord | null> {
  const text = await readPersisted(storageKey());
  const value = parseJson(text ?? "");
  const { kind: storedKind, resumeAt, queueCount } = asJsonObject(value) ?? {};
  const kind = readPauseKind(storedKind);
  if (kind) {
    const record: PauseRecord = { resumeAt: typeof resumeAt === "number" ? resumeAt : null, kind };
    if (typeof queueCount === "number") record.queueCount = queueCount;
    return record;
  }
  // An older version stored the end alone.
  const end = Number(text);
  return Number.isFinite(end) && end > 0 ? { resumeAt: end, kind: "manual" } : null;
}
