/*
 * Checks how the selected branch's city leads to the regional settings that the app formats with,
 * and how support contacts are read. Branches and platform settings are mocked, while session,
 * selection and market live in real stores. The market isn't reset between tests, so each one
 * loads it before looking at it.
 */
import type { AuthSession, PlatformPublicConfig } from "@tamzo/api-client";
import { usePrefsStore } from "@/lib/account/prefs";
import { useSessionStore } from "@/lib/account/session";
import { api } from "@/lib/api";
import {
  getMarketSnapshot,
  hydrateMarketMoney,
  supportContactFromBranding,
  telHref,
} from "./market";
import { pickSelectedBranch } from "./selected-branch";

const ana: AuthSession = { accessToken: "a", tenantId: "bistro", role: "SELLER_ADMIN", userId: 1 };
/**
 * One id is text and one city is padded, so a match needs the id read as a number and the city
 * trimmed.
 */
const BRANCHES = [
  { id: "12", cityCode: " LEEDS " },
  { id: 13, cityCode: "LYON" },
];
const MARKETS: Record<string, PlatformPublicConfig> = {
  LEEDS: {
    market: { currency: "GBP", locale: "en_GB", timezone: "Europe/London", distanceUnit: "mi" },
  },
  LYON: { market: { currency: "EUR", locale: "not a locale", timezone: " " } },
  none: { market: { locale: "en-IE" } },
};

/**
 * A call without a city gets the general market under "none".
 */
const readConfig = jest
  .spyOn(api, "getPlatformPublicConfig")
  .mockImplementation(async (place) => MARKETS[place?.cityCode ?? "none"] ?? {});
const readBranches = jest.spyOn(api, "listRestaurantBranches").mockResolvedValue(BRANCHES);

const workOn = (selectedBranchId: number | null) => usePrefsStore.setState({ selectedBranchId });

beforeEach(async () => {
  // Forgets the recorded calls but keeps the mocked answers above.
  jest.clearAllMocks();
  await useSessionStore.getState().setSession(ana);
  workOn(12);
});

test("the market is that of the branch's city, with a locale that every formatter takes", async () => {
  await hydrateMarketMoney();
  expect(getMarketSnapshot()).toEqual({
    currency: "GBP",
    locale: "en-GB",
    timezone: "Europe/London",
    distanceUnit: "mi",
  });
  workOn(13);
  await hydrateMarketMoney();
  // The unusable locale becomes "en" and the missing unit "km". The blank timezone ends as
  // undefined, which toEqual treats like an absent key.
  expect(getMarketSnapshot()).toEqual({ currency: "EUR", locale: "en", distanceUnit: "km" });
});

test("another branch chosen while a market loads decides", async () => {
  const first = hydrateMarketMoney();
  // A second call for the same account and branch joins the load that is still running.
  expect(hydrateMarketMoney()).toBe(first);
  // The first load began for branch 12. Once its answer is in, the scope no longer matches and the
  // result is dropped, whichever load ends first.
  workOn(13);
  await Promise.all([hydrateMarketMoney(), first]);
  expect(getMarketSnapshot().currency).toBe("EUR");
});

test("without branches the general market counts, and without an answer the last one", async () => {
  readBranches.mockRejectedValueOnce(new Error("offline"));
  await hydrateMarketMoney();
  expect(getMarketSnapshot().locale).toBe("en-IE");
  // An answer would have brought en-GB for branch 12, so en-IE shows that the failed load left the
  // market alone.
  readConfig.mockRejectedValueOnce(new Error("offline"));
  await hydrateMarketMoney();
  expect(getMarketSnapshot().locale).toBe("en-IE");
});

// A branch that isn't in the list, or no choice at all, leads to the first one.
test.each([
  { chosen: 13, works: "LYON" },
  { chosen: 12, works: " LEEDS " },
  { chosen: 99, works: " LEEDS " },
  { chosen: null, works: " LEEDS " },
])("with branch $chosen chosen, the market is that of $works", ({ chosen, works }) => {
  expect(pickSelectedBranch(BRANCHES, chosen)?.cityCode).toBe(works);
});

test("the platform's support is called on the first number that it names", () => {
  const branding = { phone: " +44 20 7946 0100 ", contactPhone: "1", supportEmail: "" };
  expect(supportContactFromBranding(branding)).toEqual({ phone: "+44 20 7946 0100", email: null });
  expect(supportContactFromBranding(undefined)).toEqual({ phone: null, email: null });
  expect(telHref("+44 (20) 7946-0100")).toBe("tel:+442079460100");
  // Only seven digits are left, one fewer than a number needs; the plus isn't counted.
  expect(telHref("+12 34-567")).toBeNull();
});
