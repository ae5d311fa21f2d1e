import { SuiteBanner, useLasting } from "@tamzo/suite-ui";
import { ReadFailure } from "@/kit/load-error";
import { useTranslation } from "@/lib/i18n";
import { MOST_REVIEWS } from "./review-figures";
import type { useInsights } from "./use-insights";

/** An answer that comes sooner needs no notice, which would only move the figures. */
const SLOW_AFTER_MS = 400;

/** What staff must know about the figures below: that they are old, of other days or incomplete. */
export function InsightsNotices({ insights }: { insights: ReturnType<typeof useInsights> }) {
  const { t } = useTranslation();
  const { error, dashboard, reviews, isLoading, retry, retryQuietly } = insights;
  const isSlow = useLasting(isLoading && !!dashboard, SLOW_AFTER_MS);
  return (
    <>
      {!!error && (
        <ReadFailure
          title={error}
          hasContent={!!dashboard}
          retryLabel={t("suite.restaurant.analytics.retry")}
          onRetry={dashboard ? retryQuietly : retry}
        />
      )}
      {isSlow && <SuiteBanner compact title={t("suite.restaurant.analytics.updating")} />}
      {reviews?.isCapped && (
        <SuiteBanner
          compact
          tone="warning"
          title={t("suite.restaurant.analytics.reviewsCapped", { shown: MOST_REVIEWS })}
        />
      )}
    </>
  );
}
