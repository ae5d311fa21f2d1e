/*
 * Asks for a support thread and then replaces its own address with that thread's. One effect makes
 * the request and keeps the key or the error; another moves on once there is a key and the screen
 * is in front. Until then the skeleton shows, or the error with a retry, which raises the attempt
 * and so runs the first effect again.
 */
import type { AuthSession } from "@tamzo/api-client";
import { useIsFocused, useRouter } from "expo-router";
import { useEffect, useState } from "react";
import { LoadError } from "@/kit/load-error";
import { useTranslation } from "@/lib/i18n";
import { helpChatHref } from "@/navigation/routes";
import { ChatFrame, ChatSkeleton } from "./chat-frame";
import { chatPrincipal, ensureSupportThread, noThreadText } from "./support-thread";

type StartingChatProps = { session: AuthSession; orderNumber: string };

/** Opened without a thread, the chat makes one and goes on to its address. */
export function StartingChat({ session, orderNumber }: StartingChatProps) {
  const { t } = useTranslation();
  const router = useRouter();
  const isFocused = useIsFocused();
  const [attempt, setAttempt] = useState(1);
  const [threadKey, setThreadKey] = useState<string>();
  // Keeps the attempt it belongs to: after a retry, attempt 2 no longer matches a failure of
  // attempt 1, so the old error vanishes without being cleared.
  const [failed, setFailed] = useState<{ attempt: number; error: unknown }>();

  useEffect(() => {
    // The request isn't cancelled; its late answer is ignored once the inputs change or the screen
    // is gone.
    let isWanted = true;
    ensureSupportThread(session.tenantId, chatPrincipal(session), orderNumber || undefined).then(
      (created) => {
        if (isWanted) setThreadKey(created);
      },
      (error: unknown) => {
        if (isWanted) setFailed({ attempt, error });
      },
    );
    return () => {
      isWanted = false;
    };
  }, [session, orderNumber, attempt]);

  // Whoever looks at another screen meanwhile finds the chat on coming back.
  useEffect(() => {
    if (threadKey && isFocused) router.replace(helpChatHref(threadKey, orderNumber));
  }, [threadKey, isFocused, orderNumber, router]);

  const error = failed?.attempt === attempt && failed.error;
  return (
    <ChatFrame isBusy={!error}>
      {error ? (
        <LoadError
          title={noThreadText(error, t)}
          retryLabel={t("suite.restaurant.help.retry")}
          onRetry={() => setAttempt(attempt + 1)}
        />
      ) : (
        <ChatSkeleton />
      )}
    </ChatFrame>
  );
}
