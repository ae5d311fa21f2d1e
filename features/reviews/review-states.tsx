/*
 * Holds what the review screen shows in place of reviews or above them: the skeleton while
 * loading, the failures of the last read, and the notice that there are none.
 */
import { SuiteEmptyState, SuiteRestaurantReviewsSkeleton } from "@tamzo/suite-ui";
import { ReadFailure } from "@/kit/load-error";
import { LoadingGroup } from "@/kit/loading-group";
import { useTranslation } from "@/lib/i18n";
import type { useReviews } from "./use-reviews";

export function ReviewsSkeleton() {
  return (
    <LoadingGroup>
      <SuiteRestaurantReviewsSkeleton embedded />
    </LoadingGroup>
  );
}

/** What could not be read again, above what is held of it. */
export function ReviewFailures({ reviews }: { reviews: ReturnType<typeof useReviews> }) {
  const { t } = useTranslation();
  // List and summary fail independently, so none, one or both messages may show.
  const { list, listError, summaryError, refresh } = reviews;
  // Both messages offer the same retry, which is the refresh of the whole screen.
  const retry = { retryLabel: t("suite.restaurant.reviews.retry"), onRetry: refresh };
  return (
    <>
      {!!listError && <ReadFailure {...retry} title={listError} hasContent={list.length > 0} />}
      {!!summaryError && <ReadFailure {...retry} title={summaryError} hasContent />}
    </>
  );
}

/**
 * An empty result under a filter has its own wording, as the restaurant may well have reviews that
 * the filter leaves out.
 */
export function NoReviews({ isFiltered }: { isFiltered: boolean }) {
  const { t } = useTranslation();
  return (
    <SuiteEmptyState
      iconName="star"
      title={
        isFiltered
          ? t("suite.restaurant.reviews.emptyFilterTitle")
          : t("suite.restaurant.reviews.emptyTitle")
      }
      body={
        isFiltered
          ? t("suite.restaurant.reviews.emptyFilterBody")
          : t("suite.restaurant.reviews.emptyBody")
      }
    />
  );
}
