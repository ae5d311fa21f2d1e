/*
 * Takes sign-in, sign-out and expiry through the session store and the API client, with the dev
 * platform answering in place of `fetch` and the push modules mocked. `signIn` goes the whole way
 * from password to stored session, and `restart` empties the store and hydrates it again, so what
 * is found afterwards came from storage. Before each test the platform is reset and the session
 * cleared.
 */
import { createPlatform } from "@/dev/platform/platform";
import { platformFetch } from "@/dev/platform/platform-fetch";
import { SAMPLE_PASSWORD, sampleAccounts } from "@/dev/platform/sample/accounts";
import { api, messageFromApiError, setApiSessionExpiredHandler } from "@/lib/api";
import { loadRestaurantBranches } from "@/lib/branch/restaurant-branches";
import { i18n } from "@/lib/i18n";
import {
  reconcilePersistedPushToken,
  registerForPushNotifications,
  unregisterPushNotifications,
} from "@/lib/push";
import { clearRestaurantDeliveredNotifications } from "@/lib/push/notices";
import { expireStaffSession, logoutStaff, persistStaffSession } from "./auth";
import { ensureFreshAccessToken } from "./ensure-fresh-token";
import { usePrefsStore } from "./prefs";
import { useSessionStore } from "./session";

jest.mock("@/lib/push", () => ({
  reconcilePersistedPushToken: jest.fn(async () => {}),
  registerForPushNotifications: jest.fn(async () => null),
  unregisterPushNotifications: jest.fn(async () => {}),
}));
jest.mock("@/lib/push/notices", () => ({
  clearRestaurantDeliveredNotifications: jest.fn(async () => {}),
}));

/**
 * Fixed once, so the platform's clock stands still when a test moves `Date.now`: only the device
 * is then wrong.
 */
const now = Date.now();
const platform = createPlatform({ now: () => now, sampleOrders: false });
const session = () => useSessionStore.getState().session;

async function signIn(account: keyof typeof sampleAccounts = "owner") {
  const identifier = sampleAccounts[account].email;
  await persistStaffSession(await api.loginWithPassword({ identifier, password: SAMPLE_PASSWORD }));
}

/** Memory is lost and the storage stays. */
async function restart() {
  useSessionStore.setState({ session: null, hydrated: false });
  await useSessionStore.getState().hydrate();
}

beforeEach(async () => {
  jest.restoreAllMocks();
  jest.clearAllMocks();
  platform.control.reset();
  // Set anew each time, as one test puts a `fetch` in its place that never answers.
  globalThis.fetch = platformFetch(platform);
  await useSessionStore.getState().clearSession();
});

test("staff stay signed in through a restart and a renewed token", async () => {
  await signIn();
  const first = session();
  await restart();
  platform.control.expireTokens();
  await expect(loadRestaurantBranches()).resolves.toHaveLength(2);
  // The old token was refused, so the branches could only come with a renewed one.
  expect(session()?.accessToken).not.toBe(first?.accessToken);
  await restart();
  await expect(api.getRestaurantBrand()).resolves.toHaveProperty("name");
});

test.each(["ahead", "behind"])("a clock that is a year %s signs nobody out", async (direction) => {
  await signIn();
  const year = 365 * 24 * 3600 * 1000 * (direction === "ahead" ? 1 : -1);
  jest.spyOn(Date, "now").mockReturnValue(now + year);
  await restart();
  await ensureFreshAccessToken(api, useSessionStore);
  platform.control.expireTokens();
  await expect(api.getRestaurantBrand()).resolves.toHaveProperty("name");
});

test("who has no business in the kitchen stays outside", async () => {
  const refusal = await signIn("courier").catch((error: unknown) => error);
  expect(messageFromApiError(refusal, i18n.t)).toBe(
    "You do not have permission to view this data.",
  );
  // The role is checked before `setSession`, so storage must hold nothing to bring back either.
  await restart();
  expect(session()).toBeNull();
});

test("no answer at all signs nobody in, and says so in words", async () => {
  // The check reads the token with `?.`, so null ends in this message and not in a TypeError.
  await expect(persistStaffSession(null as never)).rejects.toThrow("Missing access token");
  expect(session()).toBeNull();
});

test("an answer that names no restaurant signs nobody in", async () => {
  // Token and role would pass; the empty restaurant alone stops the sign-in.
  const answer = { accessToken: "token", tenantId: "", role: "RESTAURANT_STAFF" };
  await expect(persistStaffSession(answer)).rejects.toThrow("Missing restaurant");
  await restart();
  expect(session()).toBeNull();
});

test("a sign-out reaches the platform even when the push messages can't be ended", async () => {
  await signIn();
  const { refreshToken = "" } = session() ?? {};
  await usePrefsStore.getState().setSelectedBranchId(12);
  // `endOnServer` swallows this failure, so the logout call still follows.
  jest.mocked(unregisterPushNotifications).mockRejectedValueOnce(new Error("storage"));

  await logoutStaff();

  expect(session()).toBeNull();
  expect(usePrefsStore.getState()).toMatchObject({ owner: "guest", selectedBranchId: null });
  // The refusal shows that the logout call arrived: the platform no longer renews this session.
  await expect(api.refreshAccessToken(refreshToken)).rejects.toMatchObject({ statusCode: 401 });
});

test("a sign-out waits no longer than 1.5 s for a network that doesn't answer", async () => {
  await signIn();
  globalThis.fetch = () => new Promise(() => {});
  // Before `logoutStaff`, so that its patience runs on the fake clock.
  jest.useFakeTimers();
  const done = jest.fn();
  const leaving = logoutStaff().then(done);
  await jest.advanceTimersByTimeAsync(1499);
  // Clearing the session doesn't wait for the platform: staff are out at once, while the promise
  // is still pending.
  expect(session()).toBeNull();
  expect(done).not.toHaveBeenCalled();
  // 1499 + 1 makes the full 1500 ms of patience.
  await jest.advanceTimersByTimeAsync(1);
  jest.useRealTimers();
  await leaving;
});

test("a session that the platform ended is tidied up, unless somebody signed in since", async () => {
  setApiSessionExpiredHandler(expireStaffSession);
  await signIn();
  const ended = session();
  // The platform now knows neither the token nor its renewal, so the client drops the session and
  // calls the handler.
  platform.control.reset();
  await expect(loadRestaurantBranches()).rejects.toMatchObject({ statusCode: 401 });
  expect(session()).toBeNull();
  // The store is already empty, so the ended session has to be handed over.
  expect(unregisterPushNotifications).toHaveBeenCalledWith({ sessionOverride: ended });
  expect(clearRestaurantDeliveredNotifications).toHaveBeenCalledTimes(1);

  await signIn("staff");
  // With someone else signed in it returns at once, so the count below stays at 1.
  if (ended) await expireStaffSession(ended);
  expect(clearRestaurantDeliveredNotifications).toHaveBeenCalledTimes(1);
});

test("a device is not registered for someone who has signed out again", async () => {
  const { promise, resolve } = Promise.withResolvers<void>();
  // Holds the push takeover open. `persistStaffSession` doesn't wait for it, so the sign-in still
  // ends.
  jest.mocked(reconcilePersistedPushToken).mockReturnValueOnce(promise);
  await signIn();
  await logoutStaff();
  resolve();
  // The takeover waited on this promise first, so it has gone on by now: it found the owner
  // changed to "guest" and stopped before registering.
  await promise;
  expect(registerForPushNotifications).not.toHaveBeenCalled();
});
