/*
 * Checks the session store's rules when sign-ins, token renewals, sign-outs and the read at the
 * start overlap or the storage fails. Changes run in a queue, and a newer one overtakes those
 * before it, so several tests start a change without awaiting it. A restart clears the session
 * from the store and hydrates from secure storage, which shows what was really kept.
 */
import type { AuthSession } from "@tamzo/api-client";
import { getItemAsync, setItemAsync } from "expo-secure-store";
import { exampleOrder } from "@/dev/test/example-order";
import { readKitchenQueueCache, writeKitchenQueueCache } from "@/lib/storage/kitchen-queue-cache";
import { getSessionLifecycleRevision, useSessionStore } from "./session";

const KEY = "tamzo_suite_session";

const sessionOf = (userId: number, accessToken = `access-${userId}`): AuthSession => ({
  accessToken,
  refreshToken: "refresh",
  tenantId: "bistro",
  role: "RESTAURANT_STAFF",
  userId,
});
const ana = sessionOf(1);
const anaRenewed = sessionOf(1, "access-1b");
const ben = sessionOf(2);

const store = () => useSessionStore.getState();

/** Memory is lost and the storage stays. */
async function restart() {
  // The module's own variables, such as the lifecycle revision and the queue, outlive this;
  // hydrate itself sets remembered back to true.
  useSessionStore.setState({ session: null, hydrated: false });
  await store().hydrate();
}

beforeEach(() => store().clearSession());

test.each([
  { persist: undefined, afterRestart: anaRenewed },
  { persist: false, afterRestart: null },
])("after a sign-in with persist=$persist, a renewed token is kept or not alike", async (step) => {
  // An undefined persist takes the default, true. The renewal passes no persist and follows what
  // the sign-in left in remembered, so with false nothing is written and the restart finds null.
  await store().setSession(ana, { persist: step.persist });
  await expect(store().setSession(anaRenewed, { expectedSession: ana })).resolves.toBe(true);
  expect(store().session).toEqual(anaRenewed);
  await restart();
  expect(store().session).toEqual(step.afterRestart);
});

test.each([
  ["a cut-off text", JSON.stringify(ana).slice(0, 40)],
  ["the record of another version", JSON.stringify({ version: 3, session: ana })],
  ["a token that is none", JSON.stringify({ ...ana, accessToken: 7 })],
  ["a list", "[]"],
])("%s in the storage starts the app signed out, and clean", async (_, text) => {
  await setItemAsync(KEY, text);
  await restart();
  expect(store()).toMatchObject({ session: null, hydrated: true, gateReady: true });
  expect(await getItemAsync(KEY)).toBeNull();
});

test("a sign-out right after a sign-in wins, in memory and in the storage", async () => {
  // Not awaited, so the sign-out takes a newer ticket while this is pending. The sign-in then
  // answers false, and the deletion runs after any write it had begun.
  const signIn = store().setSession(ana);
  await Promise.all([store().clearSession(), signIn]);
  await expect(signIn).resolves.toBe(false);
  await restart();
  expect(store().session).toBeNull();
});

test("a sign-in that overtakes the read at the start leaves the app ready", async () => {
  await setItemAsync(KEY, JSON.stringify(ana));
  useSessionStore.setState({ hydrated: false });
  // Ben's sign-in takes the newer ticket, so the read of Ana's session may only set hydrated. It
  // must do that much, because setSession doesn't.
  await Promise.all([store().hydrate(), store().setSession(ben)]);
  expect(store()).toMatchObject({ session: ben, hydrated: true });
});

test("a token renewed for one account never replaces another's session", async () => {
  await store().setSession(ana);
  const signIn = store().setSession(ben);
  // Read before the sign-in is awaited, yet it already counts it: setSession raises the revision
  // at once. The refused renewal and the clear meant for Ana must not raise it further.
  const before = getSessionLifecycleRevision();
  await signIn;
  await expect(store().setSession(anaRenewed, { expectedSession: ana })).resolves.toBe(false);
  await store().clearSession(ana);
  expect(store().session).toEqual(ben);
  expect(getSessionLifecycleRevision()).toBe(before);
});

test("everyone who shared one renewal is told that it applied", async () => {
  await store().setSession(ana);
  const renew = () => store().setSession({ ...anaRenewed }, { expectedSession: ana });
  // The second call finds the first still pending in newestSession and gets the same promise. The
  // later one finds the session already in force and answers true without queueing. Each passes a
  // fresh copy, so the match is by content.
  await expect(Promise.all([renew(), renew()])).resolves.toEqual([true, true]);
  await expect(renew()).resolves.toBe(true);
});

test("a storage that fails for a moment at the start signs nobody out", async () => {
  await store().setSession(ana);
  jest.mocked(getItemAsync).mockRejectedValueOnce(new Error("locked"));
  await restart();
  expect(store().session).toEqual(ana);
});

// With nothing stored, the read gives null and the orders are cleared. After four failures it
// gives undefined, which doesn't prove that nobody is signed in, so they stay.
test.each([
  { persist: true, failures: 0, isKept: true },
  { persist: false, failures: 0, isKept: false },
  { persist: false, failures: 4, isKept: true },
])(
  "remembered=$persist, with $failures failing reads at the next start: orders kept=$isKept",
  async ({ persist, failures, isKept }) => {
    await store().setSession(ana, { persist });
    await writeKitchenQueueCache(ana, null, [exampleOrder()], 1);
    for (let count = 0; count < failures; count += 1) {
      jest.mocked(getItemAsync).mockRejectedValueOnce(new Error("locked"));
    }
    await restart();
    // Hydrate doesn't wait for the clearing of the caches, so it gets a moment to finish.
    await new Promise((resolve) => setTimeout(resolve, 20));
    expect((await readKitchenQueueCache(ana, null)) !== null).toBe(isKept);
  },
);

test("a storage that fails only costs the next start", async () => {
  // setSession awaits the write without a catch, so it depends on writePersisted not passing this
  // failure on.
  jest.mocked(setItemAsync).mockRejectedValueOnce(new Error("no space"));
  await expect(store().setSession(ana)).resolves.toBe(true);
  expect(store().session).toEqual(ana);
});
