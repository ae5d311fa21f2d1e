/*
 * Shows the pickup step of an order: a field for the customer's code while the order is ready, and
 * a confirmation once it is handed over. PickupCodeCard picks the view from the order's status,
 * and CodeForm keeps the typed text until it is sent through onVerify. Success isn't recorded
 * here; the confirmation appears when the order comes back with a later status.
 */
import type { RestaurantOrder } from "@tamzo/api-client";
import { SuiteButton, SuiteField, SuiteText, useSuiteTheme } from "@tamzo/suite-ui";
import { useState } from "react";
import { useTranslation } from "@/lib/i18n";
import { isPaymentReview, isPickup, orderStatus } from "@/lib/order-model";
import { isCompletedOrderStatus } from "@/lib/order-model/kitchen-status";
import { DetailCard } from "./detail-card";
import type { OneTask } from "./use-one-task";

type PickupCodeCardProps = {
  order: RestaurantOrder;
  tasks: OneTask;
  onVerify: (code: string) => void;
};

/** Hands a collected order to the customer who knows its code. */
export function PickupCodeCard({ order, tasks, onVerify }: PickupCodeCardProps) {
  const { t } = useTranslation();
  const { fonts } = useSuiteTheme();
  // Stands below the hooks, which have to run in the same order on each render.
  if (!isPickup(order) || isPaymentReview(order)) return null;
  const status = orderStatus(order);
  const isReady = status === "READY_FOR_PICKUP" || status === "READY_FOR_COLLECTION";
  // Before the order is ready there is no card at all. Past this line a status that isn't ready
  // means a finished order, including one that merely contains FULFILL, such as FULFILLED.
  if (!isReady && !isCompletedOrderStatus(status) && !status.includes("FULFILL")) return null;
  return (
    <DetailCard title={t("suite.restaurant.ops.pickupCodeLabel")}>
      {isReady ? (
        <CodeForm
          isBusy={tasks.running !== null}
          isSending={tasks.isSending}
          isVerifying={tasks.isRunning("step", order.orderNumber)}
          onVerify={onVerify}
        />
      ) : (
        <SuiteText tone="primary" style={{ fontFamily: fonts.bodyBold }}>
          {t("suite.restaurant.ops.pickupVerified")}
        </SuiteText>
      )}
    </DetailCard>
  );
}

type CodeFormProps = {
  /**
   * True for a running print as well, which blocks the button; isSending leaves printing out, so
   * the code can be typed meanwhile.
   */
  isBusy: boolean;
  isSending: boolean;
  isVerifying: boolean;
  onVerify: (code: string) => void;
};

function CodeForm({ isBusy, isSending, isVerifying, onVerify }: CodeFormProps) {
  const { t } = useTranslation();
  const [code, setCode] = useState("");
  // The keyboard's done key calls this too and passes by the button's disabled state, so onVerify
  // must cope with a blank code. The text goes out untrimmed.
  const verify = () => onVerify(code);
  return (
    <>
      <SuiteText tone="inkMuted">{t("suite.restaurant.ops.pickupCodeHint")}</SuiteText>
      <SuiteField
        accessibilityLabel={t("suite.restaurant.ops.pickupCodeLabel")}
        value={code}
        onChangeText={setCode}
        maxLength={16}
        autoCapitalize="characters"
        autoCorrect={false}
        editable={!isSending}
        returnKeyType="done"
        onSubmitEditing={verify}
      />
      <SuiteButton
        label={t("suite.restaurant.ops.verifyPickup")}
        fullWidth
        loading={isVerifying}
        disabled={isBusy || !code.trim()}
        onPress={verify}
      />
    </>
  );
}
