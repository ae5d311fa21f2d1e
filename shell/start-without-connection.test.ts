/*
 * Opens the app with a branch selected and the service switched off, then switches it on and
 * expects the market's timezone and distance unit to arrive without a restart.
 */
import { waitFor } from "@testing-library/react-native";
import { openApp } from "@/dev/test/open-app";
import { usePrefsStore } from "@/lib/account/prefs";
import { getMarketSnapshot } from "@/lib/branch/market";
import { useNetworkStore } from "@/lib/network";

test("a tablet that starts before its network learns the market once that is there", async () => {
  const app = await openApp("/", "owner", {
    before: async (control) => {
      await usePrefsStore.getState().setSelectedBranchId(12);
      control.setService(false);
    },
  });
  await waitFor(() => expect(useNetworkStore.getState().phase).toBe("offline"));
  // Still unset here, so the values expected below must arrive after the service returns.
  expect(getMarketSnapshot().timezone).toBeUndefined();
  app.control.setService(true);
  await app.wait(20_000);
  expect(getMarketSnapshot()).toMatchObject({ timezone: "Europe/London", distanceUnit: "mi" });
});
