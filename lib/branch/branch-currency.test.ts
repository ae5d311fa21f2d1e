/*
 * Checks that the currency comes from the selected branch and only when its code is usable. The
 * branch list is mocked, while session and selection are set in the real stores before each test.
 */
import { usePrefsStore } from "@/lib/account/prefs";
import { useSessionStore } from "@/lib/account/session";
import { api } from "@/lib/api";
import { resolveBranchCurrency } from "./branch-currency";
import { resetRestaurantBranchesReadCache } from "./restaurant-branches";

const readBranches = jest.spyOn(api, "listRestaurantBranches");

beforeEach(() => {
  // Without this a test could be answered with the list that an earlier one loaded.
  resetRestaurantBranchesReadCache();
  const session = { accessToken: "a", tenantId: "bistro", role: "SELLER_ADMIN" };
  useSessionStore.setState({ session });
  usePrefsStore.setState({ selectedBranchId: 13 });
});

test.each([
  { currency: " eur ", sells: "EUR" },
  { currency: "XXX", sells: undefined },
  { currency: "EURO", sells: undefined },
  { currency: null, sells: undefined },
])("a branch with the currency $currency sells in $sells", async ({ currency, sells }) => {
  // The selected branch comes second and has its id as text, so picking the first one would show
  // up as GBP.
  readBranches.mockResolvedValue([
    { id: 12, currency: "GBP" },
    { id: "13", currency: currency as string },
  ]);
  expect(await resolveBranchCurrency()).toBe(sells);
});

test("without branches or without staff there is no currency, and no failure", async () => {
  readBranches.mockRejectedValue(new Error("offline"));
  expect(await resolveBranchCurrency()).toBeUndefined();
  readBranches.mockResolvedValue([{ id: 13, currency: "GBP" }]);
  // The list is readable now, so only the lack of a session can account for the missing currency.
  useSessionStore.setState({ session: null });
  expect(await resolveBranchCurrency()).toBeUndefined();
});
