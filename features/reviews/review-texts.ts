/*
 * Turns the raw fields of a review into the texts that the card and the reply sheet share, with a
 * translated fallback for what is missing.
 */
import type { RestaurantReview } from "@tamzo/api-client";
import type { Translate } from "@/lib/i18n";
import { formatCompactNoticeDate, reviewRelative } from "@/lib/relative-dates";

/**
 * A name of nothing but spaces is trimmed to an empty string and gets the fallback too.
 */
export const guestName = ({ buyerDisplayName }: RestaurantReview, t: Translate) =>
  buyerDisplayName?.trim() || t("suite.restaurant.reviews.customerFallback");

/** Which order the review is about, such as "Order #TZ-17 • Falafel wrap". */
export function orderLine({ orderNumber, itemName }: RestaurantReview, t: Translate): string {
  // Trimmed first so that a leading # is found: " #TZ-17" and "TZ-17" both give "#TZ-17".
  const number = orderNumber?.trim();
  return t("suite.restaurant.reviews.orderMeta", {
    number: number ? `#${number.replace(/^#/, "")}` : t("suite.restaurant.reviews.dash"),
    item: itemName?.trim() || t("suite.restaurant.reviews.itemFallback"),
  });
}

/** One decimal, as every rating of the screen has it. */
export const ratingText = (rating: number) => rating.toFixed(1);

export function writtenText(
  createdAt: string | undefined,
  locale: string,
  now: number,
  t: Translate,
): string {
  // Sorts the date relative to now; beyond today, yesterday and a count of days, the date itself
  // is written.
  const day = reviewRelative(createdAt, locale, now);
  switch (day.kind) {
    case "today":
      return t("suite.restaurant.reviews.today");
    case "yesterday":
      return t("suite.restaurant.reviews.yesterday");
    case "days":
      return t("suite.restaurant.relative.agoDays", { count: day.count });
    case "date":
      return formatCompactNoticeDate(createdAt, locale, now);
  }
}
