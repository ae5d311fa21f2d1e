/*
 * Offers the kitchen's actions on one order: accept, reject, prepare, make ready and hand over.
 * Where a kitchen is provided, accepting and rejecting go to it; the other steps, and those two
 * without it, go through take. That sends the step as the order's running task, reports the new
 * status, and then updates and reloads the open copy. Steps with a stored form can be queued while
 * offline.
 */
import { RESTAURANT_ORDER_STATUS as STATUS } from "@tamzo/api-client";
import { useSuiteToast } from "@tamzo/suite-ui";
import { isPickup, printerTicketExtra } from "@/features/ops/order-model";
import { api } from "@/lib/api";
import { printConfiguredKitchenTicket } from "@/lib/escpos-tcp";
import { useTranslation } from "@/lib/i18n";
import { useOptionalKitchen } from "@/lib/kitchen";
import { type HeldKitchenStatus, isCompletedOrderStatus } from "@/lib/kitchen-status";
import { type QueuedOrderAction, runOrderAction } from "@/lib/offlineOrderQueue";
import { unlessOffline } from "@/lib/unless-offline";
import type { OpenOrder } from "./open-order";

type Step = {
  call: () => Promise<unknown>;
  /**
   * What the order looks like once the step has gone through; shown before the reload confirms it.
   */
  patch: HeldKitchenStatus;
  /** How the step is kept while the platform can't be reached; without it, it can't be. */
  stored?: Omit<QueuedOrderAction, "orderNumber" | "tenantId">;
};

export type KitchenSteps = ReturnType<typeof useKitchenSteps>;

/** The order's way through the kitchen, from its arrival to its hand-over. */
export function useKitchenSteps({ order, tenantId, copy, tasks, onOrderChanged }: OpenOrder) {
  const { t } = useTranslation();
  const toast = useSuiteToast();
  const kitchen = useOptionalKitchen();
  const { orderNumber } = order;

  const take = ({ call, patch, stored }: Step) =>
    tasks.run("step", orderNumber, async () => {
      // With a stored form the outcome can be "queued" instead of the platform's answer. Without
      // one, being offline is a failure like any other.
      const sent = stored
        ? runOrderAction({ ...stored, orderNumber, tenantId }, () => unlessOffline(call()))
        : call();
      // Refused mostly because a colleague was quicker: what they did should show.
      sent.catch(copy.load);
      // The reload above hangs on a separate branch of the promise, so a refusal is still thrown
      // here and ends the step before anything is reported.
      const outcome = await sent;
      onOrderChanged?.(orderNumber, patch);
      // The list hears of a queued step through onOrderChanged, but no ticket is printed and
      // nothing is reloaded, since the platform doesn't know of the step yet.
      if (outcome === "queued") {
        toast.show({ tone: "warning", title: t("suite.restaurant.ops.queuedOffline") });
        return;
      }
      if (patch.status === STATUS.ACCEPTED) await printAccepted();
      copy.change(() => patch);
      await copy.load();
    });

  async function printAccepted() {
    const ticket = printerTicketExtra(order, t);
    const outcome = await printConfiguredKitchenTicket(orderNumber, { ticket });
    // The order is accepted by now, so a printer that fails brings a warning and doesn't undo the
    // step.
    if (outcome === "failed" || outcome === "unavailable") {
      toast.show({ tone: "warning", title: t("suite.restaurant.edge.printerPrintFail") });
    }
  }

  /** When just the answer was lost, the customer may leave with the order. */
  async function throwUnlessCollected(error: unknown) {
    // If this read fails too, there is no proof of the hand-over and the first error is thrown. If
    // the order turns out completed, the error is swallowed and take goes on as after a success.
    const read = await api.getOrder(orderNumber, tenantId).catch(() => null);
    if (!isCompletedOrderStatus(read?.status)) throw error;
  }

  return {
    accept: (prepMinutes: number) => {
      // The kitchen takes over completely here: take, with its queue, ticket and reload, isn't
      // used.
      if (kitchen) void kitchen.acceptOrder(orderNumber, prepMinutes);
      else {
        take({
          call: () => api.acceptRestaurantOrder(orderNumber, prepMinutes, tenantId),
          patch: { status: STATUS.ACCEPTED, prepMinutes },
          stored: { type: "accept", prepMinutes },
        });
      }
    },
    reject: (reason: string) => {
      if (kitchen) void kitchen.rejectOrder(orderNumber, reason);
      else {
        take({
          call: () => api.rejectRestaurantOrder(orderNumber, reason, tenantId),
          patch: { status: STATUS.REJECTED },
          stored: { type: "reject", reason },
        });
      }
    },
    startPreparing: () =>
      take({
        call: () => api.startRestaurantPreparing(orderNumber, tenantId),
        patch: { status: STATUS.PREPARING },
        stored: { type: "preparing" },
      }),
    // Collected orders wait for the customer and the others for dispatch, so call, status and
    // stored form have to change together.
    markReady: () =>
      take(
        isPickup(order)
          ? {
              call: () => api.markRestaurantReadyForPickup(orderNumber, tenantId),
              patch: { status: STATUS.READY_FOR_PICKUP },
              stored: { type: "ready-pickup" },
            }
          : {
              call: () => api.markRestaurantReadyForDispatch(orderNumber, tenantId),
              patch: { status: STATUS.READY_FOR_DISPATCH },
              stored: { type: "ready-dispatch" },
            },
      ),
    // Has no stored form, because the platform must check the code while the customer is there.
    // Spaces around it are cut off, and an empty one brings a message without a request.
    verifyPickup: (typed: string) => {
      const code = typed.trim();
      if (code) {
        take({
          call: () =>
            api.verifyRestaurantPickup(orderNumber, code, tenantId).catch(throwUnlessCollected),
          patch: { status: STATUS.COMPLETED },
        });
      } else {
        toast.show({ tone: "danger", title: t("suite.restaurant.ops.needPickupCode") });
      }
    },
  };
}
