import type { AuthSession } from "@tamzo/api-client";
import { fnv1a } from "@tamzo/suite-ui/persisted-key";
import { restaurantAccountOwner } from "@/lib/account/account-owner";
import { useSessionStore } from "@/lib/account/session";

export type PushAccount = ReturnType<typeof pushAccountOf>;

/** Makes server calls as one account, whose tokens may be refreshed while they run. */
export function pushAccountOf(session: AuthSession) {
  const key = pushOwnerKey(session);
  let lastUsed = session;

  /** The account's session, as long as it is the one signed in. */
  const liveSession = (): AuthSession | undefined => {
    const current = useSessionStore.getState().session;
    return current && pushOwnerKey(current) === key ? current : undefined;
  };

  return {
    key,
    liveSession,

    async whileSignedIn<Answer>(call: (session: AuthSession) => Promise<Answer>): Promise<Answer> {
      const used = liveSession();
      if (!used) throw new Error("stale-push-owner");
      lastUsed = used;
      try {
        return await call(used);
      } catch (error) {
        const refreshed = liveSession();
        if (
          !refreshed ||
          (refreshed.accessToken === used.accessToken &&
            refreshed.refreshToken === used.refreshToken)
        ) {
          throw error;
        }
        lastUsed = refreshed;
        return call(refreshed);
      }
    },

    /** For taking back what was registered, even when the account has signed out meanwhile. */
    evenSignedOut<Answer>(call: (session: AuthSession) => Promise<Answer>): Promise<Answer> {
      return call(liveSession() ?? lastUsed);
    },
  };
}

function pushOwnerKey(session: AuthSession): string {
  return fnv1a(restaurantAccountOwner(session)).toString(36);
}
