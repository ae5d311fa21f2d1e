import { CustomerChatsScreen } from "@/features/chats/customer-chats-screen";

export default function CustomerChatsRoute() {
  return <CustomerChatsScreen />;
}
