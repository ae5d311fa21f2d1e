import { SuiteRestaurantAnalyticsSkeleton } from "@tamzo/suite-ui";
import { View } from "react-native";
import { useTranslation } from "@/lib/i18n";

export function InsightsSkeleton() {
  const { t } = useTranslation();
  return (
    <View accessible accessibilityRole="progressbar" accessibilityLabel={t("suite.skeleton.a11y")}>
      <SuiteRestaurantAnalyticsSkeleton embedded />
    </View>
  );
}
