/*
 * Turns the computed figures into translated texts and passes them to four cards: revenue trend,
 * top sellers, peak hours and guests. The tables at the top map slots, intensities and range keys
 * to translation keys. DetailCards builds the visible labels and the spoken summaries from the
 * same values, and Grid arranges the cards in one or two columns.
 */
import { useSuiteLayout, useSuiteTheme } from "@tamzo/suite-ui";
import { Children, type ReactNode } from "react";
import { View } from "react-native";
import { isWideWindow } from "@/kit/window-size";
import { useTranslation } from "@/lib/i18n";
import { CohortCard } from "./cards/cohort-card";
import { PeakHoursCard } from "./cards/peak-hours-card";
import { RevenueTrendCard } from "./cards/revenue-trend-card";
import { TopSellersCard } from "./cards/top-sellers-card";
import type { insightFigures } from "./insight-figures";
import type { RangeKey } from "./use-range";

/**
 * The keys must match the slot names that insightFigures gives. The const assertion keeps the
 * translation keys as literal types instead of plain strings.
 */
const SLOTS = {
  "11-12": "suite.restaurant.analytics.slot1112",
  "12-14": "suite.restaurant.analytics.slot1214",
  "14-17": "suite.restaurant.analytics.slot1417",
  "17-21": "suite.restaurant.analytics.slot1721",
  "21-23": "suite.restaurant.analytics.slot2123",
} as const;

const INTENSITIES = {
  peak: "suite.restaurant.analytics.intensityPeak",
  med: "suite.restaurant.analytics.intensityMed",
  low: "suite.restaurant.analytics.intensityLow",
} as const;

/**
 * The label for new guests names the period, so every RangeKey needs an entry here.
 */
const NEW_GUESTS = {
  today: "suite.restaurant.analytics.newToday",
  week: "suite.restaurant.analytics.newWeek",
  month: "suite.restaurant.analytics.newMonth",
  custom: "suite.restaurant.analytics.newRange",
} as const;

type DetailCardsProps = { figures: ReturnType<typeof insightFigures>; rangeKey: RangeKey };

/** Where the figures come from: days, dishes, hours and guests. */
export function DetailCards({ figures, rangeKey }: DetailCardsProps) {
  const { t } = useTranslation();
  const { revenue, days, busyHours } = figures;
  const dash = t("suite.restaurant.analytics.dash");
  // A day without sales is read out as the dash, so it does not end in silence after its label.
  const trend = figures.trendSummary.map(([label, sales]) => `${label} ${sales || dash}`);
  // Without busyHours both slots and busy stay undefined, and the peak hours card is left out
  // altogether.
  const slots = busyHours?.map(({ slot, intensity }) => ({
    key: slot,
    label: t(SLOTS[slot]),
    intensity,
    intensityLabel: t(INTENSITIES[intensity]),
  }));
  // Reuses the translated labels of the tiles, so the spoken summary and the tiles use the same
  // words.
  const busy = slots?.map(({ label, intensityLabel }) =>
    t("suite.restaurant.analytics.peakSlotSummary", { label, intensity: intensityLabel }),
  );
  // The caption appears only when there is a revenue text to put in it. The empty texts go along
  // each time, and the cards themselves decide whether to show them.
  return (
    <Grid>
      <RevenueTrendCard
        title={t("suite.restaurant.analytics.trendTitle")}
        caption={
          revenue ? t("suite.restaurant.analytics.trendTotal", { days, total: revenue }) : undefined
        }
        bars={figures.bars}
        empty={t("suite.restaurant.analytics.trendEmpty")}
        accessibilityLabel={t("suite.restaurant.analytics.trendA11y", {
          summary: trend.join(", "),
        })}
      />
      <TopSellersCard
        title={t("suite.restaurant.analytics.topSellers")}
        soldLabel={(count) => t("suite.restaurant.analytics.sold", { count })}
        rankName={(rank, name) => t("suite.restaurant.analytics.rankName", { rank, name })}
        items={figures.topItems}
        empty={t("suite.restaurant.analytics.topSellersEmpty")}
      />
      {slots && busy && (
        <PeakHoursCard
          title={t("suite.restaurant.analytics.peakHours")}
          slots={slots}
          accessibilityLabel={t("suite.restaurant.analytics.peakA11y", {
            summary: busy.join(", "),
          })}
        />
      )}
      <CohortCard
        title={t("suite.restaurant.analytics.cohort")}
        repeatLabel={t("suite.restaurant.analytics.repeatCustomers")}
        repeatValue={t("suite.restaurant.analytics.repeatValue", {
          value: figures.returningGuests,
        })}
        newLabel={t(NEW_GUESTS[rangeKey])}
        newValue={t("suite.restaurant.analytics.newCount", { count: figures.newGuests })}
      />
    </Grid>
  );
}

/** One card a row, or two where the window has room. */
function Grid({ children }: { children: ReactNode }) {
  const { space } = useSuiteTheme();
  // Two cards of 48% leave 4% for the column gap, and a last card alone in its row grows to the
  // full width. Children.map also visits a card that was left out, so the check for it keeps an
  // empty cell from taking half a row.
  const isWide = isWideWindow(useSuiteLayout());
  return (
    <View
      style={{ flexDirection: "row", flexWrap: "wrap", columnGap: space[12], rowGap: space[16] }}
    >
      {Children.map(
        children,
        (card) =>
          !!card && (
            <View style={{ flexGrow: 1, flexShrink: 1, flexBasis: isWide ? "48%" : "100%" }}>
              {card}
            </View>
          ),
      )}
    </View>
  );
}
