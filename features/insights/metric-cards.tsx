/*
 * Shows revenue, orders, average order and rating as cards, from figures that were worked out
 * beforehand. What is left to do here is wording and layout: amounts arrive as labels, whereas the
 * change, the number of orders and the rating are still numbers and get their text here. A missing
 * revenue or average becomes a dash, and a missing rating has a text of its own.
 */
import { useSuiteLayout, useSuiteTheme } from "@tamzo/suite-ui";
import { View } from "react-native";
import { useMarketSnapshot } from "@/lib/branch/market";
import { useTranslation } from "@/lib/i18n";
import { formatSignedPercent } from "@/lib/sales/metrics";
import { MetricCard } from "./cards/metric-card";
import type { insightFigures } from "./insight-figures";
import type { ReviewFigures } from "./review-figures";
import type { RangeKey } from "./use-range";

/**
 * Looked up by the key of the range, so a new `RangeKey` needs an entry here for the lookup to
 * type-check.
 */
const CHANGES = {
  today: "suite.restaurant.analytics.vsYesterday",
  week: "suite.restaurant.analytics.vsLastWeek",
  month: "suite.restaurant.analytics.vsLastMonth",
  custom: "suite.restaurant.analytics.vsPrevious",
} as const;

type MetricCardsProps = {
  /**
   * Follows what `insightFigures` returns, so a figure renamed or removed there shows up here as a
   * type error.
   */
  figures: ReturnType<typeof insightFigures>;
  /**
   * Absent is not the same as empty: without reviews in the range the count is 0 and still shown,
   * while a capped result has neither rating nor count.
   */
  reviews?: ReviewFigures;
  rangeKey: RangeKey;
};

/** How the days went, in four figures. */
export function MetricCards({ figures, reviews, rangeKey }: MetricCardsProps) {
  const { t } = useTranslation();
  const { space } = useSuiteTheme();
  // Numbers are written as is usual in the restaurant's market, which needn't be the language of
  // the texts.
  const locale = useMarketSnapshot((market) => market.locale);
  // At 760 the cards are told to stand four abreast, at 759 two.
  const columns = useSuiteLayout().width >= 760 ? 4 : 2;
  // Unknown amounts are empty strings, hence `||` for them below. The change is a number for which
  // 0 is a real answer, so it is compared with undefined: 0 keeps its hint but shows no trend.
  const { revenue, change, average, averageBefore } = figures;
  const dash = t("suite.restaurant.analytics.dash");
  // Exactly one decimal, so that 4 reads 4.0 and a mean of 4.666 reads 4.7 where a point is used.
  const tenths = { minimumFractionDigits: 1, maximumFractionDigits: 1 };
  return (
    <View style={{ flexDirection: "row", flexWrap: "wrap", gap: space[12] }}>
      <MetricCard
        columns={columns}
        featured={!!revenue}
        label={t("suite.restaurant.analytics.totalRevenue")}
        value={revenue || dash}
        hint={
          change === undefined
            ? undefined
            : t(CHANGES[rangeKey], { change: formatSignedPercent(change) })
        }
        showTrend={change !== undefined && change > 0}
        sparkline={figures.sparkline}
        sparkA11y={figures.sparkline && t("suite.restaurant.analytics.sparkA11y")}
      />
      <MetricCard
        columns={columns}
        label={t("suite.restaurant.analytics.totalOrders")}
        value={figures.orders.toLocaleString(locale, { maximumFractionDigits: 0 })}
      />
      <MetricCard
        columns={columns}
        label={t("suite.restaurant.analytics.avgOrder")}
        value={average || dash}
        hint={
          averageBefore
            ? t("suite.restaurant.analytics.aovTarget", { amount: averageBefore })
            : undefined
        }
        showTrend={figures.hasRisingAverage}
      />
      <MetricCard
        columns={columns}
        label={t("suite.restaurant.analytics.rating")}
        value={
          reviews?.rating === undefined
            ? t("suite.restaurant.analytics.noRating")
            : t("suite.restaurant.analytics.ratingValue", {
                rating: reviews.rating.toLocaleString(locale, tenths),
              })
        }
        hint={
          reviews?.count === undefined
            ? undefined
            : t("suite.restaurant.analytics.reviews", { count: reviews.count })
        }
        hintTone="muted"
      />
    </View>
  );
}
