/*
 * Draws the title bar with a back button, which leaves through backOrReplace with the settings as
 * the route to fall back on.
 */
import { SuiteScreenHeader } from "@tamzo/suite-ui";
import { useRouter } from "expo-router";
import { useTranslation } from "@/lib/i18n";
import { backOrReplace, routes } from "@/navigation/routes";

export function EarningsHeader() {
  const { t } = useTranslation();
  const router = useRouter();
  return (
    <SuiteScreenHeader
      title={t("suite.restaurant.earnings.title")}
      backLabel={t("common.back")}
      backVariant="white"
      onBack={() => backOrReplace(router, routes.settings)}
    />
  );
}
