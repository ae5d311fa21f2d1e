export type StreamName = "seller-orders" | "seller-board";

export type StreamReader = {
  write: (text: string) => void;
  /** The platform ended the stream; a broken one ended without a proper close. */
  end: (broken: boolean) => void;
};

export type Streams = ReturnType<typeof createStreams>;

export const HEARTBEAT_MS = 10_000;

const frame = (event: string, data: object) => `event: ${event}\ndata: ${JSON.stringify(data)}\n\n`;

/** The event streams that apps hold open, one restaurant's events to its own readers. */
export function createStreams() {
  const open = new Set<{ tenantId: string; name: StreamName; reader: StreamReader }>();
  let silent = false;

  return {
    /** Gives the text that opens the stream and a way to leave it. */
    open(tenantId: string, name: StreamName, reader: StreamReader) {
      const entry = { tenantId, name, reader };
      open.add(entry);
      return { firstText: frame("connected", { stream: name }), close: () => open.delete(entry) };
    },

    tell(tenantId: string, name: StreamName, type: string, data: object) {
      if (silent) return;
      for (const entry of open) {
        if (entry.tenantId === tenantId && entry.name === name) {
          entry.reader.write(frame(type, { type, ...data }));
        }
      }
    },

    heartbeat(at: string) {
      if (silent) return;
      for (const { reader } of open) reader.write(frame("heartbeat", { at }));
    },

    /** A silent stream stays open and carries nothing: events of that time are lost. */
    setSilent(value: boolean) {
      silent = value;
    },

    drop(broken: boolean) {
      const dropped = [...open];
      open.clear();
      for (const { reader } of dropped) reader.end(broken);
      return dropped.length;
    },

    count: () => open.size,
  };
}
