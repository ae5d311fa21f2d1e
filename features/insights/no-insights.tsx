/*
 * Takes the place of the figures when there are none, and leaves to the caller what trying again
 * does.
 */
import { SuiteEmptyState } from "@tamzo/suite-ui";
import { useTranslation } from "@/lib/i18n";

export function NoInsights({ onRetry }: { onRetry: () => void }) {
  const { t } = useTranslation();
  return (
    <SuiteEmptyState
      iconName="chart"
      title={t("suite.restaurant.analytics.emptyTitle")}
      body={t("suite.restaurant.analytics.emptyBody")}
      actionLabel={t("suite.restaurant.analytics.retry")}
      onAction={onRetry}
    />
  );
}
