import { OrderChatView } from "@/features/ops/detail/order-chat-view";

export default function OrderChatScreen() {
  return <OrderChatView />;
}
