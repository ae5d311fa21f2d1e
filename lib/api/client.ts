import { type AuthSession, createStoreApiClient } from "@tamzo/api-client";
import { formatDualCurrency } from "@tamzo/suite-ui/formats";
import { File } from "expo-file-system";
import { Platform } from "react-native";
import { useSessionStore } from "@/lib/account/session";
import { API_BASE, DEFAULT_TENANT_ID } from "../env";
import { noteServerDate } from "../server-clock";
import { endingWithSession } from "./ending-with-session";

let sessionExpired: ((session: AuthSession) => unknown) | undefined;
let transportFailed: (() => unknown) | undefined;

/** Called with a session that the platform no longer accepts, once it has been dropped. */
export function setApiSessionExpiredHandler(handler?: typeof sessionExpired) {
  sessionExpired = handler;
}

/** Called whenever the platform could not be reached. */
export function setApiTransportFailureHandler(handler?: typeof transportFailed) {
  transportFailed = handler;
}

const sessionStore = () => useSessionStore.getState();

const isBrowser = Platform.OS === "web";
const OTHER_TAB_MS = 1000;

/**
 * The tabs of a browser share one stored session, and a refresh token works once: what this tab
 * can't renew another one may have renewed in this very moment.
 */
async function clearRefusedSession(refused?: AuthSession) {
  if (isBrowser) {
    await new Promise((resolve) => setTimeout(resolve, OTHER_TAB_MS));
    await sessionStore().hydrate();
  }
  await sessionStore().clearSession(refused);
}

const client = createStoreApiClient({
  getApiBase: () => API_BASE,
  getDefaultTenantId: () => sessionStore().session?.tenantId ?? DEFAULT_TENANT_ID,
  getSession: () => sessionStore().session,
  setSession: (next, expectedSession) => sessionStore().setSession(next, { expectedSession }),
  clearSession: clearRefusedSession,
  formatDualCurrency,
  isBrowser: () => true,
  onSessionExpired: (session) => sessionExpired?.(session),
  onTransportFailure: () => transportFailed?.(),
  onServerDate: noteServerDate,
  // A browser has no such files: the client reads the picked file from its address.
  nativeFileFromUri: isBrowser ? undefined : (uri) => new File(uri),
});

/** The app's one client of the platform. */
export const api = endingWithSession(client);

export const { getPlatformPublicConfig, reportClientError, reportClientHeartbeat } = api;
