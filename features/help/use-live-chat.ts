import { useSuiteToast } from "@tamzo/suite-ui";
import { useNavigation, useRouter } from "expo-router";
import { useRef, useState } from "react";
import { useSessionStore } from "@/lib/account/session";
import { useTranslation } from "@/lib/i18n";
import { helpChatHref } from "@/navigation/routes";
import { createThread, noThreadText } from "./chat/support-thread";

/** Opens a new conversation with support above the help centre. */
export function useLiveChat(orderNumber: string) {
  const { t } = useTranslation();
  const toast = useSuiteToast();
  const router = useRouter();
  const navigation = useNavigation();
  const tenantId = useSessionStore(({ session }) => session?.tenantId);
  // A second press can come before the screen shows what the first one did.
  const isTaken = useRef(false);
  const [isOpening, setOpening] = useState(false);

  /** Ends when the chat is open or people know why not; a report and a call wait for it. */
  async function open() {
    if (isTaken.current) return;
    isTaken.current = true;
    setOpening(true);
    try {
      const threadKey = await createThread({ tenantId, orderNumber: orderNumber || undefined });
      if (navigation.isFocused()) router.navigate(helpChatHref(threadKey, orderNumber));
    } catch (error) {
      toast.show({ tone: "danger", title: noThreadText(error, t) });
    }
    isTaken.current = false;
    setOpening(false);
  }

  return { isOpening, open };
}
