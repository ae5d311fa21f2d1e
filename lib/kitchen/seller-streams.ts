import type { AuthSession } from "@tamzo/api-client";
import { ensureFreshAccessToken } from "@/lib/account/ensure-fresh-token";
import { useSessionStore } from "@/lib/account/session";
import { api } from "@/lib/api";
import { API_BASE } from "@/lib/env";
import { isLiveStaffSession } from "@/lib/live";
import { parseSseChunk, type SseEvent } from "./sse";

/** After `onError` or `onClose` nothing more is called; after a stop nothing at all. */
export type SellerStreamHandlers = {
  onOpen?: () => void;
  /** Something with data arrived, if only a heartbeat. */
  onActivity?: () => void;
  onEvent: (event: SseEvent) => void;
  onError?: (error: Error) => void;
  onClose?: () => void;
};

/** Follows changes of the restaurant's orders; answers the function that stops it. */
export function connectSellerOrderStream(handlers: SellerStreamHandlers): () => void {
  return connect("/api/v1/commerce/streams/seller-orders", handlers);
}

/** Follows changes of the restaurant's deliveries; answers the function that stops it. */
export function connectSellerDispatchStream(handlers: SellerStreamHandlers): () => void {
  return connect("/api/v1/dispatch/streams/seller-board", handlers);
}

/** A stream neither reconnects nor notices silence: whoever opens it watches over it. */
function connect(path: string, handlers: SellerStreamHandlers): () => void {
  if (!signedInSession()) {
    handlers.onError?.(notSignedIn());
    return () => {};
  }
  const stop = new AbortController();
  follow(path, handlers, stop.signal).then(
    () => {
      if (!stop.signal.aborted) handlers.onClose?.();
    },
    (error: unknown) => {
      if (stop.signal.aborted) return;
      stop.abort();
      handlers.onError?.(error instanceof Error ? error : new Error(String(error)));
    },
  );
  return () => stop.abort();
}

async function follow(path: string, handlers: SellerStreamHandlers, signal: AbortSignal) {
  const body = await open(path, signal);
  if (signal.aborted) return;
  handlers.onOpen?.();
  const reader = body.getReader();
  const decoder = new TextDecoder();
  let pending = "";
  for (;;) {
    const { done, value } = await reader.read();
    if (done || signal.aborted) return;
    const { events, remainder, activityCount } = parseSseChunk(
      pending + decoder.decode(value, { stream: true }),
    );
    pending = remainder;
    if (activityCount > 0) handlers.onActivity?.();
    for (const event of events) {
      if (signal.aborted) return;
      handlers.onEvent(event);
    }
  }
}

/**
 * A token that was refused although it was new. Another one would fare no better, and a renewal
 * whose answer gets lost signs staff out.
 */
let refusedWhenNew: string | undefined;

async function open(path: string, signal: AbortSignal): Promise<ReadableStream<Uint8Array>> {
  const session = signedInSession();
  if (!session) throw notSignedIn();
  let answer = await request(path, session, signal);
  if (answer.status === 401) {
    const renewed = await resolveLiveSession(session);
    if (renewed && renewed !== session) {
      answer = await request(path, renewed, signal);
      if (answer.status === 401) refusedWhenNew = renewed.accessToken;
    }
  }
  if (!answer.ok || !answer.body) throw new Error(`SSE failed: ${answer.status}`);
  return answer.body;
}

function request(path: string, session: AuthSession, signal: AbortSignal): Promise<Response> {
  return fetch(API_BASE + path, {
    headers: {
      Accept: "text/event-stream",
      Authorization: `Bearer ${session.accessToken}`,
      "X-Tenant-Id": session.tenantId,
    },
    signal,
  });
}

/** The session to try once more with after the server refused one, whatever its expiry says. */
async function resolveLiveSession(refused: AuthSession): Promise<AuthSession | undefined> {
  const { accessToken } = refused;
  if (signedInSession()?.accessToken === accessToken) {
    const windowSeconds = accessToken === refusedWhenNew ? undefined : Number.POSITIVE_INFINITY;
    await ensureFreshAccessToken(api, useSessionStore, windowSeconds);
  }
  return signedInSession();
}

function signedInSession(): AuthSession | undefined {
  const { session } = useSessionStore.getState();
  return isLiveStaffSession() && session?.accessToken ? session : undefined;
}

const notSignedIn = () => new Error("Not authenticated");
