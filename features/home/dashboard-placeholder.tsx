import { SuiteRestaurantDashboardSkeleton, SuiteScreen, useSuiteLayout } from "@tamzo/suite-ui";
import { View } from "react-native";
import { useTranslation } from "@/lib/i18n";

/** Stands there until the first answer. */
export function DashboardPlaceholder() {
  const { t } = useTranslation();
  const { isTablet } = useSuiteLayout();
  return (
    <SuiteScreen scroll tabInset padded={false} contentMaxWidth={isTablet ? 760 : undefined}>
      <View
        accessible
        accessibilityRole="progressbar"
        accessibilityLabel={t("suite.skeleton.a11y")}
      >
        <SuiteRestaurantDashboardSkeleton />
      </View>
    </SuiteScreen>
  );
}
