import { useSuiteToast } from "@tamzo/suite-ui";
import { useEffect, useRef } from "react";
import { useTranslation } from "@/lib/i18n";

type OpenSheet = {
  /** The order that staff are deciding; undefined while no sheet is open. */
  orderNumber: string | undefined;
  isDecided: boolean;
  /** Their own answer is on its way. */
  isSending: boolean;
  onClose: () => void;
};

/**
 * Closes an order's sheet once the order is decided. If somebody else did that, staff are told: it
 * must not look like their own answer.
 */
export function useCloseWhenDecided({ orderNumber, isDecided, isSending, onClose }: OpenSheet) {
  const { t } = useTranslation();
  const toast = useSuiteToast();
  const lastSent = useRef<string>(undefined);

  useEffect(() => {
    if (isSending) lastSent.current = orderNumber;
    if (orderNumber === undefined || !isDecided) return;
    onClose();
    // Whoever sent an answer too late has heard it from the platform.
    if (orderNumber === lastSent.current) return;
    toast.show({
      tone: "warning",
      title: t("suite.restaurant.notifications.orderEarlierTitle", { orderNumber }),
      body: t("suite.restaurant.notifications.orderEarlierBody"),
    });
  });
}
