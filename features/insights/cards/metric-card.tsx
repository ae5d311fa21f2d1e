/*
 * Draws one key figure as a card: label, value, and where given a sparkline and a hint. The card
 * is a single item for screen readers, so its spoken label gathers all the texts and the sparkline
 * inside is wrapped in SpokenElsewhere. Its width follows from how many cards share a row, its
 * colours from whether it is featured.
 */
import {
  SuiteCard,
  type SuiteColorName,
  SuiteSparkline,
  SuiteText,
  useSuiteLineLimit,
  useSuiteTheme,
} from "@tamzo/suite-ui";
import { View } from "react-native";
import { SpokenElsewhere } from "@/kit/spoken-elsewhere";
import { TrendingUpMark } from "./trending-up-mark";

export type MetricCardProps = {
  label: string;
  value: string;
  hint?: string;
  hintTone?: "primary" | "muted";
  /**
   * The mark stands in the hint's row, so it does not appear without a hint.
   */
  showTrend?: boolean;
  /** One value for each day. */
  sparkline?: number[];
  /**
   * Joins the card's spoken label even when the sparkline has too few values to be drawn.
   */
  sparkA11y?: string;
  /** How many cards share a row. */
  columns?: number;
  featured?: boolean;
};

/**
 * Each basis for several columns stays below an even share, 45% for two and 22% for four, to leave
 * room for gaps; flexGrow takes up the rest. A count without an entry, such as 3, gets the place
 * for two.
 */
const PLACES: Record<number, { flexBasis: `${number}%`; minHeight?: number }> = {
  1: { flexBasis: "100%" },
  2: { flexBasis: "45%", minHeight: 108 },
  4: { flexBasis: "22%", minHeight: 124 },
};

/** One key figure. */
export function MetricCard(props: MetricCardProps) {
  const { label, value, hint, hintTone = "primary", showTrend = false, sparkline = [] } = props;
  const { sparkA11y, columns = 2, featured = false } = props;
  const { colors, space } = useSuiteTheme();
  const lineLimit = useSuiteLineLimit();
  // Featured cards turn label and value to primary; the hint follows hintTone alone.
  const tone = (own: SuiteColorName) => (featured ? "primary" : own);
  // A missing hint or sparkline text is filtered out of the spoken label, so no stray comma is
  // left. The sparkline needs two values, since one point makes no line.
  return (
    <SuiteCard
      accessible
      accessibilityRole="summary"
      accessibilityLabel={[label, value, hint, sparkA11y].filter(Boolean).join(", ")}
      variant={featured ? "tinted" : "flat"}
      padded={false}
      style={{
        ...(PLACES[columns] ?? PLACES[2]),
        flexGrow: 1,
        flexShrink: 1,
        maxWidth: "100%",
        gap: space[4],
        padding: space[12],
        borderWidth: 1,
        borderColor: featured ? colors.primary : colors.border,
      }}
    >
      <SuiteText variant="overline" tone={tone("inkMuted")} numberOfLines={2}>
        {label}
      </SuiteText>
      <SuiteText
        variant="displayMd"
        tone={tone("ink")}
        numberOfLines={1}
        adjustsFontSizeToFit
        minimumFontScale={0.55}
      >
        {value}
      </SuiteText>
      {sparkline.length > 1 && (
        <SpokenElsewhere>
          <SuiteSparkline data={sparkline} accessibilityLabel={sparkA11y} />
        </SpokenElsewhere>
      )}
      {!!hint && (
        <View
          style={{
            flexDirection: "row",
            alignItems: "center",
            gap: space[4],
            marginTop: "auto",
          }}
        >
          {showTrend && <TrendingUpMark color={colors.primary} />}
          <SuiteText
            variant="caption"
            tone={hintTone === "primary" ? "primary" : "inkMuted"}
            numberOfLines={lineLimit(2)}
            style={{ flexShrink: 1 }}
          >
            {hint}
          </SuiteText>
        </View>
      )}
    </SuiteCard>
  );
}
