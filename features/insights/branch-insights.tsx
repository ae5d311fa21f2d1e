/*
 * Lays out the insights page of a tenant or one of its branches. useRange holds the chosen range,
 * and useInsights reads the data for it and hands back days, dashboard and the loading and error
 * state. Those decide what fills the middle: the figures, a skeleton, or a note with a retry. A
 * preset choice goes straight to choose, while "custom" opens a sheet whose days arrive through
 * chooseDays.
 */
import { SuiteSwap, useSuiteLayout, useSuiteTheme } from "@tamzo/suite-ui";
import { useState } from "react";
import { View } from "react-native";
import { ScrollingPage } from "@/kit/scrolling-page";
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
import { useRange } from "./use-range";

type BranchInsightsProps = { tenantId: string; branchId?: number };

export function BranchInsights(owner: BranchInsightsProps) {
  const { space } = useSuiteTheme();
  const { isTablet } = useSuiteLayout();
  const { key, range, moveOn, choose, chooseDays } = useRange();
  const insights = useInsights(owner, { key, range }, moveOn);
  // Figures need both days and dashboard, and they stay on screen during a reload, when the
  // pull-to-refresh spinner shows instead of the skeleton. After an error without figures the
  // middle stays empty, and NoInsights is left out.
  const { days, dashboard, isLoading, error } = insights;
  // openings is the sheet's key: raising it on opening remounts the sheet with fresh state.
  // Closing keeps the number, so the same sheet stays mounted while visible turns false.
  const [daysSheet, setDaysSheet] = useState({ isOpen: false, openings: 0 });
  const locale = useMarketSnapshot((market) => market.locale);
  return (
    <ScrollingPage
      tabInset
      contentMaxWidth={isTablet ? 760 : undefined}
      refreshing={isLoading && !!dashboard}
      onRefresh={insights.refresh}
      contentStyle={{ paddingTop: space[8] }}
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
      {days && dashboard ? (
        <SuiteSwap swapKey={key}>
          {/* The market's way of writing numbers may be known only later. */}
          <Figures key={locale} insights={{ ...insights, days, dashboard }} />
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
    </ScrollingPage>
  );
}

/**
 * Makes days and dashboard required. The caller checks both and then spreads them in by name,
 * because the check alone does not narrow the insights object.
 */
type FiguresProps = { insights: Insights & Required<Pick<Insights, "days" | "dashboard">> };

function Figures({ insights }: FiguresProps) {
  const { space } = useSuiteTheme();
  const { dashboard, previous, days, reviews } = insights;
  // Range and key both come from days rather than from the range picker, so the calculation and
  // the labels of the cards rest on the same value.
  const figures = insightFigures(dashboard, previous, days.range);
  return (
    <View style={{ gap: space[16] }}>
      <MetricCards figures={figures} reviews={reviews} rangeKey={days.key} />
      <DetailCards figures={figures} rangeKey={days.key} />
    </View>
  );
}
