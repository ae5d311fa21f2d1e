/*
 * Puts the whole review screen into one CardList: title, failures, summary and filters form its
 * header, the reviews its items, and the note about older reviews its footer. Everything shown
 * comes from the reviews object of useReviews, and choosing a filter or refreshing goes back to
 * it. Writing a reply goes to the caller instead, together with the review concerned.
 */
import type { RestaurantReview } from "@tamzo/api-client";
import { useSuiteLayout, useSuiteTheme } from "@tamzo/suite-ui";
import type { ReactNode } from "react";
import { CardList } from "@/kit/card-list";
import { isWideWindow } from "@/kit/window-size";
import { useTranslation } from "@/lib/i18n";
import { FilterChips } from "./filter-chips";
import { OlderReviews } from "./older-reviews";
import { RatingSummary } from "./rating-summary";
import { ReviewCard } from "./review-card";
import { NoReviews, ReviewFailures, ReviewsSkeleton } from "./review-states";
import type { useReviews } from "./use-reviews";

type ReviewListProps = {
  reviews: ReturnType<typeof useReviews>;
  /**
   * Passed in as a node because it has to sit inside the list's header to scroll away with the
   * rest.
   */
  title: ReactNode;
  onWriteReply: (review: RestaurantReview) => void;
};

/** The whole screen scrolls as one list. Only the cards near the window are drawn. */
export function ReviewList({ reviews, title, onWriteReply }: ReviewListProps) {
  const { t } = useTranslation();
  const { space } = useSuiteTheme();
  const { width } = useSuiteLayout();
  // The skeleton stands in until there is a summary or the loading ends; with a summary held, the
  // filters stay usable during later reads. The empty state waits for the loading to end and keeps
  // away after a list error, since an unread list isn't known to be empty.
  const { filter, list, summary, isLoading } = reviews;
  // readReviews turns an empty name into undefined, so the fallback covers that case too.
  const restaurantName = reviews.restaurantName ?? t("suite.restaurant.reviews.restaurantFallback");
  return (
    <CardList
      items={list}
      keyOf={({ id, sku, createdAt }) => String(id ?? `${sku} ${createdAt}`)}
      renderCard={(review) => (
        <ReviewCard
          review={review}
          restaurantName={restaurantName}
          onWriteReply={() => onWriteReply(review)}
        />
      )}
      columns={isWideWindow({ width }) ? 2 : 1}
      refreshing={reviews.isRefreshing}
      onRefresh={reviews.refresh}
      ListHeaderComponent={
        <>
          {title}
          <ReviewFailures reviews={reviews} />
          {summary && <RatingSummary summary={summary} />}
          {isLoading && !summary ? (
            <ReviewsSkeleton />
          ) : (
            <FilterChips
              value={filter}
              needsReplyCount={summary?.needsReplyCount}
              onChange={reviews.choose}
            />
          )}
        </>
      }
      ListHeaderComponentStyle={{ gap: space[12] }}
      ListEmptyComponent={
        isLoading || reviews.listError ? undefined : <NoReviews isFiltered={filter !== "all"} />
      }
      ListFooterComponent={<OlderReviews reviews={reviews} />}
      initialNumToRender={8}
      maxToRenderPerBatch={8}
      updateCellsBatchingPeriod={40}
      contentContainerStyle={{ gap: space[12], paddingTop: 0, paddingBottom: space[32] }}
    />
  );
}
