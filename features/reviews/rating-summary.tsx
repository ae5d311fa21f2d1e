/*
 * Turns the review summary into a card with the average on one side and a bar for each star on the
 * other. The rows are worked out once and used twice: for the bars and for the sentence that a
 * screen reader gets. The card is a single accessible element that carries this sentence, so its
 * parts are wrapped in SpokenElsewhere.
 */
import type { RestaurantReviewSummary } from "@tamzo/api-client";
import {
  SuiteCard,
  SuiteProgressBar,
  SuiteRating,
  SuiteText,
  useSuiteLayout,
  useSuiteTheme,
} from "@tamzo/suite-ui";
import { View } from "react-native";
import { SpokenElsewhere } from "@/kit/spoken-elsewhere";
import { useTranslation } from "@/lib/i18n";
import { ratingText } from "./review-texts";

/**
 * Sets the order of the bars from top to bottom, and the order in which they are read out.
 */
const STARS = [5, 4, 3, 2, 1] as const;

/** What guests think on the whole, and how their ratings spread. */
export function RatingSummary({ summary }: { summary: RestaurantReviewSummary }) {
  const { t } = useTranslation();
  const { colors, space } = useSuiteTheme();
  // Below a width of 350 the halves stand one above the other, and the rule between them turns
  // from vertical to horizontal.
  const isNarrow = useSuiteLayout().width < 350;
  const { averageRating, reviewCount, ratingCounts } = summary;
  const rows = STARS.map((star) => {
    // Without reviews each share is 0, which avoids dividing by zero; a star missing from the
    // counts is 0 as well.
    const share = reviewCount > 0 ? (ratingCounts[star] ?? 0) / reviewCount : 0;
    // Rounded for each star by itself: 3 of 8 reviews give 0.375 and so 38%. The rows needn't add
    // up to 100, as three stars with one review each give 33% three times.
    const percent = Math.round(share * 100);
    return {
      star,
      percent,
      label: t("suite.restaurant.reviews.histogramStar", { star, percent }),
    };
  });
  const rating = t("suite.restaurant.reviews.ratingA11y", { rating: ratingText(averageRating) });
  const count = t("suite.restaurant.reviews.reviewCount", { count: reviewCount });
  // Joins the row labels, five stars first, so that the whole spread is heard as part of the
  // card's label.
  const breakdown = t("suite.restaurant.reviews.histogramA11y", {
    summary: rows.map(({ label }) => label).join(", "),
  });
  return (
    <SuiteCard
      accessible
      accessibilityRole="summary"
      accessibilityLabel={[rating, count, breakdown].join(". ")}
      style={{ flexDirection: isNarrow ? "column" : "row", gap: space[16] }}
    >
      <View style={{ alignItems: "center", justifyContent: "center", gap: space[4] }}>
        <SuiteText
          variant="displayLg"
          numberOfLines={1}
          adjustsFontSizeToFit
          minimumFontScale={0.7}
          style={{ fontSize: 40, lineHeight: 48 }}
        >
          {ratingText(averageRating)}
        </SuiteText>
        <SpokenElsewhere>
          <SuiteRating value={averageRating} size={16} accessibilityLabel={rating} />
        </SpokenElsewhere>
        <SuiteText variant="caption" tone="inkMuted">
          {count}
        </SuiteText>
      </View>
      <View
        style={{
          backgroundColor: colors.border,
          ...(isNarrow ? { height: 1 } : { width: 1 }),
        }}
      />
      <SpokenElsewhere
        style={{ flex: isNarrow ? undefined : 1, justifyContent: "center", gap: space[8] }}
      >
        {rows.map((row) => (
          <HistogramRow key={row.star} {...row} />
        ))}
      </SpokenElsewhere>
    </SuiteCard>
  );
}

/**
 * The percent is a whole number from the summary's rounding, and the bar takes it divided by 100,
 * so 38 fills 0.38 of it.
 */
type HistogramRowProps = { star: number; percent: number; label: string };

function HistogramRow({ star, percent, label }: HistogramRowProps) {
  const { fonts, space } = useSuiteTheme();
  return (
    <View style={{ flexDirection: "row", alignItems: "center", gap: space[8] }}>
      <SuiteText variant="label" style={{ minWidth: 10, fontFamily: fonts.bodyBold }}>
        {String(star)}
      </SuiteText>
      <View style={{ flex: 1 }}>
        <SuiteProgressBar progress={percent / 100} tone="gold" accessibilityLabel={label} />
      </View>
      <SuiteText variant="caption" tone="inkMuted" style={{ minWidth: 34, textAlign: "right" }}>
        {`${percent}%`}
      </SuiteText>
    </View>
  );
}
