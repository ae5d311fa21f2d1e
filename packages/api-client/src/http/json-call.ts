import {
  isRetryableApiError,
  JSON_REQUEST_TIMEOUT_MS,
  type RefusalKind,
  StoreApiError,
} from "../errors";
import { type AuthSession, sameAuthSession } from "../session";
import { errorMessageFromBody } from "./error-text";
import { exchange, readText } from "./exchange";
import { buildHeaders } from "./headers";
import { currentSession, reportTransportFailure, type StoreHost } from "./host";
import type { RecoverSession } from "./session-recovery";
import type { StoreRequestOptions } from "./store-http";

const THROTTLE_RETRY_DELAY_MS = 750;
const TIMEOUT = {
  ms: JSON_REQUEST_TIMEOUT_MS,
  message: "Request timed out. Please try again.",
};

export type JsonCall = StoreRequestOptions & { method: string; path: string; body?: string };

/**
 * Sends a JSON call and gives its parsed answer. A refused call is sent once more with a
 * refreshed session, and a read that failed for want of service once more as it is.
 */
export async function requestCore(
  host: StoreHost,
  recoverSession: RecoverSession,
  call: JsonCall,
): Promise<unknown> {
  const { anonymous = false, sessionOverride } = call;
  let session = sessionOverride === undefined ? currentSession(host) : sessionOverride;
  let mayRecover = !anonymous;
  let mayRetry = call.method === "GET";
  const sessionHolds = () =>
    anonymous || !host.isBrowser() || sameAuthSession(host.getSession(), session);

  for (;;) {
    const outcome = await attempt(host, call, session);
    if ("text" in outcome) return outcome.text === undefined ? undefined : parse(outcome.text);
    const { failure } = outcome;
    const status = failure instanceof StoreApiError ? failure.statusCode : undefined;

    if (mayRecover && status === 401) {
      const recovered = await recoverSession(session);
      if (recovered) {
        session = recovered;
        mayRecover = false;
        continue;
      }
    }
    if (mayRetry && isRetryableApiError(failure) && sessionHolds()) {
      if (status === 429 || status === 503) await delay(THROTTLE_RETRY_DELAY_MS);
      if (sessionHolds()) {
        mayRetry = false;
        continue;
      }
    }
    reportTransportFailure(host, failure);
    throw failure;
  }
}

/** Text is absent where the answer has no body. A failure is given back: it may not be the end. */
type Outcome = { text: string | undefined } | { failure: unknown };

async function attempt(
  host: StoreHost,
  { method, path, body, headers, signal, cache, next, ...choices }: JsonCall,
  session: AuthSession | null | undefined,
): Promise<Outcome> {
  const request: RequestInit & Pick<JsonCall, "next"> = {
    method,
    body,
    headers: { ...buildHeaders(host, session, choices), ...headers },
    signal,
    cache,
    next,
  };
  try {
    const read = (response: Response) => {
      host.onServerDate?.(response.headers.get("date"));
      return readText(response);
    };
    const answer = await exchange(host.getApiBase() + path, request, read, TIMEOUT);
    if (answer.ok) return { text: answer.status === 204 ? undefined : answer.body };
    const message = errorMessageFromBody(answer.body, answer.statusText);
    const kind = refusalKindOf(answer.body);
    return { failure: new StoreApiError(message, answer.status, message, kind) };
  } catch (failure) {
    return { failure };
  }
}

/** A success that says nothing, or mere words, where the platform always answers JSON. */
export class NoJsonError extends SyntaxError {}

function parse(text: string): unknown {
  try {
    return JSON.parse(text);
  } catch (failure) {
    throw beginsLikeJson(text) ? failure : new NoJsonError("The answer is no JSON.");
  }
}

/** True also for an answer that was cut off. */
const beginsLikeJson = (text: string) => /^\s*[{[]/.test(text);

const refusalKindOf = (body: string): RefusalKind =>
  beginsLikeJson(body) ? "json" : body.trim() ? "words" : "nothing";

function delay(ms: number) {
  return new Promise((resolve) => setTimeout(resolve, ms));
}
