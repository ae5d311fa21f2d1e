/*
 * Checks how the preferences store keeps choices per account through sign-ins, restarts and a
 * failing storage. The helpers put a session straight into the session store and then hydrate, so
 * the preferences' owner follows whoever is signed in. A restart resets the store and leaves
 * AsyncStorage as it is, which tells a stored choice from one held in memory. Failures are queued
 * on the AsyncStorage mocks and used up by the next calls, so they have to be armed just before
 * the step they are meant for.
 */
import AsyncStorage from "@react-native-async-storage/async-storage";
import type { AuthSession } from "@tamzo/api-client";
import { setItemAsync } from "expo-secure-store";
import { usePrefsStore } from "./prefs";
import { useSessionStore } from "./session";

const ana: AuthSession = { accessToken: "a", tenantId: "bistro", role: "SELLER_STAFF", userId: 1 };
const ben: AuthSession = { ...ana, userId: 2 };

const prefs = () => usePrefsStore.getState();

async function signIn(session: AuthSession | null) {
  useSessionStore.setState({ session });
  await prefs().hydrate();
}

/** Memory is lost and the storage stays. */
const restartAs = (session: AuthSession | null) => {
  usePrefsStore.setState(usePrefsStore.getInitialState());
  return signIn(session);
};

/** The first is for what older versions stored; six are more than the app has patience for. */
function failReads(count: number) {
  for (let left = count; left > 0; left -= 1) {
    jest.mocked(AsyncStorage.multiGet).mockRejectedValueOnce(new Error("busy"));
  }
}

/**
 * Hits whichever setItem comes next, and a successful hydrate ends with a write of its own for the
 * theme. It therefore has to be armed right before the write that should fail.
 */
const failNextWrite = () =>
  jest.mocked(AsyncStorage.setItem).mockRejectedValueOnce(new Error("no space"));

/**
 * What preferencesFrom makes of nothing stored: a null is not "1", so onboardingSeen is false, and
 * it is not "0" either, so autoPauseKitchen is true.
 */
const startValues = {
  hydrated: true,
  onboardingSeen: false,
  autoPauseKitchen: true,
  notifyOrders: true,
  notifyPayouts: true,
  contractReviewed: false,
  selectedBranchId: null,
  themePreference: "light",
};

// The storage is emptied before the store reads it again. That also removes the marks of finished
// migrations, so the first account of each test goes through the migration anew.
beforeEach(async () => {
  await AsyncStorage.clear();
  await restartAs(null);
});

test("two accounts on one device each find their own choices", async () => {
  await signIn(ana);
  await prefs().setSelectedBranchId(12);
  await prefs().setAutoPauseKitchen(false);
  await prefs().markOnboardingSeen();

  await signIn(ben);
  expect(prefs()).toMatchObject(startValues);

  // Ana's choices left memory when bindOwner turned to Ben, and the restart drops the rest, so
  // these values can only come from the storage.
  await restartAs(ana);
  expect(prefs()).toMatchObject({
    ...startValues,
    selectedBranchId: 12,
    autoPauseKitchen: false,
    onboardingSeen: true,
  });
});

test("a choice that takes long to store does not reach the next account", async () => {
  await signIn(ana);
  const { promise, resolve } = Promise.withResolvers<void>();
  // The save calls setItem before it first yields, so it is this write that hangs and not one from
  // Ben's hydrate. When it ends, stillServes finds another owner and leaves the visible branch
  // alone.
  jest.mocked(AsyncStorage.setItem).mockReturnValueOnce(promise);
  const stored = prefs().setSelectedBranchId(12);
  await signIn(ben);
  resolve();
  await stored;
  expect(prefs().selectedBranchId).toBeNull();
});

test("a choice made while the stored ones are read is not lost", async () => {
  let marked: Promise<void> | undefined;
  // The answer says null for every key although the choice is already being saved. The true
  // survives only because the save sets its value after hydrate has set what was read.
  jest.mocked(AsyncStorage.multiGet).mockImplementationOnce(async (keys) => {
    marked = prefs().markOnboardingSeen();
    return keys.map((key) => [key, null]);
  });
  await prefs().hydrate();
  await marked;
  expect(prefs().onboardingSeen).toBe(true);
});

