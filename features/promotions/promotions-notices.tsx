/*
 * Chooses what stands above the promotion cards. A failure with nothing loaded takes the whole
 * place, and so does loading after it; otherwise a failure can stand above the rest. Then comes
 * either the empty state or the section's heading, with a warning and a button when more can be
 * loaded. It works with two measures: what has been loaded, and what the page shows of it.
 */
import {
  SuiteBanner,
  SuiteButton,
  SuiteEmptyState,
  SuiteSectionHeader,
  SuiteSkeleton,
  SuiteText,
  useSuiteTheme,
} from "@tamzo/suite-ui";
import { View } from "react-native";
import { ReadFailure } from "@/kit/load-error";
import { LoadingGroup } from "@/kit/loading-group";
import { messageFromApiError } from "@/lib/api";
import { useTranslation } from "@/lib/i18n";
import type { Promotions } from "./use-promotions";

/**
 * hasVisible says whether any loaded promotion is left after the page's filter, hasOpen whether
 * one of those isn't past.
 */
type PromotionsNoticesProps = { promotions: Promotions; hasVisible: boolean; hasOpen: boolean };

/** What there is to say above the cards, or instead of them. */
export function PromotionsNotices({ promotions, hasVisible, hasOpen }: PromotionsNoticesProps) {
  const { t } = useTranslation();
  const { radius, space } = useSuiteTheme();
  const { error, retry, total } = promotions;
  // Counted before the page's filter, to be comparable with total.
  const shown = promotions.promotions.length;
  // False without an error, which React renders as nothing, so it can be placed in the output as
  // it is.
  const failure = !!error && (
    <ReadFailure
      title={messageFromApiError(error, t)}
      hasContent={shown > 0}
      retryLabel={t("suite.restaurant.promos.retry")}
      onRetry={retry}
    />
  );
  // Asked before isLoading, so that placeholders don't cover an error when there is nothing else
  // to show.
  if (failure && shown === 0) return failure;
  if (promotions.isLoading) {
    return (
      <LoadingGroup style={{ gap: space[12] }}>
        <SuiteSkeleton tone="strong" height={160} radius={radius.card} />
        <SuiteSkeleton tone="strong" height={160} radius={radius.card} />
      </LoadingGroup>
    );
  }
  // With 20 of 35 loaded and at least one visible, the warning gives both numbers and the button
  // loads more. Once all 35 are there, both disappear.
  return (
    <>
      {failure}
      {!hasVisible && (
        <SuiteEmptyState compact iconName="tag" title={t("suite.restaurant.promos.empty")} />
      )}
      {hasVisible && total > shown && (
        <>
          <SuiteBanner
            compact
            tone="warning"
            title={t("suite.restaurant.promos.truncated", { shown, total })}
          />
          <SuiteButton
            size="sm"
            variant="secondary"
            label={t("suite.restaurant.promos.loadMore")}
            loading={promotions.isExtending}
            onPress={promotions.loadMore}
          />
        </>
      )}
      {hasVisible && (
        <View>
          <SuiteSectionHeader size="title" title={t("suite.restaurant.promos.activeSection")} />
          {!hasOpen && (
            <SuiteText tone="inkMuted" style={{ marginBottom: space[12] }}>
              {t("suite.restaurant.promos.noneLive")}
            </SuiteText>
          )}
        </View>
      )}
    </>
  );
}
