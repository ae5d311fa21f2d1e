/*
 * Makes RestaurantSupportChatScreen the route for /help/chat, apart from the customers' chats.
 */
import { RestaurantSupportChatScreen } from "@/features/help/chat/support-chat-screen";

export default RestaurantSupportChatScreen;
