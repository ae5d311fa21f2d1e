import type { RestaurantOrder } from "@tamzo/api-client";
import { useSuiteAppActive } from "@tamzo/suite-ui";
import { useIsFocused } from "expo-router";
import { useEffect, useEffectEvent, useRef, useState } from "react";
import { api, messageFromApiError } from "@/lib/api";
import { i18n } from "@/lib/i18n";
import { useOptionalKitchen } from "@/lib/kitchen";
import { applyDispatchJobs, courierProgressUpdatedAt } from "@/lib/order-model";
import { kitchenStatusRank, preferFurtherStatus } from "@/lib/order-model/kitchen-status";

type Copy = {
  order?: RestaurantOrder;
  isLoading: boolean;
  /** What staff are told about the last read, of the order and of its courier. */
  error?: string;
  courierError?: string;
};

const POLL_MS = 8000;

export type OrderCopy = ReturnType<typeof useOrderCopy>;

/**
 * The order as the server has it, read again and again while staff look at it. It serves one order
 * of one account; another one mounts its own. Without an account it waits for one.
 */
export function useOrderCopy(orderNumber: string, tenantId: string | undefined) {
  const isShown = useRef(true);
  const [copy, setCopy] = useState<Copy>({ isLoading: orderNumber !== "" });

  async function load() {
    // A task may end after staff have gone on to another order.
    if (!orderNumber || !tenantId || !isShown.current) return;
    await readOrder(orderNumber, tenantId).then(
      ({ order, courierError }) =>
        setCopy((held) => ({
          order: latest(held.order, order),
          isLoading: false,
          courierError,
        })),
      (error: unknown) =>
        setCopy((held) => ({
          ...held,
          isLoading: false,
          error: messageFromApiError(error, i18n.t),
        })),
    );
  }

  const poll = useEffectEvent(load);
  useEffect(() => {
    isShown.current = true;
    void poll();
    return () => {
      isShown.current = false;
    };
  }, []);

  const isFocused = useIsFocused();
  const isActive = useSuiteAppActive();
  useEffect(() => {
    if (!isFocused || !isActive) return;
    const timer = setInterval(() => void poll(), POLL_MS);
    return () => clearInterval(timer);
  }, [isFocused, isActive]);

  const inKitchen = useOptionalKitchen()?.orders.find((each) => each.orderNumber === orderNumber);
  const isBehind =
    !!copy.order && kitchenStatusRank(inKitchen?.status) > kitchenStatusRank(copy.order.status);
  // The kitchen hears of a step first; the times that belong to it come with the order.
  useEffect(() => {
    if (isBehind) void poll();
  }, [isBehind]);

  return {
    ...copy,
    // The kitchen knows an order before its first read here, without a connection too, and what
    // staff decided that the server has yet to hear.
    order: latest(inKitchen, copy.order),
    load,
    retry: () => {
      setCopy((held) => ({ ...held, isLoading: true }));
      void load();
    },
    /** Shows what a task has changed before the server's next answer does. */
    change: (patch: (order: RestaurantOrder) => Partial<RestaurantOrder>) =>
      setCopy((held) => ({
        ...held,
        order: held.order && { ...held.order, ...patch(held.order) },
      })),
  };
}

/**
 * The newer copy of an order with the status that is further along. The newest word of the courier
 * counts as a whole: an arrival time that it leaves out is over.
 */
function latest(known?: RestaurantOrder, read?: RestaurantOrder): RestaurantOrder | undefined {
  if (!known || !read) return known ?? read;
  const order = preferFurtherStatus(known, read);
  const isKnownLater =
    (courierProgressUpdatedAt(known) ?? 0) > (courierProgressUpdatedAt(read) ?? 0);
  const { deliveryTracking = order.deliveryTracking } = isKnownLater ? known : read;
  return { ...order, deliveryTracking };
}

/** The order with its courier. Without news of the courier it is still worth showing. */
async function readOrder(orderNumber: string, tenantId: string) {
  const order = await api.getOrder(orderNumber, tenantId);
  return api.listDispatchJobs({ scope: "seller", tenantId, orderNumber, page: 0, size: 5 }).then(
    (jobs) => ({ order: applyDispatchJobs([order], jobs)[0] ?? order, courierError: undefined }),
    (error: unknown) => ({ order, courierError: messageFromApiError(error, i18n.t) }),
  );
}
