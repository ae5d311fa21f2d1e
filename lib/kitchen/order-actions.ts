import type { RestaurantOrder } from "@tamzo/api-client";
import { DEFAULT_PREP_MINUTES, isPickup, printerTicketExtra } from "@/features/ops/order-model";
import { api, messageFromApiError } from "@/lib/api";
import { printConfiguredKitchenTicket } from "@/lib/escpos-tcp";
import { i18n } from "@/lib/i18n";
import type { HeldKitchenStatus } from "@/lib/kitchen-status";
import { type QueuedOrderAction, runOrderAction } from "@/lib/offlineOrderQueue";
import { effectOf } from "@/lib/order-action-effect";
import { unlessOffline } from "@/lib/unless-offline";
import { holdStatus, type KitchenCore, setOrders } from "./kitchen-core";
import type { QueueLoader } from "./queue-loader";

export function createOrderActions(core: KitchenCore, loader: QueueLoader) {
  const { store, showToast } = core;

  /** Shows a change and holds it until the server's own copy says the same. */
  function noteOrder(orderNumber: string, patch: HeldKitchenStatus) {
    holdStatus(core, orderNumber, patch);
    const { orders } = store.getState();
    setOrders(
      core,
      orders.map((order) => (order.orderNumber === orderNumber ? { ...order, ...patch } : order)),
    );
  }

  /** One action at a time in the whole app. Answers whether it was sent or stored for later. */
  async function run(
    action: Omit<QueuedOrderAction, "tenantId">,
    call: (tenantId?: string) => Promise<unknown>,
  ): Promise<boolean> {
    if (store.getState().busyOrder !== null) return false;
    const { orderNumber } = action;
    const tenantId = core.inputs.session?.tenantId;
    store.setState({ busyOrder: orderNumber });
    let outcome: "synced" | "queued";
    try {
      outcome = await runOrderAction({ ...action, tenantId }, () => unlessOffline(call(tenantId)));
      noteOrder(orderNumber, effectOf(action));
    } catch (error) {
      showToast({ tone: "danger", title: messageFromApiError(error, i18n.t) });
      // Mostly a colleague was quicker, and the news of it got lost: the order would ring on.
      void loader.load({ silent: true, force: true, withWidgets: false });
      return false;
    } finally {
      // Before the reload: while the server is slow, the next order would wait for that too.
      store.setState({ busyOrder: null });
    }
    if (outcome === "queued") {
      showToast({ tone: "warning", title: i18n.t("suite.restaurant.ops.queuedOffline") });
      return true;
    }
    // A device makes few calls at once. Reads of figures that no screen shows would take the place
    // of the next answer.
    const withWidgets = core.inputs.path === "/";
    await loader.load({ silent: true, force: true, withWidgets });
    return true;
  }

  async function printTicket(orderNumber: string) {
    const order = store.getState().orders.find((each) => each.orderNumber === orderNumber);
    const outcome = await printConfiguredKitchenTicket(orderNumber, {
      ticket: printerTicketExtra(order, i18n.t),
    });
    if (outcome === "failed" || outcome === "unavailable") {
      showToast({ tone: "warning", title: i18n.t("suite.restaurant.edge.printerPrintFail") });
    }
  }

  return {
    noteOrder,

    acceptOrder: (orderNumber: string, prepMinutes = DEFAULT_PREP_MINUTES) =>
      run({ type: "accept", orderNumber, prepMinutes }, async (tenantId) => {
        await api.acceptRestaurantOrder(orderNumber, prepMinutes, tenantId);
        await printTicket(orderNumber);
      }),

    rejectOrder: (orderNumber: string, reason: string) =>
      run({ type: "reject", orderNumber, reason }, (tenantId) =>
        api.rejectRestaurantOrder(orderNumber, reason, tenantId),
      ),

    startPreparing: (orderNumber: string) =>
      run({ type: "preparing", orderNumber }, (tenantId) =>
        api.startRestaurantPreparing(orderNumber, tenantId),
      ),

    markReady: (order: RestaurantOrder) => {
      const { orderNumber } = order;
      return isPickup(order)
        ? run({ type: "ready-pickup", orderNumber }, (tenantId) =>
            api.markRestaurantReadyForPickup(orderNumber, tenantId),
          )
        : run({ type: "ready-dispatch", orderNumber }, (tenantId) =>
            api.markRestaurantReadyForDispatch(orderNumber, tenantId),
          );
    },
  };
}
