/*
 * Draws past orders as cards in one or two columns, inside a single scrolling list that also
 * carries the header, the footer and the pull to refresh. It holds no state: the orders, the
 * selection and the refreshing flag come from its parent, and opening a card is reported back by
 * order number.
 */
import type { RestaurantOrder } from "@tamzo/api-client";
import { SuiteRefreshControl, useSuiteTheme } from "@tamzo/suite-ui";
import type { ReactElement } from "react";
import { FlatList, Platform, View } from "react-native";
import { HistoryCard } from "./history-card";

/**
 * The placeholder takes the place of the cards while orders is empty; header and footer stay
 * around it. Order numbers have to be unique, as they are the keys of the cards.
 */
type HistoryListProps = {
  orders: RestaurantOrder[];
  columns: 1 | 2;
  /** The order that is shown beside the list. */
  selected: string | null;
  onOpen: (orderNumber: string) => void;
  header: ReactElement;
  placeholder: ReactElement;
  footer: ReactElement;
  refreshing: boolean;
  onRefresh: () => void;
};

/** Draws only the cards near the window, however many thousand orders there are. */
export function HistoryList(props: HistoryListProps) {
  const { orders, columns, selected, onOpen, header, placeholder, footer } = props;
  // The outer margin of -space[12] and the inner padding of space[12] cancel out, so the cards
  // keep their line with the rest of the page.
  const { space } = useSuiteTheme();
  // Two cards of 48.8% fill 97.6% of a row, and space-between leaves the other 2.4% as the gap. A
  // last card on its own stays at the left with the same width. With one column the wrapper style
  // must be off, since FlatList refuses it there.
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
        renderItem={({ item }) => (
          <View
            style={{
              marginBottom: space[12],
              ...(hasColumns && { width: "48.8%", minHeight: 228 }),
            }}
          >
            <HistoryCard order={item} selected={item.orderNumber === selected} onOpen={onOpen} />
          </View>
        )}
        ListHeaderComponent={header}
        ListHeaderComponentStyle={{ gap: space[12], marginBottom: space[12] }}
        ListEmptyComponent={<View style={{ marginBottom: space[12] }}>{placeholder}</View>}
        ListFooterComponent={footer}
        refreshControl={
          <SuiteRefreshControl refreshing={props.refreshing} onRefresh={props.onRefresh} />
        }
        initialNumToRender={10}
        maxToRenderPerBatch={8}
        windowSize={7}
        showsVerticalScrollIndicator={false}
        keyboardShouldPersistTaps="handled"
        keyboardDismissMode={Platform.OS === "web" ? "none" : "on-drag"}
        columnWrapperStyle={hasColumns && { justifyContent: "space-between" }}
        style={{ flex: 1 }}
        contentContainerStyle={{
          paddingHorizontal: space[12],
          paddingTop: space[4],
          paddingBottom: space[24],
        }}
      />
    </View>
  );
}
