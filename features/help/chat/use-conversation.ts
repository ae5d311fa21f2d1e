/*
 * Holds one conversation per thread key and connects it only while the screen is focused, the app
 * is active and the session has an access token.
 */
import { useSuiteAppActive } from "@tamzo/suite-ui";
import { useIsFocused } from "expo-router";
import { useEffect, useState } from "react";
import { useStore } from "zustand";
import { useSessionStore } from "@/lib/account/session";
import { createConversation } from "./conversation";

/** A thread that is kept current while its screen is in front. */
export function useConversation(threadKey: string) {
  const [conversation, setConversation] = useState(() => createConversation(threadKey));
  // Setting state during render makes React run the hook again before effects, so a changed key
  // never connects the old thread.
  if (conversation.threadKey !== threadKey) setConversation(createConversation(threadKey));
  const session = useSessionStore((store) => store.session);
  const isFocused = useIsFocused();
  const isActive = useSuiteAppActive();
  useEffect(() => {
    if (isFocused && isActive && session?.accessToken) return conversation.connect(session);
  }, [conversation, isFocused, isActive, session]);
  return { conversation, ...useStore(conversation.store) };
}
