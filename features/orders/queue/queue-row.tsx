import type { RestaurantOrder } from "@tamzo/api-client";
import { memo } from "react";
import { nextStep } from "@/features/orders/next-step";
import { useHasJustChanged } from "@/kit/use-is-seen";
import { type Translate, useTranslation } from "@/lib/i18n";
import { QueueOrderCard, type QueueOrderCardProps } from "./card";
import type { QueueTabKey } from "./queue-focus";
import type { CardAction } from "./use-card-actions";

type QueueRowProps = Pick<
  QueueOrderCardProps,
  "busy" | "waiting" | "selected" | "offerAgainBusy" | "offerAgainWaiting"
> & {
  order: RestaurantOrder;
  tab: QueueTabKey;
  /** On tablets the order beside the list has the buttons. */
  hasActions: boolean;
  // These have to stay the same functions, or every card is drawn again.
  onAction: (action: CardAction, order: RestaurantOrder) => void;
  /** Whether a press that falls on the order's card now may have been meant for another one. */
  mayBeForAnother: (order: RestaurantOrder) => boolean;
};

/** A card with the steps that its order can take next; drawn again only when something in it changes. */
export const QueueRow = memo(function QueueRow(props: QueueRowProps) {
  const { order, tab, hasActions, onAction, mayBeForAnother, ...state } = props;
  const { t } = useTranslation();
  const on = (action: CardAction) => () => onAction(action, order);
  // A colleague's step puts the next one under a finger that is on its way.
  const hasJustChanged = useHasJustChanged(nextStep(order)?.step);
  return (
    <QueueOrderCard
      {...state}
      waiting={state.waiting || hasJustChanged}
      order={order}
      onPress={on("open")}
      // On tablets a press shows the order beside the list: dropped, it would leave another one there.
      ignoresPress={hasActions ? () => mayBeForAnother(order) : undefined}
      showActions={hasActions && tab !== "ready"}
      {...(hasActions && stepsOf(order, tab, on, t))}
    />
  );
});

function stepsOf(
  order: RestaurantOrder,
  tab: QueueTabKey,
  on: (action: CardAction) => () => void,
  t: Translate,
): Partial<QueueOrderCardProps> {
  if (tab === "ready") return { onOfferAgain: on("offerAgain") };
  const next = nextStep(order);
  return {
    ...(next && { acceptLabel: t(next.label), onAccept: on(next.step) }),
    ...(tab === "new" && { onDecline: on("decline"), onAdjustPrep: on("adjustPrep") }),
  };
}
