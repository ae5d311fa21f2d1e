/*
 * Shows a placeholder while there is no team yet, an error with a retry, or a notice that only
 * part of the team is loaded. It takes both the data and the calls to read more from the team
 * object and keeps no state.
 */
import { SuiteBanner, SuiteButton, SuiteSkeleton } from "@tamzo/suite-ui";
import { LoadError } from "@/kit/settings";
import { messageFromApiError } from "@/lib/api";
import { useTranslation } from "@/lib/i18n";
import type { Team } from "./use-team";

/** How the reading of the team goes, and whether there is more of it. */
export function TeamNotices({ team: { team, running, error, ...reads } }: { team: Team }) {
  const { t } = useTranslation();
  // An error takes the placeholder's place. Retrying reloads if a team is already there and opens
  // it otherwise. The notice can stand beside an error: with 200 of 256 loaded it stays until both
  // numbers are equal.
  const message = error ? messageFromApiError(error, t) : undefined;
  return (
    <>
      {!team && !message && <SuiteSkeleton tone="strong" height={88} radius={12} />}
      {message && (
        <LoadError
          title={message}
          retryLabel={t("suite.restaurant.settings.retry")}
          onRetry={team ? reads.reload : reads.open}
        />
      )}
      {team && team.total > team.staff.length && (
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
