/*
 * Draws a new order as a card whose upper part opens it and whose buttons answer it. The card
 * works out the labels and hands them to the shared frame, which speaks them to a screen reader,
 * while the children draw them for the eye. Handlers pass untouched to the action row, which
 * decides from them which buttons exist.
 */
import type { RestaurantOrder } from "@tamzo/api-client";
import { SuiteBadge, SuiteText, useSuiteLineLimit, useSuiteTheme } from "@tamzo/suite-ui";
import { View } from "react-native";
import { useTranslation } from "@/lib/i18n";
import { compactItemSummary, fulfillmentLabel, isPickup, itemCount } from "@/lib/order-model";
import { OrderActionRow, type OrderActionRowProps } from "./order-action-row";
import { OrderAge } from "./order-age";
import { OrderCardFrame } from "./order-card-frame";
import { OrderMoney } from "./order-money";
import { OrderWishes } from "./order-wishes";
import { useOrderUrgency } from "./use-order-urgency";
import { useScheduledLabel } from "./use-scheduled-label";

/**
 * These props are collected by the rest parameter and spread into the action row, so a name added
 * here reaches the row without further code.
 */
export type IncomingOrderCardProps = Pick<
  OrderActionRowProps,
  "onAccept" | "onDecline" | "onAdjustPrep" | "waiting"
> & {
  order: RestaurantOrder;
  onPress: () => void;
  /**
   * Disables all of the row's buttons, whereas waiting holds back only the accepting one.
   */
  busy?: boolean;
};

/** A new order on the dashboard. */
export function IncomingOrderCard({ order, onPress, busy, ...actions }: IncomingOrderCardProps) {
  const { t } = useTranslation();
  const { space } = useSuiteTheme();
  const lineLimit = useSuiteLineLimit();
  // Any other urgency gives a plain border and a red badge, which still says that the order is
  // new.
  const isFresh = useOrderUrgency(order) === "fresh";
  const count = itemCount(order);
  // When this is empty, the card shows the item count alone.
  const summary = compactItemSummary(order);
  const scheduled = useScheduledLabel(order);
  // The same text is drawn below and spoken by the frame, so that both agree.
  const handover = fulfillmentLabel(order, t);

  return (
    <OrderCardFrame
      order={order}
      look={isFresh ? "fresh" : "plain"}
      scheduled={scheduled}
      handover={handover}
      onPress={onPress}
      trailing={
        <SuiteBadge tone={isFresh ? "gold" : "danger"} label={t("suite.restaurant.ops.newBadge")} />
      }
      actions={
        <OrderActionRow
          {...actions}
          orderNumber={order.orderNumber}
          acceptLabel={t("suite.restaurant.ops.acceptOrder")}
          disabled={busy}
        />
      }
    >
      <View style={{ flexDirection: "row", flexWrap: "wrap", gap: space[8] }}>
        <SuiteText tone="inkSecondary" numberOfLines={lineLimit(4)} style={{ flexShrink: 1 }}>
          {summary
            ? t("suite.restaurant.ops.itemPreview", { count, summary })
            : t("suite.restaurant.ops.itemCountOnly", { count })}
        </SuiteText>
        <OrderMoney order={order} />
      </View>
      <SuiteText tone={isPickup(order) ? "primary" : "inkMuted"}>{handover}</SuiteText>
      <OrderWishes order={order} scheduled={scheduled} />
      <OrderAge createdAt={order.createdAt} />
    </OrderCardFrame>
  );
}
