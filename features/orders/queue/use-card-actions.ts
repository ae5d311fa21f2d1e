/*
 * Maps the name of an action on an order's card to its effect, behind one callback. Steps that
 * need no further choice go straight to `kitchen`, while declining, another preparation time and a
 * new offer are handed to the caller. Opening depends on the layout first and on the connection
 * second. The table is built on each render from the current wiring, so it must be read at the
 * press and not kept.
 */
import type { RestaurantOrder } from "@tamzo/api-client";
import { useSuiteLayout, useSuiteToast } from "@tamzo/suite-ui";
import { useRouter } from "expo-router";
import type { Decision } from "@/kit/orders/decision-sheets";
import { useSteadyCallback } from "@/kit/use-steady-callback";
import { useTranslation } from "@/lib/i18n";
import type { KitchenState } from "@/lib/kitchen";
import { orderHref } from "@/navigation/routes";

export type CardAction =
  "open" | "accept" | "decline" | "adjustPrep" | "startPreparing" | "markReady" | "offerAgain";

type Wiring = {
  kitchen: KitchenState;
  averageMinutes: number;
  onSelect: (orderNumber: string) => void;
  onDecide: (decision: Decision) => void;
  onOfferAgain: (order: RestaurantOrder) => void;
};

/** What presses on the cards do, as one function that stays the same while orders come and go. */
export function useCardActions(wiring: Wiring) {
  const { kitchen, averageMinutes, onSelect, onDecide, onOfferAgain } = wiring;
  const { t } = useTranslation();
  const { isTablet } = useSuiteLayout();
  const toast = useSuiteToast();
  const router = useRouter();

  const open = ({ orderNumber }: RestaurantOrder) => {
    // The kitchen's own copy of the order stands beside the list, also without a connection.
    if (isTablet) onSelect(orderNumber);
    else if (kitchen.online) router.navigate(orderHref(orderNumber));
    else {
      toast.show({
        tone: "warning",
        title: t("suite.restaurant.ops.offlineDetailTitle"),
        body: t("suite.restaurant.ops.offlineDetailBody"),
      });
    }
  };

  // `Record` makes the compiler ask for an entry for each `CardAction`. Some entries return what
  // the kitchen call returns, others nothing, hence `unknown`.
  const actions: Record<CardAction, (order: RestaurantOrder) => unknown> = {
    open,
    // Takes the average minutes without asking. `adjustPrep` below passes an "accept" decision to
    // the caller instead, and nothing reaches the kitchen from here.
    accept: ({ orderNumber }) => kitchen.acceptOrder(orderNumber, averageMinutes),
    decline: ({ orderNumber }) => onDecide({ kind: "reject", orderNumber }),
    adjustPrep: ({ orderNumber }) => onDecide({ kind: "accept", orderNumber }),
    startPreparing: ({ orderNumber }) => kitchen.startPreparing(orderNumber),
    markReady: (order) => kitchen.markReady(order),
    offerAgain: onOfferAgain,
  };

  return useSteadyCallback((action: CardAction, order: RestaurantOrder) => actions[action](order));
}
