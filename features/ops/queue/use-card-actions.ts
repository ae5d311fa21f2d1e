/*
 * Maps each card action to its effect and returns one handler that serves the cards of the queue.
 * A press first passes the slip check, may be recorded as a move, and then reaches its entry in
 * the actions table. Kitchen steps wait there for their turn, while declining and adjusting the
 * time only ask for a sheet through onDecide. The ref keeps the last moving press across renders
 * without causing one.
 */
import type { RestaurantOrder } from "@tamzo/api-client";
import { useSuiteLayout, useSuiteToast } from "@tamzo/suite-ui";
import { useRouter } from "expo-router";
import { useRef } from "react";
import { useTranslation } from "@/lib/i18n";
import type { KitchenState } from "@/lib/kitchen";
import { orderHref } from "@/navigation/routes";
import type { Decision } from "./decision-sheets";
import { useSteadyCallback } from "./use-steady-callback";
import type { useTurns } from "./use-turns";

export type CardAction =
  "open" | "accept" | "decline" | "adjustPrep" | "startPreparing" | "markReady" | "offerAgain";

/** These take the card off its place, and the next one slides under the finger. */
const MOVING: CardAction[] = ["accept", "startPreparing", "markReady"];
/** A press on another card within this time is the second half of a double press. */
const SLIP_MS = 350;

type Wiring = {
  kitchen: KitchenState;
  averageMinutes: number;
  inTurn: ReturnType<typeof useTurns>["inTurn"];
  onSelect: (orderNumber: string) => void;
  onDecide: (decision: Decision) => void;
  onOfferAgain: (order: RestaurantOrder) => Promise<void>;
};

/** What presses on the cards do, as one function that stays the same while orders come and go. */
export function useCardActions(wiring: Wiring) {
  const { kitchen, averageMinutes, inTurn, onSelect, onDecide, onOfferAgain } = wiring;
  const { t } = useTranslation();
  const { isTablet } = useSuiteLayout();
  const toast = useSuiteToast();
  const router = useRouter();
  // A time of 0 lies so far back that the very first press passes the slip check.
  const lastMove = useRef({ orderNumber: "", at: 0 });

  const open = ({ orderNumber }: RestaurantOrder) => {
    // Offline, an order opens on neither layout: the toast takes the place of both the selection
    // and the new page.
    if (!kitchen.online) {
      toast.show({
        tone: "warning",
        title: t("suite.restaurant.ops.offlineDetailTitle"),
        body: t("suite.restaurant.ops.offlineDetailBody"),
      });
    } else if (isTablet) onSelect(orderNumber);
    else router.push(orderHref(orderNumber));
  };

  const actions: Record<CardAction, (order: RestaurantOrder) => unknown> = {
    open,
    // Accepts at once with the average minutes; adjustPrep opens the accept sheet for staff who
    // want another time.
    accept: ({ orderNumber }) =>
      inTurn(orderNumber, () => kitchen.acceptOrder(orderNumber, averageMinutes)),
    decline: ({ orderNumber }) => onDecide({ kind: "reject", orderNumber }),
    adjustPrep: ({ orderNumber }) => onDecide({ kind: "accept", orderNumber }),
    startPreparing: ({ orderNumber }) =>
      inTurn(orderNumber, () => kitchen.startPreparing(orderNumber)),
    markReady: (order) => inTurn(order.orderNumber, () => kitchen.markReady(order)),
    offerAgain: onOfferAgain,
  };

  return useSteadyCallback((action: CardAction, order: RestaurantOrder) => {
    const { orderNumber } = order;
    const { current: last } = lastMove;
    // After a move of order A at 1000 ms, a press on B at 1200 is dropped, as 200 is less than
    // 350, and one at 1350 goes through. A second press on A itself isn't stopped here.
    if (orderNumber !== last.orderNumber && Date.now() - last.at < SLIP_MS) return;
    // Recorded at the press, not at the server's answer. A dropped press has already returned, so
    // it doesn't make the pause longer.
    if (MOVING.includes(action)) lastMove.current = { orderNumber, at: Date.now() };
    actions[action](order);
  });
}
