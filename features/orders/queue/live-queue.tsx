/*
 * Draws the restaurant's queue: the head, the banners, the list of the open tab and the sheets in
 * which staff decide. The kitchen context supplies the orders; together with the search text it
 * goes into useQueueFocus, which gives back the tab, its visible orders and the selected one.
 * Actions on cards share one handler, which can select an order, open a decision or offer an order
 * again. On tablets the selected order stands beside the list, and its changes go back to the
 * kitchen through noteOrder.
 */
import {
  SuiteEmptyState,
  SuiteScreen,
  SuiteSplitPane,
  SuiteSwap,
  useSuiteLayout,
  useSuiteSwapDirection,
} from "@tamzo/suite-ui";
import { useState } from "react";
import { View } from "react-native";
import { OrderDetailView } from "@/features/orders/detail/order-detail-view";
import { type Decision, DecisionSheets } from "@/kit/orders/decision-sheets";
import { useByTheClock } from "@/kit/use-by-the-clock";
import { useDelayedUpdates } from "@/kit/use-delayed-updates";
import { isLowWindow } from "@/kit/window-size";
import { useMarketSnapshot } from "@/lib/branch/market";
import { useTranslation } from "@/lib/i18n";
import { useKitchenContext } from "@/lib/kitchen";
import { openStateAt } from "@/lib/kitchen/open-state";
import { DEFAULT_PREP_MINUTES } from "@/lib/order-model";
import { QueueBanners } from "./queue-banners";
import { QUEUE_TABS } from "./queue-focus";
import { QueueHead } from "./queue-head";
import { QueueList } from "./queue-list";
import { QueuePlaceholder } from "./queue-placeholder";
import { QueueRow } from "./queue-row";
import type { Search } from "./queue-search";
import { useCardActions } from "./use-card-actions";
import { useCardMoves } from "./use-card-moves";
import { useOfferAgain } from "./use-offer-again";
import { useQueueFocus } from "./use-queue-focus";

/** The queue of the signed-in restaurant; on tablets with the chosen order beside it. */
export function LiveQueue() {
  const { t } = useTranslation();
  const layout = useSuiteLayout();
  const { isTablet } = layout;
  const kitchen = useKitchenContext();
  const { refresh, noteOrder } = kitchen;
  const timeZone = useMarketSnapshot((market) => market.timezone);
  const openState = useByTheClock((now) => openStateAt(now, kitchen, timeZone));
  // Null means that the search field is closed, an empty string that it is open with nothing
  // typed. Clearing the search from the placeholder sets the empty string, so the field stays
  // open. The focus gets an empty string in both cases.
  const [search, setSearch] = useState<Search>(null);
  const [decision, setDecision] = useState<Decision | null>(null);
  const focus = useQueueFocus(kitchen, search ?? "");
  const { tab, visible, selected, queues, showTab, select } = focus;
  // The index follows the order of QUEUE_TABS, so going from new (0) to ready (2) raises it and
  // going back lowers it.
  const direction = useSuiteSwapDirection(QUEUE_TABS.indexOf(tab));
  const averageMinutes = kitchen.avgPrepMinutes ?? DEFAULT_PREP_MINUTES;
  const isDelayed = useDelayedUpdates(kitchen);
  const { offerAgain, isBusy: isOfferBusy, isOffering } = useOfferAgain(kitchen);
  const act = useCardActions({
    kitchen,
    averageMinutes,
    onSelect: select,
    onDecide: setDecision,
    onOfferAgain: offerAgain,
  });
  const { onScroll, onLayout, onHeaderLayout, mayBeForAnother } = useCardMoves(tab, visible);

  // In a low window they would leave no room for the orders, so there they scroll away with them.
  const bannersScroll = isLowWindow(layout);
  // One element with two possible places: the list's header in a low window, otherwise above the
  // split pane. bannersScroll decides both, so the banners never stand in both.
  const banners = <QueueBanners kitchen={kitchen} isDelayed={isDelayed} />;
  // The key gives each tab a list of its own, so a scroll position doesn't carry over. hasNoMatch
  // compares with the whole tab: 0 visible of 3 means that the search hides them, 0 of 0 that the
  // tab is empty. While an order is busy, its own card gets busy and all cards get waiting. Tablet
  // cards have no actions, since the order beside them has its own.
  const list = (
    <SuiteSwap swapKey={tab} direction={direction} style={{ flex: 1 }}>
      <QueueList
        key={tab}
        orders={visible}
        header={bannersScroll ? <View onLayout={onHeaderLayout}>{banners}</View> : undefined}
        query={search ?? ""}
        refreshing={kitchen.refreshing}
        onRefresh={() => void refresh()}
        onScroll={onScroll}
        onLayout={onLayout}
        placeholder={
          <QueuePlaceholder
            kitchen={kitchen}
            tab={tab}
            openState={openState}
            hasNoMatch={visible.length < queues[tab].length}
            onClearSearch={() => setSearch("")}
          />
        }
        renderCard={(order) => (
          <QueueRow
            order={order}
            tab={tab}
            hasActions={!isTablet}
            busy={order.orderNumber === kitchen.busyOrder}
            waiting={kitchen.busyOrder !== null}
            selected={isTablet && selected === order.orderNumber}
            offerAgainBusy={isOffering(order)}
            offerAgainWaiting={isOfferBusy}
            onAction={act}
            mayBeForAnother={mayBeForAnother}
          />
        )}
      />
    </SuiteSwap>
  );

  // cameUpByItself tells the detail that its order took the place of one that left, rather than
  // being chosen by staff.
  return (
    <SuiteScreen tabInset fullBleed={isTablet}>
      <QueueHead
        kitchen={kitchen}
        openState={openState}
        search={search}
        onSearch={setSearch}
        tab={tab}
        onTab={showTab}
      />
      {!bannersScroll && banners}
      <SuiteSplitPane
        split={isTablet}
        master={list}
        detail={
          selected === null ? null : (
            <OrderDetailView
              hideBack
              embeddedOrderNumber={selected}
              cameUpByItself={focus.cameUpByItself}
              onClose={() => select(null)}
              onOrderChanged={noteOrder}
            />
          )
        }
        emptyDetail={
          <View style={{ flex: 1, justifyContent: "center" }}>
            <SuiteEmptyState
              compact
              iconName="list"
              title={t("suite.restaurant.ops.pickOrderTitle")}
              body={t("suite.restaurant.ops.pickOrderBody")}
            />
          </View>
        }
      />
      <DecisionSheets
        decision={decision}
        kitchen={kitchen}
        averageMinutes={averageMinutes}
        onClose={() => setDecision(null)}
      />
    </SuiteScreen>
  );
}
