import { authSessionPrincipal } from "@tamzo/api-client";
import type { SuiteToastMessage } from "@tamzo/suite-ui";
import { i18n } from "@/lib/i18n";
import { resetKitchenWidgetReadCache } from "@/lib/kitchen-widget-reads";
import type { QueueFlushResult } from "@/lib/offlineOrderQueue";
import { createBranchReader } from "./branch-reader";
import { createKitchenCore, type KitchenInputs } from "./kitchen-core";
import { startLiveUpdates } from "./live-updates";
import { createOpenState } from "./open-state";
import { createOrderActions } from "./order-actions";
import { createQueueLoader } from "./queue-loader";
import { NO_ORDERS } from "./state";

/** The screens that show more of the restaurant than its queue. */
const WIDGET_PATHS = ["/", "/orders", "/account"];

/** Whose side reads the shared cache holds. */
const widgetScope = ({ session, branchId }: KitchenInputs) =>
  [session?.tenantId, authSessionPrincipal(session), branchId].join();

export type KitchenEngine = ReturnType<typeof createKitchenEngine>;

/** The kitchen without a screen: it follows its inputs, and its store holds what is to be shown. */
export function createKitchenEngine(showToast: (message: SuiteToastMessage) => void) {
  const core = createKitchenCore(showToast);
  const branches = createBranchReader(core, restart);
  const loader = createQueueLoader(core, branches.isKnown);
  let stopLiveUpdates = () => {};
  let lastTenantId: string | undefined;
  let lastBranchId: number | null = null;

  function loadAnew() {
    loader.endGeneration();
    if (!core.inputs.active) return;
    void loader.load({ withWidgets: WIDGET_PATHS.includes(core.inputs.path) });
  }

  /** Connects and loads for whoever is signed in now, if the app is in front. */
  function restart() {
    stopLiveUpdates();
    const { active, session, online } = core.inputs;
    loadAnew();
    stopLiveUpdates = active && session && online ? startLiveUpdates(core, loader) : () => {};
  }

  /** Nobody may see or work the orders of another restaurant or branch. */
  function forgetOthers({ session, branchId }: KitchenInputs) {
    const isNewTenant = session !== null && session.tenantId !== lastTenantId;
    const isNewBranch = branchId !== null && branchId !== lastBranchId;
    if (isNewTenant) {
      branches.forget();
      core.store.setState({
        brandName: null,
        brandLogoUrl: null,
        branchName: null,
        avgPrepMinutes: null,
        pauseRecord: null,
      });
      lastTenantId = session.tenantId;
    }
    if (isNewTenant || isNewBranch) {
      loader.forget();
      if (isNewTenant || lastBranchId !== null) core.store.setState(NO_ORDERS);
    }
    lastBranchId = branchId ?? lastBranchId;
  }

  function follow(next: KitchenInputs) {
    const last = core.inputs;
    core.inputs = next;
    const { active, session, branchId, online } = next;
    const onlyPathChanged =
      last.active === active &&
      last.session === session &&
      last.branchId === branchId &&
      last.online === online;
    if (onlyPathChanged) {
      if (last.path !== next.path) loadAnew();
      return;
    }
    forgetOthers(next);
    if (widgetScope(last) !== widgetScope(next)) resetKitchenWidgetReadCache();
    restart();
    branches.cancel();
    if (active && session && online) void branches.read();
  }

  /** Tells staff what became of the actions that waited for the connection. */
  function noteQueueFlush({ flushed, failed }: QueueFlushResult) {
    if (flushed > 0) {
      showToast({
        tone: "success",
        title: i18n.t("suite.restaurant.ops.queueSynced", { count: flushed }),
      });
    }
    if (failed.length > 0) {
      showToast({
        tone: "danger",
        title: i18n.t("suite.restaurant.ops.queueSyncFailed", { count: failed.length }),
      });
    }
    // What was refused never happened: the order gets its buttons back.
    for (const { orderNumber } of failed) core.held.delete(orderNumber);
    void loader.load({ silent: true, force: true });
  }

  return {
    store: core.store,
    follow,
    noteQueueFlush,
    operations: {
      refresh: loader.refresh,
      loadMoreOrders: loader.loadMoreOrders,
      ...createOrderActions(core, loader),
      ...createOpenState(core, loader, branches),
    },
    stop: () => follow({ ...core.inputs, active: false }),
  };
}
