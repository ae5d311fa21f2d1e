/*
 * Draws the sales of the given week as a bar chart, from the bars that `trendBars` makes of the
 * dashboard for one currency. The same bars feed the spoken summary, so sight and speech get the
 * same figures. Without a single bar above 0 a line of text takes the chart's place.
 */
import type { SellerDashboard } from "@tamzo/api-client";
import { SuiteBarChart, SuiteCard, SuiteText, useSuiteTheme } from "@tamzo/suite-ui";
import { OpsSectionTitle } from "@/kit/ops-section-title";
import { useTranslation } from "@/lib/i18n";
import { trendBars } from "@/lib/sales/metrics";
import type { ReportRange } from "@/lib/sales/report-range";
import { useMoney } from "../use-money";

type TrendCardProps = { dashboard?: SellerDashboard; currency?: string; week: ReportRange };

export function TrendCard({ dashboard, currency, week }: TrendCardProps) {
  const { t } = useTranslation();
  const { space } = useSuiteTheme();
  const money = useMoney();
  const bars = trendBars(dashboard, currency, week.from, week.to);
  // Bars of 0 are spoken too, as label and amount joined by commas, so the summary has as many
  // entries as the chart has bars.
  const summary = bars.map(({ label, sales }) => `${label} ${money(sales, currency)}`).join(", ");
  return (
    <SuiteCard style={{ flexGrow: 1, gap: space[12] }}>
      <OpsSectionTitle>{t("suite.restaurant.earnings.trendTitle")}</OpsSectionTitle>
      {bars.some(({ sales }) => sales > 0) ? (
        <SuiteBarChart
          tone="gold"
          data={bars.map(({ label, sales }) => ({ label, value: sales }))}
          accessibilityLabel={t("suite.restaurant.earnings.trendA11y", { summary })}
        />
      ) : (
        <SuiteText variant="caption" tone="inkMuted">
          {/* Unread sales are unknown, not none. */}
          {t(dashboard ? "suite.restaurant.earnings.trendEmpty" : "suite.restaurant.earnings.dash")}
        </SuiteText>
      )}
    </SuiteCard>
  );
}
