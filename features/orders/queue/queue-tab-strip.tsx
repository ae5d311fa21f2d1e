/*
 * Draws the queue's tabs with their counts in a row that scrolls sideways, with a link to the
 * order history at its end. Counts are taken from the kitchen's lists at each render, so nothing
 * here can fall behind them. A press on a tab only reports its key, and the caller's active value
 * decides which one looks chosen; the link goes through the router instead.
 */
import { useSuiteLayout, useSuiteTheme } from "@tamzo/suite-ui";
import { useRouter } from "expo-router";
import { ScrollView } from "react-native";
import { isLowWindow } from "@/kit/window-size";
import { type MessageKey, useTranslation } from "@/lib/i18n";
import type { KitchenState } from "@/lib/kitchen";
import { courierUnavailable } from "@/lib/order-model";
import { routes } from "@/navigation/routes";
import type { QueueTabKey } from "./queue-focus";
import { HistoryLink, QueueTab } from "./queue-tab";

type QueueTabStripProps = {
  kitchen: KitchenState;
  active: QueueTabKey;
  onChange: (tab: QueueTabKey) => void;
};

export function QueueTabStrip({ kitchen, active, onChange }: QueueTabStripProps) {
  const { t } = useTranslation();
  const { space } = useSuiteTheme();
  // Tabs that don't fit run on to the edge of the window, unless the title stands beside them.
  const bleed = isLowWindow(useSuiteLayout()) ? 0 : space.page;
  const router = useRouter();
  const { incoming, preparing, ready } = kitchen;
  // New orders are urgent from the first one on, ready ones as soon as courierUnavailable holds
  // for one of them, and those being prepared never.
  const tabs: [QueueTabKey, MessageKey, count: number, isUrgent: boolean][] = [
    ["new", "suite.restaurant.ops.tabNew", incoming.length, incoming.length > 0],
    ["preparing", "suite.restaurant.ops.tabPrep", preparing.length, false],
    ["ready", "suite.restaurant.ops.tabReady", ready.length, ready.some(courierUnavailable)],
  ];
  // The negative margin and the padding have to stay equal: one widens the strip, the other puts
  // the first tab back in line.
  return (
    <ScrollView
      horizontal
      accessibilityRole="tablist"
      showsHorizontalScrollIndicator={false}
      keyboardShouldPersistTaps="handled"
      style={{ flexGrow: 0, marginHorizontal: -bleed }}
      // Close together, so that all four end with the cards on a phone of usual width.
      contentContainerStyle={{ gap: space[4], paddingHorizontal: bleed }}
    >
      {tabs.map(([key, label, count, isUrgent]) => (
        <QueueTab
          key={key}
          label={t(label)}
          count={count}
          active={key === active}
          dangerCount={isUrgent}
          onPress={() => onChange(key)}
        />
      ))}
      <HistoryLink onPress={() => router.navigate(routes.orderHistory)} />
    </ScrollView>
  );
}
