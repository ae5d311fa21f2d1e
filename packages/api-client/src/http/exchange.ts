import { StoreApiError } from "../errors";

/** An answer with its body read: a good one as the caller wants it, any other as text. */
export type Answer<Body> =
  | { ok: true; status: number; body: Body }
  | { ok: false; status: number; statusText: string; body: string };

export type Timeout = { ms: number; message: string; status?: number };

/**
 * Sends one request and reads its answer. The time-out and the caller's abort hold until the
 * body is in: the phone's HTTP client answers at the head, and a body may stall after it.
 */
export async function exchange<Body>(
  address: string,
  { signal, ...init }: RequestInit,
  read: (response: Response) => Promise<Body>,
  timeout?: Timeout,
): Promise<Answer<Body>> {
  const controller = new AbortController();
  const abort = () => controller.abort(signal?.reason);
  if (signal?.aborted) abort();
  signal?.addEventListener("abort", abort);

  let timedOut = false;
  const expire = () => {
    timedOut = true;
    controller.abort();
  };
  const timer = timeout && setTimeout(expire, timeout.ms);

  try {
    const response = await fetch(address, { ...init, signal: controller.signal });
    const { ok, status, statusText } = response;
    const answer: Answer<Body> = ok
      ? { ok, status, body: await read(response) }
      : { ok, status, statusText, body: await response.text() };
    return isChange(init) && isPage(answer.body) ? BAD_GATEWAY : answer;
  } catch (failure) {
    if (timeout && timedOut) throw new StoreApiError(timeout.message, timeout.status);
    throw controller.signal.aborted ? failure : networkFailure(failure);
  } finally {
    clearTimeout(timer);
    signal?.removeEventListener("abort", abort);
  }
}

/**
 * Whoever stands between here and the platform may answer in its place, with any status: a proxy,
 * or the sign-in of a guest network. The platform has then heard of no change.
 */
const BAD_GATEWAY = { ok: false, status: 502, statusText: "Bad Gateway", body: "" } as const;

const isChange = ({ method = "GET" }: RequestInit) => method !== "GET";

/** Other XML is no page: object storages refuse in it. */
const isPage = (body: unknown) =>
  typeof body === "string" && /^\s*<([^?]|\?xml.*<html)/is.test(body);

export function readText(response: Response): Promise<string> {
  return response.text();
}

/** The phone's HTTP client raises errors of many kinds; everywhere else it is a TypeError. */
function networkFailure(failure: unknown): TypeError {
  return failure instanceof TypeError
    ? failure
    : new TypeError("Network request failed", { cause: failure });
}
