import type { RestaurantOrder } from "@tamzo/api-client";
import { SuiteDialog, suiteHaptic, useSuiteAppActive } from "@tamzo/suite-ui";
import { useEffect, useRef, useState } from "react";
import { AccessibilityInfo } from "react-native";
import { useIsSeen } from "@/kit/use-is-seen";
import { useTranslation } from "@/lib/i18n";
import { defaultPrepChoice } from "@/lib/order-model";
import { startKitchenAlertSound, stopKitchenAlertSound } from "../kitchen-alarm/kitchen-alarm";
import { AlertPage } from "./alert-page";
import { PrepChips } from "./prep-chips";

export type NewOrderAlertProps = {
  /** The alert is up, and the alarm rings, exactly while there is an order. */
  order: RestaurantOrder | null;
  busy: boolean;
  /** The kitchen has another order's answer to send first. */
  waiting: boolean;
  defaultPrepMinutes: number | null;
  onAccept: (minutes: number) => void;
  onDecline: () => void;
};

export function NewOrderAlert(props: NewOrderAlertProps) {
  const { order, busy, waiting, defaultPrepMinutes, onAccept, onDecline } = props;
  const { t } = useTranslation();
  useRinging(order?.orderNumber);
  useNextOrderSpoken(order?.orderNumber);
  const isSeen = useIsSeen(order?.orderNumber);

  // While the dialog fades away it shows what it showed, not an empty page.
  const [lastOrder, setLastOrder] = useState(order);
  if (order && order !== lastOrder) setLastOrder(order);
  const drawn = order ?? lastOrder;

  // A press belongs to the order it was made for; the next one starts from the branch's default.
  const [picked, setPicked] = useState<{ orderNumber: string; minutes: number } | null>(null);
  const minutes =
    picked && picked.orderNumber === drawn?.orderNumber
      ? picked.minutes
      : defaultPrepChoice(defaultPrepMinutes);

  return (
    <SuiteDialog
      visible={order !== null}
      size="fullscreen"
      title={t("suite.restaurant.ops.newOrderBang")}
      dismissDisabled={busy}
      onClose={onDecline}
      primaryAction={{
        label: t("suite.restaurant.ops.acceptOrder"),
        loading: busy,
        waiting: waiting || !isSeen,
        onPress: () => onAccept(minutes),
      }}
      secondaryAction={{
        label: t("suite.restaurant.ops.declineOrder"),
        variant: "destructive",
        disabled: busy,
        waiting: !isSeen,
        onPress: onDecline,
      }}
    >
      {drawn && (
        <AlertPage
          key={drawn.orderNumber}
          order={drawn}
          prepChips={
            <PrepChips
              minutes={minutes}
              defaultPrepMinutes={defaultPrepMinutes}
              busy={busy}
              waiting={!isSeen}
              onPick={(choice) => setPicked({ orderNumber: drawn.orderNumber, minutes: choice })}
            />
          }
        />
      )}
    </SuiteDialog>
  );
}

/** The dialog is read out as it opens, but not when the next order takes its place there. */
function useNextOrderSpoken(orderNumber: string | undefined) {
  const { t } = useTranslation();
  const last = useRef<string>(undefined);
  useEffect(() => {
    const isNext = last.current !== undefined && orderNumber !== last.current;
    last.current = orderNumber;
    if (!isNext || orderNumber === undefined) return;
    const number = t("suite.restaurant.ops.orderHash", { number: orderNumber });
    AccessibilityInfo.announceForAccessibility(
      `${t("suite.restaurant.ops.newOrderBang")} ${number}`,
    );
  }, [orderNumber, t]);
}

function useRinging(orderNumber: string | undefined) {
  const active = useSuiteAppActive();

  useEffect(() => {
    if (orderNumber === undefined) return;
    void startKitchenAlertSound();
    return () => void stopKitchenAlertSound();
  }, [orderNumber]);

  useEffect(() => {
    if (orderNumber !== undefined && active) suiteHaptic("medium");
  }, [orderNumber, active]);
}
