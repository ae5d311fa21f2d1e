import { authSessionPrincipal } from "@tamzo/api-client";
import type { SuiteToastMessage } from "@tamzo/suite-ui/signals";
import { resetRestaurantBranchesReadCache } from "@/lib/branch/restaurant-branches";
import { createBranchReader } from "./branch-reader";
import { createKitchenCore, type KitchenInputs } from "./kitchen-core";
import { startLiveUpdates } from "./live-updates";
import { createOpenActions } from "./open-actions";
import { createOrderActions } from "./order-actions";
import { followPauseEnd } from "./pause-end";
import { followQueueFlushes } from "./queue-flush";
import { createQueueLoader } from "./queue-loader";
import { resetKitchenWidgetReadCache } from "./restaurant-reads";
import { NEW_RESTAURANT, NO_ORDERS } from "./state";

/** The screens that show more of the restaurant than its queue. */
const SCREENS_WITH_SURROUNDINGS = ["/", "/orders", "/account"];

/** Whose kitchen it is; a renewed token changes nothing of that. */
const scopeOf = ({ session, branchId }: KitchenInputs) =>
  [session?.tenantId, authSessionPrincipal(session), branchId].join();

const canConnect = ({ active, session, online }: KitchenInputs) =>
  active && session !== null && online;

export type KitchenEngine = ReturnType<typeof createKitchenEngine>;

/** The kitchen without a screen: it follows its inputs, and its store holds what is to be shown. */
export function createKitchenEngine(showToast: (message: SuiteToastMessage) => void) {
  const core = createKitchenCore(showToast);
  const branches = createBranchReader(core, restart);
  const loader = createQueueLoader(core, branches.isKnown);
  let stopFollowing = () => {};
  let lastTenantId: string | undefined;
  let lastBranchId: number | null = null;

  const loadAnew = () => loader.loadAnew(SCREENS_WITH_SURROUNDINGS.includes(core.inputs.path));

  /** Connects and loads for whoever is signed in now, if the app is in front. */
  function restart() {
    stopFollowing();
    loadAnew();
    if (!canConnect(core.inputs)) {
      stopFollowing = () => {};
      return;
    }
    const stopLiveUpdates = startLiveUpdates(core, {
      onEvent: loader.loadForEvent,
      loadInTurn,
      poll,
    });
    const stopPauseEnd = followPauseEnd(core, () => {
      void loader.readProfile();
      void readBranchesAnew();
    });
    stopFollowing = () => {
      stopLiveUpdates();
      stopPauseEnd();
    };
  }

  function readBranchesAnew() {
    resetRestaurantBranchesReadCache();
    return branches.read();
  }

  /** With the branches: a colleague may have closed this one alone. */
  async function loadInTurn() {
    await loader.loadInTurn();
    if (canConnect(core.inputs)) await branches.read();
  }

  function poll(inTurn: boolean) {
    void loader.loadKitchenQueue({ silent: true });
    if (inTurn || core.toRetry.has("branches")) void branches.read();
  }

  /** Nobody may see or work the orders of another restaurant or branch. */
  function forgetOthers({ session, branchId }: KitchenInputs) {
    if (session === null) {
      // Whoever signs in next may work for another branch.
      branches.forget();
      lastBranchId = null;
      return;
    }
    if (session.tenantId !== lastTenantId) {
      branches.forget();
      loader.forget();
      core.store.setState(NEW_RESTAURANT);
      lastTenantId = session.tenantId;
      lastBranchId = null;
    }
    if (branchId === null || branchId === lastBranchId) return;
    loader.forget();
    // Until one is selected, the orders of all branches are shown: this one's are among them.
    if (lastBranchId !== null) core.store.setState(NO_ORDERS);
    lastBranchId = branchId;
  }

  function follow(next: KitchenInputs) {
    const last = core.inputs;
    core.inputs = next;
    const isSameScope = scopeOf(last) === scopeOf(next);
    // Begun anew with each renewed token, a stream that refuses them all would get no rest.
    if (isSameScope && last.active === next.active && last.online === next.online) {
      if (last.path !== next.path) loadAnew();
      if (last.session !== next.session) core.store.setState({ session: next.session });
      return;
    }
    forgetOthers(next);
    if (!isSameScope) resetKitchenWidgetReadCache();
    restart();
    branches.cancel();
    if (!canConnect(last)) branches.unsettle();
    if (canConnect(next)) void branches.read();
    // Last, as it draws the screens: the calls are then on their way.
    core.store.setState({ session: next.session });
  }

  return {
    store: core.store,
    follow,
    followQueueFlushes: () => followQueueFlushes(core, loader),
    operations: {
      refresh: loader.refresh,
      loadMoreOrders: loader.loadMoreOrders,
      /** To be called when staff have changed a branch. */
      readBranches: readBranchesAnew,
      ...createOrderActions(core, loader),
      ...createOpenActions(core, loader, branches),
    },
    stop: () => follow({ ...core.inputs, active: false }),
  };
}
