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

  /** The reads whose answers still count, the oldest first, with what was pushed since they began. */
  let reads: { pushedSince: ChatMessage[] }[] = [];

  /** Leaves the answer to a read that is under way, unless one has to begin now. */
  function load({ anew = false, as }: { anew?: boolean; as?: AuthSession } = {}) {
    if (!anew && reads.length > 0) return;
    const own = { pushedSince: [] as ChatMessage[] };
    reads.push(own);
    const settle = (outcome: () => Partial<ConversationState>) => {
      const at = reads.indexOf(own);
      if (at < 0) return;
      // Older answers are out of date now. Newer ones may take long, so this one shows meanwhile.
      reads = reads.slice(at + 1);
      store.setState({ ...outcome(), isLoading: false });
    };
    readMessages(threadKey, as).then(
      (loaded) =>
        settle(() => ({
          messages: withLoaded(messages(), loaded, own.pushedSince),
          error: undefined,
        })),
      (error: unknown) => settle(() => ({ error })),
    );
  }

  return {
    threadKey,
    store,

    /** Reads and listens until the function that it gives is called. */
    connect(session: AuthSession) {
      store.setState({ link: "connecting" });
      load();
      const stop = startChatLink({
        address: api.chatWebSocketUrl(threadKey, session),
        threadKey,
        onState: (link) => store.setState({ link }),
        // What was written while nothing listened. Without a session of its own, the read could
        // share the answer to one that began earlier.
        onOpen: () => load({ anew: true, as: session }),
        onMessage(message) {
          for (const { pushedSince } of reads) pushedSince.push(message);
          store.setState({ messages: withPushed(messages(), message), error: undefined });
        },
        poll: () => load(),
      });
      return () => {
        stop();
        reads = [];
      };
    },

    retry() {
      if (messages().length === 0) store.setState({ error: undefined, isLoading: true });
      load({ anew: true });
    },

    /**
     * Ends with the platform's answer; the thread is read again by itself. A message whose answer was
     * lost may turn out to have arrived: `onArrivedAfterAll` is called when a copy of it comes.
     */
    async send(
      body: string,
      author: Pick<ChatMessage, "authorRole" | "authorTenantId">,
      onArrivedAfterAll?: () => void,
    ) {
      const sent: ShownMessage = {
        ...author,
        threadKey,
        body,
        createdAt: new Date(serverNow()).toISOString(),
        isPending: true,
      };
      const copies = () => messages().filter((each) => saysTheSame(each, sent)).length;
      const before = copies();
      // The platform may send it back before it answers.
      const hasArrived = () => copies() > before;
      try {
        await api.sendChatMessage(threadKey, body);
        if (!hasArrived()) store.setState({ messages: [...messages(), sent] });
      } catch (error) {
        if (hasArrived()) return;
        const unsubscribe = store.subscribe(() => {
          if (!hasArrived()) return;
          unsubscribe();
          onArrivedAfterAll?.();
        });
        throw error;
      } finally {
        load({ anew: true });
      }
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
