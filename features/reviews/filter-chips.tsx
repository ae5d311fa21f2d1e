/*
 * Shows the review filters as a row of chips and marks the chosen one. It holds no choice itself:
 * the value comes in from the caller, and a press hands the new filter back through onChange.
 */
import { SuiteRail, useSuiteTheme } from "@tamzo/suite-ui";
import { ChoiceChip } from "@/kit/choice-chip";
import { useTranslation } from "@/lib/i18n";
import type { ReviewFilter } from "./review-filters";

type FilterChipsProps = {
  value: ReviewFilter;
  /** How many reviews wait for an answer; absent while unknown. */
  needsReplyCount: number | undefined;
  onChange: (filter: ReviewFilter) => void;
};

export function FilterChips({ value, needsReplyCount, onChange }: FilterChipsProps) {
  const { t } = useTranslation();
  const { space } = useSuiteTheme();
  // The Record type demands a label for each filter, and the order of the keys is the order of the
  // chips. A count of 0 shows as 0; the dash stands for an unknown one.
  const labels: Record<ReviewFilter, string> = {
    all: t("suite.restaurant.reviews.filterAll"),
    needs_reply: t("suite.restaurant.reviews.filterNeedsReplyCount", {
      count: needsReplyCount ?? t("suite.restaurant.analytics.dash"),
    }),
    positive: t("suite.restaurant.reviews.filterPositive"),
    critical: t("suite.restaurant.reviews.filterCritical"),
  };
  return (
    // The gutter scrolls too, or the chips would end before the window does.
    <SuiteRail gap={space[8]} padded style={{ marginHorizontal: -space.page }}>
      {(Object.keys(labels) as ReviewFilter[]).map((filter) => (
        <ChoiceChip
          key={filter}
          density="compact"
          label={labels[filter]}
          selected={filter === value}
          onPress={() => {
            // Pressing the chosen chip again reports nothing.
            if (filter !== value) onChange(filter);
          }}
        />
      ))}
    </SuiteRail>
  );
}
