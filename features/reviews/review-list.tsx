import type { RestaurantReview } from "@tamzo/api-client";
import { SuiteRefreshControl, useSuiteLayout, useSuiteTheme } from "@tamzo/suite-ui";
import type { ReactNode } from "react";
import { FlatList, Platform, View } from "react-native";
import { useTranslation } from "@/lib/i18n";
import { FilterChips } from "./filter-chips";
import { OlderReviews } from "./older-reviews";
import { RatingSummary } from "./rating-summary";
import { ReviewCard } from "./review-card";
import { NoReviews, ReviewFailures, ReviewsSkeleton } from "./review-states";
import type { useReviews } from "./use-reviews";

type ReviewListProps = {
  reviews: ReturnType<typeof useReviews>;
  title: ReactNode;
  onWriteReply: (review: RestaurantReview) => void;
};

/** The whole screen scrolls as one list. Only the cards near the window are drawn. */
export function ReviewList({ reviews, title, onWriteReply }: ReviewListProps) {
  const { t } = useTranslation();
  const { space } = useSuiteTheme();
  const columns = useSuiteLayout().width >= 700 ? 2 : 1;
  const { filter, list, summary, isLoading } = reviews;
  const restaurantName = reviews.restaurantName ?? t("suite.restaurant.reviews.restaurantFallback");
  return (
    // The shadows of the cards need room inside the scrolling area.
    <View style={{ flex: 1, marginHorizontal: -space[12] }}>
      <FlatList
        // The number of columns can't change while a list is shown.
        key={columns}
        numColumns={columns}
        columnWrapperStyle={columns > 1 && { gap: space[12] }}
        data={list}
        keyExtractor={({ id, sku, createdAt }) => String(id ?? `${sku} ${createdAt}`)}
        renderItem={({ item }) => (
          <View style={columns > 1 ? { width: "49%", flexShrink: 1 } : undefined}>
            <ReviewCard
              review={item}
              restaurantName={restaurantName}
              onWriteReply={() => onWriteReply(item)}
            />
          </View>
        )}
        ListHeaderComponent={
          <>
            {title}
            <ReviewFailures reviews={reviews} />
            {summary && <RatingSummary summary={summary} />}
            {isLoading && !summary ? (
              <ReviewsSkeleton />
            ) : (
              <FilterChips
                value={filter}
                needsReplyCount={summary?.needsReplyCount}
                onChange={reviews.choose}
              />
            )}
          </>
        }
        ListHeaderComponentStyle={{ gap: space[12] }}
        ListEmptyComponent={
          isLoading || reviews.listError ? undefined : <NoReviews isFiltered={filter !== "all"} />
        }
        ListFooterComponent={<OlderReviews reviews={reviews} />}
        refreshControl={
          <SuiteRefreshControl refreshing={reviews.isRefreshing} onRefresh={reviews.refresh} />
        }
        initialNumToRender={8}
        maxToRenderPerBatch={8}
        updateCellsBatchingPeriod={40}
        windowSize={7}
        showsVerticalScrollIndicator={false}
        keyboardShouldPersistTaps="handled"
        keyboardDismissMode={Platform.OS === "web" ? "none" : "on-drag"}
        contentContainerStyle={{
          gap: space[12],
          paddingHorizontal: space[12],
          paddingBottom: space[32],
        }}
      />
    </View>
  );
}
