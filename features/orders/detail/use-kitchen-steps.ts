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
import { isPickup } from "@/lib/order-model";
import type { HeldKitchenStatus } from "@/lib/order-model/kitchen-status";
import { printAcceptedOrder, printOnce } from "@/lib/printing";
import type { OpenOrder } from "./open-order";

type Decision = Omit<QueuedOrderAction, "orderNumber" | "tenantId">;

export type KitchenSteps = ReturnType<typeof useKitchenSteps>;

/** The order's way through the kitchen, from its arrival to its hand-over. */
export function useKitchenSteps(open: OpenOrder & { isEmbedded: boolean }) {
  const { order, tenantId, copy, tasks, onOrderChanged, isEmbedded } = open;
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
      if (effect.status === STATUS.ACCEPTED) {
        void printOnce(orderNumber, () => printAcceptedOrder(orderNumber, order, toast.show));
      }
      if (effect.status === STATUS.PREPARING) {
        void kitchen?.printAutoAccepted({ orderNumber, tenantId }, toast.show);
      }
      copy.change(() => effect);
      await copy.load();
    });

  /** A step that is stored while the platform can't be reached. */
  function decide(decision: Decision) {
    const action = { ...decision, orderNumber, tenantId };
    take(effectOf(action), () =>
      runOrderAction(action, () => unlessOffline(sendOrderAction(action))),
    );
  }

  /** A new order's answer, which the kitchen sends where there is one. */
  async function answer(decision: Decision, byKitchen: Promise<boolean> | undefined) {
    if (!byKitchen) return decide(decision);
    // Its list need not hold the order, which can be another branch's.
    if (await byKitchen) copy.change(() => effectOf({ ...decision, orderNumber }));
    await copy.load();
  }

  return {
    /** The kitchen is sending this order's answer. */
    isDeciding: kitchen?.busyOrder === orderNumber,
    accept: (prepMinutes: number) =>
      void answer({ type: "accept", prepMinutes }, kitchen?.acceptOrder(orderNumber, prepMinutes)),
    reject: (reason: string) =>
      void answer({ type: "reject", reason }, kitchen?.rejectOrder(orderNumber, reason)),
    startPreparing: () => decide({ type: "preparing" }),
    markReady: () => decide({ type: isPickup(order) ? "ready-pickup" : "ready-dispatch" }),
    verifyPickup: (typed: string) => {
      const code = typed.trim();
      if (code) {
        take({ status: STATUS.COMPLETED }, async () => {
          await api.verifyRestaurantPickup(orderNumber, code, tenantId);
          // Beside the queue the next order takes the place before anybody could read it there.
          if (isEmbedded) {
            toast.show({ tone: "success", title: t("suite.restaurant.ops.pickupVerified") });
          }
        });
      } else {
        toast.show({ tone: "danger", title: t("suite.restaurant.ops.needPickupCode") });
      }
    },
  };
}
