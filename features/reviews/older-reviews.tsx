/*
 * Compares the number of reviews in the list with the total of the summary and, while some are
 * left out, says so and may offer a button that extends the list.
 */
import { SuiteButton, SuiteText, useSuiteTheme } from "@tamzo/suite-ui";
import { View } from "react-native";
import { useTranslation } from "@/lib/i18n";
import type { useReviews } from "./use-reviews";

/** Says that the list is cut off, and fetches more of it. */
export function OlderReviews({ reviews }: { reviews: ReturnType<typeof useReviews> }) {
  const { t } = useTranslation();
  const { space } = useSuiteTheme();
  const { filter, list, summary, isOfFilter, isExtending, canExtend, extend } = reviews;
  const [shown, total] = [list.length, summary?.reviewCount ?? 0];
  // The total isn't split by filter, so it can be compared with an unfiltered list alone, and
  // isOfFilter must hold too. Without a summary the total is 0 and nothing shows. With 50 of 120
  // the line appears; with 50 of 50 it doesn't.
  if (filter !== "all" || !isOfFilter || total <= shown) return null;
  return (
    <View style={{ flexDirection: "row", flexWrap: "wrap", alignItems: "center", gap: space[12] }}>
      <SuiteText
        variant="caption"
        tone="inkMuted"
        style={{ flexGrow: 1, flexShrink: 1, flexBasis: 180 }}
      >
        {t("suite.restaurant.reviews.truncated", { shown, total })}
      </SuiteText>
      {canExtend && (
        <SuiteButton
          label={t("suite.restaurant.reviews.loadMore")}
          variant="secondary"
          size="sm"
          loading={isExtending}
          onPress={extend}
          style={{ alignSelf: "center" }}
        />
      )}
    </View>
  );
}
