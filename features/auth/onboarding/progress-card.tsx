/*
 * Shows the checklist's progress as a count, a percentage and a bar, all derived from the two
 * numbers passed in.
 */
import { SuiteCard, SuiteProgressBar, SuiteText, useSuiteTheme } from "@tamzo/suite-ui";
import { View } from "react-native";
import { useTranslation } from "@/lib/i18n";

export function ProgressCard({ done, total }: { done: number; total: number }) {
  const { t } = useTranslation();
  const { space } = useSuiteTheme();
  // Rounded once and shared by the text, the bar and its spoken label, so they agree: 3 of 5 gives
  // 60 and a bar at 0.6. total must be above zero, since 0 / 0 would give NaN; the onboarding
  // screen renders the card only once steps are loaded.
  const percent = Math.round((done / total) * 100);
  return (
    <SuiteCard variant="tinted" style={{ gap: space[12] }}>
      <View style={{ flexDirection: "row", alignItems: "center", gap: space[12] }}>
        <View style={{ flex: 1, gap: space[4] }}>
          <SuiteText variant="overline" tone="primary">
            {t("suite.restaurant.onboarding.progress")}
          </SuiteText>
          <SuiteText variant="title">
            {t("suite.restaurant.onboarding.completedCount", { done, total })}
          </SuiteText>
        </View>
        <SuiteText variant="displaySm" tone="primary">
          {t("suite.restaurant.onboarding.percent", { percent })}
        </SuiteText>
      </View>
      <SuiteProgressBar
        progress={percent / 100}
        accessibilityLabel={t("suite.restaurant.onboarding.progressA11y", { percent })}
      />
    </SuiteCard>
  );
}
