/*
 * Lays out the history as cards in an OrderList. The rows, the column count and the refresh state
 * pass straight through to it, while the header, placeholder and footer come in as ready elements
 * and take their places around the cards.
 */
import { useSuiteTheme } from "@tamzo/suite-ui";
import type { ReactElement } from "react";
import { OrderList, type OrderListProps } from "@/kit/orders/order-list";
import { HistoryCard } from "./history-card";

type HistoryListProps = Pick<OrderListProps, "orders" | "columns" | "refreshing" | "onRefresh"> & {
  /** The order that is shown beside the list. */
  selected: string | null;
  onOpen: (orderNumber: string) => void;
  header: ReactElement;
  placeholder: ReactElement;
  footer: ReactElement;
};

export function HistoryList(props: HistoryListProps) {
  // The rest holds what OrderList takes under the same names. In two columns the cards also get a
  // minimum height; in one column the spread of false adds nothing.
  const { selected, onOpen, header, placeholder, footer, ...orders } = props;
  const { space } = useSuiteTheme();
  return (
    <OrderList
      {...orders}
      renderCard={(order) => (
        <HistoryCard order={order} selected={order.orderNumber === selected} onOpen={onOpen} />
      )}
      cardStyle={{ marginBottom: space[12], ...(orders.columns === 2 && { minHeight: 228 }) }}
      ListHeaderComponent={header}
      ListHeaderComponentStyle={{ gap: space[12], marginBottom: space[12] }}
      ListEmptyComponent={placeholder}
      ListFooterComponent={footer}
      initialNumToRender={10}
      maxToRenderPerBatch={8}
      contentContainerStyle={{ paddingBottom: space[24] }}
    />
  );
}
