import { type SuiteToastMessage, useSuiteToast } from "@tamzo/suite-ui";
import { useEffect, useState } from "react";
import { useOneAtATime } from "@/kit/use-one-at-a-time";
import { useSessionStore } from "@/lib/account/session";
import { messageFromApiError } from "@/lib/api";
import { useTranslation } from "@/lib/i18n";
import { pickChatPhoto, uploadChatPhoto } from "./chat-media";
import type { Conversation } from "./conversation";

/**
 * What staff write, and how it goes out: one message or picture at a time. The text stays when a
 * notice opens another conversation.
 */
export function useComposer(conversation: Conversation, orderNumber: string) {
  const { t } = useTranslation();
  const toast = useSuiteToast();
  const authorRole = useSessionStore(({ session }) => session?.role);
  const authorTenantId = useSessionStore(({ session }) => session?.tenantId);
  const author = { authorRole, authorTenantId };
  const { isBusy, run } = useOneAtATime();

  const starter = orderNumber && t("suite.restaurant.help.orderChatStarter", { orderNumber });
  const [begun, setBegun] = useState({ orderNumber, starter });
  const [text, setText] = useState(starter);
  if (begun.orderNumber !== orderNumber) {
    setBegun({ orderNumber, starter });
    if (text.trim() === "" || text === begun.starter) setText(starter);
  }

  /** The last message that failed is offered again until its text arrives or the chat is left. */
  const [failed, setFailed] = useState<{ body: string; offer: SuiteToastMessage }>();
  useEffect(() => {
    if (!failed) return;
    toast.show(failed.offer);
    return () => toast.hide(failed.offer);
  }, [failed, toast]);

  const noteArrived = (body: string) => {
    // Another message may have been begun meanwhile.
    setText((held) => (held.trim() === body ? "" : held));
    setFailed((held) => (held?.body === body ? undefined : held));
  };

  const send = (body: string) =>
    run(async () => {
      try {
        await conversation.send(body, author, () => noteArrived(body));
        noteArrived(body);
      } catch (error) {
        const offer: SuiteToastMessage = {
          tone: "danger",
          title: messageFromApiError(error, t),
          actionLabel: t("suite.restaurant.help.retry"),
          onAction: () => {
            // The next message is on its way: this one stays on offer, however long that takes.
            if (!send(body)) setFailed({ body, offer: { ...offer, durationMs: 0 } });
          },
        };
        setFailed({ body, offer });
      }
    });

  const attach = () =>
    run(async () => {
      const photo = await pickChatPhoto();
      if (!photo) return;
      const address = await uploadChatPhoto(photo);
      if (!address) throw new Error(t("suite.restaurant.chat.attachFailed"));
      await conversation.send(address, author);
    });

  return { text, setText, isBusy, send, attach };
}
