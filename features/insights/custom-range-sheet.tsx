/*
 * Lets staff enter a first and a last day of their own for the report. The sheet keeps what is
 * entered to itself, checks it on apply, and only then hands it to onApply and closes.
 */
import { SuiteButton, SuiteDateField, SuiteErrorText, SuiteSheet } from "@tamzo/suite-ui";
import { useState } from "react";
import { useMarketSnapshot } from "@/lib/branch/market";
import { useTranslation } from "@/lib/i18n";
import { isValidRange, type ReportRange } from "@/lib/sales/report-range";
import { rangeUpToNow } from "./use-range";

type CustomRangeSheetProps = {
  visible: boolean;
  /** Where staff begin. */
  range: ReportRange;
  onClose: () => void;
  onApply: (range: ReportRange) => void;
};

export function CustomRangeSheet({ visible, range, onClose, onApply }: CustomRangeSheetProps) {
  const { t } = useTranslation();
  // The range only seeds the state at mount. Later changes of the prop are ignored, so the caller
  // must give the sheet a new key to start it afresh.
  const [{ from, to }, setEntered] = useState(range);
  const [hasFault, setHasFault] = useState(false);
  const { to: today } = rangeUpToNow("today");

  // Replaces one end, keeps the other, and takes away the fault message, which spoke of the
  // earlier days.
  const enter = (days: Partial<ReportRange>) => {
    setEntered((entered) => ({ ...entered, ...days }));
    setHasFault(false);
  };

  const apply = () => {
    // Leaves before onApply and onClose, so the sheet stays open with the entered days.
    if (!isValidRange(from, to, today)) return setHasFault(true);
    onApply({ from, to });
    onClose();
  };

  const day = {
    locale: useMarketSnapshot((market) => market.locale),
    placeholder: t("suite.restaurant.analytics.datePlaceholder"),
    invalidMessage: t("suite.restaurant.analytics.dateInvalid"),
    rangeMessage: t("suite.restaurant.analytics.customInvalid"),
  };
  // Each field bounds the other: the first day may not pass the last, nor the last precede the
  // first. While the last day is empty, today limits the first.
  return (
    <SuiteSheet
      visible={visible}
      title={t("suite.restaurant.analytics.customTitle")}
      onClose={onClose}
      footer={
        <SuiteButton
          label={t("suite.restaurant.analytics.customApply")}
          fullWidth
          onPress={apply}
        />
      }
    >
      <SuiteDateField
        {...day}
        label={t("suite.restaurant.analytics.customFrom")}
        value={from}
        max={to || today}
        onChange={(from) => enter({ from })}
      />
      <SuiteDateField
        {...day}
        label={t("suite.restaurant.analytics.customTo")}
        value={to}
        min={from || undefined}
        max={today}
        onChange={(to) => enter({ to })}
      />
      {hasFault && <SuiteErrorText numberOfLines={3}>{day.rangeMessage}</SuiteErrorText>}
    </SuiteSheet>
  );
}
