/*
 * Checks what a restaurant can change about itself, from its profile and pauses to its menu and
 * stock, and the sales that it is told. Changes go through signed-in calls or straight into the
 * control's objects, and are read back the same way. Time is wound forward from 18:00 UTC, so that
 * what ends by itself can be seen before and at its moment.
 */
import { sampleBranches } from "./sample/accounts.ts";
import { platformUnderTest } from "./test-kit.ts";

const branch = `/api/v1/restaurant/branches/${sampleBranches.canalStreet}`;

test("a profile keeps what a change leaves out", async () => {
  const { as } = await platformUnderTest().signIn();
  const { json: before } = await as("GET", "/api/v1/merchant/profile");
  await as("PUT", "/api/v1/merchant/profile", { businessName: "Harbour", autoAcceptOrders: true });
  expect(await as("GET", "/api/v1/merchant/profile")).toEqual({
    status: 200,
    json: { ...before, businessName: "Harbour", autoAcceptOrders: true },
  });
});

test("a pause ends by itself, and a longer one replaces it", async () => {
  // The clock moves on by 45 minutes, so the token is given two hours.
  const { signIn, wind } = platformUnderTest({ accessTokenSeconds: 7200 });
  const { as } = await signIn();
  const pause = (pauseMinutes: number) =>
    as("PATCH", `${branch}/service-state`, { storeOpen: false, pauseMinutes, pauseKind: "manual" });
  const state = async () => {
    const [{ storeOpen, pausedUntil }] = (await as("GET", "/api/v1/restaurant/branches")).json;
    return { storeOpen, pausedUntil };
  };
  await pause(30);
  // Both pauses count from 18:00, so this one ends at 18:45. The end of the first, at 18:30, must
  // not open the branch.
  await pause(45);
  wind(30 * 60);
  expect(await state()).toEqual({ storeOpen: false, pausedUntil: "2026-05-08T18:45:00.000Z" });
  wind(15 * 60);
  expect(await state()).toEqual({ storeOpen: true, pausedUntil: null });
});

test("a dish that is sold out in one branch is on the other's menu, and back after its time", async () => {
  const { signIn, wind } = platformUnderTest({ accessTokenSeconds: 7200 });
  const { as } = await signIn();
  const { id } = (await as("GET", "/api/v1/catalog/menu/items")).json[0];
  const isAvailable = async (branchId: number) => {
    const full = `/api/v1/catalog/menu/sections/full?branchId=${branchId}`;
    return (await as("GET", full)).json[0].items[0].available;
  };
  const override = `/api/v1/catalog/menu/branches/${sampleBranches.canalStreet}/items/${id}`;
  await as("PUT", override, { availableOverride: false });
  expect(await isAvailable(sampleBranches.canalStreet)).toBe(false);
  expect(await isAvailable(sampleBranches.millRoad)).toBe(true);

  // Null takes the branch's own setting away, so the dish's availability counts there again. Left
  // at false, the override would keep the dish off the menu after 18:30.
  await as("PUT", override, { availableOverride: null });
  await as("PUT", `/api/v1/catalog/menu/items/${id}/availability`, {
    available: false,
    unavailableUntil: "2026-05-08T18:30:00Z",
  });
  expect(await isAvailable(sampleBranches.canalStreet)).toBe(false);
  // 1800 seconds from 18:00 is exactly 18:30, so the dish must be back at that moment, not just
  // after it.
  wind(1800);
  expect(await isAvailable(sampleBranches.canalStreet)).toBe(true);
});

test("an accepted order takes its portions off the count of its branch", async () => {
  const { platform } = platformUnderTest();
  const { menu } = platform.control.restaurant();
  const [dish] = menu.items.filter(({ stockCount }) => stockCount === 6);
  const { canalStreet, millRoad } = sampleBranches;
  menu.overrides.set(`${canalStreet}:${dish?.id}`, { stockCountOverride: 2 });
  const { sku = "", name = "" } = dish ?? {};
  const line = { sku, title: name, quantity: 3, unitPrice: 1, lineTotal: 3, currency: "GBP" };
  for (const branchId of [canalStreet, millRoad]) {
    const { orderNumber } = platform.control.placeOrder({ branchId, lines: [line] });
    platform.control.act(orderNumber, "accept");
  }
  // Three portions are taken from a count of 2, which stops at 0 rather than going to -1.
  expect(menu.overrides.get(`${canalStreet}:${dish?.id}`)?.stockCountOverride).toBe(0);
  // The second branch has no override, so its order takes from the dish itself: 6 - 3 = 3. The
  // first branch's order left this count alone.
  expect(dish?.stockCount).toBe(3);
});

test("a dish is written whole, and outlives its section", async () => {
  const { signIn } = platformUnderTest();
  const { as } = await signIn();
  const menu = "/api/v1/catalog/menu";
  const [{ id: sectionId }] = (await as("GET", `${menu}/sections`)).json;
  const dish = { sectionId, name: "Soup", pricePence: 500 };
  const extras = { photoUrl: "http://a/soup", description: "Hot.", prepTimeMinutes: 9 };
  const { id } = (await as("POST", `${menu}/items`, { ...dish, ...extras })).json;
  // Unlike the profile, a dish is replaced: extras that are left out are cleared to null.
  const { json } = await as("PUT", `${menu}/items/${id}`, { ...dish, stockCount: 4 });
  const cleared = { prepTimeMinutes: null, photoUrl: null, description: null };
  expect(json).toMatchObject({ stockCount: 4, ...cleared });

  await as("DELETE", `${menu}/sections/${sectionId}`);
  // Dishes without a section are gathered in a last entry that has no id.
  const last = (await as("GET", `${menu}/sections/full`)).json.at(-1);
  expect(last).not.toHaveProperty("id");
  expect(last.items).toContainEqual(expect.objectContaining({ id, sectionId: null }));
});

test("sales are told by the restaurant's own days", async () => {
  const { platform, signIn } = platformUnderTest();
  const { as } = await signIn();
  const sale = { status: "DELIVERED", foodAmount: 1500 } as const;
  // The restaurant's clock is an hour ahead of UTC here, so 22:59 is 23:59 on the 6th, and 23:00
  // below is midnight, the start of the 7th.
  platform.control.placeOrder({ ...sale, createdAt: "2026-05-06T22:59:00.000Z" });
  platform.control.placeOrder({ ...sale, createdAt: "2026-05-06T23:00:00.000Z" });
  // Falls on the right day, but a cancelled order is no sale, so the count stays at 1.
  platform.control.placeOrder({ ...sale, status: "CANCELLED", createdAt: "2026-05-07T12:00:00Z" });
  const range = "from=2026-05-07&to=2026-05-07";
  const { json } = await as("GET", `/api/v1/analytics/seller/dashboard?${range}`);
  expect(json.dailySalesSummary).toEqual([
    { day: "2026-05-07", currency: "GBP", totalSales: 1500, orderCount: 1 },
  ]);
});
