/*
 * Turns a page of history into three figures: the number of completed sales, their revenue and the
 * average order. historySummary picks the currency and adds up; the results become text here
 * before each pair goes to a MiniStat.
 */
import { formatMinorUnits, useSuiteTheme } from "@tamzo/suite-ui";
import { View } from "react-native";
import { useMarketSnapshot } from "@/lib/branch/market";
import { useTranslation } from "@/lib/i18n";
import { historySummary } from "./history-summary";
import { MiniStat } from "./mini-stat";
import type { HistoryPage } from "./read-history";

const UNKNOWN = "—";

/** What the period brought in. */
export function HistoryFigures({ page: { dashboard, orders } }: { page: HistoryPage }) {
  const { t } = useTranslation();
  const { space } = useSuiteTheme();
  const locale = useMarketSnapshot((market) => market.locale);
  // Without a dashboard the summary counts just the orders at hand, which may be a part of the
  // period, so the row below shows a dash for all three values then.
  const summary = historySummary(dashboard, orders);
  const money = (amount: number) => formatMinorUnits(amount, summary.currency, locale);
  const figures = [
    [t("suite.restaurant.ops.completedOrders"), String(summary.orders)],
    [t("suite.restaurant.ops.revenue"), money(summary.revenue)],
    [
      t("suite.restaurant.ops.avgOrder"),
      summary.average === undefined ? UNKNOWN : money(summary.average),
    ],
  ] as const;
  return (
    <View style={{ flexDirection: "row", flexWrap: "wrap", gap: space[8] }}>
      {figures.map(([label, value]) => (
        <MiniStat key={label} label={label} value={dashboard ? value : UNKNOWN} />
      ))}
    </View>
  );
}
