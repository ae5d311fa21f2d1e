import type { RestaurantOrder } from "@tamzo/api-client";
import {
  SuiteDialog,
  SuiteEnter,
  suiteHaptic,
  useSuiteAppActive,
  useSuiteLayout,
  useSuiteTheme,
} from "@tamzo/suite-ui";
import { useEffect, useState } from "react";
import { ScrollView } from "react-native";
import { defaultPrepChoice } from "@/features/ops/order-model";
import { useTranslation } from "@/lib/i18n";
import { isCompactPortraitLayout } from "@/navigation/stack";
import { startKitchenAlertSound, stopKitchenAlertSound } from "../kitchen-alarm/kitchen-alarm";
import { AlertCard } from "./alert-card";
import { AlertFooter, AlertHeader } from "./alert-frame";

export type NewOrderAlertProps = {
  /** The alert is up, and the alarm rings, exactly while there is an order. */
  order: RestaurantOrder | null;
  busy: boolean;
  defaultPrepMinutes: number | null;
  onAccept: (minutes: number) => void;
  onDecline: () => void;
};

export function NewOrderAlert(props: NewOrderAlertProps) {
  const { order, busy, defaultPrepMinutes, onAccept, onDecline } = props;
  const { t } = useTranslation();
  const theme = useSuiteTheme();
  const layout = useSuiteLayout();
  const orderNumber = order?.orderNumber;
  useRinging(orderNumber);

  // A press belongs to the order it was made for; the next one starts from the branch's default.
  const [picked, setPicked] = useState<{ orderNumber?: string; minutes: number } | null>(null);
  const minutes =
    picked && picked.orderNumber === orderNumber
      ? picked.minutes
      : defaultPrepChoice(defaultPrepMinutes);

  const compact = (layout.isLandscape && layout.height < 500) || isCompactPortraitLayout(layout);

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
        disabled: busy,
        onPress: () => onAccept(minutes),
      }}
      secondaryAction={{
        label: t("suite.restaurant.ops.declineOrder"),
        variant: "destructive",
        disabled: busy,
        onPress: onDecline,
      }}
    >
      {order && (
        <ScrollView
          showsVerticalScrollIndicator={false}
          contentContainerStyle={{
            gap: theme.space[compact ? 8 : 16],
            width: "100%",
            maxWidth: layout.overlayMaxWidth,
            alignSelf: "center",
          }}
        >
          <SuiteEnter variant="hero">
            <AlertHeader />
            <AlertCard
              order={order}
              compact={compact}
              busy={busy}
              minutes={minutes}
              defaultPrepMinutes={defaultPrepMinutes}
              onPick={(choice) => setPicked({ orderNumber, minutes: choice })}
            />
            <AlertFooter />
          </SuiteEnter>
        </ScrollView>
      )}
    </SuiteDialog>
  );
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
