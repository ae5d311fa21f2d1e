/*
 * Ties together all that a call passes through: the check of its path, the sharing of reads, the
 * sending and the recovery of a refused session. A change runs inside `reads.change`, which makes
 * older answers stale, while a read with a key may join another or take a recent answer. The token
 * refresh goes out through the same `http`, which closes the circle between sending and recovery.
 */
import { StoreApiError } from "../errors";
import { sessionFingerprint } from "../session";
import { type ApiPath, addressOf } from "./api-path";
import { sendingTenant } from "./headers";
import type { StoreHost } from "./host";
import { type JsonCall, requestCore } from "./json-call";
import { createReadSharing } from "./read-sharing";
import { createSessionRecovery, type RecoverSession } from "./session-recovery";
import type { StoreHttp, StoreRequestOptions } from "./store-http";
import { createTokenRefresh } from "./token-refresh";

const RETIRED_API_PREFIXES = /^\/api\/v1\/(global|logistics|charity|commerce\/gifts)(\/|$)/;

/** Everything that one client keeps while it lives; two clients share nothing. */
export function createPipeline(host: StoreHost) {
  const reads = createReadSharing();
  // `http` is defined further down, which works because this runs only when a token is refreshed.
  // The call is anonymous, so a 401 for it doesn't start another recovery.
  const refreshAccessToken = createTokenRefresh((refreshToken) =>
    http.post("/api/v1/iam/token/refresh", { refreshToken }, { anonymous: true }),
  );
  const recoverSession = createSessionRecovery(host, refreshAccessToken);

  /** The server takes a refused change only when it is sent again: reads begun before are old. */
  const recoverForChange: RecoverSession = async (refused) => {
    const recovered = await recoverSession(refused);
    if (recovered) reads.moveOn();
    return recovered;
  };

  async function request<Answer>(
    method: string,
    path: ApiPath,
    body?: unknown,
    options?: StoreRequestOptions,
  ): Promise<Answer> {
    const call = { ...options, method, path: openPath(path), body: JSON.stringify(body) };
    if (method !== "GET" && !call.readOnly) {
      // Handed over unstarted: `reads.change` has to count the change and outdate the reads before
      // it is sent.
      const sendChange = () => requestCore(host, recoverForChange, call);
      return (await reads.change(sendChange)) as Answer;
    }
    const send = () => requestCore(host, recoverSession, call);
    const key = requestCoalescingKey(host, call);
    return (await (key ? reads.read(key, send) : send())) as Answer;
  }

  const http: StoreHttp = {
    host,
    get: (path, options) => request("GET", path, undefined, options),
    post: (path, body, options) => request("POST", path, body, options),
    put: (path, body, options) => request("PUT", path, body, options),
    patch: (path, body, options) => request("PATCH", path, body, options),
    delete: (path, body, options) => request("DELETE", path, body, options),
  };
  return { http, refreshAccessToken, recoverSession, outdateReads: reads.moveOn };
}

function openPath(path: ApiPath): string {
  const address = addressOf(path);
  if (!RETIRED_API_PREFIXES.test(address)) return address;
  throw new StoreApiError(
    `Retired platform API is not available on this deployment: ${address}`,
    410,
  );
}

/** The same text for reads with the same answer; none for a call that nobody else may share. */
function requestCoalescingKey(host: StoreHost, call: JsonCall): string | undefined {
  const { method, path, body, tenantId, anonymous = false, headers, cache } = call;
  const shareable = method === "GET" || call.coalesce;
  // Joined callers share one outcome, so one caller's abort would end the read for the others too.
  // Outside a browser the same process may serve many people, so nothing is shared there.
  if (!shareable || call.signal || call.sessionOverride !== undefined || !host.isBrowser()) {
    return undefined;
  }
  const session = anonymous ? undefined : host.getSession();
  // The tenant is worked out as for the headers, so a call that names its session's tenant
  // outright shares with one that leaves it out.
  return JSON.stringify([
    host.getApiBase(),
    path,
    method,
    body,
    sendingTenant(host, session, tenantId),
    anonymous,
    session && sessionFingerprint(session),
    cache,
    headers,
  ]);
}
