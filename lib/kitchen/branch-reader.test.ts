import type { AuthSession } from "@tamzo/api-client";
import { usePrefsStore } from "@/lib/account/prefs";
import { useSessionStore } from "@/lib/account/session";
import { api } from "@/lib/api";
import { resetRestaurantBranchesReadCache } from "@/lib/branch/restaurant-branches";
import { noteServerDate } from "@/lib/server-clock";
import { createBranchReader } from "./branch-reader";
import { createKitchenCore } from "./kitchen-core";

test("a branch list that comes before the stored choice of branch leaves that choice alone", async () => {
  const session: AuthSession = { accessToken: "a", tenantId: "bistro", role: "STAFF", userId: 1 };
  useSessionStore.setState({ session });
  await usePrefsStore.getState().setSelectedBranchId(13);
  // A new start: memory is lost and the storage stays.
  usePrefsStore.setState(usePrefsStore.getInitialState());

  jest.spyOn(api, "listRestaurantBranches").mockResolvedValue([
    { id: 12, name: "Canal Street" },
    { id: 13, name: "Mill Road" },
  ]);
  const core = createKitchenCore(jest.fn());
  await createBranchReader(core, jest.fn()).read();
  expect(usePrefsStore.getState().selectedBranchId).toBe(13);
  expect(core.store.getState().branchName).toBe("Mill Road");
});

test("a pause still counts on a device whose clock is ahead", async () => {
  const minutesAgo = (count: number) => new Date(Date.now() - count * 60_000);
  noteServerDate(minutesAgo(20).toUTCString());
  const pausedUntil = minutesAgo(10);
  jest
    .spyOn(api, "listRestaurantBranches")
    .mockResolvedValue([{ id: 12, pausedUntil: pausedUntil.toISOString() }]);
  resetRestaurantBranchesReadCache();
  const core = createKitchenCore(jest.fn());
  await createBranchReader(core, jest.fn()).read();
  expect(core.store.getState().pauseRecord?.resumeAt).toBe(pausedUntil.getTime());
});
