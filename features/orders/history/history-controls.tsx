/*
 * Offers the ways to narrow the order history: a period, a filter and a search text. It holds no
 * state: the period comes from the caller and goes back through onPeriod, while filter and search
 * are read from and written to the shared choice object. Both selects build their options from the
 * tables that define the periods and filters, so an entry added there appears here by itself.
 */
import { SuiteSearchField, SuiteSelect, useSuiteTheme } from "@tamzo/suite-ui";
import { View } from "react-native";
import { type MessageKey, type Translate, useTranslation } from "@/lib/i18n";
import { HISTORY_FILTERS } from "./history-filters";
import { HISTORY_PERIODS, type HistoryPeriod } from "./periods";
import type { HistoryChoice } from "./use-history-choice";

type HistoryControlsProps = {
  period: HistoryPeriod;
  choice: HistoryChoice;
  /**
   * Shown in the search field alone; the selects stay usable during a read.
   */
  isLoading: boolean;
  /** The two selects share a row. */
  isWide: boolean;
  onPeriod: (period: HistoryPeriod) => void;
};

export function HistoryControls(props: HistoryControlsProps) {
  const { period, choice, isLoading, isWide, onPeriod } = props;
  const { t } = useTranslation();
  const { space } = useSuiteTheme();
  // False on a narrow screen, which React Native ignores as a style, so each select then takes its
  // natural height in the column.
  const half = isWide && { flex: 1 };
  return (
    <View style={{ gap: space[12] }}>
      <View style={{ flexDirection: isWide ? "row" : "column", gap: space[12] }}>
        <View style={half}>
          <SuiteSelect
            value={period}
            options={optionsOf(HISTORY_PERIODS, t)}
            sheetTitle={t("suite.restaurant.ops.periodTitle")}
            accessibilityLabel={t("suite.restaurant.ops.periodA11y", {
              period: t(HISTORY_PERIODS[period].label),
            })}
            emptyLabel={t("common.noOptions")}
            onChange={onPeriod}
          />
        </View>
        <View style={half}>
          <SuiteSelect
            value={choice.filter}
            options={optionsOf(HISTORY_FILTERS, t)}
            sheetTitle={t("suite.restaurant.ops.filterTitle")}
            accessibilityLabel={t("suite.restaurant.ops.filterA11y")}
            emptyLabel={t("common.noOptions")}
            onChange={choice.chooseFilter}
          />
        </View>
      </View>
      <SuiteSearchField
        value={choice.search}
        onChangeText={choice.setSearch}
        placeholder={t("suite.restaurant.ops.searchPlaceholder")}
        clearLabel={t("common.clear")}
        loading={isLoading}
      />
    </View>
  );
}

/**
 * Value is inferred from the table's keys, which lets onChange hand back a period or filter
 * instead of a plain string.
 */
function optionsOf<Value extends string>(
  table: Record<Value, { label: MessageKey }>,
  t: Translate,
) {
  // Object.keys is typed as plain strings, hence the cast. Options appear in the order in which
  // the table lists its keys, so moving an entry there moves it in the sheet.
  return (Object.keys(table) as Value[]).map((value) => ({ value, label: t(table[value].label) }));
}
