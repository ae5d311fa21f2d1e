/*
 * Keeps a WebSocket to one chat thread and polls while it can't be had. A closed socket leads to
 * connectLater, which starts polling and plans the next connect; a socket that opens ends the
 * polling and subscribes to the thread. Timers, failure count and current socket are shared by
 * these functions, and isStopped keeps late socket events from starting anything again.
 */
import { asJsonObject, type ChatMessage, parseChatMessage } from "@tamzo/api-client";

/** While a socket is open, messages arrive by themselves; otherwise the thread is read again and again. */
export type ChatLinkState = "connecting" | "live" | "polling";

const POLL_MS = 5000;
/**
 * A socket that is slower than this isn't given up: polling runs beside it until it opens.
 */
const OPENING_MS = 4000;
const LONGEST_WAIT_MS = 30_000;

type ChatLink = {
  /** It holds the access token, so it must not get into any log. */
  address: string;
  threadKey: string;
  onState: (state: ChatLinkState) => void;
  onOpen: () => void;
  onMessage: (message: ChatMessage) => void;
  poll: () => void;
};

/** Listens to a thread until the function that it gives is called, however often the line breaks. */
export function startChatLink(link: ChatLink): () => void {
  const { address, threadKey, onState } = link;
  let isStopped = false;
  let current: WebSocket | undefined;
  let failures = 0;
  let opening: ReturnType<typeof setTimeout> | undefined;
  let reconnecting: ReturnType<typeof setTimeout> | undefined;
  let polling: ReturnType<typeof setInterval> | undefined;

  function startPolling() {
    if (isStopped || polling) return;
    onState("polling");
    polling = setInterval(link.poll, POLL_MS);
  }

  function stopPolling() {
    clearInterval(polling);
    polling = undefined;
  }

  // The wait doubles with each failure in a row: 2, 4, 8 and 16 s, then 30 s, because 2 ** 5 would
  // give 32. An opened socket sets the count back to 0.
  function connectLater() {
    if (isStopped || reconnecting) return;
    startPolling();
    failures += 1;
    reconnecting = setTimeout(
      () => {
        reconnecting = undefined;
        connect();
      },
      Math.min(LONGEST_WAIT_MS, 1000 * 2 ** Math.min(failures, 5)),
    );
  }

  function connect() {
    let socket: WebSocket;
    try {
      socket = new WebSocket(address);
    } catch {
      connectLater();
      return;
    }
    current = socket;
    opening = setTimeout(startPolling, OPENING_MS);

    socket.onopen = () => {
      if (isStopped || current !== socket) return;
      clearTimeout(opening);
      stopPolling();
      failures = 0;
      socket.send(JSON.stringify({ type: "subscribe", threadKey }));
      onState("live");
      link.onOpen();
    };
    socket.onerror = () => {
      startPolling();
      socket.close();
    };
    socket.onclose = () => {
      if (current === socket) {
        current = undefined;
        clearTimeout(opening);
      }
      connectLater();
    };
    socket.onmessage = ({ data }) => {
      const message = isStopped ? undefined : readFrame(data);
      // A message that names no thread counts as one of this thread.
      if (message && (message.threadKey ?? threadKey) === threadKey) link.onMessage(message);
    };
  }

  connect();
  return () => {
    // Comes first, since closing the socket brings onclose, which would otherwise plan a new
    // connection.
    isStopped = true;
    clearTimeout(opening);
    clearTimeout(reconnecting);
    stopPolling();
    current?.close();
  };
}

/** Undefined for a frame that brings no message. */
function readFrame(data: unknown): ChatMessage | undefined {
  try {
    const frame = asJsonObject(JSON.parse(String(data)));
    const message = frame?.type === "message" ? asJsonObject(frame.message) : undefined;
    return message && parseChatMessage(message);
  } catch {
    return undefined;
  }
}
