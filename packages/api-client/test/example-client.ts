/*
 * Builds an API client for tests with the network and the host app replaced. Calls to the global
 * fetch are turned into plain request records, kept in order in a list, and answered by the
 * function the test passes in. The host reads and writes one session variable, shared with the
 * test through signIn, so a test can switch accounts while a request is under way. The small
 * helpers at the end make answers that are immediate, endless or held back.
 */
import { createStoreApiClient, type StoreApiClientOptions } from "../src";
import type { StoreHost } from "../src/http/host";
import { createPipeline } from "../src/http/pipeline";
import { type AuthSession, sameAuthSession } from "../src/session";

export type SentRequest = {
  method: string;
  path: string;
  headers: Record<string, string>;
  body: unknown;
  signal: AbortSignal;
  next?: unknown;
};

export type FakeServer = (request: SentRequest) => Response | Promise<Response>;

const API_BASE = "https://api.example";

/**
 * Changes are spread last, so a field passed as undefined takes the default away, for instance a
 * session without a refresh token.
 */
export function exampleSession(changes: Partial<AuthSession> = {}): AuthSession {
  return {
    accessToken: "old-access",
    refreshToken: "old-refresh",
    tenantId: "kitchen-1",
    role: "RESTAURANT_ADMIN",
    userId: 7,
    ...changes,
  };
}

/** A client whose server is a function and whose host keeps the session in a variable. */
export function exampleClient(
  server: FakeServer,
  { session, ...options }: Partial<StoreApiClientOptions> & { session?: AuthSession | null } = {},
) {
  // Leaving the session out signs in the example account; null starts signed out.
  let current = session === undefined ? exampleSession() : session;
  const sent: SentRequest[] = [];
  // The spy is global: a second client made in the same test takes over the answers for the first
  // one too.
  jest.spyOn(globalThis, "fetch").mockImplementation(async (address, init = {}) => {
    const request: SentRequest = {
      method: init.method ?? "GET",
      path: String(address).replace(API_BASE, ""),
      headers: init.headers as Record<string, string>,
      body: typeof init.body === "string" ? JSON.parse(init.body) : init.body,
      signal: init.signal as AbortSignal,
      next: (init as { next?: unknown }).next,
    };
    // A request given up beforehand rejects like a real fetch and is left out of the sent list.
    // The line also needs a signal on every request.
    request.signal.throwIfAborted();
    sent.push(request);
    return server(request);
  });

  // The options come last in this object, so a test can replace any host function below.
  const host: StoreHost = {
    getApiBase: () => API_BASE,
    getDefaultTenantId: () => "default-tenant",
    getSession: () => current,
    setSession: jest.fn(async (next: AuthSession, expected: AuthSession) => {
      // Writes only if the session is still the one the caller started from; a sign-in made
      // meanwhile wins, and the caller gets false.
      if (!sameAuthSession(current, expected)) return false;
      current = next;
      return true;
    }),
    clearSession: jest.fn(async (expected?: AuthSession) => {
      if (!expected || sameAuthSession(current, expected)) current = null;
    }),
    formatDualCurrency: (amount, currency) => `${currency} ${amount}`,
    isBrowser: () => true,
    onSessionExpired: jest.fn(),
    onTransportFailure: jest.fn(),
    ...options,
  };
  return {
    client: createStoreApiClient(host),
    ...createPipeline(host),
    host,
    sent,
    // Changes the session without passing through setSession, so that mock counts the client's own
    // writes alone.
    signIn: (next: AuthSession | null) => {
      current = next;
    },
  };
}

export function json(value: unknown, status = 200): Response {
  return new Response(JSON.stringify(value), { status });
}

/** An answer whose body never ends, until the request is given up. */
export function stalled({ signal }: SentRequest): Response {
  // Headers arrive at once, but reading the body hangs. Aborting fails the read with the signal's
  // own reason.
  const body = new ReadableStream({
    start: (controller) => signal.addEventListener("abort", () => controller.error(signal.reason)),
  });
  return new Response(body);
}

/** Lets a test decide when an answer comes. */
export function later<Value>() {
  // The promise runs its callback at once, so the real resolve has replaced this placeholder
  // before the function returns.
  let resolve: (value: Value) => void = () => {};
  const promise = new Promise<Value>((settle) => {
    resolve = settle;
  });
  return { promise, resolve };
}
