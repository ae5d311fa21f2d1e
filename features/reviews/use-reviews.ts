import type { RestaurantReview } from "@tamzo/api-client";
import { useRef, useState } from "react";
import { useScreenRead } from "@/kit/use-screen-read";
import { messageFromApiError } from "@/lib/api";
import { useTranslation } from "@/lib/i18n";
import { type Reviews, readReviews, withReply } from "./read-reviews";
import type { ReviewFilter } from "./review-filters";

const STEP = 100;
/** The platform gives no more than this. */
const MOST_REVIEWS = 500;

/** The reviews of a filter. Those of the one before go at once, unless the new ones can't be read. */
export function useReviews() {
  const { t } = useTranslation();
  const [filter, setFilter] = useState<ReviewFilter>("all");
  const limit = useRef(STEP);
  const { data, running, load, change } = useScreenRead<Reviews>(
    () => readReviews(filter, limit.current),
    { about: filter },
  );
  const failure = (error: unknown) =>
    !running && error !== undefined ? messageFromApiError(error, t) : undefined;
  const listError = failure(data?.listError);
  const isOfFilter = data?.filter === filter;
  return {
    filter,
    list: data && (isOfFilter || listError) ? data.list : [],
    summary: data?.summary,
    restaurantName: data?.restaurantName,
    listError,
    summaryError: failure(data?.summaryError),
    /** Else the list is that of the filter before, or empty. */
    isOfFilter,
    /** Nothing of this filter is there yet. */
    isLoading: !isOfFilter && !listError,
    isRefreshing: running === "pulling" || (isOfFilter && running === "returning"),
    isExtending: running === "extending",
    canExtend: (data?.limit ?? 0) < MOST_REVIEWS,
    choose(chosen: ReviewFilter) {
      limit.current = STEP;
      setFilter(chosen);
    },
    refresh: () => void load("pulling"),
    extend() {
      limit.current = Math.min(limit.current + STEP, MOST_REVIEWS);
      void load("extending");
    },
    /** Shows a reply that the platform has taken, and reads what else it changed. */
    noteReply(review: RestaurantReview, reply: string, at: string) {
      change((held) => withReply(held, review, reply, at));
      void load("pulling");
    },
  };
}
