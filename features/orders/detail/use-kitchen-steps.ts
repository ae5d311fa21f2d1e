import { RESTAURANT_ORDER_STATUS as STATUS } from "@tamzo/api-client";
import { useSuiteToast } from "@tamzo/suite-ui";
import { useTurns } from "@/kit/orders/use-turns";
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
import { type HeldKitchenStatus, isCompletedOrderStatus } from "@/lib/order-model/kitchen-status";
import { printConfiguredKitchenTicket } from "@/lib/printing";
import type { OpenOrder } from "./open-order";

export type KitchenSteps = ReturnType<typeof useKitchenSteps>;

/** The order's way through the kitchen, from its arrival to its hand-over. */
export function useKitchenSteps({ order, tenantId, copy, tasks, onOrderChanged }: OpenOrder) {
  const { t } = useTranslation();
  const toast = useSuiteToast();
  const kitchen = useOptionalKitchen();
  const { whenFree, isBusy } = useTurns(kitchen?.busyOrder ?? null);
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

  /** When just the answer was lost, the customer may leave with the order. */
  async function throwUnlessCollected(error: unknown) {
    const read = await api.getOrder(orderNumber, tenantId).catch(() => null);
    if (!isCompletedOrderStatus(read?.status)) throw error;
  }

  return {
    /** The kitchen has this order's answer, or will have it as soon as it is free. */
    isDeciding: isBusy(orderNumber),
    accept: (prepMinutes: number) => {
      if (kitchen) whenFree(orderNumber, () => kitchen.acceptOrder(orderNumber, prepMinutes));
      else decide({ type: "accept", prepMinutes });
    },
    reject: (reason: string) => {
      if (kitchen) whenFree(orderNumber, () => kitchen.rejectOrder(orderNumber, reason));
      else decide({ type: "reject", reason });
    },
    startPreparing: () => decide({ type: "preparing" }),
    markReady: () => decide({ type: isPickup(order) ? "ready-pickup" : "ready-dispatch" }),
    verifyPickup: (typed: string) => {
      const code = typed.trim();
      if (code) {
        take({ status: STATUS.COMPLETED }, () =>
          api.verifyRestaurantPickup(orderNumber, code, tenantId).catch(throwUnlessCollected),
        );
      } else {
        toast.show({ tone: "danger", title: t("suite.restaurant.ops.needPickupCode") });
      }
    },
  };
}
