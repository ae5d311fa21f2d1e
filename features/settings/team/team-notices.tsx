import { SuiteBanner, SuiteButton, SuiteSkeleton } from "@tamzo/suite-ui";
import { LoadError } from "@/kit/settings";
import { messageFromApiError } from "@/lib/api";
import { useTranslation } from "@/lib/i18n";
import type { Team } from "./use-team";

/** How the reading of the team goes, and whether there is more of it. */
export function TeamNotices({ team: { team, running, error, ...reads } }: { team: Team }) {
  const { t } = useTranslation();
  const retry = t("suite.restaurant.settings.retry");
  const message = error ? messageFromApiError(error, t) : undefined;
  if (!team) {
    if (running === "opening") return <SuiteSkeleton height={88} radius={12} />;
    return message && <LoadError title={message} retryLabel={retry} onRetry={reads.open} />;
  }
  return (
    <>
      {message && (
        <SuiteBanner
          compact
          tone="warning"
          title={message}
          actionLabel={retry}
          onAction={reads.reload}
        />
      )}
      {team.total > team.staff.length && (
        <>
          <SuiteBanner
            compact
            tone="warning"
            title={t("suite.restaurant.settings.staffTruncated", {
              shown: team.staff.length,
              total: team.total,
            })}
          />
          <SuiteButton
            size="sm"
            variant="secondary"
            label={t("suite.restaurant.settings.loadMoreStaff")}
            loading={running === "extending"}
            onPress={reads.loadMore}
            style={{ alignSelf: "center" }}
          />
        </>
      )}
    </>
  );
}
