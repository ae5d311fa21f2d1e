/*
 * Drives the onboarding screen through the whole app against a simulated platform. Each test
 * starts from a fresh app with a stored session and hydrated preferences, then changes the
 * restaurant's data or injects faults before opening the address. Between them they cover a failed
 * first read, a failed renewal, a finished checklist and a session that arrives late.
 */
import { act, screen } from "@testing-library/react-native";
import { router } from "expo-router";
import { SAMPLE_PASSWORD, sampleTenants } from "@/dev/platform/sample/accounts";
import { control, openApp, startAfresh } from "@/dev/test/auth-under-test";
import { usePrefsStore } from "@/lib/account/prefs";
import { useSessionStore } from "@/lib/account/session";
import { api } from "@/lib/api";

// The order counts: the reset comes first, as it would otherwise undo the sign-in that the screen
// needs before it loads anything.
beforeEach(async () => {
  await startAfresh();
  const session = await api.loginWithPassword({ identifier: "leyla", password: SAMPLE_PASSWORD });
  await useSessionStore.getState().setSession(session);
  await usePrefsStore.getState().hydrate();
});

/**
 * A function, so that the restaurant is looked up when a test asks for it, after beforeEach has
 * run, and not while the module loads.
 */
const restaurant = () => control.restaurant(sampleTenants.restaurant);
/**
 * A string name has to match the whole accessible name, so the tests spell out both label and
 * status.
 */
const row = (name: string) => screen.getByRole("button", { name });

test("a checklist that nothing could be read of comes on demand, and stays when it can't be renewed", async () => {
  // With the completion mark in place all five steps would count as done, whatever the menu and
  // hours hold.
  restaurant().brand.onboardingCompletedAt = undefined;
  restaurant().menu.items = [];
  restaurant().hours = [];
  control.fail({ status: 403, message: "The kitchen is closed to you." });
  const { press } = await openApp("/onboarding");
  expect(await screen.findByText("The kitchen is closed to you.")).toBeOnTheScreen();
  expect(screen.queryByText("Your checklist")).toBeNull();

  control.clearFaults();
  await press("Try again");
  // Details, payouts and contract are done, menu and hours are not: 3 / 5 gives 60%. Menu is the
  // first undone step and so the current one, which leaves hours locked although the later
  // contract step is done.
  expect(await screen.findByText("3 of 5 complete")).toBeOnTheScreen();
  expect(screen.getByText("60%")).toBeOnTheScreen();
  expect(row("Restaurant details, Completed")).toBeEnabled();
  expect(row("Upload menu and pricing, Start Upload menu and pricing")).toBeEnabled();
  expect(row("Operating hours, Not started yet")).toBeDisabled();
  expect(row("Review contract, Completed")).toBeEnabled();
  expect(screen.queryByRole("button", { name: "Open restaurant home" })).toBeNull();

  control.fail({ status: 403 });
  await act(async () => router.push("/offline"));
  // The answers just read would do for a moment.
  await act(async () => jest.advanceTimersByTimeAsync(1000));
  expect(await screen.findByText("No connection")).toBeOnTheScreen();
  // Coming back gives the screen focus again and starts a new load. That load fails, but the steps
  // read earlier are kept, so the retry button and the old count appear together.
  await act(async () => router.back());
  expect(await screen.findByRole("button", { name: "Try again" })).toBeOnTheScreen();
  expect(screen.getByText("3 of 5 complete")).toBeOnTheScreen();
});

test("a restaurant that has set up everything goes on to its home", async () => {
  const { press } = await openApp("/onboarding");
  expect(await screen.findByText("5 of 5 complete")).toBeOnTheScreen();
  await press("Open restaurant home");
  expect(await screen.findByText("The tabs")).toBeOnTheScreen();
});

test("the checklist waits for the session that a restart finds", async () => {
  const { session } = useSessionStore.getState();
  // Imitates the time before the stored session is read. No load may start yet, so no error may
  // show either; setting the session below is what sets off the first read.
  useSessionStore.setState({ session: null, hydrated: false });
  await openApp("/onboarding");
  await act(async () => jest.advanceTimersByTimeAsync(500));
  expect(screen.queryByRole("alert")).toBeNull();
  await act(async () => useSessionStore.setState({ session, hydrated: true }));
  expect(await screen.findByText("5 of 5 complete")).toBeOnTheScreen();
});
