import { StoreApiError } from "../errors";
import type { StoreApiClientOptions } from "../options";

/** What the app lends the client, with `isBrowser` always there. */
export type StoreHost = StoreApiClientOptions & { isBrowser: () => boolean };

/** The signed-in session, where the client may use it unasked. */
export function currentSession(host: StoreHost) {
  return host.isBrowser() ? host.getSession() : undefined;
}

const NO_SERVICE = [undefined, 408, 502, 503, 504];

/** Tells the app when a call finally failed for want of service, not for what it asked. */
export function reportTransportFailure(host: StoreHost, failure: unknown): void {
  const status = failure instanceof StoreApiError ? failure.statusCode : undefined;
  if (NO_SERVICE.includes(status)) host.onTransportFailure?.();
}
