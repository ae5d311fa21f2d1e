/** How long one JSON call may take, its answer's body included. */
export const JSON_REQUEST_TIMEOUT_MS = 15_000;
export const UPLOAD_TIMEOUT_MS = 120_000;

/** How a refusal was put. The platform's own are JSON, so a gateway may have sent any other. */
export type RefusalKind = "json" | "words" | "nothing";

/** A failure that the client noticed itself. Without a status, no answer came in time. */
export class StoreApiError extends Error {
  override readonly name = "StoreApiError";
  readonly statusCode?: number;
  /** What the server itself said, when it said something. */
  readonly serverMessage?: string;
  /** Where it is absent, a refusal counts as the platform's own. */
  readonly refusalKind?: RefusalKind;

  constructor(
    message: string,
    statusCode?: number,
    serverMessage?: string,
    refusalKind?: RefusalKind,
  ) {
    super(message);
    this.statusCode = statusCode;
    this.serverMessage = serverMessage;
    this.refusalKind = refusalKind;
  }

  get status() {
    return this.statusCode;
  }
}

/** Whether the platform itself, and no gateway, says that there is no such thing. */
export function isMissingError(failure: unknown): boolean {
  return (
    failure instanceof StoreApiError &&
    failure.statusCode === 404 &&
    (failure.refusalKind ?? "json") === "json"
  );
}

const TRANSIENT_WORDS = /network|timeout|failed to fetch|econnrefused|etimedout|offline|socket/i;

/** Whether the same call may succeed a little later. */
export function isRetryableApiError(failure: unknown): boolean {
  if (failure instanceof StoreApiError) {
    const status = failure.statusCode;
    return (
      status === undefined || status === 408 || status === 429 || (status >= 500 && status <= 599)
    );
  }
  // An HTTP client that gets no answer raises a TypeError, with a text of its own.
  if (failure instanceof TypeError || !(failure instanceof Error)) return true;
  return TRANSIENT_WORDS.test(failure.message);
}

export function createIdempotencyKey(): string {
  return (
    globalThis.crypto?.randomUUID?.() ??
    `idem-${Date.now()}-${Math.random().toString(36).slice(2, 12)}`
  );
}
