/*
 * Shows three figures for a list of promotions: how many are live, how often they were redeemed
 * and what they brought in. The parent counts the live ones, while the redemptions are summed
 * here. A dash stands for what can't be told.
 */
import type { Promotion, SellerDashboard } from "@tamzo/api-client";
import { SuiteStatCard, useSuiteTheme } from "@tamzo/suite-ui";
import { View } from "react-native";
import { useMarketSnapshot } from "@/lib/branch/market";
import { useTranslation } from "@/lib/i18n";
import { moneyLabel } from "@/lib/sales/metrics";

type PromotionFiguresProps = {
  promotions: Promotion[];
  liveCount: number;
  /**
   * Only its currency is read, to write a revenue of zero.
   */
  dashboard?: SellerDashboard;
  /** Nothing shows yet, which doesn't mean that there is nothing. */
  isUnknown: boolean;
};

export function PromotionFigures(props: PromotionFiguresProps) {
  const { promotions, liveCount, dashboard, isUnknown } = props;
  const { t } = useTranslation();
  const { space } = useSuiteTheme();
  const locale = useMarketSnapshot((market) => market.locale);
  const dash = t("suite.restaurant.promos.dash");
  // A promotion without a count adds 0, so counts of 3, none and 4 make 7. Only the promotions
  // passed in are covered.
  const used = promotions.reduce((sum, { redemptionCount }) => sum + (redemptionCount ?? 0), 0);
  // What offers brought in isn't known; only that unused ones brought nothing is.
  const revenue = used === 0 ? moneyLabel(0, dashboard?.currency, dash, locale) : dash;
  // While the list is unknown, a 0 would read as a real result, so the dash replaces it.
  const figure = (text: string) => (isUnknown ? dash : text);
  return (
    <View style={{ flexDirection: "row", flexWrap: "wrap", gap: space[8] }}>
      <SuiteStatCard
        label={t("suite.restaurant.promos.statActive")}
        value={figure(String(liveCount))}
      />
      <SuiteStatCard
        label={t("suite.restaurant.promos.statRedeemed")}
        value={figure(String(used))}
      />
      <SuiteStatCard label={t("suite.restaurant.promos.statRevenue")} value={figure(revenue)} />
    </View>
  );
}
