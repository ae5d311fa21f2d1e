import type { RestaurantOrder } from "@tamzo/api-client";
import { whileSessionLasts } from "@/lib/account/session-end";
import { api, messageFromApiError } from "@/lib/api";
import { i18n } from "@/lib/i18n";
import { unlessOffline } from "@/lib/network";
import {
  effectOf,
  type QueuedOrderAction,
  runOrderAction,
  sendOrderAction,
} from "@/lib/offline-order-queue";
import { DEFAULT_PREP_MINUTES, isPickup } from "@/lib/order-model";
import type { HeldKitchenStatus } from "@/lib/order-model/kitchen-status";
import { hasPrintedTicket, printAcceptedOrder, printOnce } from "@/lib/printing";
import { waitAtMost } from "@/lib/wait-at-most";
import { holdStatus, type KitchenCore, noteAccepted, setOrders } from "./kitchen-core";
import type { QueueLoader } from "./queue-loader";

/** A list that stalls must not refuse every press for a minute. */
const RELOAD_PATIENCE_MS = 5000;

type OrderKey = Pick<QueuedOrderAction, "orderNumber" | "tenantId">;
type Tell = KitchenCore["showToast"];

export function createOrderActions(core: KitchenCore, loader: QueueLoader) {
  const { store } = core;

  /** Shows a change and holds it until the server's own copy says the same. */
  function noteOrder(orderNumber: string, patch: HeldKitchenStatus) {
    holdStatus(core, orderNumber, patch);
    const { orders, givenBack } = store.getState();
    if (givenBack.includes(orderNumber)) {
      store.setState({ givenBack: givenBack.filter((each) => each !== orderNumber) });
    }
    setOrders(
      core,
      orders.map((order) => (order.orderNumber === orderNumber ? { ...order, ...patch } : order)),
    );
  }

  /** One action at a time in the whole app. Answers whether it was sent or stored for later. */
  async function runKitchenAction(decision: Omit<QueuedOrderAction, "tenantId">): Promise<boolean> {
    if (store.getState().busyOrder !== null) return false;
    store.setState({ busyOrder: decision.orderNumber });
    try {
      const outcome = await attempt({ ...decision, tenantId: core.inputs.session?.tenantId });
      // The buttons come back with the order's next step, or without any: a colleague may have
      // been quicker.
      if (outcome !== "queued") await waitAtMost(loader.loadInTurn(), RELOAD_PATIENCE_MS);
      return outcome !== "refused";
    } finally {
      store.setState({ busyOrder: null });
    }
  }

  async function attempt(action: QueuedOrderAction): Promise<"synced" | "queued" | "refused"> {
    // These steps outlast a sign-out, and others may be signed in by then.
    const tell = whileSessionLasts(core.showToast);
    core.sending = action.orderNumber;
    try {
      const outcome = await runOrderAction(action, () => send(action, tell));
      noteOrder(action.orderNumber, effectOf(action));
      if (outcome === "queued") {
        tell({ tone: "warning", title: i18n.t("suite.restaurant.ops.queuedOffline") });
      }
      return outcome;
    } catch (error) {
      tell({ tone: "danger", title: messageFromApiError(error, i18n.t) });
      return "refused";
    } finally {
      core.sending = null;
    }
  }

  async function send(action: QueuedOrderAction, tell: Tell) {
    await unlessOffline(sendOrderAction(action));
    if (action.type === "preparing") void printAutoAccepted(action, tell);
    if (action.type !== "accept") return;
    noteAccepted(core, [action.orderNumber]);
    // Beside the rest: the next order may be ringing, and the printer be switched off.
    void printOnce(action.orderNumber, () => printTicket(action, tell));
  }

  /**
   * Once staff have started an order that the platform had accepted, its ticket prints here alone:
   * on its arrival every device would print one.
   */
  const printAutoAccepted = (order: OrderKey, tell: Tell) =>
    printOnce(order.orderNumber, async () => {
      const { orderNumber } = order;
      const isMissing =
        (await loader.isAutoAccepted(orderNumber)) && !(await hasPrintedTicket(orderNumber));
      return isMissing ? printTicket(order, tell) : "skipped";
    });

  async function printTicket({ orderNumber, tenantId }: OrderKey, tell: Tell) {
    const listed = store.getState().orders.find((each) => each.orderNumber === orderNumber);
    // Another branch's order is not in the list, and its allergies belong on the ticket, too.
    const order = listed ?? (await api.getOrder(orderNumber, tenantId).catch(() => undefined));
    return printAcceptedOrder(orderNumber, order, tell);
  }

  return {
    noteOrder,
    /** To be called when staff have started an order elsewhere than here. */
    printAutoAccepted,

    acceptOrder: (orderNumber: string, prepMinutes = DEFAULT_PREP_MINUTES) =>
      runKitchenAction({ type: "accept", orderNumber, prepMinutes }),

    rejectOrder: (orderNumber: string, reason: string) =>
      runKitchenAction({ type: "reject", orderNumber, reason }),

    startPreparing: (orderNumber: string) => runKitchenAction({ type: "preparing", orderNumber }),

    markReady: (order: RestaurantOrder) =>
      runKitchenAction({
        type: isPickup(order) ? "ready-pickup" : "ready-dispatch",
        orderNumber: order.orderNumber,
      }),
  };
}
