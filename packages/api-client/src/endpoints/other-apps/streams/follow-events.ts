import type { StoreHost } from "../../../http/host";
import type { JsonObject } from "../../../json";
import type { AuthSession } from "../../../session";
import { readEvents } from "./read-events";

const LONGEST_DELAY_MS = 30_000;

type EventSource = {
  path: string;
  /** Asked at every connect. */
  session: () => AuthSession | null | undefined;
  /** Without a session the stream waits for one, or ends for good. */
  waitsForSession: boolean;
  onEvent: (event: JsonObject) => void;
};

/** Follows an event stream, connecting again whenever it breaks. Gives the way to stop it. */
export function followEvents(
  host: StoreHost,
  { path, session, waitsForSession, onEvent }: EventSource,
): () => void {
  const stopping = new AbortController();
  let failures = 0;
  let reconnect: ReturnType<typeof setTimeout> | undefined;

  async function connect() {
    const reader = session();
    if (!reader?.accessToken && !waitsForSession) return;
    try {
      if (reader?.accessToken) await read(reader);
    } catch {
      // A broken stream is like one that ended: the next connect will tell.
    }
    if (stopping.signal.aborted) return;
    failures += 1;
    reconnect = setTimeout(connect, Math.min(LONGEST_DELAY_MS, 1000 * 2 ** Math.min(failures, 5)));
  }

  async function read({ accessToken, tenantId }: AuthSession) {
    const headers: Record<string, string> = {
      Accept: "text/event-stream",
      Authorization: `Bearer ${accessToken}`,
    };
    if (tenantId) headers["X-Tenant-Id"] = tenantId;
    const response = await fetch(host.getApiBase() + path, { headers, signal: stopping.signal });
    if (!response.ok || !response.body) return;
    failures = 0;
    await readEvents(response.body, deliver);
  }

  function deliver(event: JsonObject) {
    if (stopping.signal.aborted) return;
    try {
      onEvent(event);
    } catch {
      // One event that the app can't use must not end the stream.
    }
  }

  void connect();
  return () => {
    stopping.abort();
    clearTimeout(reconnect);
  };
}
