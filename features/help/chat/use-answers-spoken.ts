import type { SuiteChatMessage } from "@tamzo/suite-ui";
import { useEffect, useRef } from "react";
import { AccessibilityInfo } from "react-native";
import { useTranslation } from "@/lib/i18n";
import { chatImageUrl } from "./chat-media";

/** Reads out what support answers as it comes, but not what was there when the chat opened. */
export function useAnswersSpoken(messages: SuiteChatMessage[]) {
  const { t } = useTranslation();
  const lastId = useRef<string>(undefined);
  const isKnown = messages.length > 0;
  const answer = messages.findLast(({ senderIsSelf }) => !senderIsSelf);
  const { id = "", senderRole, text = "" } = answer ?? {};
  const words = chatImageUrl(text) ? t("suite.restaurant.chat.photoAttached") : text;
  const spoken = [senderRole, words].filter(Boolean).join(". ");
  useEffect(() => {
    // Another conversation has opened.
    if (!isKnown) lastId.current = undefined;
    if (!isKnown || id === lastId.current) return;
    const isNews = lastId.current !== undefined;
    lastId.current = id;
    if (isNews) AccessibilityInfo.announceForAccessibility(spoken);
  }, [isKnown, id, spoken]);
}
