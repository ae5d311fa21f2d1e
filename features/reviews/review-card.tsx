/*
 * Draws one review as a card: guest and order, stars, text, ratings of single aspects, and at the
 * foot either the restaurant's reply or a button to write one. The numeric rating is taken once
 * through ratingOf and then sets both the coloured edge and the stars. Texts come from the helpers
 * in review-texts, so the button's spoken details name the guest and the order in the same words
 * as the heading. Writing the reply is left to the caller.
 */
import type { RestaurantReview } from "@tamzo/api-client";
import {
  SuiteBadge,
  SuiteButton,
  SuiteCard,
  SuiteRating,
  SuiteText,
  useSuiteLineLimit,
  useSuiteTheme,
} from "@tamzo/suite-ui";
import { View } from "react-native";
import { spokenDetails } from "@/kit/spoken-details";
import { useByTheClock } from "@/kit/use-by-the-clock";
import { useMarketSnapshot } from "@/lib/branch/market";
import { useTranslation } from "@/lib/i18n";
import { ratingOf } from "./review-filters";
import { guestName, orderLine, ratingText, writtenText } from "./review-texts";
import { SellerReply } from "./seller-reply";

type ReviewCardProps = {
  review: RestaurantReview;
  restaurantName: string;
  /**
   * Offered while sellerReply is missing or empty, the same test by which the needs_reply filter
   * picks reviews.
   */
  onWriteReply: () => void;
};

export function ReviewCard({ review, restaurantName, onWriteReply }: ReviewCardProps) {
  const { t } = useTranslation();
  const { colors, space } = useSuiteTheme();
  const rating = ratingOf(review);
  // The limits match the positive and critical filters: 4 and up is success, 2 and below is
  // danger, and what lies between, such as 3, is gold. A review without a rating counts as 0 and
  // so gets the danger colour.
  const mood = rating >= 4 ? "success" : rating <= 2 ? "danger" : "gold";
  return (
    <SuiteCard
      style={{
        flexGrow: 1,
        gap: space[12],
        borderLeftWidth: 3,
        borderLeftColor: colors[mood],
      }}
    >
      <Heading review={review} />
      <Stars rating={rating} />
      {!!review.body && <SuiteText variant="bodyLg">{review.body}</SuiteText>}
      <Aspects review={review} />
      {review.sellerReply ? (
        <SellerReply review={review} restaurantName={restaurantName} />
      ) : (
        <SuiteButton
          label={t("suite.restaurant.reviews.writeReply")}
          variant="secondary"
          size="sm"
          {...spokenDetails(guestName(review, t), orderLine(review, t))}
          onPress={onWriteReply}
          style={{ alignSelf: "flex-end", marginTop: "auto" }}
        />
      )}
    </SuiteCard>
  );
}

function Heading({ review }: { review: RestaurantReview }) {
  const { t } = useTranslation();
  const { fonts, space, type } = useSuiteTheme();
  const lineLimit = useSuiteLineLimit();
  const { locale } = useMarketSnapshot();
  // The wording depends on the current time as well as on the review, since "today" becomes
  // "yesterday" without any change to the data.
  const written = useByTheClock((now) => writtenText(review.createdAt, locale, now, t));
  // Compares the finished text with the translation for today, so it relies on writtenText using
  // this same key.
  const isToday = written === t("suite.restaurant.reviews.today");
  return (
    <View style={{ gap: space[2] }}>
      <View style={{ flexDirection: "row", gap: space[8] }}>
        <SuiteText
          variant="bodyLg"
          accessibilityRole="header"
          aria-level={2}
          numberOfLines={lineLimit(2)}
          style={{ flex: 1, fontFamily: fonts.bodyBold }}
        >
          {guestName(review, t)}
        </SuiteText>
        <SuiteText
          variant="label"
          tone={isToday ? "gold" : "inkMuted"}
          // As high as the name's first line.
          style={{ lineHeight: type.bodyLg.line }}
        >
          {written}
        </SuiteText>
      </View>
      <SuiteText variant="caption" tone="inkMuted" numberOfLines={lineLimit(2)}>
        {orderLine(review, t)}
      </SuiteText>
    </View>
  );
}

function Stars({ rating }: { rating: number }) {
  const { t } = useTranslation();
  const { fonts, space } = useSuiteTheme();
  // The text is rounded but the colour below goes by the exact rating: 4.46 reads as 4.5 and is
  // still gold, while 4.5 itself is primary.
  const text = ratingText(rating);
  return (
    <View style={{ flexDirection: "row", alignItems: "center", gap: space[8] }}>
      <SuiteRating
        value={rating}
        size={18}
        accessibilityLabel={t("suite.restaurant.reviews.ratingA11y", { rating: text })}
      />
      <SuiteText
        variant="label"
        tone={rating >= 4.5 ? "primary" : "gold"}
        style={{ fontFamily: fonts.bodyBold }}
      >
        {t("suite.restaurant.reviews.ratingOutOf", { rating: text })}
      </SuiteText>
    </View>
  );
}

/**
 * The keys are fields of a review and the values are translation keys. A further aspect needs just
 * an entry here, provided the review has a field of that name, and the badges follow this order.
 */
const ASPECTS = {
  foodQuality: "suite.restaurant.reviews.foodQuality",
  deliverySpeed: "suite.restaurant.reviews.deliverySpeed",
  packaging: "suite.restaurant.reviews.packaging",
} as const;

function Aspects({ review }: { review: RestaurantReview }) {
  const { t } = useTranslation();
  const { space } = useSuiteTheme();
  // An empty array drops the aspect and a string adds one label, so flatMap filters and maps in
  // one go.
  const rated = (Object.keys(ASPECTS) as (keyof typeof ASPECTS)[]).flatMap((aspect) => {
    const score = review[aspect];
    // A score of 0 is still a score and gets its badge.
    if (score === undefined) return [];
    return `${t(ASPECTS[aspect])} ${t("suite.restaurant.reviews.aspectScore", { score })}`;
  });
  // An empty row would still take up one of the card's gaps.
  if (rated.length === 0) return null;
  return (
    <View style={{ flexDirection: "row", flexWrap: "wrap", gap: space[8] }}>
      {rated.map((label) => (
        <SuiteBadge key={label} tone="neutral" label={label} />
      ))}
    </View>
  );
}
