import { StoreApiError } from "../errors";
import {
  type AuthSession,
  renewedSession,
  sameAuthPrincipal,
  sameAuthSession,
  sessionFingerprint,
} from "../session";
import type { StoreHost } from "./host";
import { isDefinitiveAuthFailure, type RefreshAccessToken } from "./token-refresh";

const REFRESH_TRANSITIONS_MAX = 64;

type MaybeSession = AuthSession | null | undefined;

type RefreshOutcome =
  | "refreshed"
  | "failed"
  /** The server takes the session no longer. */
  | "ended";

/** After a 401: the session with which the same account may send the call once more. */
export type RecoverSession = (refused: MaybeSession) => Promise<AuthSession | undefined>;

export function createSessionRecovery(
  host: StoreHost,
  refreshAccessToken: RefreshAccessToken,
): RecoverSession {
  let refreshInFlight: { session: AuthSession; outcome: Promise<RefreshOutcome> } | undefined;
  /** From a refreshed session to the one that replaced it, each by its fingerprint. */
  const refreshTransitions = new Map<string, string>();

  async function recover(refused: MaybeSession) {
    if (!refused || !host.isBrowser()) return undefined;
    if (!sameAuthSession(host.getSession(), refused)) return currentRefreshSuccessor(refused);

    const outcome = await refreshSessionOnce(refused);
    const current = host.getSession();
    if (outcome === "refreshed" && current && sameAuthPrincipal(current, refused)) return current;
    if (outcome === "ended" && refused.accessToken && !current?.accessToken) {
      await host.onSessionExpired?.(refused);
    }
    return undefined;
  }

  /** One refresh runs at a time, and everyone who needs the same one waits for it. */
  async function refreshSessionOnce(session: AuthSession): Promise<RefreshOutcome> {
    while (refreshInFlight) {
      if (sameAuthSession(refreshInFlight.session, session)) return refreshInFlight.outcome;
      await refreshInFlight.outcome;
      if (!sameAuthSession(host.getSession(), session)) return "failed";
    }
    const outcome = refresh(session).finally(() => {
      refreshInFlight = undefined;
    });
    refreshInFlight = { session, outcome };
    return outcome;
  }

  async function refresh(session: AuthSession): Promise<RefreshOutcome> {
    try {
      const refreshed = await (host.refreshSession ? host.refreshSession() : renew(session));
      if (refreshed) recordRefreshTransition(session, host.getSession());
      return refreshed ? "refreshed" : "failed";
    } catch (failure) {
      return isDefinitiveAuthFailure(failure) ? end(session) : "failed";
    }
  }

  async function end(session: AuthSession): Promise<RefreshOutcome> {
    // Whoever signed out meanwhile has ended it themselves.
    const isCurrent = sameAuthSession(host.getSession(), session);
    await host.clearSession(session).catch(() => undefined);
    return isCurrent ? "ended" : "failed";
  }

  async function renew(session: AuthSession): Promise<boolean> {
    if (!session.refreshToken) throw new StoreApiError("The session can't be renewed.", 401);
    const next = renewedSession(session, await refreshAccessToken(session.refreshToken));
    await host.setSession(next, session);
    // The app may be storing the same answer after a refresh of its own, and its write may
    // have overtaken this one without being done.
    if (sameAuthSession(host.getSession(), session)) await host.setSession(next, session);
    return sameAuthSession(host.getSession(), next);
  }

  function recordRefreshTransition(session: AuthSession, next: MaybeSession) {
    if (!next || sameAuthSession(session, next) || !sameAuthPrincipal(session, next)) return;
    refreshTransitions.set(sessionFingerprint(session), sessionFingerprint(next));
    for (const oldest of refreshTransitions.keys()) {
      if (refreshTransitions.size <= REFRESH_TRANSITIONS_MAX) break;
      refreshTransitions.delete(oldest);
    }
  }

  /** The current session, if refreshes alone led to it: never another account's. */
  function currentRefreshSuccessor(session: AuthSession): AuthSession | undefined {
    const current = host.getSession();
    if (!current || !sameAuthPrincipal(current, session)) return undefined;
    const goal = sessionFingerprint(current);
    const visited = new Set<string>();
    let reached: string | undefined = sessionFingerprint(session);
    while (reached && !visited.has(reached)) {
      visited.add(reached);
      reached = refreshTransitions.get(reached);
      if (reached === goal) return current;
    }
    return undefined;
  }

  return recover;
}

/** Sends a call outside the JSON road, and once more if the refused session could be renewed. */
export async function sendRecovering<Answer extends { status: number }>(
  recoverSession: RecoverSession,
  session: MaybeSession,
  send: (session: MaybeSession) => Promise<Answer>,
): Promise<Answer> {
  const answer = await send(session);
  const recovered = answer.status === 401 ? await recoverSession(session) : undefined;
  return recovered ? send(recovered) : answer;
}
