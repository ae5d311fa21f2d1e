import { type AuthSession, type ChatMessage, parseChatThread } from "@tamzo/api-client";
import { createStore } from "zustand";
import { api } from "@/lib/api";
import { serverNow } from "@/lib/server-clock";
import { type ChatLinkState, startChatLink } from "./chat-link";
import { type ShownMessage, saysTheSame, withLoaded, withPushed } from "./shown-messages";

export type ConversationState = {
  messages: ShownMessage[];
  link: ChatLinkState;
  /** Why the newest read failed. */
  error?: unknown;
  /** No read has ended yet. */
  isLoading: boolean;
};

export type Conversation = ReturnType<typeof createConversation>;

/** One thread with support, kept current while it is connected. */
export function createConversation(threadKey: string) {
  const store = createStore<ConversationState>()(() => ({
    messages: [],
    link: "connecting",
    isLoading: true,
  }));
  const messages = () => store.getState().messages;

  /** Only the newest read counts, and none after the link has stopped. */
  let newest = 0;
  let underWay: { read: number; ended: Promise<void> } | undefined;
  let pushedSince: ChatMessage[] = [];

  /** Joins a read that still counts, unless it has to begin now. */
  function load({ anew = false, as }: { anew?: boolean; as?: AuthSession } = {}): Promise<void> {
    if (!anew && underWay?.read === newest) return underWay.ended;
    newest += 1;
    const own = newest;
    pushedSince = [];
    const settle = (outcome: () => Partial<ConversationState>) => {
      if (own === newest) store.setState({ ...outcome(), isLoading: false });
    };
    const ended = readMessages(threadKey, as)
      .then(
        (loaded) =>
          settle(() => ({
            messages: withLoaded(messages(), loaded, pushedSince),
            error: undefined,
          })),
        (error: unknown) => settle(() => ({ error })),
      )
      .finally(() => {
        if (underWay?.read === own) underWay = undefined;
      });
    underWay = { read: own, ended };
    return ended;
  }

  return {
    store,

    /** Reads and listens until the function that it gives is called. */
    connect(session: AuthSession) {
      store.setState({ link: "connecting" });
      void load();
      const stop = startChatLink({
        address: api.chatWebSocketUrl(threadKey, session),
        threadKey,
        onState: (link) => store.setState({ link }),
        // What was written while nothing listened. Without a session of its own, the read could
        // share the answer to one that began earlier.
        onOpen: () => void load({ anew: true, as: session }),
        onMessage(message) {
          pushedSince.push(message);
          store.setState({ messages: withPushed(messages(), message), error: undefined });
        },
        poll: () => void load(),
      });
      return () => {
        stop();
        newest += 1;
      };
    },

    retry() {
      if (messages().length === 0) store.setState({ error: undefined, isLoading: true });
      void load({ anew: true });
    },

    /** Ends with the platform's answer; the thread is read again by itself. */
    async send(body: string, author: Pick<ChatMessage, "authorRole" | "authorTenantId">) {
      const sent: ShownMessage = {
        ...author,
        threadKey,
        body,
        createdAt: new Date(serverNow()).toISOString(),
        isPending: true,
      };
      const copies = () => messages().filter((each) => saysTheSame(each, sent)).length;
      const before = copies();
      await api.sendChatMessage(threadKey, body);
      // The platform may have sent it back before it answered.
      if (copies() <= before) store.setState({ messages: [...messages(), sent] });
      void load({ anew: true });
    },
  };
}

async function readMessages(threadKey: string, as?: AuthSession): Promise<ChatMessage[]> {
  const options = { sessionOverride: as };
  const thread = parseChatThread(await api.getChatThread(threadKey, options));
  if (thread.messages?.length) return thread.messages;
  const list = await api.listChatMessages(threadKey, 100, options);
  return parseChatThread({ messages: list }).messages ?? [];
}
