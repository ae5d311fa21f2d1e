/*
 * Decides what the chat's address shows: nothing without a session, the making of a thread without
 * a key, and otherwise the conversation.
 */
import { useLocalSearchParams } from "expo-router";
import { useSessionStore } from "@/lib/account/session";
import { firstParam } from "@/navigation/first-param";
import { ConversationPage } from "./conversation-page";
import { StartingChat } from "./starting-chat";

type Params = Record<"threadKey" | "orderNumber", string | string[]>;

export function RestaurantSupportChatScreen() {
  const params = useLocalSearchParams<Partial<Params>>();
  const session = useSessionStore((store) => store.session);
  const threadKey = firstParam(params.threadKey);
  const orderNumber = firstParam(params.orderNumber).trim();
  // The sign-in is about to take the screen's place.
  if (!session) return null;
  // An empty key counts as none. StartingChat later puts a key into the address, and the
  // conversation follows.
  if (!threadKey) return <StartingChat session={session} orderNumber={orderNumber} />;
  return <ConversationPage threadKey={threadKey} orderNumber={orderNumber} />;
}
