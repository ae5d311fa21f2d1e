/*
 * Builds the address of the chat's web socket from the API's base, an access token and a thread
 * key.
 */
import { addressOf, withQuery } from "../http/api-path";
import { currentSession, type StoreHost } from "../http/host";
import type { AuthSession } from "../session";

export function chatSocketMembers(host: StoreHost) {
  /** The token travels in the address, because a socket is opened without headers. */
  function chatWebSocketUrl(threadKey?: string | null, session?: AuthSession | null): string {
    const token = (session ?? currentSession(host))?.accessToken;
    return socketBase(host) + addressOf(withQuery("/ws/chat", { token, threadKey }));
  }
  return { chatWebSocketUrl };
}

function socketBase(host: StoreHost): string {
  const base = host.getApiBase();
  const page = host.isBrowser() ? globalThis.location : undefined;
  // Swapping the leading "http" for "ws" also turns "https" into "wss". Without a base, a browser
  // falls back to its page's origin.
  return (base || page?.origin || "").replace(/^http/, "ws");
}
