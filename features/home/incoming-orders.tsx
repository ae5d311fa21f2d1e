/*
 * Shows the orders that still need an answer, or says why there are none. The heading with its
 * count and the button to the queue stay in both cases, and below them either NewOrders or
 * NoNewOrders is drawn. Accepting goes straight to the kitchen from a card, while declining or
 * changing the time is passed up through onDecide, so the parent can ask first.
 */
import {
  SuiteBadge,
  SuiteButton,
  SuiteRestaurantOrderQueueSkeleton,
  SuiteText,
  useSuiteLayout,
  useSuiteLineLimit,
  useSuiteTheme,
} from "@tamzo/suite-ui";
import { useRouter } from "expo-router";
import { View } from "react-native";
import { IncomingOrderCard } from "@/features/orders/queue/card";
import { LoadingGroup } from "@/kit/loading-group";
import { OpsSectionTitle } from "@/kit/ops-section-title";
import type { Decision } from "@/kit/orders/decision-sheets";
import { NoSavedQueue } from "@/kit/orders/no-saved-queue";
import { useByTheClock } from "@/kit/use-by-the-clock";
import { fitsTwoColumns } from "@/kit/window-size";
import { useTranslation } from "@/lib/i18n";
import type { KitchenState } from "@/lib/kitchen";
import { orderHref, routes } from "@/navigation/routes";
import { queueHref } from "./queue-href";
import { readyWaitingCopy } from "./ready-waiting-copy";

type IncomingOrdersProps = {
  kitchen: KitchenState;
  /**
   * The preparation time, in minutes, given to an order that is accepted straight from its card.
   */
  averageMinutes: number;
  /**
   * Only asks the question; the order stays unanswered until it is confirmed elsewhere.
   */
  onDecide: (decision: Decision) => void;
};

/** The queue has the others. */
const SHOWN = 2;

export function IncomingOrders(props: IncomingOrdersProps) {
  const { kitchen } = props;
  const { t } = useTranslation();
  const { space } = useSuiteTheme();
  const router = useRouter();
  // The full count, not the number of cards: with three new orders the badge says 3 although two
  // cards are shown.
  const count = kitchen.incoming.length;
  return (
    <View style={{ gap: space[8] }}>
      <View style={{ flexDirection: "row", alignItems: "center", gap: space[8] }}>
        <View style={{ flexShrink: 1 }}>
          <OpsSectionTitle>{t("suite.restaurant.ops.incomingOrders")}</OpsSectionTitle>
        </View>
        {count > 0 && (
          <SuiteBadge
            tone="danger"
            label={t("suite.restaurant.ops.newCount", { count })}
            style={{ alignSelf: "center", flexShrink: 0 }}
          />
        )}
        <SuiteButton
          label={t("suite.restaurant.ops.viewQueue")}
          variant="ghost"
          size="sm"
          onPress={() => router.navigate(queueHref(kitchen))}
          style={{ marginLeft: "auto", marginRight: -space[4], paddingHorizontal: space[4] }}
        />
      </View>
      {count > 0 ? <NewOrders {...props} /> : <NoNewOrders kitchen={kitchen} />}
    </View>
  );
}

/**
 * Draws at most SHOWN cards and puts the rest behind a button, so five new orders give two cards
 * and "3 more". The cards keep the order in which the kitchen lists them.
 */
function NewOrders({ kitchen, averageMinutes, onDecide }: IncomingOrdersProps) {
  const { t } = useTranslation();
  const { space } = useSuiteTheme();
  const router = useRouter();
  // In two columns each card starts from 46% of the width, which leaves room for the gap between a
  // pair, and then grows to fill the row. Below a width of 280 the cards wrap instead of getting
  // narrower.
  const isGrid = fitsTwoColumns(useSuiteLayout());
  // One order is answered at a time: the card whose number equals busyOrder shows as busy, and as
  // long as there is such a number all cards are told to wait.
  const { incoming, busyOrder, acceptOrder } = kitchen;
  return (
    <>
      <View style={{ flexDirection: isGrid ? "row" : "column", flexWrap: "wrap", gap: space[12] }}>
        {incoming.slice(0, SHOWN).map((order) => {
          const { orderNumber } = order;
          return (
            <View
              key={orderNumber}
              style={isGrid && { flexGrow: 1, flexBasis: "46%", minWidth: 280 }}
            >
              <IncomingOrderCard
                order={order}
                busy={orderNumber === busyOrder}
                waiting={busyOrder !== null}
                onPress={() => router.navigate(orderHref(orderNumber))}
                onAccept={() => void acceptOrder(orderNumber, averageMinutes)}
                onDecline={() => onDecide({ kind: "reject", orderNumber })}
                onAdjustPrep={() => onDecide({ kind: "accept", orderNumber })}
              />
            </View>
          );
        })}
      </View>
      {incoming.length > SHOWN && (
        <SuiteButton
          label={t("suite.restaurant.ops.moreIncoming", { count: incoming.length - SHOWN })}
          variant="secondary"
          fullWidth
          onPress={() => router.navigate(routes.orders)}
        />
      )}
    </>
  );
}

/**
 * Decides what may truthfully be said when no new order is there. Loading and being offline matter
 * only while no orders at all are known; a failed read silences the text in any case. After that,
 * the sentences tell what the kitchen still has to do.
 */
function NoNewOrders({ kitchen }: { kitchen: KitchenState }) {
  const { t } = useTranslation();
  const { space } = useSuiteTheme();
  const lineLimit = useSuiteLineLimit();
  const { preparing, ready } = kitchen;
  // Worked out by the clock because the wording depends on how long the orders have been ready,
  // which changes without any new data. It stands above the early returns, since hooks must run in
  // the same order on each render.
  const waiting = useByTheClock(() => (ready.length > 0 ? readyWaitingCopy(ready, t) : ""));
  if (kitchen.orders.length === 0) {
    if (kitchen.loading) {
      return (
        <LoadingGroup>
          <SuiteRestaurantOrderQueueSkeleton embedded />
        </LoadingGroup>
      );
    }
    // Comes after the loading check, so the notice waits until the attempt to read has ended.
    if (!kitchen.online) return <NoSavedQueue compact />;
  }
  // The banner above tells what went wrong; "no orders" would be untrue.
  if (kitchen.errors.orders) return null;
  const cooking = preparing.length
    ? t("suite.restaurant.ops.kitchenStillBusy", { count: preparing.length })
    : "";
  // Empty texts drop out, and cooking stays ahead of waiting. One order in preparation and one
  // ready give two sentences; with neither, the general sentence takes their place.
  const busy = [cooking, waiting].filter(Boolean);
  const sentences = busy.length > 0 ? busy : [t("suite.restaurant.ops.emptyIncomingBody")];
  return (
    // The button beside the heading leaves room enough.
    <View style={{ marginTop: -space[8] }}>
      {sentences.map((sentence) => (
        <SuiteText key={sentence} tone="inkMuted" numberOfLines={lineLimit(2)}>
          {sentence}
        </SuiteText>
      ))}
    </View>
  );
}
