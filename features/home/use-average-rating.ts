import { useEffect, useEffectEvent, useState } from "react";
import { api } from "@/lib/api";
import { getMarketSnapshot } from "@/lib/branch/market";
import { isWithinHours } from "@/lib/branch/opening-hours";
import type { KitchenState } from "@/lib/kitchen";
import { serverNow } from "@/lib/server-clock";

/** What guests give the restaurant, read only where it is found outside its hours. */
export function useAverageRating({
  hours,
  hoursKnown,
}: Pick<KitchenState, "hours" | "hoursKnown">) {
  const [rating, setRating] = useState<number>();
  const isOutsideHours = useEffectEvent(
    () => hoursKnown && !isWithinHours(hours, new Date(serverNow()), getMarketSnapshot().timezone),
  );
  // biome-ignore lint/correctness/useExhaustiveDependencies: newly known hours ask anew.
  useEffect(() => {
    if (!isOutsideHours()) return;
    let isWanted = true;
    api.getRestaurantReviewSummary().then(
      ({ averageRating, reviewCount }) => {
        if (isWanted && reviewCount > 0) setRating(averageRating);
      },
      () => {
        // The view does without it.
      },
    );
    return () => {
      isWanted = false;
    };
  }, [hoursKnown]);
  return rating;
}
