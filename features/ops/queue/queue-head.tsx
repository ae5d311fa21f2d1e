/*
 * Lays out the top of the order queue and keeps no state of its own: search and tab come in as
 * props, and each change goes back through onSearch or onTab. The toggle and the search field work
 * on one Search value, so a change made in one reaches the other through the parent. The open
 * state becomes a label and a tone by way of a table, and the orientation decides whether pill and
 * tabs share a row.
 */
import { SuiteEnter, SuiteText, useSuiteLayout, useSuiteTheme } from "@tamzo/suite-ui";
import { View } from "react-native";
import { OpenStatusPill, type OpenStatusTone } from "@/kit/ops/open-status-pill";
import { type MessageKey, useTranslation } from "@/lib/i18n";
import type { KitchenState } from "@/lib/kitchen";
import type { OpenState } from "./open-state";
import type { QueueTabKey } from "./queue-focus";
import { QueueSearchField, type Search, SearchToggle } from "./queue-search";
import { QueueTabStrip } from "./queue-tab-strip";

type QueueHeadProps = {
  kitchen: KitchenState;
  openState: OpenState;
  search: Search;
  onSearch: (search: Search) => void;
  tab: QueueTabKey;
  onTab: (tab: QueueTabKey) => void;
};

/**
 * The Record type demands an entry for each OpenState, so a new state doesn't compile until it has
 * a label and a tone. An unknown state borrows the tone of a pause, and only its label tells the
 * two apart.
 */
const STATUS: Record<OpenState, [label: MessageKey, tone: OpenStatusTone]> = {
  open: ["suite.restaurant.edge.open", "open"],
  paused: ["suite.restaurant.edge.paused", "paused"],
  closed: ["suite.restaurant.edge.closedTitle", "closed"],
  unknown: ["suite.restaurant.edge.statusUnknown", "paused"],
};

/** What stays in place above the orders: title, search, the restaurant's state and the tabs. */
export function QueueHead({ kitchen, openState, search, onSearch, tab, onTab }: QueueHeadProps) {
  const { t } = useTranslation();
  const { space } = useSuiteTheme();
  const { isLandscape } = useSuiteLayout();
  // The table holds message keys, not texts, so it can stand outside the component: "closed" gives
  // the key ending in closedTitle, which is translated at the pill.
  const [status, tone] = STATUS[openState];
  return (
    <SuiteEnter variant="hero">
      <View style={{ gap: space[8], marginBottom: space[12] }}>
        <View
          style={{ flexDirection: "row", alignItems: "center", justifyContent: "space-between" }}
        >
          <SuiteText
            variant="displayLg"
            accessibilityRole="header"
            aria-level={1}
            style={{ flexShrink: 1 }}
          >
            {t("suite.restaurant.ops.ordersQueue")}
          </SuiteText>
          <SearchToggle search={search} onChange={onSearch} />
        </View>
        <QueueSearchField search={search} onChange={onSearch} loading={kitchen.loading} />
        <View
          style={{
            // A wide window is low, and the orders need its height.
            flexDirection: isLandscape ? "row" : "column",
            alignItems: isLandscape ? "center" : "stretch",
            columnGap: space[16],
            rowGap: space[8],
          }}
        >
          <View>
            <OpenStatusPill label={t(status)} tone={tone} />
          </View>
          <QueueTabStrip kitchen={kitchen} active={tab} onChange={onTab} />
        </View>
      </View>
    </SuiteEnter>
  );
}
