/*
 * Draws sales over time as a bar chart in a titled card, with an optional caption as a pill beside
 * the title. Bars, caption and texts come ready from the caller.
 */
import { SuiteBarChart, SuiteText, useSuiteLineLimit, useSuiteTheme } from "@tamzo/suite-ui";
import { View } from "react-native";
import type { TrendBar } from "@/lib/sales/metrics";
import { EmptyNote, TitledCard } from "./titled-card";

export type RevenueTrendCardProps = {
  title: string;
  caption?: string;
  bars: TrendBar[];
  empty: string;
  accessibilityLabel: string;
};

/**
 * One bar above zero is enough for the chart. No bars, or nothing but zeros, give the empty note
 * instead of a blank chart. An absent or empty caption leaves no pill behind.
 */
export function RevenueTrendCard(props: RevenueTrendCardProps) {
  const { title, caption, bars, empty, accessibilityLabel } = props;
  return (
    <TitledCard title={title} trailing={!!caption && <Caption>{caption}</Caption>}>
      {bars.some(({ sales }) => sales > 0) ? (
        <SuiteBarChart
          data={bars.map(({ label, sales }) => ({ label, value: sales }))}
          accessibilityLabel={accessibilityLabel}
        />
      ) : (
        <EmptyNote>{empty}</EmptyNote>
      )}
    </TitledCard>
  );
}

function Caption({ children }: { children: string }) {
  const { colors, radius, space } = useSuiteTheme();
  const lineLimit = useSuiteLineLimit();
  return (
    <View
      style={{
        paddingHorizontal: space[12],
        paddingVertical: space[4],
        borderRadius: radius.xl,
        backgroundColor: colors.primarySurface,
      }}
    >
      <SuiteText variant="label" tone="primary" numberOfLines={lineLimit(2)}>
        {children}
      </SuiteText>
    </View>
  );
}
