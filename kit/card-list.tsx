import { SuiteRefreshControl, useSuiteTheme } from "@tamzo/suite-ui";
import type { ReactElement, Ref } from "react";
import { FlatList, type FlatListProps, Platform, View, type ViewStyle } from "react-native";

export type CardListProps<Item extends object> = Omit<
  FlatListProps<Item>,
  "data" | "keyExtractor" | "renderItem" | "numColumns" | "refreshing" | "onRefresh"
> & {
  ref?: Ref<FlatList<Item>>;
  items: Item[];
  keyOf: (item: Item) => string;
  renderCard: (item: Item) => ReactElement;
  columns: 1 | 2;
  /** Of the place that each card has. */
  cardStyle?: ViewStyle;
  refreshing: boolean;
  onRefresh: () => void;
};

/** Cards that can be pulled to refresh. Only those near the window are drawn. */
export function CardList<Item extends object>(props: CardListProps<Item>) {
  const { items, keyOf, renderCard, columns, cardStyle, refreshing, onRefresh, ...list } = props;
  const { space } = useSuiteTheme();
  const hasColumns = columns === 2;
  return (
    // The shadows of the cards need room inside the scrolling area.
    <View style={{ flex: 1, marginHorizontal: -space[12] }}>
      <FlatList
        // The number of columns can't change while a list is shown.
        key={columns}
        numColumns={columns}
        data={items}
        keyExtractor={keyOf}
        renderItem={drawOnce((item: Item) => (
          <View style={[hasColumns && { width: "48.8%" }, cardStyle]}>{renderCard(item)}</View>
        ))}
        refreshControl={<SuiteRefreshControl refreshing={refreshing} onRefresh={onRefresh} />}
        windowSize={7}
        showsVerticalScrollIndicator={false}
        keyboardShouldPersistTaps="handled"
        keyboardDismissMode={Platform.OS === "web" ? "none" : "on-drag"}
        {...list}
        columnWrapperStyle={
          hasColumns && [{ justifyContent: "space-between" }, list.columnWrapperStyle]
        }
        contentContainerStyle={[
          { paddingHorizontal: space[12], paddingTop: space[12] },
          list.contentContainerStyle,
        ]}
      />
    </View>
  );
}

/**
 * Gives the very same element for an item until `draw` is another function: the toolkit asks for
 * all cards in view each time that one more comes into it.
 */
function drawOnce<Item extends object>(draw: (item: Item) => ReactElement) {
  const drawn = new WeakMap<Item, ReactElement>();
  return ({ item }: { item: Item }) => {
    const element = drawn.get(item) ?? draw(item);
    drawn.set(item, element);
    return element;
  };
}
