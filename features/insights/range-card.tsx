/*
 * Shows the title of the insights beside or above the control that picks a range. The choice isn't
 * held here: the selected key comes in as `value`, and a press is only reported through
 * `onChange`, so the control moves once the parent passes the new key back.
 */
import { SuiteCard, SuiteSegmented, useSuiteLayout, useSuiteTheme } from "@tamzo/suite-ui";
import { View } from "react-native";
import { isLowWindow } from "@/kit/window-size";
import { useTranslation } from "@/lib/i18n";
import { InsightsHeader } from "./cards/insights-header";
import type { RangeKey } from "./use-range";

/**
 * The order of the entries is the order of the segments.
 */
const RANGES = {
  today: "suite.restaurant.analytics.rangeToday",
  week: "suite.restaurant.analytics.rangeWeek",
  month: "suite.restaurant.analytics.rangeMonth",
  custom: "suite.restaurant.analytics.rangeCustom",
} as const;

/**
 * `Object.keys` gives plain strings, hence the cast. It keeps the order in which the entries are
 * written.
 */
const KEYS = Object.keys(RANGES) as RangeKey[];

type RangeCardProps = { value: RangeKey; onChange: (key: RangeKey) => void };

/** The head of the insights, where staff choose the days. */
export function RangeCard({ value, onChange }: RangeCardProps) {
  const { t } = useTranslation();
  const { colors, space } = useSuiteTheme();
  // In a low window the title stands beside the segments, in a fixed width of 188, which saves
  // height. Otherwise it stands above them.
  const isRow = isLowWindow(useSuiteLayout());
  // Also names the segments for screen readers.
  const title = t("suite.restaurant.analytics.title");
  return (
    <SuiteCard
      variant="tinted"
      style={{
        flexDirection: isRow ? "row" : "column",
        gap: space[12],
        borderWidth: 1,
        borderColor: colors.border,
      }}
    >
      <View style={isRow && { width: 188 }}>
        <InsightsHeader title={title} />
      </View>
      <View style={isRow && { flex: 1, justifyContent: "center" }}>
        <SuiteSegmented
          variant="filled"
          density="compact"
          accessibilityLabel={title}
          items={KEYS.map((key) => ({ key, label: t(RANGES[key]) }))}
          value={value}
          onChange={onChange}
        />
      </View>
    </SuiteCard>
  );
}
