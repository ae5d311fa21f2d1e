import { useSuiteToast } from "@tamzo/suite-ui";
import { useState } from "react";
import { useOneAtATime } from "@/kit/use-one-at-a-time";
import { useSessionStore } from "@/lib/account/session";
import { messageFromApiError } from "@/lib/api";
import { useTranslation } from "@/lib/i18n";
import { pickChatPhoto, uploadChatPhoto } from "./chat-media";
import type { Conversation } from "./conversation";

/** What staff write, and how it goes out: one message or picture at a time. */
export function useComposer(conversation: Conversation, orderNumber: string) {
  const { t } = useTranslation();
  const toast = useSuiteToast();
  const authorRole = useSessionStore(({ session }) => session?.role);
  const authorTenantId = useSessionStore(({ session }) => session?.tenantId);
  const author = { authorRole, authorTenantId };
  const [text, setText] = useState(() =>
    orderNumber ? t("suite.restaurant.help.orderChatStarter", { orderNumber }) : "",
  );
  const { isBusy, run } = useOneAtATime();

  const send = (body: string) =>
    run(async () => {
      try {
        await conversation.send(body, author);
        // Another message may have been begun before this one was tried again.
        setText((held) => (held.trim() === body ? "" : held));
      } catch (error) {
        toast.show({
          tone: "danger",
          title: messageFromApiError(error, t),
          actionLabel: t("suite.restaurant.help.retry"),
          onAction: () => send(body),
        });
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