test("only the first account gets what older versions kept for the whole device", async () => {
  await setItemAsync("tamzo_restaurant_branch_id", "12");
  await AsyncStorage.setItem("tamzo_restaurant_notify_orders", "0");
  // A guest's hydrate skips the migration, so the old values are neither shown nor used up before
  // Ana signs in.
  await restartAs(null);
  expect(prefs()).toMatchObject(startValues);
  await signIn(ana);
  expect(prefs()).toMatchObject({ selectedBranchId: 12, notifyOrders: false });
  // Ana's migration left its mark and removed the device-wide names, so nothing remains for Ben to
  // take over.
  await signIn(ben);
  expect(prefs()).toMatchObject(startValues);
});

// Number turns "abc" and "null" into NaN, and 0 and -3 are not above zero, so each ends as null.
// "null" is also what a save writes when the branch is cleared.
test.each(["0", "-3", "abc", "null"])("a stored branch of %s is none", async (text) => {
  await signIn(ana);
  await prefs().setSelectedBranchId(12);
  const keys = await AsyncStorage.getAllKeys();
  await AsyncStorage.setItem(keys.find((key) => key.includes("branch_id")) ?? "", text);
  await restartAs(ana);
  expect(prefs()).toMatchObject(startValues);
});

test("a choice that the storage does not take holds until the app is closed", async () => {
  await signIn(ana);
  await prefs().setSelectedBranchId(12);
  failNextWrite();
  await prefs().setSelectedBranchId(34);
  // The same account hydrates again and reads the older 12, but the 34 kept in unwritten is laid
  // over it.
  await signIn({ ...ana, accessToken: "renewed" });
  expect(prefs().selectedBranchId).toBe(34);

  await signIn(ben);
  expect(prefs()).toMatchObject(startValues);
  // Turning to Ben made hydrated false for the next owner as well, so Ana's failed read falls back
  // to start values plus her unwritten 34, under her own key.
  failReads(6);
  await signIn(ana);
  expect(prefs()).toMatchObject({ selectedBranchId: 34, isUnreadable: true });

  await restartAs(ana);
  expect(prefs().selectedBranchId).toBe(12);
});

// The successful write of 34 deletes the unwritten 12. If that entry stayed, the next hydrate
// would lay 12 over the stored 34.
test("a choice that the storage takes again replaces one that it did not", async () => {
  await signIn(ana);
  failNextWrite();
  await prefs().setSelectedBranchId(12);
  await prefs().setSelectedBranchId(34);
  await prefs().hydrate();
  expect(prefs().selectedBranchId).toBe(34);
});

test("a choice that the storage does not take while it is read holds too", async () => {
  await signIn(ana);
  // Here the save has failed completely before the read answers, so hydrate is the last to set the
  // branch. It has to take the 12 from unwritten, as the answer holds null.
  jest.mocked(AsyncStorage.multiGet).mockImplementationOnce(async (keys) => {
    failNextWrite();
    await prefs().setSelectedBranchId(12);
    return keys.map((key) => [key, null]);
  });
  await prefs().hydrate();
  expect(prefs().selectedBranchId).toBe(12);
});

test("a storage that fails while a token is renewed takes no choice away", async () => {
  await signIn(ana);
  await prefs().setSelectedBranchId(12);
  await prefs().markOnboardingSeen();
  // The store is already hydrated for this owner, so an empty answer returns without setting
  // anything.
  failReads(6);
  await signIn({ ...ana, accessToken: "renewed" });
  expect(prefs()).toMatchObject({ selectedBranchId: 12, onboardingSeen: true });
});

test("a storage that fails at the start is read again, and then nobody is held up", async () => {
  await signIn(ana);
  await prefs().setSelectedBranchId(12);
  // The first read and two repeats fail, and the next one answers, so the start is merely slower.
  failReads(3);
  await restartAs(ana);
  expect(prefs()).toMatchObject({ selectedBranchId: 12, isUnreadable: false });

  failReads(6);
  await restartAs(ana);
  expect(prefs()).toMatchObject({ ...startValues, isUnreadable: true });
  await prefs().hydrate();
  expect(prefs()).toMatchObject({ selectedBranchId: 12, isUnreadable: false });
});
