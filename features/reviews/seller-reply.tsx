/*
 * Draws the restaurant's answer beneath a review: its name and the time since the reply on one
 * line, which wraps when narrow, and the text below. It keeps no state and expects the caller to
 * render it only for a review that has an answer, since it doesn't check sellerReply itself.
 */
import type { RestaurantReview } from "@tamzo/api-client";
import { SuiteText, useSuiteTheme } from "@tamzo/suite-ui";
import { View } from "react-native";
import { elapsedText } from "@/kit/elapsed-text";
import { useByTheClock } from "@/kit/use-by-the-clock";
import { useMarketSnapshot } from "@/lib/branch/market";
import { useTranslation } from "@/lib/i18n";

type SellerReplyProps = { review: RestaurantReview; restaurantName: string };

/** What the restaurant answered, for all to see. */
export function SellerReply({ review, restaurantName }: SellerReplyProps) {
  const { t } = useTranslation();
  const { colors, fonts, radius, space } = useSuiteTheme();
  const { locale } = useMarketSnapshot();
  const { sellerRepliedAt, updatedAt, sellerReply } = review;
  // A reply without a time of its own is dated by the review's last update. The text is worked out
  // from the clock's now, not once at mounting, so that it can move on while the screen stays
  // open.
  const when = useByTheClock((now) => elapsedText(sellerRepliedAt ?? updatedAt, locale, now, t));
  return (
    <View
      style={{
        gap: space[4],
        padding: space[12],
        borderRadius: radius.lg,
        backgroundColor: colors.primarySurface,
      }}
    >
      <View
        style={{
          flexDirection: "row",
          flexWrap: "wrap",
          justifyContent: "space-between",
          columnGap: space[8],
        }}
      >
        <SuiteText variant="label" style={{ flexShrink: 1, fontFamily: fonts.bodyBold }}>
          {t("suite.restaurant.reviews.you", { name: restaurantName })}
        </SuiteText>
        <SuiteText variant="caption" tone="inkMuted">
          {t("suite.restaurant.reviews.repliedWhen", { when })}
        </SuiteText>
      </View>
      <SuiteText>{sellerReply}</SuiteText>
    </View>
  );
}
