import type { AuthSession } from "@tamzo/api-client";
import { useSessionStore } from "@/lib/account/session";
import { pushAccountOf } from "./push-account";
import { unregisterToken } from "./push-server";
import { supersedeRegistrations } from "./registration";
import { changeTokensInTurn } from "./token-changes";
import { distinct, readPushTokenState, withoutOwnership, writePushTokenState } from "./token-state";

/** Ends push messages for an account, which may be signed out already. */
export async function unregisterPushNotifications({
  sessionOverride,
  renewed,
}: {
  sessionOverride?: AuthSession | null;
  /** The same session once its token, which may have ended, has been renewed. */
  renewed?: Promise<AuthSession>;
} = {}): Promise<void> {
  const session = sessionOverride ?? useSessionStore.getState().session;
  if (!session) return;
  const account = pushAccountOf(session);
  supersedeRegistrations(account.key);

  await changeTokensInTurn(async () => {
    const stored = await readPushTokenState();
    let left = stored;
    const tokens = distinct([...(stored.active ? [stored.active] : []), ...stored.pendingCleanup]);
    for (const entry of tokens) {
      if (entry.ownerKey !== null && entry.ownerKey !== account.key) continue;
      try {
        const last = account.liveSession() ?? (await renewed) ?? session;
        await unregisterToken(entry.token, last);
      } catch {
        // Stays recorded, for whoever signs in next.
        continue;
      }
      left = withoutOwnership(left, entry);
    }
    if (left !== stored) await writePushTokenState(left);
  });
}
