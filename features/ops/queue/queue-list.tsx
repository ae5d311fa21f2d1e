import type { RestaurantOrder } from "@tamzo/api-client";
import { SuiteRefreshControl, useSuiteLayout, useSuiteTheme } from "@tamzo/suite-ui";
import type { ReactElement } from "react";
import { FlatList, Platform, View } from "react-native";

type QueueListProps = {
  orders: RestaurantOrder[];
  renderCard: (order: RestaurantOrder) => ReactElement;
  /** Scrolls away with the orders. */
  header?: ReactElement;
  placeholder: ReactElement;
  refreshing: boolean;
  onRefresh: () => void;
};

/** A wide phone has room for two cards side by side. */
const TWO_COLUMNS_WIDTH = 700;

/** Draws only the cards near the window, however long the evening's queue gets. */
export function QueueList(props: QueueListProps) {
  const { orders, renderCard, header, placeholder, refreshing, onRefresh } = props;
  const { colors, space } = useSuiteTheme();
  const { width, isTablet, isLandscape } = useSuiteLayout();
  const columns = !isTablet && isLandscape && width >= TWO_COLUMNS_WIDTH ? 2 : 1;
  return (
    // The shadows of the cards need room inside the scrolling area.
    <View style={{ flex: 1, marginHorizontal: -space[12] }}>
      <FlatList
        // The number of columns can't change while a list is shown.
        key={columns}
        numColumns={columns}
        data={orders}
        keyExtractor={(order) => order.orderNumber}
        renderItem={({ item }) => (
          <View style={{ width: columns === 2 ? "48.8%" : "100%", marginBottom: space[16] }}>
            {renderCard(item)}
          </View>
        )}
        ListHeaderComponent={header}
        ListEmptyComponent={
          <View style={{ flexGrow: 1, justifyContent: "center" }}>{placeholder}</View>
        }
        refreshControl={<SuiteRefreshControl refreshing={refreshing} onRefresh={onRefresh} />}
        initialNumToRender={6}
        windowSize={7}
        maxToRenderPerBatch={2}
        updateCellsBatchingPeriod={20}
        showsVerticalScrollIndicator={false}
        keyboardShouldPersistTaps="handled"
        keyboardDismissMode={Platform.OS === "web" ? "none" : "on-drag"}
        columnWrapperStyle={columns === 2 && { justifyContent: "space-between" }}
        // A browser moves an opaque area as it is, and draws a see-through one anew at each step.
        style={{ backgroundColor: colors.canvas }}
        contentContainerStyle={{
          flexGrow: 1,
          paddingHorizontal: space[12],
          paddingTop: space[4],
          paddingBottom: space[8],
        }}
      />
    </View>
  );
}
