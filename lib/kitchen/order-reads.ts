import type { DispatchJob, RestaurantOrder } from "@tamzo/api-client";
import { api } from "@/lib/api";
import { delay } from "@/lib/delay";
import { effectOf, readStoredActions } from "@/lib/offline-order-queue";
import { applyDispatchJobs, keepUnchangedOrders } from "@/lib/order-model";
import { liveOrdersFirst } from "@/lib/order-model/kitchen-buckets";
import { kitchenStatusRank, mergeHeldKitchenOrders } from "@/lib/order-model/kitchen-status";
import { readKitchenQueueCache, writeKitchenQueueCache } from "@/lib/storage/kitchen-queue-cache";
import { createAutoAccepts } from "./auto-accepts";
import {
  clearSourceError,
  holdStatus,
  type KitchenCore,
  noteAccepted,
  setOrders,
  setSourceError,
} from "./kitchen-core";
import { createOrderPages, ORDER_PAGE_SIZE } from "./order-pages";

/** The API client answers a repeated read from its last answer for a moment; this is well past it. */
export const FRESH_ANSWER_MS = 500;

/** A declined one counts, too: it costs the menu one read. */
const isAnswered = ({ status }: RestaurantOrder) =>
  kitchenStatusRank(status) > kitchenStatusRank("PLACED");

const DISPATCH_PAGE = { scope: "seller", page: 0, size: 50 };

/** Reads the queue and the courier jobs, and lays together what server, couriers and staff say. */
export function createOrderReads(core: KitchenCore, isBranchKnown: () => boolean) {
  const pages = createOrderPages();
  const autoAccepts = createAutoAccepts(core);
  /** Laid over each new answer at once, or courier lines would flicker until the next jobs. */
  let jobs: DispatchJob[] = [];
  let loadedOnce = false;
  /** The queue that the device keeps for a start without a connection. */
  let stored: { orders?: RestaurantOrder[]; total?: number } = {};
  const answeredAt = { orders: 0, dispatch: 0 };

  /** Waits until a new read is sure to reach the server. */
  async function untilFresh(kind: keyof typeof answeredAt) {
    let answered: number;
    do {
      answered = answeredAt[kind];
      const wait = answered + FRESH_ANSWER_MS - Date.now();
      // More is left when the device's clock was set back.
      if (wait > 0) await delay(Math.min(wait, FRESH_ANSWER_MS));
      // Where reads follow each other closely, one more may have been answered meanwhile.
    } while (answered !== answeredAt[kind]);
  }

  function show(orders: RestaurantOrder[], total: number, lacksLiveOrders = false) {
    const merged = applyDispatchJobs(mergeHeldKitchenOrders(orders, core.heldStatuses), jobs);
    setOrders(core, keepUnchangedOrders(core.store.getState().orders, merged), {
      ordersFetched: orders.length,
      ordersTotal: total,
      lacksLiveOrders,
      isBranchPending: core.inputs.online && !isBranchKnown(),
    });
    loadedOnce = true;
  }

  /** What staff decided before a restart and the server has yet to hear. */
  async function holdStoredActions(tenantId: string) {
    const stored = await readStoredActions(tenantId).catch(() => []);
    for (const action of stored) holdStatus(core, action.orderNumber, effectOf(action));
  }

  async function readOrders(isCurrent: () => boolean, readDispatch: () => void) {
    const { session, branchId, online } = core.inputs;
    if (!session || !isCurrent()) return;
    // Read beside the orders: one that is sent meanwhile may be missing in their answer.
    const holding = loadedOnce ? null : holdStoredActions(session.tenantId);
    try {
      if (online) {
        const page = await pages.read(session.tenantId, branchId);
        const { orders, total, lacksLiveOrders } = page;
        answeredAt.orders = Date.now();
        await holding;
        if (!isCurrent()) return;
        // First, while it can be told what staff have answered themselves.
        autoAccepts.note(orders, page.room);
        show(orders, total, lacksLiveOrders);
        noteAccepted(
          core,
          orders.filter(isAnswered).map(({ orderNumber }) => orderNumber),
        );
        // As shown, or an order that staff have answered would be new again. It has room for 200.
        const shown = core.store.getState().orders;
        // A kitchen at rest reads the same queue all night.
        if (shown !== stored.orders || total !== stored.total) {
          stored = { orders: shown, total };
          void writeKitchenQueueCache(session, branchId, liveOrdersFirst(shown), total);
        }
        readDispatch();
      } else if (!loadedOnce) {
        // Later it would know less than what is shown: it holds no addresses and no couriers.
        const snapshot = await readKitchenQueueCache(session, branchId);
        await holding;
        if (!isCurrent()) return;
        if (snapshot) autoAccepts.note(snapshot.orders, ORDER_PAGE_SIZE);
        show(snapshot?.orders ?? [], snapshot?.total ?? 0);
      }
      clearSourceError(core, "orders");
    } catch (error) {
      if (isCurrent()) setSourceError(core, "orders", error);
    }
    if (isCurrent()) core.store.setState({ loading: false });
  }

  async function readDispatch(isCurrent: () => boolean) {
    const { session } = core.inputs;
    await untilFresh("dispatch");
    if (!session || !isCurrent()) return;
    try {
      const answer = await api.listDispatchJobs({ ...DISPATCH_PAGE, tenantId: session.tenantId });
      answeredAt.dispatch = Date.now();
      if (!isCurrent()) return;
      jobs = answer;
      const { orders } = core.store.getState();
      const updated = applyDispatchJobs(orders, jobs);
      if (updated.some((order, at) => order !== orders[at])) setOrders(core, updated);
      clearSourceError(core, "dispatch");
    } catch (error) {
      if (!isCurrent()) return;
      // The orders know their deliveries too, and by now better than the last jobs.
      jobs = [];
      setSourceError(core, "dispatch", error);
    }
  }

  return {
    readOrders,
    readDispatch,
    untilFresh,
    hasLoaded: () => loadedOnce,
    isAutoAccepted: autoAccepts.isAutoAccepted,
    /** Another branch or tenant: nothing that was read still counts. */
    forget() {
      loadedOnce = false;
      jobs = [];
      stored = {};
      pages.forget();
      autoAccepts.forget();
    },
    enlargePage: pages.enlarge,
  };
}
