import { SuiteScreen, SuiteSwap, useSuiteLayout, useSuiteTheme } from "@tamzo/suite-ui";
import { useState } from "react";
import { View } from "react-native";
import { useMarketSnapshot } from "@/lib/branch/market";
import { InsightsSkeleton } from "./cards/insights-skeleton";
import { CustomRangeSheet } from "./custom-range-sheet";
import { DetailCards } from "./detail-cards";
import { insightFigures } from "./insight-figures";
import { InsightsActions } from "./insights-actions";
import { InsightsNotices } from "./insights-notices";
import { MetricCards } from "./metric-cards";
import { NoInsights } from "./no-insights";
import { RangeCard } from "./range-card";
import type { Insights } from "./read-insights";
import { useInsights } from "./use-insights";
import { type RangeKey, useRange } from "./use-range";

type BranchInsightsProps = { tenantId: string; branchId?: number };

export function BranchInsights(owner: BranchInsightsProps) {
  const { space } = useSuiteTheme();
  const { isTablet } = useSuiteLayout();
  const { key, range, choose, chooseDays } = useRange();
  const insights = useInsights(owner, range);
  const { dashboard, isLoading, error } = insights;
  const [daysSheet, setDaysSheet] = useState({ isOpen: false, openings: 0 });
  const locale = useMarketSnapshot((market) => market.locale);
  return (
    <SuiteScreen
      scroll
      tabInset
      contentMaxWidth={isTablet ? 760 : undefined}
      refreshing={isLoading && !!dashboard}
      onRefresh={insights.refresh}
      contentStyle={{ gap: space[16], paddingTop: space[8] }}
    >
      <RangeCard
        value={key}
        onChange={(chosen) =>
          chosen === "custom"
            ? setDaysSheet(({ openings }) => ({ isOpen: true, openings: openings + 1 }))
            : choose(chosen)
        }
      />
      <InsightsNotices insights={insights} />
      {dashboard ? (
        <SuiteSwap swapKey={key}>
          {/* The market's way of writing numbers may be known only later. */}
          <Figures key={locale} rangeKey={key} insights={{ ...insights, range, dashboard }} />
        </SuiteSwap>
      ) : isLoading ? (
        <InsightsSkeleton />
      ) : (
        !error && <NoInsights onRetry={insights.retry} />
      )}
      <InsightsActions tenantId={owner.tenantId} range={range} hasFigures={!!dashboard} />
      <CustomRangeSheet
        // Each opening starts from the days on the screen.
        key={daysSheet.openings}
        visible={daysSheet.isOpen}
        range={range}
        onClose={() => setDaysSheet(({ openings }) => ({ isOpen: false, openings }))}
        onApply={chooseDays}
      />
    </SuiteScreen>
  );
}

type FiguresProps = {
  rangeKey: RangeKey;
  insights: Insights & Required<Pick<Insights, "range" | "dashboard">>;
};

function Figures({ rangeKey, insights }: FiguresProps) {
  const { space } = useSuiteTheme();
  const { dashboard, previous, range, reviews } = insights;
  const figures = insightFigures(dashboard, previous, range);
  return (
    <View style={{ gap: space[16] }}>
      <MetricCards figures={figures} reviews={reviews} rangeKey={rangeKey} />
      <DetailCards figures={figures} rangeKey={rangeKey} />
    </View>
  );
}
