import type { RestaurantOrder } from "@tamzo/api-client";
import { acceptDeadline, minutesSince, remainingMs } from "@/features/ops/order-model";

/** Orders that must not ring again on this device, and the one that rings now. */
export type AlertState = { seen: ReadonlySet<string>; order: RestaurantOrder | null };

const KEPT_SEEN = 200;

/** Whether staff can still answer: an order without a readable time of arrival never rings. */
const isOpen = (order: RestaurantOrder, now: number) =>
  minutesSince(order.createdAt, now) !== undefined && remainingMs(acceptDeadline(order), now) > 0;

/** Adds orders to the seen ones, and forgets old ones that can't come back. */
export function withSeen(
  seen: ReadonlySet<string>,
  added: string[],
  incoming: RestaurantOrder[],
): ReadonlySet<string> {
  const fresh = added.filter((number) => number && !seen.has(number));
  if (fresh.length === 0) return seen;
  const all = [...seen, ...fresh];
  const waiting = new Set(incoming.map((order) => order.orderNumber));
  return new Set(all.filter((number, at) => at >= all.length - KEPT_SEEN || waiting.has(number)));
}

/** Which order rings next. Gives the same state back when nothing changes. */
export function chooseAlert(
  state: AlertState,
  incoming: RestaurantOrder[],
  now = Date.now(),
): AlertState {
  const open = incoming.filter((order) => isOpen(order, now));
  const missed = incoming.filter((order) => !open.includes(order)).map((each) => each.orderNumber);
  const seen = withSeen(state.seen, missed, incoming);
  const { order } = state;
  const next = order
    ? open.some((each) => each.orderNumber === order.orderNumber)
      ? order
      : null
    : (open.find((each) => !seen.has(each.orderNumber)) ?? null);
  return next === order && seen === state.seen ? state : { seen, order: next };
}

export const dismissAlert = (
  state: AlertState,
  orderNumber: string,
  incoming: RestaurantOrder[],
): AlertState => ({ seen: withSeen(state.seen, [orderNumber], incoming), order: null });
