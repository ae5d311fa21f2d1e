import type { AuthSession } from "./session";

/** A file on the device, before its bytes are read. */
export type DeviceFile = { uri: string; name?: string; type?: string };

/**
 * What the app lends the client. Each function is called whenever its answer is needed and
 * nothing is remembered, so the app alone owns the session.
 */
export type StoreApiClientOptions = {
  /** Without a "/" at its end. */
  getApiBase: () => string;
  getDefaultTenantId: () => string | null | undefined;
  getSession: () => AuthSession | null | undefined;
  /** Stores `next` only if `expected` is still current; false says that it wasn't. */
  setSession: (next: AuthSession, expected: AuthSession) => unknown;
  /** Forgets the session if `expected` is still current, or whichever it is without one. */
  clearSession: (expected?: AuthSession) => Promise<unknown>;
  formatDualCurrency: (minorUnits: number, currency: string, locale: string) => string;
  /** False on a server that draws pages for many people: no stored session is used there. */
  isBrowser?: () => boolean;
  /** Told with the session that a refused call had used, once nobody is signed in any more. */
  onSessionExpired?: (session: AuthSession) => unknown;
  /** Told when a call finally failed for want of service. */
  onTransportFailure?: () => void;
  /** Told the date that stands on each good answer. */
  onServerDate?: (date: string | null) => void;
  /** Takes the place of the client's own token refresh. */
  refreshSession?: () => unknown;
  /** Gives a file whose bytes the HTTP client can read, or nothing where there are none. */
  nativeFileFromUri?: (uri: string) => Blob | null | undefined;
};
