/*
 * Runs the branch reader on a new kitchen core with a mocked branch list. It checks which branch
 * ends up selected, what staff are told, and what happens while the stored choice can't be read.
 * startAnew stores a choice and then empties the preferences in memory, so read has to fetch it
 * back before it may choose.
 */
import AsyncStorage from "@react-native-async-storage/async-storage";
import type { AuthSession, RestaurantBranch } from "@tamzo/api-client";
import { usePrefsStore } from "@/lib/account/prefs";
import { useSessionStore } from "@/lib/account/session";
import { api } from "@/lib/api";
import { resetRestaurantBranchesReadCache } from "@/lib/branch/restaurant-branches";
import { noteServerDate } from "@/lib/server-clock";
import { createBranchReader } from "./branch-reader";
import { createKitchenCore } from "./kitchen-core";

const canalStreet = { id: 12, name: "Canal Street" };
const millRoad = { id: 13, name: "Mill Road" };

/** Of two branches staff have chosen the second, unless the test says otherwise. */
async function startAnew(
  chosenId: number | null = millRoad.id,
  listed: RestaurantBranch[] = [canalStreet, millRoad],
) {
  const session: AuthSession = { accessToken: "a", tenantId: "bistro", role: "STAFF", userId: 1 };
  useSessionStore.setState({ session });
  // Awaited so that the choice is in the storage before the memory is reset.
  await usePrefsStore.getState().setSelectedBranchId(chosenId);
  // Memory is lost and the storage stays.
  usePrefsStore.setState(usePrefsStore.getInitialState());

  jest.spyOn(api, "listRestaurantBranches").mockResolvedValue(listed);
  // Otherwise a list cached by an earlier test could answer in place of the mock.
  resetRestaurantBranchesReadCache();
  const toasts: string[] = [];
  const core = createKitchenCore(({ title }) => toasts.push(title));
  const onResolved = jest.fn();
  return { core, toasts, onResolved, branches: createBranchReader(core, onResolved) };
}

test("a branch list that comes before the stored choice of branch leaves that choice alone", async () => {
  const { core, toasts, branches } = await startAnew();
  await branches.read();
  // Canal Street, 12, stands first in the list, so 13 shows that the stored choice won.
  expect(usePrefsStore.getState().selectedBranchId).toBe(13);
  expect(core.store.getState().branchName).toBe("Mill Road");
  expect(toasts).toEqual([]);
});

test.each([
  {
    restaurant: "two branches",
    listed: [canalStreet, millRoad],
    told: ["Canal Street is now the active kitchen on this device."],
  },
  { restaurant: "one branch", listed: [canalStreet], told: [] },
])("who signs in first at a restaurant with $restaurant is told: $told", async (first) => {
  const { toasts, branches } = await startAnew(null, first.listed);
  await branches.read();
  expect(usePrefsStore.getState().selectedBranchId).toBe(canalStreet.id);
  // With a single branch there is no other kitchen to confuse it with, so the selection stays
  // silent.
  expect(toasts).toEqual(first.told);
  // The branch is selected by now, so a second read turns to nothing and adds no toast.
  await branches.read();
  expect(toasts).toEqual(first.told);
});

test.each([
  { storage: "fails", answer: () => Promise.reject(new Error("busy")) },
  { storage: "hangs", answer: () => new Promise<never>(() => {}) },
])("while the storage $storage, no branch is taken for the chosen one", async ({ answer }) => {
  const { core, onResolved, branches } = await startAnew();
  const readStored = jest.mocked(AsyncStorage.multiGet);
  // Kept so that the storage can work again later in the same test.
  const works = readStored.getMockImplementation();
  // A rejection leaves the choice unreadable; a hang is given up after PREFERENCES_MS. In both
  // cases null doesn't mean that none was chosen, so the reader may not pick the first.
  readStored.mockImplementation(answer);
  await branches.read();
  expect(usePrefsStore.getState().selectedBranchId).toBeNull();
  expect(core.store.getState().branchName).toBeNull();
  // The orders of all branches then show, and ring.
  expect(onResolved).toHaveBeenCalled();

  readStored.mockImplementation(works);
  // The failed round settled nothing, so this read asks the storage again and finds 13.
  await branches.read();
  expect(usePrefsStore.getState().selectedBranchId).toBe(13);
  expect(core.store.getState().branchName).toBe("Mill Road");
});

test("a pause still counts on a device whose clock is ahead", async () => {
  const minutesAgo = (count: number) => new Date(Date.now() - count * 60_000);
  // Puts the server's clock 20 minutes behind this device.
  noteServerDate(minutesAgo(20).toUTCString());
  // Ten minutes ago on this device is ten minutes ahead on the server. Compared with Date.now()
  // the pause would be over; compared with serverNow() it still runs.
  const pausedUntil = minutesAgo(10);
  jest
    .spyOn(api, "listRestaurantBranches")
    .mockResolvedValue([{ id: 12, pausedUntil: pausedUntil.toISOString() }]);
  resetRestaurantBranchesReadCache();
  const core = createKitchenCore(jest.fn());
  await createBranchReader(core, jest.fn()).read();
  expect(core.store.getState().pauseRecord?.resumeAt).toBe(pausedUntil.getTime());
});
