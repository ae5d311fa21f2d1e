/*
 * Offers two actions for the insights: exporting the chosen range as CSV and going to the
 * earnings. The range comes from the parent and the time zone from the market snapshot, and both
 * are handed to the export together. `useCsvExport` keeps track of a running export, which the
 * first button shows in its label and loading state.
 */
import { SuiteButton, useSuiteLayout, useSuiteTheme } from "@tamzo/suite-ui";
import { useRouter } from "expo-router";
import { View } from "react-native";
import { useCsvExport } from "@/kit/use-csv-export";
import { isWideWindow } from "@/kit/window-size";
import { useMarketSnapshot } from "@/lib/branch/market";
import { useTranslation } from "@/lib/i18n";
import type { ReportRange } from "@/lib/sales/report-range";
import { routes } from "@/navigation/routes";

/**
 * `hasFigures` disables the export alone; the way to the earnings stays open without figures.
 */
type InsightsActionsProps = { tenantId: string; range: ReportRange; hasFigures: boolean };

export function InsightsActions({ tenantId, range, hasFigures }: InsightsActionsProps) {
  const { t } = useTranslation();
  const { space } = useSuiteTheme();
  const { width } = useSuiteLayout();
  const router = useRouter();
  // Read through the hook, so that a press uses the new zone once the snapshot changes.
  const calendar = useMarketSnapshot((market) => market.timezone);
  const { isExporting, exportCsv } = useCsvExport(tenantId);
  // Both buttons start at 140 and grow to fill the row, wrapping when they don't fit. In a wide
  // window they stop at 180, and the row then puts them at its end.
  const place = {
    flexGrow: 1,
    flexBasis: 140,
    maxWidth: isWideWindow({ width }) ? 180 : undefined,
  };
  return (
    <View
      style={{
        flexDirection: "row",
        flexWrap: "wrap",
        justifyContent: "flex-end",
        gap: space[12],
      }}
    >
      <SuiteButton
        label={
          isExporting
            ? t("suite.restaurant.ops.exporting")
            : t("suite.restaurant.analytics.exportCsv")
        }
        variant="secondary"
        size="sm"
        loading={isExporting}
        disabled={!hasFigures}
        onPress={() =>
          exportCsv(
            { ...range, calendar },
            t("suite.restaurant.ops.exportInsightsCsvFilename", range),
          )
        }
        style={place}
      />
      <SuiteButton
        label={t("suite.restaurant.analytics.payouts")}
        variant="secondary"
        size="sm"
        accessibilityRole="link"
        onPress={() => router.navigate(routes.earnings)}
        style={place}
      />
    </View>
  );
}
