import type { RestaurantOrder } from "@tamzo/api-client";
import { memo } from "react";
import { type Translate, useTranslation } from "@/lib/i18n";
import { isPickup, orderStatus } from "@/lib/order-model";
import { QueueOrderCard, type QueueOrderCardProps } from "./card";
import type { QueueTabKey } from "./queue-focus";
import type { CardAction } from "./use-card-actions";

type QueueRowProps = Pick<QueueOrderCardProps, "busy" | "selected" | "offerAgainBusy"> & {
  order: RestaurantOrder;
  tab: QueueTabKey;
  /** On tablets the order beside the list has the buttons. */
  hasActions: boolean;
  /** Has to stay the same function, or every card is drawn again. */
  onAction: (action: CardAction, order: RestaurantOrder) => void;
};

/** A card with the steps that its order can take next; drawn again only when something in it changes. */
export const QueueRow = memo(function QueueRow(props: QueueRowProps) {
  const { order, tab, hasActions, onAction, ...state } = props;
  const { t } = useTranslation();
  const on = (action: CardAction) => () => onAction(action, order);
  return (
    <QueueOrderCard
      {...state}
      order={order}
      onPress={on("open")}
      showActions={hasActions && tab !== "ready"}
      {...(hasActions && nextSteps(order, tab, on, t))}
    />
  );
});

function nextSteps(
  order: RestaurantOrder,
  tab: QueueTabKey,
  on: (action: CardAction) => () => void,
  t: Translate,
): Partial<QueueOrderCardProps> {
  if (tab === "ready") return { onOfferAgain: on("offerAgain") };
  if (tab === "new") {
    return { onAccept: on("accept"), onDecline: on("decline"), onAdjustPrep: on("adjustPrep") };
  }
  if (orderStatus(order) === "ACCEPTED") {
    return {
      acceptLabel: t("suite.restaurant.ops.startPreparing"),
      onAccept: on("startPreparing"),
    };
  }
  return {
    acceptLabel: isPickup(order)
      ? t("suite.restaurant.ops.markReadyPickup")
      : t("suite.restaurant.ops.markReadyDispatch"),
    onAccept: on("markReady"),
  };
}
