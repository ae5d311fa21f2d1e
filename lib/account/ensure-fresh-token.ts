import { accessTokenNeedsRefresh, renewedSession, type StoreApiClient } from "@tamzo/api-client";
import type { useSessionStore } from "./session";

/** Renews a token that is about to end, so that the first calls after a start needn't fail first. */
export async function ensureFreshAccessToken(
  client: Pick<StoreApiClient, "refreshAccessToken">,
  sessionStore: typeof useSessionStore,
  windowSeconds = 90,
): Promise<void> {
  const { session, setSession } = sessionStore.getState();
  if (!session?.refreshToken) return;
  if (!accessTokenNeedsRefresh(session.accessToken, windowSeconds)) return;
  try {
    const answer = await client.refreshAccessToken(session.refreshToken);
    await setSession(renewedSession(session, answer), { expectedSession: session });
  } catch {
    // The client renews the token itself once a call is refused.
  }
}
