import { type SuiteToastMessage, useSuiteToast } from "@tamzo/suite-ui";
import { router, usePathname } from "expo-router";
import { useEffect, useRef } from "react";
import { i18n } from "@/lib/i18n";
import { orderHref } from "@/navigation/routes";
import { playOrderSignal } from "../kitchen-alarm/order-signal";

/**
 * Tells of an order that the platform has accepted by itself, and that nobody was asked about: it
 * sounds once, and is named where the queue can't be seen. While the alert is up, it is silent.
 */
export function useOrderNews(orderNumber: string | null, isAlertUp: boolean) {
  const toast = useSuiteToast();
  const isQueueInFront = usePathname() === "/orders";
  const lastHeard = useRef<string>(null);
  const lastNamed = useRef<string>(null);

  useEffect(() => {
    if (orderNumber === lastHeard.current) return;
    lastHeard.current = orderNumber;
    return orderNumber === null || isAlertUp ? undefined : playOrderSignal();
  }, [orderNumber, isAlertUp]);

  useEffect(() => {
    // An order that came beneath the alert is named once that is gone.
    if (orderNumber === lastNamed.current || isAlertUp) return;
    lastNamed.current = orderNumber;
    if (orderNumber === null || isQueueInFront) return;
    const message: SuiteToastMessage = {
      title: i18n.t("suite.restaurant.ops.newOrderBang"),
      body: i18n.t("suite.restaurant.ops.orderHash", { number: orderNumber }),
      durationMs: 8000,
      actionLabel: i18n.t("suite.notificationChannels.openAction"),
      onAction: () => router.navigate(orderHref(orderNumber)),
    };
    toast.show(message);
    return () => toast.hide(message);
  }, [orderNumber, isAlertUp, isQueueInFront, toast]);
}
