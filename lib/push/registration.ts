import { useSessionStore } from "@/lib/account/session";
import { PUSH_PROJECT_ID } from "@/lib/env";
import { ensureNotificationPresentation } from "@/lib/push/notices";
import { answerWithin } from "@/lib/wait-at-most";
import { isPermitted } from "./permission";
import { type PushAccount, pushAccountOf } from "./push-account";
import { pushDevice } from "./push-device";
import { registerToken, unregisterToken } from "./push-server";
import { createRetry } from "./retry";
import { changeTokensInTurn } from "./token-changes";
import {
  type PushTokenOwnership,
  readPushTokenState,
  withoutOwnership,
  writePushTokenState,
} from "./token-state";

/** Staff are asked for permission unless `requestPermission` is false. */
export type PushRegistrationOptions = { requestPermission?: boolean };

/**
 * The push services wait for ever where a network swallows their calls. Staff who have just allowed
 * messages wait with them, and so does each later sign-in and sign-out.
 */
const TOKEN_LIMIT_MS = 15_000;

const retry = createRetry();

const revisions = new Map<string, number>();
const inFlight = new Map<string, { revision: number; token: Promise<string | null> }>();

/** Answers the registered token; null when there is none, for whatever reason. */
export function registerForPushNotifications(
  options: PushRegistrationOptions = {},
): Promise<string | null> {
  return startRegistration(options, false);
}

/** Registers again when the phone gets another token. Answers the function that ends this. */
export function attachPushTokenRefreshHandler(): () => void {
  const subscription = pushDevice.onDeviceToken(({ data }) => {
    // The phone reports a token each time it is read, a first one even before it answers.
    if (isReadingDeviceToken || data === lastDeviceToken) return;
    void startRegistration({ requestPermission: false }, true);
  });
  return () => subscription.remove();
}

/** Makes every registration of the account that runs or waits stop, and undo what it did. */
export function supersedeRegistrations(accountKey: string): number {
  retry.stop();
  const revision = (revisions.get(accountKey) ?? 0) + 1;
  revisions.set(accountKey, revision);
  return revision;
}

function startRegistration(
  options: PushRegistrationOptions,
  isForced: boolean,
): Promise<string | null> {
  const { session } = useSessionStore.getState();
  if (!session) return Promise.resolve(null);
  const account = pushAccountOf(session);
  const running = inFlight.get(account.key);
  if (!isForced && running && running.revision === revisions.get(account.key)) return running.token;

  const revision = supersedeRegistrations(account.key);
  const isCurrent = () =>
    revisions.get(account.key) === revision && account.liveSession() !== undefined;
  const token = changeTokensInTurn(() => register(account, isCurrent, options))
    .catch((error: unknown) => {
      retry.after(error, isCurrent, () =>
        registerForPushNotifications({ requestPermission: false }),
      );
      return null;
    })
    .finally(() => {
      if (inFlight.get(account.key)?.token === token) inFlight.delete(account.key);
    });
  inFlight.set(account.key, { revision, token });
  return token;
}

async function register(
  account: PushAccount,
  isCurrent: () => boolean,
  { requestPermission = true }: PushRegistrationOptions,
): Promise<string | null> {
  const channelSchema = await ensureNotificationPresentation();
  if (!isCurrent()) return null;
  const isAllowed = await isPermitted(() => requestPermission && isCurrent());
  if (!isAllowed || !isCurrent()) return null;
  const token = await answerWithin(readRelayToken(), TOKEN_LIMIT_MS);
  if (!isCurrent()) return null;

  const stored = await readPushTokenState();
  // Another account's token is taken over when someone signs in, not here.
  if (stored.active && (stored.active.ownerKey ?? account.key) !== account.key) return null;

  await account.whileSignedIn((session) => registerToken(token, channelSchema, session));
  const mine = { token, ownerKey: account.key };
  const replaced = stored.active
    ? [{ ...stored.active, ownerKey: stored.active.ownerKey ?? account.key }]
    : [];
  // The token just registered may have been left to clean up before; it must stay now.
  const pendingCleanup = [...stored.pendingCleanup, ...replaced].filter(
    (entry) => entry.token !== token,
  );
  const isStored = await writePushTokenState({ active: mine, pendingCleanup }).then(
    () => true,
    () => false,
  );
  if (isStored) {
    await cleanUp(pendingCleanup, account, isCurrent);
    if (isCurrent()) return token;
  }
  await takeBack(mine, account);
  return null;
}

let isReadingDeviceToken = false;
let lastDeviceToken: unknown;

async function readRelayToken(): Promise<string> {
  isReadingDeviceToken = true;
  const devicePushToken = await pushDevice.getDeviceToken().finally(() => {
    isReadingDeviceToken = false;
  });
  lastDeviceToken = devicePushToken.data;
  const relayToken = await pushDevice.getRelayToken({
    devicePushToken,
    projectId: PUSH_PROJECT_ID,
  });
  return relayToken.data;
}

async function cleanUp(
  pending: PushTokenOwnership[],
  account: PushAccount,
  isCurrent: () => boolean,
): Promise<void> {
  for (const entry of pending) {
    if (!isCurrent()) return;
    if (entry.ownerKey !== null && entry.ownerKey !== account.key) continue;
    await forget(entry, () =>
      account.whileSignedIn((session) => unregisterToken(entry.token, session)),
    );
  }
}

/** Undoes a registration that was overtaken or could not be stored. */
async function takeBack(mine: PushTokenOwnership, account: PushAccount): Promise<void> {
  try {
    const state = await readPushTokenState();
    await writePushTokenState({ ...state, pendingCleanup: [...state.pendingCleanup, mine] });
  } catch {
    // The platform can still be told.
  }
  await forget(mine, () =>
    account.evenSignedOut((session) => unregisterToken(mine.token, session)),
  );
}

/** A token that the platform still knows stays recorded, for a later clean-up. */
async function forget(
  entry: PushTokenOwnership,
  unregister: () => Promise<unknown>,
): Promise<void> {
  try {
    await unregister();
    await writePushTokenState(withoutOwnership(await readPushTokenState(), entry));
  } catch {
    // Tried again at the next registration or sign-in.
  }
}
