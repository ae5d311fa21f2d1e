/*
 * Shows the earnings of the session's tenant, or an empty state under the same header when there
 * is none. The tenant id is also the page's key, so another tenant gets a newly mounted page and
 * no state from the one before.
 */
import { SuiteEmptyState, SuiteScreen } from "@tamzo/suite-ui";
import { useSessionStore } from "@/lib/account/session";
import { useTranslation } from "@/lib/i18n";
import { EarningsHeader } from "./earnings-header";
import { EarningsPage } from "./earnings-page";

export function EarningsScreen() {
  const { t } = useTranslation();
  const tenantId = useSessionStore(({ session }) => session?.tenantId);
  // No amount may outlast the restaurant that it belongs to.
  if (tenantId) return <EarningsPage key={tenantId} tenantId={tenantId} />;
  return (
    <SuiteScreen>
      <EarningsHeader />
      <SuiteEmptyState
        iconName="shield"
        title={t("suite.restaurant.earnings.needSessionTitle")}
        body={t("suite.restaurant.earnings.needSessionBody")}
      />
    </SuiteScreen>
  );
}
