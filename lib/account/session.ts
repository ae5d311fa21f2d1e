import { type AuthSession, asJsonObject, parseJson, sameAuthSession } from "@tamzo/api-client";
import { create } from "zustand";
import { inTurn } from "@/lib/in-turn";
import {
  clearAllKitchenQueueCaches,
  clearKitchenQueueCache,
} from "@/lib/storage/kitchen-queue-cache";
import {
  deletePersisted,
  readPersistedPatiently,
  writePersisted,
} from "@/lib/storage/persisted-text";
import { clearSharedFiles } from "@/lib/storage/shared-files";

const STORAGE_KEY = "tamzo_suite_session";

export type SetSessionOptions = {
  /** Given by a token refresh: the new session applies only while this one is current. */
  expectedSession?: AuthSession;
  /** False when staff don't want to be remembered. A token refresh follows the sign-in. */
  persist?: boolean;
  gateReady?: boolean;
};

export type SessionStoreState = {
  session: AuthSession | null;
  /** Whether the stored session has been looked for. */
  hydrated: boolean;
  /** False while a sign-in is being completed; the app then redirects nobody. */
  gateReady: boolean;
  hydrate: () => Promise<void>;
  /** Answers whether the session applied: a newer change may have overtaken it. */
  setSession: (session: AuthSession, options?: SetSessionOptions) => Promise<boolean>;
  /** Given a session, clears only if that one is still current. */
  clearSession: (expected?: AuthSession) => Promise<void>;
  setGateReady: (ready: boolean) => void;
};

/** Rises whenever another identity may have begun, but not when a token is refreshed. */
let lifecycleRevision = 0;
export const getSessionLifecycleRevision = () => lifecycleRevision;

/** Whether the session in force is one to keep on the device. */
let remembered = true;

const inOrder = inTurn();
let newestTicket = 0;
/** The newest change, while that is a new session: others may ask for the very same one. */
let newestSession: { session: AuthSession; applied: Promise<boolean> } | null = null;

/** Changes run one after another; one that a newer change has overtaken leaves the state alone. */
function enqueue<Result>(change: (isNewest: () => boolean) => Promise<Result>): Promise<Result> {
  newestTicket += 1;
  newestSession = null;
  const ticket = newestTicket;
  return inOrder(() => change(() => ticket === newestTicket));
}

export const useSessionStore = create<SessionStoreState>()((set, get) => ({
  session: null,
  hydrated: false,
  gateReady: true,

  hydrate: () =>
    enqueue(async (isNewest) => {
      const text = await readPersistedPatiently(STORAGE_KEY).catch(() => undefined);
      const session = text ? readSession(text) : null;
      const isUnreadable = typeof text === "string" && !session;
      if (isUnreadable) await deletePersisted(STORAGE_KEY);
      if (!isNewest()) {
        set({ hydrated: true });
        return;
      }
      if (isUnreadable || !sameAuthSession(session, get().session)) lifecycleRevision += 1;
      remembered = true;
      set({ session, hydrated: true, gateReady: true });
      // Whoever didn't want to be remembered has left without a sign-out. While the storage fails,
      // somebody may still be signed in.
      if (text !== undefined && !session) {
        clearSharedFiles();
        void clearAllKitchenQueueCaches();
      }
    }),

  setSession: (session, { expectedSession, persist = true, gateReady = true } = {}) => {
    const isExpected = () => !expectedSession || sameAuthSession(get().session, expectedSession);
    if (expectedSession) {
      if (sameAuthSession(get().session, session)) return Promise.resolve(true);
      if (!isExpected()) return Promise.resolve(false);
      if (newestSession && sameAuthSession(newestSession.session, session)) {
        return newestSession.applied;
      }
    } else {
      lifecycleRevision += 1;
    }
    const applied = enqueue(async (isNewest) => {
      const applies = () => isNewest() && isExpected();
      if (!applies()) return false;
      const remember = expectedSession ? remembered : persist;
      if (remember) await writePersisted(STORAGE_KEY, JSON.stringify(session));
      else await deletePersisted(STORAGE_KEY);
      if (!applies()) return false;
      remembered = remember;
      set({ session, gateReady });
      return true;
    });
    newestSession = { session, applied };
    return applied;
  },

  clearSession: (expected) => {
    const { session } = get();
    if (expected && !sameAuthSession(session, expected)) return Promise.resolve();
    lifecycleRevision += 1;
    // At once, so that no screen waits for the storage.
    set({ session: null, gateReady: true });
    return enqueue(async () => {
      clearSharedFiles();
      await Promise.all([deletePersisted(STORAGE_KEY), clearKitchenQueueCache(session)]);
    });
  },

  setGateReady: (gateReady) => set({ gateReady }),
}));

/** Whether somebody is known to be signed in; the stored session is read only after the start. */
export const canReadPrivateRestaurantData = (
  hydrated: boolean,
  session: AuthSession | null | undefined,
) => hydrated && !!session;

/** There are no demo accounts. No screen calls this. */
export const isPreviewSession = (_session: AuthSession | null | undefined) => false;

/** Null for what is no session: a cut-off text, or the record of another version. */
function readSession(stored: string): AuthSession | null {
  const record = asJsonObject(parseJson(stored));
  const { accessToken, tenantId, userId } = record ?? {};
  if (typeof accessToken !== "string" || typeof tenantId !== "string") return null;
  return {
    accessToken,
    refreshToken: text(record?.refreshToken),
    tenantId,
    role: text(record?.role) ?? "",
    userId: typeof userId === "number" ? userId : text(userId),
    phone: text(record?.phone),
  };
}

const text = (value: unknown) => (typeof value === "string" ? value : undefined);
