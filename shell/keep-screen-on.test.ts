/*
 * Opens the app at different hours and checks whether the window stays on. The mocked library
 * keeps its tags apart from the state of the window, so that the two can disagree as they do when
 * a window closes. Opening hours are set relative to now, and waiting moves the app across the
 * limits.
 */
import { screen, waitFor } from "@testing-library/react-native";
import { type OpenAppOptions, openApp } from "@/dev/test/open-app";
import { openAllWeek, openBetween } from "@/dev/test/opening-hours";

/** As on Android: what a window was set to goes with it, and the library doesn't notice. */
const mockWindow = { staysOn: false, isClosing: false, tags: new Set<string>() };
jest.mock("expo-keep-awake", () => ({
  activateKeepAwakeAsync: async (tag: string) => {
    // Only the first tag touches the window. A tag left over from a closed window therefore keeps
    // the next one from being switched on.
    if (mockWindow.tags.size === 0) mockWindow.staysOn = true;
    mockWindow.tags.add(tag);
  },
  deactivateKeepAwake: async (tag: string) => {
    // The window goes dark but the tag stays, since the error comes before the delete.
    if (mockWindow.isClosing) {
      Object.assign(mockWindow, { staysOn: false, isClosing: false });
      throw new Error("The app has no window.");
    }
    mockWindow.tags.delete(tag);
    if (mockWindow.tags.size === 0) mockWindow.staysOn = false;
  },
}));

type Control = Parameters<NonNullable<OpenAppOptions["before"]>>[0];

/** The published hours have long been over. */
function bringNight({ restaurant }: Control, minutesLeft: number, autoPauseKitchen: boolean) {
  restaurant().hours = openBetween(minutesLeft, -70);
  for (const branch of restaurant().branches) branch.autoPauseKitchen = autoPauseKitchen;
}

const staysOn = (expected: boolean) => waitFor(() => expect(mockWindow.staysOn).toBe(expected));

test("the screen stays on through a pause, which ends by itself", async () => {
  const app = await openApp("/", "owner", {
    before: (control) => Object.assign(control.restaurant(), { hours: openAllWeek() }),
  });
  await staysOn(true);
  await app.press("Pause", "switch");
  await app.press("Pause orders");
  await screen.findByRole("button", { name: "Resume Accepting Orders" });
  await app.wait(1000);
  await staysOn(true);
});

test("the screen stays on through an afternoon break", async () => {
  await openApp("/", "owner", {
    // Service ended 80 minutes ago, more than the hour that is looked back, and resumes in 100.
    // The look two hours ahead falls into it and keeps the screen on.
    before: (control) => Object.assign(control.restaurant(), { hours: openBetween(100, -80) }),
  });
  await screen.findByText("Restaurant closed");
  await staysOn(true);
});

test("at night the screen may go dark, whatever nobody collects, until five hours before service", async () => {
  const app = await openApp("/", "owner", {
    before(control) {
      // At 305 minutes before service the furthest look, 300 minutes ahead, still falls short.
      // After the six minutes below 299 are left, and it reaches the opening.
      bringNight(control, 305, true);
      // An order that waits for pickup must not keep the screen on by itself.
      control.placeOrder({ status: "READY_FOR_PICKUP", fulfillmentMode: "PICKUP" });
    },
  });
  await screen.findByText("Restaurant closed");
  await screen.findByText(/^1 order/);
  await staysOn(false);
  await app.wait(360_000);
  await staysOn(true);
});

test("at night the screen stays on where staff open and close by hand, until they close", async () => {
  const app = await openApp("/", "owner", {
    // Ten hours before service the opening hours can't keep the screen on, so what is seen here
    // comes from opening by hand alone.
    before: (control) => bringNight(control, 600, false),
  });
  const setOpen = (storeOpen: boolean) => {
    app.restaurant.profile.storeOpen = storeOpen;
    for (const branch of app.restaurant.branches) branch.storeOpen = storeOpen;
  };
  await screen.findByText("Incoming Orders");
  await staysOn(true);

  await app.press("Pause", "switch");
  await app.press("Pause orders");
  await screen.findByRole("switch", { name: "Resume" });
  await app.wait(10 * 60_000);
  await staysOn(true);
  // Now 31 minutes after the pause began, the switch offers "Pause" again, so the pause has ended
  // by itself.
  await app.wait(21 * 60_000);
  await screen.findByRole("switch", { name: "Pause" });
  await staysOn(true);

  setOpen(false);
  // Leaves the app a minute to take in the change made on the platform's side.
  await app.wait(60_000);
  await staysOn(false);
  setOpen(true);
  await app.wait(60_000);
  await staysOn(true);
});

test("the screen stays on in a window that follows another one", async () => {
  const app = await openApp("/", "owner", {
    before: (control) => Object.assign(control.restaurant(), { hours: openAllWeek() }),
  });
  await staysOn(true);
  mockWindow.isClosing = true;
  await app.comeBack();
  // Only a deactivation that failed resets this, so it proves that the old window was closed with
  // its tag left behind. The screen can come on again only because keepOn lets go of the tag
  // first.
  expect(mockWindow.isClosing).toBe(false);
  await staysOn(true);
});
