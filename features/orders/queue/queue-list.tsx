import type { RestaurantOrder } from "@tamzo/api-client";
import { useSuiteLayout, useSuiteTheme } from "@tamzo/suite-ui";
import { type ReactElement, useLayoutEffect, useRef } from "react";
import { type FlatList, View } from "react-native";
import { OrderList, type OrderListProps } from "@/kit/orders/order-list";
import { fitsTwoColumns } from "@/kit/window-size";

type QueueListProps = Pick<
  OrderListProps,
  "orders" | "renderCard" | "refreshing" | "onRefresh" | "onScroll" | "onLayout"
> & {
  /** Scrolls away with the orders. */
  header?: ReactElement;
  placeholder: ReactElement;
  /** What staff search for. */
  query: string;
};

export function QueueList({ header, placeholder, query, ...orders }: QueueListProps) {
  const { colors, space } = useSuiteTheme();
  const layout = useSuiteLayout();
  const list = useRef<FlatList<RestaurantOrder>>(null);

  // Whoever searches from mid-list would see the end of the first match, and its buttons.
  useLayoutEffect(() => {
    if (query) list.current?.scrollToOffset({ offset: 0, animated: false });
  }, [query]);

  return (
    <OrderList
      {...orders}
      ref={list}
      columns={!layout.isTablet && fitsTwoColumns(layout) ? 2 : 1}
      cardStyle={{ marginBottom: space[16] }}
      ListHeaderComponent={header}
      ListEmptyComponent={
        <View style={{ flexGrow: 1, justifyContent: "center" }}>{placeholder}</View>
      }
      // What fits a window. The others follow once these stand.
      initialNumToRender={3}
      maxToRenderPerBatch={2}
      updateCellsBatchingPeriod={20}
      // A browser moves an opaque area as it is, and draws a see-through one anew at each step.
      style={{ backgroundColor: colors.canvas }}
      contentContainerStyle={{ flexGrow: 1, paddingTop: space[4], paddingBottom: space[8] }}
    />
  );
}
