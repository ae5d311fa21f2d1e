import type { RestaurantOrder } from "@tamzo/api-client";
import { acceptDeadline, minutesSince, remainingMs } from "@/lib/order-model";
import { serverNow } from "@/lib/server-clock";

/** Orders that must not ring again on this device, and the one that rings now. */
export type AlertState = { seen: ReadonlySet<string>; order: RestaurantOrder | null };

const KEPT_SEEN = 200;

/** Which order rings next. Gives the same state back when nothing changes. */
export function chooseAlert(
  state: AlertState,
  incoming: RestaurantOrder[],
  now = serverNow(),
): AlertState {
  const missed = incoming.filter((order) => !isOpen(order, now));
  const seen = withSeen(state.seen, missed);
  const waiting = incoming.filter((order) => !seen.has(order.orderNumber));
  const isStillUp = waiting.some((order) => order.orderNumber === state.order?.orderNumber);
  const order = isStillUp ? state.order : (waiting[0] ?? null);
  return order === state.order && seen === state.seen ? state : { seen, order };
}

/** Whether staff can still answer: an order without a readable time of arrival never rings. */
function isOpen(order: RestaurantOrder, now: number): boolean {
  return (
    minutesSince(order.createdAt, now) !== undefined && remainingMs(acceptDeadline(order), now) > 0
  );
}

function withSeen(seen: ReadonlySet<string>, orders: RestaurantOrder[]): ReadonlySet<string> {
  const fresh = orders.map((order) => order.orderNumber).filter((number) => !seen.has(number));
  return fresh.length > 0 ? new Set([...seen, ...fresh]) : seen;
}

/** What the device remembers: the newest, and whatever could still come back. */
export function seenToKeep(seen: ReadonlySet<string>, incoming: RestaurantOrder[]): string[] {
  const placed = new Set(incoming.map((order) => order.orderNumber));
  return [...seen].filter((number, at) => at >= seen.size - KEPT_SEEN || placed.has(number));
}
