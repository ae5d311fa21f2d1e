/*
 * Opens a finished step from the checklist in the running app and checks that it lands there
 * directly, with onboarding recorded as seen.
 */
import AsyncStorage from "@react-native-async-storage/async-storage";
import { openApp } from "@/dev/test/open-app";
import { usePrefsStore } from "@/lib/account/prefs";
import { api } from "@/lib/api";

test("a step of the checklist opens without going by way of the home tab", async () => {
  const app = await openApp("/onboarding", "owner", { before: () => AsyncStorage.clear() });
  // The dashboard read stands for a visit to the home tab; the address alone would not reveal a
  // brief detour.
  const home = jest.spyOn(api, "getSellerDashboard");
  await app.press("Bank account and payouts, Completed");
  await app.wait(1000);
  expect(app.address()).toBe("/earnings/setup");
  expect(home).not.toHaveBeenCalled();
  expect(usePrefsStore.getState().onboardingSeen).toBe(true);
});
