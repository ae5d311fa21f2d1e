/*
 * Chooses the one thing that stands above the notices: a failed read goes first, then placeholders
 * until the inbox is loaded, then nothing at all if it has notices, and last a note that it is
 * empty. It keeps no state; each draw follows from what the caller got from useNotices.
 */
import { SuiteEmptyGlyph, SuiteEmptyState, SuiteSkeleton, useSuiteTheme } from "@tamzo/suite-ui";
import { View } from "react-native";
import { ReadFailure } from "@/kit/load-error";
import { LoadingGroup } from "@/kit/loading-group";
import { useTranslation } from "@/lib/i18n";
import type { useNotices } from "./use-notices";

type InboxStateProps = { inbox: ReturnType<typeof useNotices> };

/** What stands above the notices, or in their place while there are none. */
export function InboxState({ inbox }: InboxStateProps) {
  const { t } = useTranslation();
  const { space, type } = useSuiteTheme();
  const { notices, error, isLoaded, refresh } = inbox;
  // Comes before the check of isLoaded, so that a first read that failed offers a retry instead of
  // placeholders. Notices that are already there stay in the list below, and hasContent tells
  // ReadFailure about them.
  if (error) {
    return (
      <View style={{ paddingTop: space[12] }}>
        <ReadFailure
          hasContent={notices.length > 0}
          title={error}
          retryLabel={t("suite.restaurant.notifications.retry")}
          onRetry={refresh}
        />
      </View>
    );
  }
  if (!isLoaded) {
    return (
      <LoadingGroup
        // Where the first notice will stand, below the name of its day.
        style={{ gap: space[8], paddingTop: space[12] + type.title.line + space[8] }}
      >
        <SuiteSkeleton tone="strong" height={72} radius={16} />
        <SuiteSkeleton tone="strong" height={72} radius={16} />
        <SuiteSkeleton tone="strong" height={72} radius={16} />
      </LoadingGroup>
    );
  }
  // Nothing has failed and the inbox is loaded by now, so a length of 0 means that there is
  // nothing to show.
  if (notices.length > 0) return null;
  return (
    <View style={{ paddingTop: space[12] }}>
      <SuiteEmptyState
        compact
        fill={false}
        icon={<SuiteEmptyGlyph name="bell" size={20} />}
        title={t("suite.restaurant.notifications.emptyTitle")}
        body={t("suite.restaurant.notifications.emptyBody")}
      />
    </View>
  );
}
