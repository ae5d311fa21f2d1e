import type { AuthSession } from "@tamzo/api-client";
import { useSessionStore } from "@/lib/account/session";
import { ensureNotificationPresentation } from "@/lib/push/notices";
import { isNewlyPermitted } from "./permission";
import { type PushAccount, pushAccountOf } from "./push-account";
import { registerToken, unregisterToken } from "./push-server";
import { registerForPushNotifications } from "./registration";
import { createRetry } from "./retry";
import { changeTokensInTurn } from "./token-changes";
import { type PushTokenOwnership, readPushTokenState, writePushTokenState } from "./token-state";

/** Not shared with registering, which follows even a failed take-over and would stop it. */
const retry = createRetry();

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

/** To be called when the app comes back: staff may have allowed messages in the phone's settings. */
export async function registerOnceAllowed(): Promise<void> {
  if (await isNewlyPermitted().catch(() => false)) await takeOverAgain();
}

/** Does what each sign-in does: only now can the account get messages of its own. */
async function takeOverAgain(): Promise<void> {
  try {
    await reconcilePersistedPushToken(true);
    await registerForPushNotifications({ requestPermission: false });
  } catch {
    // The storage failed; the next start tries again.
  }
}

async function reconcile(account: PushAccount, keepActive: boolean): Promise<void> {
  const isSignedIn = () => account.liveSession() !== undefined;
  if (!isSignedIn()) return;
  retry.stop();
  const stored = await readPushTokenState();
  const adopted: PushTokenOwnership[] = [];

  /** The same token under this account; undefined while the platform can't be told. */
  const adopt = async (entry: PushTokenOwnership) => {
    if (entry.ownerKey === account.key) return entry;
    const mine = { token: entry.token, ownerKey: account.key };
    try {
      const schema = await ensureNotificationPresentation();
      await account.whileSignedIn((live) => registerToken(mine.token, schema, live));
    } catch (error) {
      // Only the active token still brings the last account's messages to this phone.
      if (keepActive && entry === stored.active) retry.after(error, isSignedIn, takeOverAgain);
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
