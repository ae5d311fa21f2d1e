/*
 * Puts the page title and the open status on one row, with the queue tabs below. When the row is
 * too narrow, the pill wraps under the title. The status comes ready-made from the caller, and the
 * remaining props go to the tabs untouched.
 */
import { SuiteText, useSuiteTheme } from "@tamzo/suite-ui";
import { View } from "react-native";
import { useTranslation } from "@/lib/i18n";
import { OpenStatusPill, type OpenStatusTone } from "./open-status-pill";
import { QueueTabs, type QueueTabsProps } from "./queue-tabs";

/**
 * The tabs' accessible name is left out because the header supplies it.
 */
export type OrdersEdgeHeaderProps = Omit<QueueTabsProps, "accessibilityLabel"> & {
  statusLabel: string;
  statusTone: OpenStatusTone;
};

/** No screen draws this: the queue has a head of its own. */
export function OrdersEdgeHeader({ statusLabel, statusTone, ...tabs }: OrdersEdgeHeaderProps) {
  const { t } = useTranslation();
  const { fonts, space } = useSuiteTheme();
  // Used twice, as the visible heading and as the name of the tabs, so both always say the same.
  const title = t("suite.restaurant.edge.ordersTitle");
  return (
    <View style={{ gap: space[12] }}>
      <View
        style={{
          flexDirection: "row",
          flexWrap: "wrap",
          alignItems: "center",
          justifyContent: "space-between",
          gap: space[8],
        }}
      >
        <SuiteText
          variant="displayLg"
          accessibilityRole="header"
          aria-level={1}
          numberOfLines={2}
          adjustsFontSizeToFit
          minimumFontScale={0.7}
          style={{ flexShrink: 1, fontFamily: fonts.display }}
        >
          {title}
        </SuiteText>
        <OpenStatusPill label={statusLabel} tone={statusTone} />
      </View>
      <QueueTabs {...tabs} accessibilityLabel={title} />
    </View>
  );
}
