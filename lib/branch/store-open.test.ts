import { appOnPlatform } from "@/dev/test/app-on-platform";
import { usePrefsStore } from "@/lib/account/prefs";
import { api } from "@/lib/api";
import { pauseRestaurant, resumeRestaurant, setRestaurantOpen } from "./store-open";

const serviceState = "/api/v1/restaurant/branches/12/service-state";

test("closing and opening reach the branch and the profile", async () => {
  const { restaurant, session } = await appOnPlatform();
  const profile = await api.getMerchantProfile(session.tenantId);
  await setRestaurantOpen(false, profile);
  expect(restaurant.branches.map(({ storeOpen }) => storeOpen)).toEqual([false, true]);
  expect(restaurant.profile.storeOpen).toBe(false);

  await setRestaurantOpen(true, profile);
  expect(restaurant.branches[0]?.storeOpen).toBe(true);
  expect(restaurant.profile).toMatchObject({ storeOpen: true, hotline: profile.hotline });
});

test("a pause of no length lasts a minute, on the branch that staff selected", async () => {
  const { restaurant, session } = await appOnPlatform();
  usePrefsStore.setState({ selectedBranchId: 13 });
  const profile = await api.getMerchantProfile(session.tenantId);
  await pauseRestaurant(profile, 0, "capacity");
  expect(restaurant.branches).toMatchObject([
    { storeOpen: true, pausedUntil: null },
    { storeOpen: false, pausedUntil: "2026-05-08T18:01:00.000Z", pauseKind: "capacity" },
  ]);

  await resumeRestaurant(profile);
  expect(restaurant.branches[1]).toMatchObject({ storeOpen: true, pausedUntil: null });
});

test("a branch that refuses the short way is closed by writing it whole", async () => {
  const { restaurant, session, control } = await appOnPlatform();
  const before = structuredClone(restaurant.branches[0]);
  const profile = await api.getMerchantProfile(session.tenantId);
  control.fail({ path: serviceState, status: 409 });
  await setRestaurantOpen(false, profile);
  expect(restaurant.branches[0]).toEqual({ ...before, storeOpen: false });
});

test("without a street, staff are told so", async () => {
  const { restaurant, session, control } = await appOnPlatform();
  Object.assign(restaurant.branches[0] ?? {}, { addressLine1: " " });
  control.fail({ path: serviceState, status: 409 });
  const profile = await api.getMerchantProfile(session.tenantId);
  await expect(setRestaurantOpen(true, profile)).rejects.toMatchObject({
    name: "BranchAddressIncompleteError",
    message: "BRANCH_ADDRESS_INCOMPLETE",
  });
});

test("a restaurant without a branch is paused through its profile, if that is complete", async () => {
  const { restaurant, session } = await appOnPlatform();
  restaurant.branches = [];
  const profile = await api.getMerchantProfile(session.tenantId);
  await pauseRestaurant({ ...profile, hoursJson: {} }, 30);
  expect(restaurant.profile.storeOpen).toBe(true);

  await pauseRestaurant({ ...profile, hoursJson: JSON.stringify(profile.hoursJson) }, 30);
  expect(restaurant.profile).toEqual({ ...profile, storeOpen: false });
});
