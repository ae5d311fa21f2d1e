import type { KitchenCore } from "./kitchen-core";
import { createOrderReads } from "./order-reads";
import { singleFlight } from "./single-flight";
import { SIGNED_OUT } from "./state";
import { readDueSurroundings, readProfile, readSurroundings } from "./surroundings";

type LoadOptions = {
  /** Shows no loading state, also before the first answer. */
  silent?: boolean;
  /** Needs an answer that was asked for after this call. */
  force?: boolean;
  withSurroundings?: boolean;
};

export type QueueLoader = ReturnType<typeof createQueueLoader>;

/**
 * Starts the reads. They belong to a generation, which ends when branch, session, screen or
 * connection change: an answer of an ended generation changes nothing.
 */
export function createQueueLoader(core: KitchenCore, isBranchKnown: () => boolean) {
  const { store } = core;
  const reads = createOrderReads(core, isBranchKnown);
  let generation = newGeneration();

  function newGeneration() {
    const isCurrent = () => generation === own;
    const dispatch = singleFlight(() => reads.readDispatch(isCurrent));
    const own = {
      orders: singleFlight(() => reads.readOrders(isCurrent, () => void dispatch.request(true))),
      surroundings: singleFlight((fresh) => readSurroundings(core, isCurrent, fresh)),
      dueSurroundings: singleFlight((fresh) => readDueSurroundings(core, isCurrent, fresh)),
      readProfile: () => readProfile(core, isCurrent),
      eventWaits: false,
    };
    return own;
  }

  /** Ends the generation. The next one begins with a load, unless the app is in the background. */
  function loadAnew(withSurroundings: boolean) {
    const { eventWaits } = generation;
    generation = newGeneration();
    if (!core.inputs.active) return;
    void loadKitchenQueue({ withSurroundings });
    // That load may share an answer which is older than the event.
    if (eventWaits) void loadForEvent();
  }

  function loadKitchenQueue({
    silent = false,
    force = false,
    withSurroundings = true,
  }: LoadOptions = {}) {
    const { session, online } = core.inputs;
    if (!session) {
      reads.forget();
      store.setState({ ...SIGNED_OUT, loading: false, refreshing: false });
      return Promise.resolve();
    }
    if (!silent && !reads.hasLoaded()) store.setState({ loading: true });
    // First: a device makes few calls at once, and the figures can wait.
    const orders = generation.orders.request(force);
    if (withSurroundings && online && isBranchKnown()) void generation.surroundings.request(force);
    return orders;
  }

  /**
   * Reads the orders anew, and after them, one by one, what else the screen shows. A device makes
   * few calls at once: the figures must not take the place of the next answer.
   */
  async function loadInTurn() {
    const { dueSurroundings } = generation;
    await loadKitchenQueue({ silent: true, force: true, withSurroundings: false });
    if (core.inputs.online && isBranchKnown()) void dueSurroundings.request(true);
  }

  /** A stream reported a change. A burst of events costs two reads a second at the most. */
  async function loadForEvent() {
    const own = generation;
    if (own.eventWaits) return;
    own.eventWaits = true;
    // The read under way may have left the server before the event, and another one may begin
    // while this waits: a read right behind it would be given the same answer again.
    do {
      if (own.orders.isRunning()) await own.orders.request(false);
      await reads.untilFresh("orders");
    } while (own.orders.isRunning());
    if (generation !== own) return;
    own.eventWaits = false;
    await loadKitchenQueue({ silent: true, force: true, withSurroundings: false });
  }

  async function refresh() {
    store.setState({ refreshing: true });
    await loadKitchenQueue({ silent: true, force: true });
    store.setState({ refreshing: false });
  }

  async function loadMoreOrders() {
    if (store.getState().loadingMore) return;
    store.setState({ loadingMore: true });
    reads.enlargePage();
    await loadKitchenQueue({ silent: true, force: true });
    store.setState({ loadingMore: false });
  }

  return {
    loadKitchenQueue,
    loadInTurn,
    loadAnew,
    loadForEvent,
    readProfile: () => generation.readProfile(),
    refresh,
    loadMoreOrders,
    forget: reads.forget,
    isAutoAccepted: reads.isAutoAccepted,
  };
}
