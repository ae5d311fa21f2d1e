import {
  type AuthSession,
  accessTokenNeedsRefresh,
  renewedSession,
  type StoreApiClient,
} from "@tamzo/api-client";
import type { useSessionStore } from "./session";

type TokenSeller = Pick<StoreApiClient, "refreshAccessToken">;

/** Renews a token that is about to end, so that the first calls after a start needn't fail first. */
export async function ensureFreshAccessToken(
  client: TokenSeller,
  sessionStore: typeof useSessionStore,
  windowSeconds?: number,
): Promise<void> {
  const { session, setSession } = sessionStore.getState();
  if (!session) return;
  const fresh = await withFreshToken(client, session, windowSeconds);
  if (fresh !== session) await setSession(fresh, { expectedSession: session });
}

/**
 * The session with a new token, which nobody has stored yet; the very same one while its token
 * lasts, or when it can't be renewed.
 */
export async function withFreshToken(
  client: TokenSeller,
  session: AuthSession,
  windowSeconds = 90,
): Promise<AuthSession> {
  const { accessToken, refreshToken } = session;
  if (!refreshToken || !accessTokenNeedsRefresh(accessToken, windowSeconds)) return session;
  try {
    return renewedSession(session, await client.refreshAccessToken(refreshToken));
  } catch {
    // The next call is then refused, and the client itself renews the session that is in the store.
    return session;
  }
}
