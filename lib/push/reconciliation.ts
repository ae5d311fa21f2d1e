import type { AuthSession } from "@tamzo/api-client";
import { useSessionStore } from "@/lib/account/session";
import { ensureNotificationPresentation } from "@/lib/push/notices";
import { type PushAccount, pushAccountOf } from "./push-account";
import { registerToken, unregisterToken } from "./push-server";
import { changeTokensInTurn } from "./token-changes";
import { type PushTokenOwnership, readPushTokenState, writePushTokenState } from "./token-state";

/**
 * Takes over the tokens that earlier accounts left on the platform, since only the account that a
 * token is registered for can remove it. The active one stays when `keepActive` is true.
 */
export async function reconcilePersistedPushToken(
  keepActive: boolean,
  session: AuthSession | null = useSessionStore.getState().session,
): Promise<void> {
  if (!session) return;
  const account = pushAccountOf(session);
  await changeTokensInTurn(() => reconcile(account, keepActive));
}

async function reconcile(account: PushAccount, keepActive: boolean): Promise<void> {
  if (!account.liveSession()) return;
  const stored = await readPushTokenState();
  const adopted: PushTokenOwnership[] = [];

  /** The same token under this account; undefined while the platform can't be told. */
  const adopt = async (entry: PushTokenOwnership) => {
    if (entry.ownerKey === account.key) return entry;
    const mine = { token: entry.token, ownerKey: account.key };
    try {
      const schema = await ensureNotificationPresentation();
      await account.whileSignedIn((live) => registerToken(mine.token, schema, live));
    } catch {
      return undefined;
    }
    adopted.push(mine);
    return mine;
  };
  const remove = ({ token }: PushTokenOwnership) =>
    account
      .whileSignedIn((live) => unregisterToken(token, live))
      .then(
        () => true,
        () => false,
      );

  let active = stored.active && (await adopt(stored.active));
  if (active === undefined) return;
  if (active && !keepActive && (await remove(active))) active = null;

  const pendingCleanup: PushTokenOwnership[] = [];
  for (const entry of stored.pendingCleanup) {
    // Removing the token that stays in use would silence this account.
    if (entry.token === active?.token) continue;
    const mine = await adopt(entry);
    if (!mine || !(await remove(mine))) pendingCleanup.push(mine ?? entry);
  }

  const isChanged =
    adopted.length > 0 ||
    active !== stored.active ||
    pendingCleanup.length < stored.pendingCleanup.length;
  if (!isChanged) return;
  try {
    await writePushTokenState({ active, pendingCleanup });
  } catch (error) {
    for (const { token } of adopted) {
      await account.evenSignedOut((last) => unregisterToken(token, last)).catch(() => {});
    }
    throw error;
  }
}
