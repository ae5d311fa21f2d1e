/*
 * Draws an order of the live queue with its dishes, wishes, preparation time, handover and
 * earnings. Urgency, courier state and selection are worked out first and then choose the border,
 * the badge and the buttons. A missing courier outranks urgency in the badge, and selection
 * outranks it in the border, so a selected urgent order still carries its urgent badge. Values
 * that depend on the time come from clock hooks, so they can change while the order stays the
 * same.
 */
import type { RestaurantOrder } from "@tamzo/api-client";
import {
  SuiteBadge,
  SuiteButton,
  SuiteText,
  useSuiteLineLimit,
  useSuiteTheme,
} from "@tamzo/suite-ui";
import { View } from "react-native";
import { spokenDetails } from "@/kit/spoken-details";
import { useByTheClock } from "@/kit/use-by-the-clock";
import { useTranslation } from "@/lib/i18n";
import { courierUnavailable, isPickup, itemCount, queueItemSummary } from "@/lib/order-model";
import { courierLine } from "./courier-line";
import { OrderActionRow, type OrderActionRowProps } from "./order-action-row";
import { OrderAge } from "./order-age";
import { OrderCardFrame } from "./order-card-frame";
import { OrderMoney } from "./order-money";
import { OrderWishes } from "./order-wishes";
import { PrepLine } from "./prep-line";
import { useOrderUrgency } from "./use-order-urgency";
import { useScheduledLabel } from "./use-scheduled-label";

/**
 * Unlike the other action props, ignoresPress reaches everything that can be pressed: the card,
 * the action row and the button that offers the delivery again.
 */
export type QueueOrderCardProps = Pick<
  OrderActionRowProps,
  "onAccept" | "onDecline" | "onAdjustPrep" | "waiting" | "ignoresPress"
> & {
  order: RestaurantOrder;
  onPress: () => void;
  /**
   * When false, the action row is left out even if handlers are given. The button for offering
   * again does not depend on it.
   */
  showActions: boolean;
  /**
   * Names the step that onAccept takes; without it, the button reads as accepting the order.
   */
  acceptLabel?: string;
  /**
   * Disables the action row and the button for offering again alike.
   */
  busy?: boolean;
  /** Offers the delivery to couriers again; the button shows only when none took it. */
  onOfferAgain?: () => void;
  /**
   * This order's own offer is under way, so its button shows as loading.
   */
  offerAgainBusy?: boolean;
  /** Another delivery is being offered. */
  offerAgainWaiting?: boolean;
  /** The order is the one shown beside the list. */
  selected?: boolean;
};

/** An order of the live queue. */
export function QueueOrderCard(props: QueueOrderCardProps) {
  const { order, onPress, showActions, busy = false, selected = false, onOfferAgain } = props;
  const { t } = useTranslation();
  const { fonts } = useSuiteTheme();
  const lineLimit = useSuiteLineLimit();
  // Its values double as looks of the frame, so a new urgency needs a border there as well.
  const urgency = useOrderUrgency(order);
  // Controls the red badge, the footer's text and the button for offering again. A search that has
  // merely gone stale can read "No courier available" in the footer without changing this value,
  // so it brings neither badge nor button by itself.
  const lacksCourier = courierUnavailable(order);
  const scheduled = useScheduledLabel(order);
  // The courier's line needs the clock because it can go stale without a change to the order:
  // "Courier at the restaurant" becomes "Delivery not confirmed" once the last update is too old.
  // A pickup has no courier, so its text is fixed.
  const handover = useByTheClock((now) =>
    isPickup(order) ? t("suite.restaurant.ops.fulfillmentPickup") : courierLine(order, t, now),
  );
  // Used in both wordings below; an order whose summary is empty shows only this number.
  const count = itemCount(order);
  // A quantity at a line's end would be read without its dish, or with the one before.
  const summary = queueItemSummary(order).replaceAll("× ", "×\u00a0");

  return (
    <OrderCardFrame
      order={order}
      look={selected ? "selected" : urgency}
      scheduled={scheduled}
      handover={handover}
      onPress={onPress}
      ignoresPress={props.ignoresPress}
      trailing={
        lacksCourier ? (
          <SuiteBadge tone="danger" label={t("suite.restaurant.ops.courierNone")} />
        ) : urgency === "urgent" ? (
          <SuiteBadge tone="warning" label={t("suite.restaurant.ops.urgentBadge")} />
        ) : urgency === "fresh" ? (
          <SuiteBadge tone="gold" label={t("suite.restaurant.ops.newBadge")} />
        ) : (
          <OrderAge createdAt={order.createdAt} />
        )
      }
      actions={
        (showActions || (lacksCourier && onOfferAgain)) && (
          <>
            {showActions && (
              <OrderActionRow
                orderNumber={order.orderNumber}
                acceptLabel={props.acceptLabel ?? t("suite.restaurant.ops.acceptOrder")}
                disabled={busy}
                waiting={props.waiting}
                onAccept={props.onAccept}
                onDecline={props.onDecline}
                onAdjustPrep={props.onAdjustPrep}
                ignoresPress={props.ignoresPress}
              />
            )}
            {lacksCourier && onOfferAgain && (
              <SuiteButton
                label={t("suite.restaurant.ops.offerAgain")}
                {...spokenDetails(order.orderNumber)}
                variant="secondary"
                size="sm"
                loading={props.offerAgainBusy}
                disabled={busy}
                waiting={props.offerAgainWaiting}
                ignoresPress={props.ignoresPress}
                onPress={onOfferAgain}
                style={{ alignSelf: "flex-end" }}
              />
            )}
          </>
        )
      }
    >
      <SuiteText
        variant="bodyLg"
        numberOfLines={lineLimit(4)}
        style={{ fontFamily: fonts.bodySemi }}
      >
        {summary
          ? t("suite.restaurant.ops.queueItems", { count, summary })
          : t("suite.restaurant.ops.itemCountOnly", { count })}
      </SuiteText>
      <OrderWishes order={order} scheduled={scheduled} />
      <PrepLine order={order} />
      <Footer order={order} handover={handover} />
    </OrderCardFrame>
  );
}

/** Who fetches the order, and what it earns. */
function Footer({ order, handover }: { order: RestaurantOrder; handover: string }) {
  // Without a courier the handover is left out, since the badge already says so, but the frame
  // still speaks it. The amount stays at the right end either way, through its own automatic left
  // margin.
  const { space } = useSuiteTheme();
  const lineLimit = useSuiteLineLimit();
  return (
    <View style={{ flexDirection: "row", alignItems: "center", gap: space[8] }}>
      {!courierUnavailable(order) && (
        <SuiteText
          tone={isPickup(order) ? "primary" : "inkMuted"}
          numberOfLines={lineLimit(2)}
          style={{ flexShrink: 1 }}
        >
          {handover}
        </SuiteText>
      )}
      <OrderMoney order={order} />
    </View>
  );
}
