/*
 * Draws one promotion as a card with its title, status, dates and redemption count. The bucket and
 * the schedule are worked out from the time that useByTheClock hands in, by the rules in
 * promotion-rules. The bucket then picks the colours and the badge, and takes the button away from
 * past promotions. The card changes no data itself: a press only calls the parent's handler.
 */
import type { Promotion } from "@tamzo/api-client";
import {
  SuiteBadge,
  type SuiteBadgeTone,
  SuiteButton,
  SuiteCard,
  type SuiteColorName,
  SuiteText,
  useSuiteLayout,
  useSuiteTheme,
} from "@tamzo/suite-ui";
import { useWindowDimensions, View } from "react-native";
import { spokenDetails } from "@/kit/spoken-details";
import { useByTheClock } from "@/kit/use-by-the-clock";
import { useMarketSnapshot } from "@/lib/branch/market";
import { type MessageKey, type Translate, useTranslation } from "@/lib/i18n";
import {
  type PromotionBucket,
  type PromotionSchedule,
  promoBucket,
  promoSchedule,
  promoTitle,
} from "./promotion-rules";

/**
 * Leaving out onDeactivate gives a card without the button.
 */
type PromoCardProps = { promotion: Promotion; onDeactivate?: () => void };

export function PromoCard({ promotion, onDeactivate }: PromoCardProps) {
  const { t } = useTranslation();
  const { colors, space } = useSuiteTheme();
  const { isCompact } = useSuiteLayout();
  const locale = useMarketSnapshot((market) => market.locale);
  // The bucket depends on the time as well as on the record: a live promotion becomes past when
  // its end goes by, without any new data.
  const bucket = useByTheClock((now) => promoBucket(promotion, now));
  // promoSchedule builds a new object at each call, whereas the text made from it compares equal
  // as long as the wording stays the same.
  const schedule = useByTheClock((now) => scheduleText(promoSchedule(promotion, locale, now), t));
  const look = LOOKS[bucket];
  return (
    <SuiteCard padded={false} style={{ flexDirection: "row" }}>
      <View aria-hidden style={{ width: 4, backgroundColor: colors[look.stripe] }} />
      <View style={{ flex: 1, gap: space[12], padding: space[16] }}>
        <View style={{ flexDirection: "row", alignItems: "flex-start", gap: space[8] }}>
          <SuiteText
            variant="title"
            accessibilityRole="header"
            aria-level={3}
            numberOfLines={2}
            style={{ flex: 1, minWidth: 0 }}
          >
            {promoTitle(promotion) || t("suite.restaurant.promos.untitled")}
          </SuiteText>
          <SuiteBadge tone={look.tone} label={t(look.label)} />
        </View>
        <View style={{ flexDirection: "row", flexWrap: "wrap", gap: space[8] }}>
          <Fact text={schedule} width={isCompact ? "100%" : "55%"} />
          <Fact
            text={t("suite.restaurant.promos.redemptions", {
              count: promotion.redemptionCount ?? 0,
            })}
            width={isCompact ? "100%" : "35%"}
          />
        </View>
        {onDeactivate && bucket !== "past" && (
          <SuiteButton
            size="sm"
            variant="ghost"
            label={t("suite.restaurant.promos.deactivate")}
            {...spokenDetails(promoTitle(promotion))}
            onPress={onDeactivate}
            // Its words, not its edge, end where the card's other parts do.
            style={{ alignSelf: "flex-end", marginRight: -space[16], marginBottom: -space[8] }}
          />
        )}
      </View>
    </SuiteCard>
  );
}

/**
 * One tinted box among the facts. The width is only where it starts from: 55% and 35% leave room
 * for the gap between two boxes, and flexGrow shares out what remains. If their minimum widths
 * don't fit side by side, the second box wraps to the next line.
 */
function Fact({ text, width }: { text: string; width: `${number}%` }) {
  const { colors, radius, space } = useSuiteTheme();
  // The minimum width grows with the reader's text size: at a scale of 1.5 it is 168 instead of
  // 112.
  const { fontScale } = useWindowDimensions();
  return (
    <View
      style={{
        flexGrow: 1,
        flexBasis: width,
        // Phones break a word that has no room in the middle.
        minWidth: 112 * fontScale,
        justifyContent: "center",
        paddingHorizontal: space[12],
        paddingVertical: space[8],
        borderRadius: radius.md,
        backgroundColor: colors.canvas,
      }}
    >
      <SuiteText variant="caption" tone="inkMuted">
        {text}
      </SuiteText>
    </View>
  );
}

/**
 * A range shows its dates as they are, even before it has begun. Only an offer without an end gets
 * words: a start still to come is named with its date, and one that has passed is dropped in
 * favour of the plain "ongoing" text.
 */
function scheduleText({ kind, text }: PromotionSchedule, t: Translate): string {
  if (kind === "starts") return t("suite.restaurant.promos.starts", { date: text });
  return kind === "ongoing" ? t("suite.restaurant.promos.ongoing") : text;
}

/**
 * The tone is for the badge, while the stripe names a colour of the theme.
 */
type Look = { label: MessageKey; tone: SuiteBadgeTone; stripe: SuiteColorName };

/**
 * The Record type demands an entry for each bucket, so adding a bucket to PromotionBucket fails to
 * compile until it has a look here.
 */
const LOOKS: Record<PromotionBucket, Look> = {
  live: { label: "suite.restaurant.promos.active", tone: "success", stripe: "success" },
  scheduled: { label: "suite.restaurant.promos.scheduled", tone: "warning", stripe: "gold" },
  past: { label: "suite.restaurant.promos.ended", tone: "neutral", stripe: "inkSubtle" },
};
