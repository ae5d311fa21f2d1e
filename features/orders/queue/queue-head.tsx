/*
 * Draws the fixed part above the orders and arranges it by window height. The caller owns the
 * search and the tab; typing, toggling and choosing a tab go up through callbacks and come back as
 * props. The status pill and the tab strip are made once and then placed in one of several spots.
 */
import { SuiteEnter, SuiteText, useSuiteLayout, useSuiteTheme } from "@tamzo/suite-ui";
import { View } from "react-native";
import { OpenStatusPill, type OpenStatusTone } from "@/kit/open-status-pill";
import { isLowWindow } from "@/kit/window-size";
import { type MessageKey, useTranslation } from "@/lib/i18n";
import type { KitchenState } from "@/lib/kitchen";
import type { OpenState } from "@/lib/kitchen/open-state";
import type { QueueTabKey } from "./queue-focus";
import { QueueSearchField, type Search, SearchToggle } from "./queue-search";
import { QueueTabStrip } from "./queue-tab-strip";

type QueueHeadProps = {
  kitchen: KitchenState;
  openState: OpenState;
  /**
   * Null keeps the search field closed; any text, even an empty one, opens it.
   */
  search: Search;
  onSearch: (search: Search) => void;
  tab: QueueTabKey;
  onTab: (tab: QueueTabKey) => void;
};

/**
 * An unknown state borrows the tone of a paused one, but has a label of its own.
 */
const STATUS: Record<OpenState, [label: MessageKey, tone: OpenStatusTone]> = {
  open: ["suite.restaurant.edge.open", "open"],
  paused: ["suite.restaurant.edge.paused", "paused"],
  closed: ["suite.restaurant.edge.closedTitle", "closed"],
  unknown: ["suite.restaurant.edge.statusUnknown", "paused"],
};

/** What stays in place above the orders: title, search, the restaurant's state and the tabs. */
export function QueueHead(props: QueueHeadProps) {
  const { kitchen, openState, search, onSearch, tab, onTab } = props;
  const { t } = useTranslation();
  const { space } = useSuiteTheme();
  const isLow = isLowWindow(useSuiteLayout());
  const [status, tone] = STATUS[openState];
  // Hides the pill just while loading. If the state is still unknown after that, the pill appears
  // and says so.
  const isUnread = openState === "unknown" && kitchen.loading;
  const statusPill = (
    // Keeps its place until the hours are read, and raises no false alarm meanwhile.
    <View style={{ opacity: isUnread ? 0 : 1 }} aria-hidden={isUnread}>
      <OpenStatusPill label={t(status)} tone={tone} />
    </View>
  );
  const tabs = <QueueTabStrip kitchen={kitchen} active={tab} onChange={onTab} />;
  // In a low window the tabs share the title's row, and so does the pill until a search opens;
  // then it moves beside the search field. Otherwise the pill and the tabs get rows of their own
  // below, whether or not staff search. The conditions exclude each other, so neither is drawn
  // twice.
  return (
    <SuiteEnter variant="hero">
      <View style={{ gap: space[8], marginBottom: space[12] }}>
        <View style={{ flexDirection: "row", alignItems: "center", gap: space[16] }}>
          <SuiteText variant="displayLg" accessibilityRole="header" aria-level={1}>
            {t("suite.restaurant.ops.ordersQueue")}
          </SuiteText>
          {/* The orders need what little height there is. */}
          <View style={{ flex: 1 }}>{isLow && tabs}</View>
          {isLow && search === null && statusPill}
          <SearchToggle search={search} onChange={onSearch} />
        </View>
        {search !== null && (
          <View style={{ flexDirection: "row", alignItems: "center", gap: space[16] }}>
            <View style={{ flex: 1 }}>
              <QueueSearchField search={search} onChange={onSearch} loading={kitchen.loading} />
            </View>
            {isLow && statusPill}
          </View>
        )}
        {!isLow && statusPill}
        {!isLow && tabs}
      </View>
    </SuiteEnter>
  );
}
