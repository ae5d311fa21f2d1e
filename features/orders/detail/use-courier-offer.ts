/*
 * Asks the platform for a courier and shows the result on the held order at once. Both ways share
 * one path: the call, a local patch, a toast, then a fresh read. It runs as the "courier" task,
 * and a call that fails leaves the order unpatched and shows no success.
 */
import { asJsonObject } from "@tamzo/api-client";
import { useSuiteToast } from "@tamzo/suite-ui";
import { api } from "@/lib/api";
import { type MessageKey, useTranslation } from "@/lib/i18n";
import { readText } from "@/lib/json";
import { serverNow } from "@/lib/server-clock";
import type { OpenOrder } from "./open-order";

/** The two ways to a courier: a first request, and a new offer after nobody took the delivery. */
export function useCourierOffer({ order, tenantId, copy, tasks }: OpenOrder) {
  const { t } = useTranslation();
  const toast = useSuiteToast();
  const { orderNumber } = order;
  const jobNumber = readText(asJsonObject(order.deliveryTracking)?.jobNumber);

  const offer = (call: () => Promise<unknown>, done: MessageKey) =>
    tasks.run("courier", orderNumber, async () => {
      await call();
      // The old tracking is spread first so that its other fields, the job number among them,
      // survive the patch. The time follows the server's clock because use-order-copy weighs held
      // against freshly read tracking by the courier's time.
      copy.change(({ deliveryTracking }) => ({
        deliveryTracking: {
          ...asJsonObject(deliveryTracking),
          status: "OFFERED",
          jobStatus: "OFFERED",
          updatedAt: new Date(serverNow()).toISOString(),
        },
      }));
      toast.show({ tone: "success", title: t(done) });
      await copy.load();
    });

  return {
    requestCourier: () =>
      offer(
        () => api.requestRestaurantCourier(orderNumber, tenantId),
        "suite.restaurant.ops.requestCourierDone",
      ),
    /** Absent while there is no delivery to offer. */
    offerAgain: jobNumber
      ? () =>
          offer(
            () => api.reofferDispatchJob(jobNumber, tenantId),
            "suite.restaurant.ops.offerAgainDone",
          )
      : undefined,
  };
}
