import { RestaurantSupportChatScreen } from "@/features/help/chat/support-chat-screen";

export default function SupportChatRoute() {
  return <RestaurantSupportChatScreen />;
}
