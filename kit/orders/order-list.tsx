import type { RestaurantOrder } from "@tamzo/api-client";
import { SuiteRefreshControl, useSuiteTheme } from "@tamzo/suite-ui";
import type { ReactElement, Ref } from "react";
import { FlatList, type FlatListProps, Platform, View, type ViewStyle } from "react-native";

export type OrderListProps = Omit<
  FlatListProps<RestaurantOrder>,
  "data" | "renderItem" | "numColumns" | "refreshing" | "onRefresh"
> & {
  ref?: Ref<FlatList<RestaurantOrder>>;
  orders: RestaurantOrder[];
  renderCard: (order: RestaurantOrder) => ReactElement;
  columns: 1 | 2;
  /** Of the place that each card has. */
  cardStyle: ViewStyle;
  refreshing: boolean;
  onRefresh: () => void;
};

/** Cards of orders that can be pulled to refresh. Only those near the window are drawn. */
export function OrderList(props: OrderListProps) {
  const { orders, renderCard, columns, cardStyle, refreshing, onRefresh, ...list } = props;
  const { space } = useSuiteTheme();
  const hasColumns = columns === 2;
  return (
    // The shadows of the cards need room inside the scrolling area.
    <View style={{ flex: 1, marginHorizontal: -space[12] }}>
      <FlatList
        // The number of columns can't change while a list is shown.
        key={columns}
        numColumns={columns}
        data={orders}
        keyExtractor={(order) => order.orderNumber}
        renderItem={drawOnce((order) => (
          <View style={[cardStyle, hasColumns && { width: "48.8%" }]}>{renderCard(order)}</View>
        ))}
        refreshControl={<SuiteRefreshControl refreshing={refreshing} onRefresh={onRefresh} />}
        windowSize={7}
        showsVerticalScrollIndicator={false}
        keyboardShouldPersistTaps="handled"
        keyboardDismissMode={Platform.OS === "web" ? "none" : "on-drag"}
        columnWrapperStyle={hasColumns && { justifyContent: "space-between" }}
        {...list}
        contentContainerStyle={[
          { paddingHorizontal: space[12], paddingTop: space[4] },
          list.contentContainerStyle,
        ]}
      />
    </View>
  );
}

/**
 * Gives the very same element for an order until `draw` is another function: the toolkit asks for
 * all cards in view each time that one more comes into it.
 */
function drawOnce(draw: (order: RestaurantOrder) => ReactElement) {
  const drawn = new WeakMap<RestaurantOrder, ReactElement>();
  return ({ item }: { item: RestaurantOrder }) => {
    const element = drawn.get(item) ?? draw(item);
    drawn.set(item, element);
    return element;
  };
}
