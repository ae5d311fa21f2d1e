import { StoreApiError } from "../errors";
import type { AuthTokenResponse } from "../session";

const REUSE_MS = 10_000;

export type RefreshAccessToken = (refreshToken: string) => Promise<AuthTokenResponse>;

/**
 * Buys new tokens, once for each refresh token: a server that takes a token only once would
 * refuse a second call, and sign staff out. Until the app has stored the new session others
 * still read the old token, so the answer stays good for a moment.
 */
export function createTokenRefresh(ask: RefreshAccessToken): RefreshAccessToken {
  const exchanges = new Map<
    string,
    { answer: Promise<AuthTokenResponse>; reusableUntil: number }
  >();

  return (refreshToken) => {
    for (const [token, { reusableUntil }] of exchanges) {
      if (reusableUntil <= performance.now()) exchanges.delete(token);
    }
    const known = exchanges.get(refreshToken);
    if (known) return known.answer;

    const answer = ask(refreshToken).then(checkTokens);
    const exchange = { answer, reusableUntil: Number.POSITIVE_INFINITY };
    exchanges.set(refreshToken, exchange);
    answer.then(
      () => {
        exchange.reusableUntil = performance.now() + REUSE_MS;
      },
      () => exchanges.delete(refreshToken),
    );
    return answer;
  };
}

/** An answer without a token must not take the place of a good session. */
function checkTokens(answer: AuthTokenResponse | null | undefined): AuthTokenResponse {
  const token: unknown = answer?.accessToken;
  if (!answer || typeof token !== "string" || !token.trim()) {
    throw new StoreApiError("The token refresh brought no access token.", 502);
  }
  return answer;
}
