import { RESTAURANT_ORDER_STATUS as STATUS } from "@tamzo/api-client";
import { useSuiteToast } from "@tamzo/suite-ui";
import { api } from "@/lib/api";
import { useTranslation } from "@/lib/i18n";
import { useOptionalKitchen } from "@/lib/kitchen";
import { unlessOffline } from "@/lib/network";
import {
  effectOf,
  type QueuedOrderAction,
  runOrderAction,
  sendOrderAction,
} from "@/lib/offline-order-queue";
import { isPickup, printerTicketExtra } from "@/lib/order-model";
import type { HeldKitchenStatus } from "@/lib/order-model/kitchen-status";
import { printConfiguredKitchenTicket } from "@/lib/printing";
import type { OpenOrder } from "./open-order";

export type KitchenSteps = ReturnType<typeof useKitchenSteps>;

/** The order's way through the kitchen, from its arrival to its hand-over. */
export function useKitchenSteps({ order, tenantId, copy, tasks, onOrderChanged }: OpenOrder) {
  const { t } = useTranslation();
  const toast = useSuiteToast();
  const kitchen = useOptionalKitchen();
  const { orderNumber } = order;

  const take = (effect: HeldKitchenStatus, send: () => Promise<unknown>) =>
    tasks.run("step", orderNumber, async () => {
      const sent = send();
      // Refused mostly because a colleague was quicker: what they did should show.
      sent.catch(copy.load);
      const outcome = await sent;
      onOrderChanged?.(orderNumber, effect);
      if (outcome === "queued") {
        toast.show({ tone: "warning", title: t("suite.restaurant.ops.queuedOffline") });
        return;
      }
      if (effect.status === STATUS.ACCEPTED) await printAccepted();
      copy.change(() => effect);
      await copy.load();
    });

  /** A step that is stored while the platform can't be reached. */
  function decide(decision: Omit<QueuedOrderAction, "orderNumber" | "tenantId">) {
    const action = { ...decision, orderNumber, tenantId };
    take(effectOf(action), () =>
      runOrderAction(action, () => unlessOffline(sendOrderAction(action))),
    );
  }

  async function printAccepted() {
    const ticket = printerTicketExtra(order, t);
    const outcome = await printConfiguredKitchenTicket(orderNumber, { ticket });
    if (outcome === "failed" || outcome === "unavailable") {
      toast.show({ tone: "warning", title: t("suite.restaurant.edge.printerPrintFail") });
    }
  }

  return {
    /** The kitchen is sending this order's answer. */
    isDeciding: kitchen?.busyOrder === orderNumber,
    accept: (prepMinutes: number) => {
      if (kitchen) void kitchen.acceptOrder(orderNumber, prepMinutes);
      else decide({ type: "accept", prepMinutes });
    },
    reject: (reason: string) => {
      if (kitchen) void kitchen.rejectOrder(orderNumber, reason);
      else decide({ type: "reject", reason });
    },
    startPreparing: () => decide({ type: "preparing" }),
    markReady: () => decide({ type: isPickup(order) ? "ready-pickup" : "ready-dispatch" }),
    verifyPickup: (typed: string) => {
      const code = typed.trim();
      if (code) {
        take({ status: STATUS.COMPLETED }, () =>
          api.verifyRestaurantPickup(orderNumber, code, tenantId),
        );
      } else {
        toast.show({ tone: "danger", title: t("suite.restaurant.ops.needPickupCode") });
      }
    },
  };
}
