import type { RestaurantOrder } from "@tamzo/api-client";
import type { KitchenState } from "@/lib/kitchen";
import { acceptDeadline, minutesSince, remainingMs } from "@/lib/order-model";
import { isServerTimeKnown, serverNow } from "@/lib/server-clock";

export type AlertState = {
  /** Orders that must not ring again on this device. */
  seen: ReadonlySet<string>;
  /** The one that rings now. */
  order: RestaurantOrder | null;
  /** What the kitchen had given back when these were chosen. */
  givenBack: string[];
};

export type AlertSituation = Pick<KitchenState, "incoming" | "givenBack">;

const KEPT_SEEN = 200;

/** Which order rings next. Gives the same state back when nothing changes. */
export function chooseAlert(
  state: AlertState,
  { incoming, givenBack }: AlertSituation,
  now = serverNow(),
): AlertState {
  const returned = givenBack.filter((number) => !state.givenBack.includes(number));
  const known = without(state.seen, returned);
  const isShown = ({ orderNumber }: RestaurantOrder) => orderNumber === state.order?.orderNumber;
  // It rings until its own timer ends: by a clock that has jumped it would seem to be over.
  const isStillUp = incoming.some((order) => isShown(order) && !known.has(order.orderNumber));
  const missed = incoming.filter((order) => !isOpen(order, now) && !(isStillUp && isShown(order)));
  const seen = isServerTimeKnown() ? withAll(known, missed) : known;
  const order = isStillUp ? state.order : nextOf(incoming, seen, now);
  const isSame = order === state.order && seen === state.seen && givenBack === state.givenBack;
  return isSame ? state : { seen, order, givenBack };
}

/** The order that staff have the least time left for. */
function nextOf(incoming: RestaurantOrder[], seen: ReadonlySet<string>, now: number) {
  const waiting = incoming.filter((order) => !seen.has(order.orderNumber) && isOpen(order, now));
  const [first = null, ...others] = waiting;
  return others.reduce(
    (next, order) => (next && acceptDeadline(order) < acceptDeadline(next) ? order : next),
    first,
  );
}

/** Whether staff can still answer: an order without a readable time of arrival never rings. */
function isOpen(order: RestaurantOrder, now: number): boolean {
  return (
    minutesSince(order.createdAt, now) !== undefined && remainingMs(acceptDeadline(order), now) > 0
  );
}

function withAll(seen: ReadonlySet<string>, orders: RestaurantOrder[]): ReadonlySet<string> {
  const fresh = orders.map((order) => order.orderNumber).filter((number) => !seen.has(number));
  return fresh.length > 0 ? new Set([...seen, ...fresh]) : seen;
}

function without(seen: ReadonlySet<string>, numbers: string[]): ReadonlySet<string> {
  return numbers.some((number) => seen.has(number))
    ? new Set([...seen].filter((number) => !numbers.includes(number)))
    : seen;
}

/** What the device remembers: the newest, and whatever could still come back. */
export function seenToKeep(seen: ReadonlySet<string>, incoming: RestaurantOrder[]): string[] {
  const placed = new Set(incoming.map((order) => order.orderNumber));
  return [...seen].filter((number, at) => at >= seen.size - KEPT_SEEN || placed.has(number));
}
