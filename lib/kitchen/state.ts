import type {
  AuthSession,
  MerchantProfile,
  RestaurantBranch,
  RestaurantOrder,
  SellerDashboard,
} from "@tamzo/api-client";
import type { HourRow } from "@/lib/branch/opening-hours";
import { type QueueKey, queueKeyFor } from "@/lib/order-model/kitchen-buckets";
import type { PauseRecord } from "./pause-record";

export type KitchenSource = "orders" | "dispatch" | "dashboard" | "hours" | "profile" | "branches";
/** What staff are told about the last failed read of each source. */
export type KitchenErrors = Partial<Record<KitchenSource, string>>;

type Queues = {
  orders: RestaurantOrder[];
  incoming: RestaurantOrder[];
  preparing: RestaurantOrder[];
  ready: RestaurantOrder[];
  history: RestaurantOrder[];
};

export type KitchenData = Queues & {
  /** Whom the kitchen works for. */
  session: AuthSession | null;
  ordersTotal: number;
  ordersFetched: number;
  profile: MerchantProfile | null;
  dashboard: SellerDashboard | null;
  /** The one that staff work on; null until it is read, and for a restaurant without any. */
  branch: RestaurantBranch | null;
  avgPrepMinutes: number | null;
  branchName: string | null;
  brandName: string | null;
  brandLogoUrl: string | null;
  hours: HourRow[];
  hoursKnown: boolean;
  pauseRecord: PauseRecord | null;
  loading: boolean;
  refreshing: boolean;
  loadingMore: boolean;
  errors: KitchenErrors;
  /**
   * The order whose action has the kitchen: until the orders are read anew, for 5 s at most. Null
   * when the kitchen is free; else every order action is refused: it answers false, and does nothing.
   */
  busyOrder: string | null;
  /**
   * Numbers of orders that are new again: what staff had answered without a connection was refused
   * later. An order stays here until it is answered again, and has to ring again.
   */
  givenBack: string[];
  /** Orders that the platform has accepted. Each took its portions off the menu's counts. */
  accepted: ReadonlySet<string>;
  /** The last order that came accepted by the platform itself: nobody was asked about it. */
  newestAutoAccepted: string | null;
  /** The platform has orders in work that were not read: the one reason to offer "load more". */
  lacksLiveOrders: boolean;
  /** The orders were read before it was known which branch this device works for. */
  isBranchPending: boolean;
  openBusy: boolean;
  liveStreamDegraded: boolean;
};

export const NO_ORDERS: Queues &
  Pick<
    KitchenData,
    | "ordersTotal"
    | "ordersFetched"
    | "givenBack"
    | "newestAutoAccepted"
    | "lacksLiveOrders"
    | "isBranchPending"
  > = {
  orders: [],
  incoming: [],
  preparing: [],
  ready: [],
  history: [],
  ordersTotal: 0,
  ordersFetched: 0,
  givenBack: [],
  newestAutoAccepted: null,
  lacksLiveOrders: false,
  isBranchPending: false,
};

/** What goes when staff sign out. Mostly they return to the same restaurant, so its name stays. */
export const SIGNED_OUT = {
  ...NO_ORDERS,
  profile: null,
  dashboard: null,
  hours: [],
  hoursKnown: false,
  errors: {},
} satisfies Partial<KitchenData>;

/** A restaurant of which nothing has been read. */
export const NEW_RESTAURANT = {
  ...SIGNED_OUT,
  branch: null,
  avgPrepMinutes: null,
  branchName: null,
  brandName: null,
  brandLogoUrl: null,
  pauseRecord: null,
} satisfies Partial<KitchenData>;

export const NEW_KITCHEN: KitchenData = {
  ...NEW_RESTAURANT,
  session: null,
  loading: true,
  refreshing: false,
  loadingMore: false,
  busyOrder: null,
  accepted: new Set(),
  openBusy: false,
  liveStreamDegraded: false,
};

const QUEUE_FIELDS: Record<QueueKey, Exclude<keyof Queues, "orders">> = {
  new: "incoming",
  preparing: "preparing",
  ready: "ready",
  history: "history",
};

/** Sorts the orders into their queues. A queue in which nothing changed stays the same list. */
export function queuesOf(orders: RestaurantOrder[], last: Queues): Partial<Queues> {
  if (orders === last.orders) return {};
  const queues: Queues = { orders, incoming: [], preparing: [], ready: [], history: [] };
  for (const order of orders) queues[QUEUE_FIELDS[queueKeyFor(order)]].push(order);
  for (const field of Object.values(QUEUE_FIELDS)) {
    const [before, now] = [last[field], queues[field]];
    if (before.length === now.length && now.every((order, at) => order === before[at])) {
      queues[field] = before;
    }
  }
  return queues;
}
