import { type AuthSession, authSessionPrincipal } from "@tamzo/api-client";
import { api, messageFromApiError } from "@/lib/api";
import type { Translate } from "@/lib/i18n";
import { readText } from "@/lib/json";
import { createReadCache } from "@/lib/read-cache";

const NO_KEY = "missing-thread-key";

/** Why there is no chat, for people. */
export const noThreadText = (error: unknown, t: Translate) =>
  error instanceof Error && error.message === NO_KEY
    ? t("suite.restaurant.help.chatFailed")
    : messageFromApiError(error, t);

const threads = createReadCache(0);

/** Opens a thread with support and gives its key. Whoever asks meanwhile gets the same one. */
export function ensureSupportThread(
  tenantId: string | undefined,
  principal: string,
  orderNumber?: string,
): Promise<string> {
  const subject = [tenantId, principal, orderNumber].map((part) => part ?? "").join(":");
  return threads.read(subject, () => createThread({ tenantId, orderNumber }));
}

export async function createThread(about: { tenantId?: string; orderNumber?: string }) {
  const { threadKey } = await api.createChatThread({ threadType: "SUPPORT", ...about });
  const key = readText(threadKey);
  if (!key) throw new Error(NO_KEY);
  return key;
}

/** Names who writes; without an account to go by, their restaurant. */
export const chatPrincipal = (session: AuthSession) =>
  authSessionPrincipal(session) ?? `tenant:${session.tenantId || "anonymous"}`;
