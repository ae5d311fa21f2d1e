import type { RestaurantOrder } from "@tamzo/api-client";
import { messageFromApiError } from "@/lib/api";
import { i18n } from "@/lib/i18n";
import { unlessOffline } from "@/lib/network";
import {
  effectOf,
  type QueuedOrderAction,
  runOrderAction,
  sendOrderAction,
} from "@/lib/offline-order-queue";
import { DEFAULT_PREP_MINUTES, isPickup, printerTicketExtra } from "@/lib/order-model";
import type { HeldKitchenStatus } from "@/lib/order-model/kitchen-status";
import { printConfiguredKitchenTicket } from "@/lib/printing";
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
  async function run(decision: Omit<QueuedOrderAction, "tenantId">): Promise<boolean> {
    if (store.getState().busyOrder !== null) return false;
    const action = { ...decision, tenantId: core.inputs.session?.tenantId };
    const { orderNumber } = action;
    store.setState({ busyOrder: orderNumber });
    let outcome: "synced" | "queued";
    try {
      outcome = await runOrderAction(action, () => send(action));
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

  async function send(action: QueuedOrderAction) {
    await unlessOffline(sendOrderAction(action));
    if (action.type === "accept") await printTicket(action.orderNumber);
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
      run({ type: "accept", orderNumber, prepMinutes }),

    rejectOrder: (orderNumber: string, reason: string) =>
      run({ type: "reject", orderNumber, reason }),

    startPreparing: (orderNumber: string) => run({ type: "preparing", orderNumber }),

    markReady: (order: RestaurantOrder) =>
      run({
        type: isPickup(order) ? "ready-pickup" : "ready-dispatch",
        orderNumber: order.orderNumber,
      }),
  };
}
