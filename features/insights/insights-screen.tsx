/*
 * Settles whose insights are shown: the tenant comes from the session, the branch from the
 * preferences, and both go to `BranchInsights`. Without a tenant an empty state takes its place,
 * so that nothing is mounted that would need one.
 */
import { SuiteEmptyState, SuiteScreen } from "@tamzo/suite-ui";
import { usePrefsStore } from "@/lib/account/prefs";
import { useSessionStore } from "@/lib/account/session";
import { useTranslation } from "@/lib/i18n";
import { BranchInsights } from "./branch-insights";

export function InsightsScreen() {
  const { t } = useTranslation();
  const tenantId = useSessionStore(({ session }) => session?.tenantId);
  // Without a chosen branch this is undefined, and the key below ends in an empty part: tenant "a"
  // gives "a,".
  const branchId = usePrefsStore((prefs) => prefs.selectedBranchId) ?? undefined;
  if (tenantId === undefined) {
    return (
      <SuiteScreen tabInset>
        <SuiteEmptyState
          iconName="shield"
          title={t("suite.restaurant.analytics.needSessionTitle")}
          body={t("suite.restaurant.analytics.needSessionBody")}
        />
      </SuiteScreen>
    );
  }
  // Figures are of one branch: another one starts anew, and never shows those of the last.
  return (
    <BranchInsights key={[tenantId, branchId].join()} tenantId={tenantId} branchId={branchId} />
  );
}
