/*
 * Fits the general card list to restaurant orders, with the order number as key; all other props
 * pass through.
 */
import type { RestaurantOrder } from "@tamzo/api-client";
import { CardList, type CardListProps } from "@/kit/card-list";

export type OrderListProps = Omit<CardListProps<RestaurantOrder>, "items" | "keyOf"> & {
  orders: RestaurantOrder[];
};

export const OrderList = ({ orders, ...list }: OrderListProps) => (
  <CardList items={orders} keyOf={numberOf} {...list} />
);

const numberOf = (order: RestaurantOrder) => order.orderNumber;
