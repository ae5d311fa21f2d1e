import { StoreApiError } from "../errors";
import type { AuthTokenResponse } from "../session";
import { createRefusalCount } from "./refusal-count";

const REUSE_MS = 10_000;

export type RefreshAccessToken = (refreshToken: string) => Promise<AuthTokenResponse>;

type Exchange = {
  answer: Promise<AuthTokenResponse>;
  /**
   * In milliseconds since the epoch, by a clock that also runs while the device sleeps; absent
   * while the answer is under way.
   */
  reusableUntil?: number;
};

/**
 * Buys new tokens, once for each refresh token: a server that takes a token only once would
 * refuse a second call, and sign staff out. Until the app has stored the new session others
 * still read the old token, so the answer stays good for a moment.
 */
export function createTokenRefresh(ask: RefreshAccessToken): RefreshAccessToken {
  const exchanges = new Map<string, Exchange>();
  const refusalsInWords = createRefusalCount();

  async function buy(refreshToken: string): Promise<AuthTokenResponse> {
    try {
      const tokens = checkTokens(await ask(refreshToken));
      refusalsInWords.startAnew();
      return tokens;
    } catch (failure) {
      if (isDefinitiveAuthFailure(failure) && failure.refusalKind === "words") {
        if (refusalsInWords.add(refreshToken)) throw failure;
        throw new StoreApiError(failure.message, 502);
      }
      if (isAnswer(failure)) refusalsInWords.startAnew();
      throw failure;
    }
  }

  return (refreshToken) => {
    for (const [token, exchange] of exchanges) {
      if (!isReusable(exchange)) exchanges.delete(token);
    }
    const known = exchanges.get(refreshToken);
    if (known) return known.answer;

    const exchange: Exchange = { answer: buy(refreshToken) };
    exchanges.set(refreshToken, exchange);
    exchange.answer.then(
      () => {
        exchange.reusableUntil = Date.now() + REUSE_MS;
      },
      () => exchanges.delete(refreshToken),
    );
    return exchange.answer;
  };
}

/** Only the server's own refusal ends a session: without service it may still be good. */
export function isDefinitiveAuthFailure(failure: unknown): failure is StoreApiError {
  return failure instanceof StoreApiError && (failure.status === 401 || failure.status === 403);
}

/** A lost connection and a time-out are none. */
const isAnswer = (failure: unknown) =>
  failure instanceof StoreApiError ? failure.status !== undefined : failure instanceof SyntaxError;

function isReusable({ reusableUntil }: Exchange): boolean {
  if (reusableUntil === undefined) return true;
  const left = reusableUntil - Date.now();
  // More is left when the device's clock was set back.
  return left > 0 && left <= REUSE_MS;
}

/** An answer without a token must not take the place of a good session. */
function checkTokens(answer: AuthTokenResponse | null | undefined): AuthTokenResponse {
  const token: unknown = answer?.accessToken;
  if (!answer || typeof token !== "string" || !token.trim()) {
    throw new StoreApiError("The token refresh brought no access token.", 502);
  }
  return answer;
}
