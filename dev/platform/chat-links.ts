import type { JsonObject } from "@tamzo/api-client";

export type ChatReader = {
  write: (text: string) => void;
  /** The platform ended the link. */
  end: () => void;
};

export type ChatLinks = ReturnType<typeof createChatLinks>;

/** The sockets that apps hold open for their conversations. */
export function createChatLinks() {
  const open = new Set<{ tenantId: string; threadKey?: string; reader: ChatReader }>();

  return {
    /** Nothing comes through until the app has named its conversation. */
    open(tenantId: string, reader: ChatReader) {
      const link = { tenantId, threadKey: undefined as string | undefined, reader };
      open.add(link);
      return {
        subscribe: (threadKey: string) => {
          link.threadKey = threadKey;
        },
        close: () => open.delete(link),
      };
    },

    /** Everyone on the conversation hears of a message, its author included. */
    tell(tenantId: string, threadKey: string, message: JsonObject) {
      for (const link of open) {
        if (link.tenantId === tenantId && link.threadKey === threadKey) {
          link.reader.write(JSON.stringify({ type: "message", message }));
        }
      }
    },

    drop() {
      const dropped = [...open];
      open.clear();
      for (const { reader } of dropped) reader.end();
      return dropped.length;
    },
  };
}
