/*
 * Checks how the steps are worked out from the platform's answers and when completion is reported.
 * Each test sets up a restaurant with appOnPlatform, alters its data, the preferences or the
 * faults, and calls the loading functions directly, without a screen.
 */
import { appOnPlatform } from "@/dev/test/app-on-platform";
import { usePrefsStore } from "@/lib/account/prefs";
import { loadOnboardingSteps, maybeCompleteOnboarding } from "./onboarding-steps";

/**
 * Reduces the result to the ids of the finished steps, still in checklist order.
 */
const doneSteps = async () =>
  (await loadOnboardingSteps()).filter(({ done }) => done).map(({ id }) => id);

test("a new restaurant has every step before it", async () => {
  const { restaurant } = await appOnPlatform("newcomer");
  // Differs from the row in the next test only in the opening time: "9:00" leaves the hours step
  // undone, "09:00" completes it. A row that merely exists is thus not enough.
  restaurant.hours = [{ dayOfWeek: 1, openTime: "9:00", closeTime: "17:00", closed: false }];
  expect(await loadOnboardingSteps()).toEqual([
    { id: "details", done: false, href: "/(tabs)/settings" },
    { id: "menu", done: false, href: "/(tabs)/menu" },
    { id: "payouts", done: false, href: "/earnings/setup" },
    { id: "hours", done: false, href: "/hours" },
    { id: "contract", done: false, href: "/legal" },
  ]);
  await maybeCompleteOnboarding();
  expect(restaurant.brand.onboardingCompletedAt).toBeUndefined();
});

test("each step is done by itself", async () => {
  const { restaurant } = await appOnPlatform("newcomer");
  restaurant.hours = [{ dayOfWeek: 1, openTime: "09:00", closeTime: "17:00", closed: false }];
  // The newcomer's details lack only a usable branch address, so a postcode completes that step.
  Object.assign(restaurant.branches[0] ?? {}, { postcode: "E1 0XD" });
  usePrefsStore.setState({ contractReviewed: true });
  expect(await doneSteps()).toEqual(["details", "hours", "contract"]);
  // Of this branch no address is known.
  usePrefsStore.setState({ selectedBranchId: 99 });
  expect(await doneSteps()).toEqual(["hours", "contract"]);
});

test("the platform hears when the last step is done", async () => {
  const { restaurant } = await appOnPlatform();
  // Without this the restaurant would count as completed from the start, and the assertion below
  // could not show that the call set the mark.
  restaurant.brand.onboardingCompletedAt = undefined;
  await maybeCompleteOnboarding();
  expect(restaurant.brand.onboardingCompletedAt).toBe("2026-05-08T18:00:00.000Z");
  expect(usePrefsStore.getState().onboardingSeen).toBe(true);
});

test("what the platform calls completed stays so", async () => {
  const { restaurant } = await appOnPlatform();
  // Empty hours alone would leave four steps done; the platform's completion mark overrides that
  // and keeps five.
  restaurant.hours = [];
  expect(await doneSteps()).toHaveLength(5);
});

test("one read is enough to show the steps", async () => {
  const { control } = await appOnPlatform();
  // Steps whose reads fail count as undone instead of failing the load. The contract step depends
  // on the brand and the preferences, so it survives.
  for (const path of ["/catalog/", "/merchant/", "/payouts/", "/branches"]) {
    control.fail({ status: 403, path });
  }
  control.restaurant().brand.onboardingCompletedAt = undefined;
  expect(await doneSteps()).toEqual(["contract"]);
});

test("without any answer the profile's error is told, and nothing is completed", async () => {
  const { control } = await appOnPlatform();
  // Every read fails here, but only the profile's fault carries this message, which shows whose
  // error is passed on. maybeCompleteOnboarding meets the same failure and must resolve without
  // marking anything.
  control.fail({ status: 403, path: "/merchant/profile", message: "No profile for you." });
  control.fail({ status: 403 });
  await expect(loadOnboardingSteps()).rejects.toThrow("No profile for you.");
  await maybeCompleteOnboarding();
  expect(usePrefsStore.getState().onboardingSeen).toBe(false);
});
