import type { AuthSession, RestaurantOrder } from "@tamzo/api-client";
import type { SuiteToastMessage } from "@tamzo/suite-ui/signals";
import { createStore, type StoreApi } from "zustand/vanilla";
import { api, messageFromApiError } from "@/lib/api";
import { isPassingFault } from "@/lib/api/passing-fault";
import { i18n } from "@/lib/i18n";
import type { HeldKitchenStatus } from "@/lib/order-model/kitchen-status";
import { isSameValue } from "@/lib/same-value";
import { type KitchenData, type KitchenSource, NEW_KITCHEN, queuesOf } from "./state";

/** What the kitchen follows. A new value of any starts a load, but for a mere renewal of the token. */
export type KitchenInputs = {
  active: boolean;
  path: string;
  session: AuthSession | null;
  branchId: number | null;
  online: boolean;
};

/** What the pieces of the kitchen share. */
export type KitchenCore = {
  store: StoreApi<KitchenData>;
  inputs: KitchenInputs;
  /** What staff did to orders, until the server says the same. */
  heldStatuses: Map<string, HeldKitchenStatus>;
  /** The order whose step is on its way to the platform. */
  sending: string | null;
  /** What could not be read for a reason that passes. It is asked for again before long. */
  toRetry: Set<KitchenSource>;
  /** Rises when the open state has changed: an older copy of the profile is then dropped. */
  pauseChangeCount: number;
  showToast: (message: SuiteToastMessage) => void;
};

export const createKitchenCore = (showToast: KitchenCore["showToast"]): KitchenCore => ({
  store: createStore<KitchenData>(() => NEW_KITCHEN),
  inputs: { active: false, path: "/", session: null, branchId: null, online: true },
  heldStatuses: new Map(),
  sending: null,
  toRetry: new Set(),
  pauseChangeCount: 0,
  showToast,
});

/** Holds a change until the server's own copy of the order says the same. */
export function holdStatus(
  { heldStatuses }: KitchenCore,
  orderNumber: string,
  { status, prepMinutes }: HeldKitchenStatus,
) {
  const earlier = heldStatuses.get(orderNumber);
  heldStatuses.set(orderNumber, {
    status: status ?? earlier?.status,
    prepMinutes: prepMinutes ?? earlier?.prepMinutes,
  });
}

export function noteAccepted({ store }: KitchenCore, orderNumbers: string[]) {
  const { accepted } = store.getState();
  const news = orderNumbers.filter((orderNumber) => !accepted.has(orderNumber));
  if (news.length === 0) return;
  // Screens now read what is left on the menu. An answer from before a colleague's press won't do.
  api.outdateReads();
  store.setState({ accepted: new Set([...accepted, ...news]) });
}

/** Names orders whose stored answer was refused: they are new again, and have to ring again. */
export function giveBack({ store }: KitchenCore, orderNumbers: string[]) {
  if (orderNumbers.length === 0) return;
  const { givenBack } = store.getState();
  store.setState({ givenBack: [...new Set([...givenBack, ...orderNumbers])] });
}

export function setOrders(
  { store }: KitchenCore,
  orders: RestaurantOrder[],
  totals: Partial<KitchenData> = {},
) {
  store.setState((data) => ({ ...queuesOf(orders, data), ...totals }));
}

/** Screens are drawn again for what differs from the last answer, and for nothing else. */
export function showNews({ store }: KitchenCore, answered: Partial<KitchenData>) {
  const shown = store.getState();
  const isKnown = Object.entries(answered).every(([field, value]) =>
    isSameValue(shown[field as keyof KitchenData], value),
  );
  if (!isKnown) store.setState(answered);
}

export function setSourceError(core: KitchenCore, source: KitchenSource, error: unknown) {
  const message = messageFromApiError(error, i18n.t);
  const { errors } = core.store.getState();
  if (errors[source] !== message) {
    core.store.setState({ errors: { ...errors, [source]: message } });
  }
  // An answer that was cut off may be whole the next time.
  if (isPassingFault(error) || error instanceof SyntaxError) core.toRetry.add(source);
  else core.toRetry.delete(source);
}

export function clearSourceError({ store, toRetry }: KitchenCore, source: KitchenSource) {
  toRetry.delete(source);
  const { [source]: last, ...others } = store.getState().errors;
  if (last !== undefined) store.setState({ errors: others });
}
