/*
 * Shows one support thread with its composer and asks before a half-written message is lost.
 * useConversation supplies the messages, the link's state and the last read error; the messages
 * are brought into the chat component's form, then drawn and also handed to useAnswersSpoken.
 * useComposer owns the draft and the sending, and its busy flag reaches the header, the leave
 * guard, the composer and the attach button together.
 */
import {
  SuiteBanner,
  SuiteChat,
  SuiteIconButton,
  useSuiteNavigationInset,
  useSuiteTheme,
} from "@tamzo/suite-ui";
import { View } from "react-native";
import { OpsIcon } from "@/kit/icons/ops-icon";
import { ReadFailure } from "@/kit/load-error";
import { useLeaveGuard } from "@/kit/use-leave-guard";
import { useSessionStore } from "@/lib/account/session";
import { messageFromApiError } from "@/lib/api";
import { useTranslation } from "@/lib/i18n";
import { toSuiteChatMessages } from "../message-display";
import { ChatFrame, ChatSkeleton } from "./chat-frame";
import { ChatRow } from "./chat-row";
import { useAnswersSpoken } from "./use-answers-spoken";
import { useComposer } from "./use-composer";
import { useConversation } from "./use-conversation";

type ConversationPageProps = { threadKey: string; orderNumber: string };

export function ConversationPage({ threadKey, orderNumber }: ConversationPageProps) {
  const { t } = useTranslation();
  const { colors, space } = useSuiteTheme();
  const navigationInset = useSuiteNavigationInset();
  const tenantId = useSessionStore(({ session }) => session?.tenantId);
  const role = useSessionStore(({ session }) => session?.role);
  const { conversation, messages, link, error, isLoading } = useConversation(threadKey);
  const composer = useComposer(conversation, orderNumber);
  const shown = toSuiteChatMessages(messages, tenantId, role);
  useAnswersSpoken(shown);
  // Spaces alone don't count as a message, so leaving then needs no question. The guard is an
  // element and works only if it is rendered, which the frame below does beside whichever content
  // it shows.
  const { guard } = useLeaveGuard({
    hasChanges: composer.text.trim() !== "",
    isBusy: composer.isBusy,
    title: "common.unsentMessageTitle",
    body: "common.unsentMessageBody",
    stayLabel: "common.keepWriting",
    discardLabel: "common.discardMessage",
    onDiscard: () => composer.setText(""),
  });
  const isEmpty = messages.length === 0;
  // True when there is nothing to show but the error, which then takes the whole page. Once
  // messages are there, a failed read is told above them and they stay.
  const isUnread = isEmpty && !!error && !isLoading;
  const failure = !!error && (
    <ReadFailure
      title={messageFromApiError(error, t)}
      hasContent={!isUnread}
      retryLabel={t("suite.restaurant.help.retry")}
      onRetry={conversation.retry}
    />
  );

  // The banner waits for "polling", so the short "connecting" at each opening shows no warning.
  // The bottom margin is the navigation inset, but at least space[12], which is why the chat adds
  // no inset itself.
  const chat = (
    <>
      {failure}
      {link === "polling" && (
        <SuiteBanner compact tone="warning" title={t("suite.restaurant.help.chatReconnecting")} />
      )}
      <View style={{ flex: 1, marginBottom: Math.max(navigationInset, space[12]) }}>
        <SuiteChat
          messages={shown}
          onSend={composer.send}
          sending={composer.isBusy}
          composerValue={composer.text}
          onComposerChange={composer.setText}
          composerPlaceholder={t("suite.restaurant.chat.placeholder")}
          sendLabel={t("suite.restaurant.chat.send")}
          newMessagesLabel={t("common.newMessages")}
          emptyTitle={t("suite.restaurant.help.chatEmptyTitle")}
          emptyBody={t("suite.restaurant.help.chatEmpty")}
          renderMessage={(message) => <ChatRow message={message} />}
          renderComposerLeading={() => (
            <SuiteIconButton
              shape="circle"
              elevated={false}
              accessibilityLabel={t("suite.restaurant.chat.attach")}
              disabled={composer.isBusy}
              onPress={composer.attach}
            >
              <OpsIcon name="chatPlus" size={20} color={colors.primary} />
            </SuiteIconButton>
          )}
          accessibilityLabel={t("suite.restaurant.help.chatThread")}
          includeBottomInset={false}
        />
      </View>
    </>
  );

  // The skeleton stands for a first read that hasn't ended. A thread that was read and is empty
  // goes to the chat, which has its own empty text.
  return (
    <ChatFrame isBusy={composer.isBusy}>
      {isEmpty && isLoading && !error ? <ChatSkeleton /> : isUnread ? failure : chat}
      {guard}
    </ChatFrame>
  );
}
