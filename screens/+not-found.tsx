/*
 * Catches the addresses that match no screen and offers a way to the dashboard. The button
 * replaces this screen instead of opening another above it, so that "back" doesn't return to the
 * unknown address.
 */
import { SuiteEmptyState, SuiteScreen } from "@tamzo/suite-ui";
import { useRouter } from "expo-router";
import { useTranslation } from "@/lib/i18n";
import { routes } from "@/navigation/routes";

export default function NotFoundScreen() {
  const { t } = useTranslation();
  const router = useRouter();
  return (
    <SuiteScreen
      scroll
      contentMaxWidth={640}
      contentStyle={{ flexGrow: 1, justifyContent: "center" }}
    >
      <SuiteEmptyState
        iconName="compass"
        tone="neutral"
        title={t("suite.notFound.title")}
        body={t("suite.notFound.body")}
        actionLabel={t("suite.notFound.restaurantAction")}
        onAction={() => router.replace(routes.dashboard)}
      />
    </SuiteScreen>
  );
}
