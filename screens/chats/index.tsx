/*
 * Makes CustomerChatsScreen the route for /chats, the folder's own address.
 */
import { CustomerChatsScreen } from "@/features/chats/customer-chats-screen";

export default CustomerChatsScreen;
