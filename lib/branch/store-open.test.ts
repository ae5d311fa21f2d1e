import type { MerchantProfile } from "@tamzo/api-client";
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

test("a restaurant without a branch is paused through its profile", async () => {
  const { restaurant } = await appOnPlatform();
  restaurant.branches = [];
  const profile = structuredClone(restaurant.profile);
  restaurant.profile.hoursJson = JSON.stringify(profile.hoursJson);
  await pauseRestaurant(profile, 30);
  expect(restaurant.profile).toEqual({ ...profile, storeOpen: false });
});

test("a profile without hours is too bare to be written whole", async () => {
  const { restaurant } = await appOnPlatform();
  restaurant.profile.hoursJson = {};
  await pauseRestaurant(structuredClone(restaurant.profile), 30);
  expect(restaurant.profile.storeOpen).toBe(true);
});

test("without a branch and without hours, staff are told that nothing was closed", async () => {
  const { restaurant } = await appOnPlatform();
  restaurant.branches = [];
  restaurant.profile.hoursJson = {};
  const profile = structuredClone(restaurant.profile);
  await expect(setRestaurantOpen(false, profile)).rejects.toThrow("No branch is set up");
});

test.each([
  { written: "false", held: true, isOn: false },
  { written: undefined, held: true, isOn: true },
])("a pause leaves automatic accepting as it is: $written", async ({ written, held, isOn }) => {
  const { restaurant } = await appOnPlatform();
  const profile = { ...structuredClone(restaurant.profile), autoAcceptOrders: held };
  Object.assign(restaurant.profile, { autoAcceptOrders: written });
  await pauseRestaurant(profile, 30);
  expect(restaurant.profile.autoAcceptOrders).toBe(isOn);
});

describe("while the list of branches lacks the selected one", () => {
  async function workOnMillRoad() {
    const app = await appOnPlatform();
    usePrefsStore.setState({ selectedBranchId: 13 });
    const [canalStreet, millRoad] = structuredClone(app.restaurant.branches);
    jest.spyOn(api, "listRestaurantBranches").mockResolvedValue([{ id: 12 }]);
    return { ...app, canalStreet, millRoad, profile: structuredClone(app.restaurant.profile) };
  }
  afterEach(() => jest.restoreAllMocks());

  test("that one is closed, paused and opened, and no other", async () => {
    const { restaurant, canalStreet, millRoad, profile } = await workOnMillRoad();
    await setRestaurantOpen(false, profile);
    expect(restaurant.branches).toEqual([canalStreet, { ...millRoad, storeOpen: false }]);
    await pauseRestaurant(profile, 30);
    expect(restaurant.branches).toMatchObject([canalStreet, { pausedUntil: expect.any(String) }]);
    await resumeRestaurant(profile);
    expect(restaurant.branches).toMatchObject([canalStreet, { storeOpen: true }]);
  });

  test("staff are told why it can't be closed", async () => {
    const { restaurant, control, canalStreet, millRoad, profile } = await workOnMillRoad();
    control.fail({ path: "/13/service-state", status: 409, message: "Ask the owner first." });
    await expect(setRestaurantOpen(false, profile)).rejects.toThrow("Ask the owner first.");
    expect(restaurant.branches).toEqual([canalStreet, millRoad]);
  });
});

describe("what a colleague changed since the profile was read", () => {
  const operations = {
    closing: (profile: MerchantProfile) => setRestaurantOpen(false, profile),
    pausing: (profile: MerchantProfile) => pauseRestaurant(profile, 30),
    resuming: (profile: MerchantProfile) => resumeRestaurant(profile),
  };

  test.each(Object.entries(operations))("survives %s", async (_name, run) => {
    const { restaurant } = await appOnPlatform();
    const held = structuredClone(restaurant.profile);
    restaurant.profile.autoAcceptOrders = !held.autoAcceptOrders;
    restaurant.profile.hoursJson = { mon: { open: "11:00", close: "20:00", closed: false } };
    const { storeOpen: _, ...changed } = structuredClone(restaurant.profile);
    await run(held);
    expect(restaurant.profile).toMatchObject(changed);
  });

  test.each(Object.entries(operations))("doesn't keep staff from %s", async (name, run) => {
    const { restaurant, control } = await appOnPlatform();
    const held = structuredClone(restaurant.profile);
    control.fail({ method: "GET", path: "/merchant/profile", status: 403 });
    await run(held);
    const storeOpen = name === "resuming";
    expect([restaurant.profile.storeOpen, restaurant.branches[0]?.storeOpen]).toEqual([
      storeOpen,
      storeOpen,
    ]);
  });
});
