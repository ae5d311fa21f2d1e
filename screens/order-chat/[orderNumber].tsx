/*
 * Shows OrderChatView for the order whose number ends the address, as in /order-chat/TZ-1.
 */
import { OrderChatView } from "@/features/orders/detail/order-chat-view";

export default function OrderChatScreen() {
  return <OrderChatView />;
}
