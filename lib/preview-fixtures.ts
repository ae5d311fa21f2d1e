import { type ChatMessage, parseChatMessage } from "@tamzo/api-client";

/**
 * A chat that only shows how it looks: nothing is read from the platform or sent to it.
 * No screen calls this, or what follows.
 */
export const isPreviewChatThread = (threadKey: string) => threadKey.startsWith("preview:");

export const previewSupportMessages = (): ChatMessage[] => [
  parseChatMessage({
    threadKey: "preview:support",
    authorRole: "SUPPORT_AGENT",
    body: "Restaurant support is here. Tell us what the kitchen needs.",
    createdAt: new Date(Date.now() - 4 * 60_000).toISOString(),
  }),
];
