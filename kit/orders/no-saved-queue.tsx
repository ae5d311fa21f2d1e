import { SuiteEmptyState } from "@tamzo/suite-ui";
import { useTranslation } from "@/lib/i18n";

/** Without a connection and without saved orders: whether there are any is unknown. */
export function NoSavedQueue({ compact }: { compact?: boolean }) {
  const { t } = useTranslation();
  return (
    <SuiteEmptyState
      compact={compact}
      tone="warning"
      iconName="list"
      title={t("suite.restaurant.ops.offlineQueueEmptyTitle")}
      body={t("suite.restaurant.ops.offlineQueueEmptyBody")}
    />
  );
}
