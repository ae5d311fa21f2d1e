import AsyncStorage from "@react-native-async-storage/async-storage";
import {
  type AuthSession,
  asJsonObject,
  authSessionPrincipal,
  mapOrder,
  type RestaurantOrder,
} from "@tamzo/api-client";
import { fnv1a } from "@tamzo/suite-ui/persisted-key";

/** The last queue that was loaded for an account and branch, to be shown while offline. */
export type KitchenQueueSnapshot = { savedAt: number; orders: RestaurantOrder[]; total: number };

const MAX_ORDERS = 200;

/** All that is stored of an order: no address, no phone number, no payment. */
const STORED_FIELDS = [
  "orderNumber",
  "status",
  "sellerTenantId",
  "quantity",
  "amount",
  "foodAmount",
  "tipPence",
  "currency",
  "fulfillmentMode",
  "fulfillmentType",
  "requestedFor",
  "prepEtaAt",
  "prepMinutes",
  "prepStartsAt",
  "scheduledHoldActive",
  "orderNotes",
  "contactless",
  "utensils",
  "dietaryNotes",
  "createdAt",
  "updatedAt",
  "branchId",
  "buyerDisplayName",
  "lines",
] as const satisfies (keyof RestaurantOrder)[];

type Session = AuthSession | null | undefined;
/** Null stands for a kitchen that works on no particular branch. */
type BranchId = number | null;

const PREFIX = "tamzo_restaurant_queue:v1:";

/** The keys of one account begin with this, which names it only by a digest. */
function accountPrefix(session: AuthSession) {
  const account = `${session.tenantId}:${authSessionPrincipal(session) ?? "unknown"}`;
  return `${PREFIX}${fnv1a(account).toString(36)}:`;
}

const snapshotKey = (session: AuthSession, branchId: BranchId) =>
  accountPrefix(session) + (branchId ?? "all");

export async function writeKitchenQueueCache(
  session: Session,
  branchId: BranchId,
  orders: RestaurantOrder[],
  total: number,
): Promise<void> {
  if (!session) return;
  const texts = orders.slice(0, MAX_ORDERS).map(storedText).join();
  const length = Math.max(orders.length, total);
  const snapshot = `{"savedAt":${Date.now()},"orders":[${texts}],"total":${length}}`;
  try {
    await AsyncStorage.setItem(snapshotKey(session, branchId), snapshot);
  } catch {
    // Without the snapshot only an offline start shows less.
  }
}

export async function readKitchenQueueCache(
  session: Session,
  branchId: BranchId,
): Promise<KitchenQueueSnapshot | null> {
  if (!session) return null;
  try {
    const text = await AsyncStorage.getItem(snapshotKey(session, branchId));
    return text === null ? null : readSnapshot(JSON.parse(text));
  } catch {
    return null;
  }
}

/** Removes the snapshot of one branch or, when none is named, all that the account has. */
export async function clearKitchenQueueCache(session: Session, branchId?: BranchId): Promise<void> {
  if (!session) return;
  try {
    if (branchId !== undefined) {
      await AsyncStorage.removeItem(snapshotKey(session, branchId));
      return;
    }
    await removeAll(accountPrefix(session));
  } catch {
    // The next start tries again.
  }
}

/** Removes the snapshots of every account: they name customers. */
export const clearAllKitchenQueueCaches = () => removeAll(PREFIX).catch(() => {});

async function removeAll(prefix: string) {
  const keys = (await AsyncStorage.getAllKeys()).filter((key) => key.startsWith(prefix));
  if (keys.length > 0) await AsyncStorage.multiRemove(keys);
}

const storedTexts = new WeakMap<RestaurantOrder, string>();

/** An order that a reload leaves as it is keeps its record, and so its text. */
function storedText(order: RestaurantOrder): string {
  const known = storedTexts.get(order);
  if (known !== undefined) return known;
  const entries = STORED_FIELDS.map((field) => [field, order[field]]);
  const text = JSON.stringify(Object.fromEntries(entries));
  storedTexts.set(order, text);
  return text;
}

function readSnapshot(value: unknown): KitchenQueueSnapshot | null {
  const stored = asJsonObject(value);
  if (!stored || typeof stored.savedAt !== "number" || !Array.isArray(stored.orders)) return null;
  const orders = stored.orders.flatMap((entry) => {
    const order = asJsonObject(entry);
    // Another version of the app may have stored other kinds of values.
    return typeof order?.orderNumber === "string" ? mapOrder(order) : [];
  });
  return {
    savedAt: stored.savedAt,
    orders: orders.slice(0, MAX_ORDERS),
    total: typeof stored.total === "number" ? Math.max(orders.length, stored.total) : orders.length,
  };
}
