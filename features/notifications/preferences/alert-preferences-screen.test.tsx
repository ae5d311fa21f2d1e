/*
 * Drives the notification settings through the opened app, with requests answered by a
 * controllable test platform and the phone played by spies on pushDevice. The first tests check
 * that a switch moves before its save is answered and ends up right after a refusal or a late
 * read. The others change the phone's permission and let the app come back, then count how often
 * the device was registered.
 */
import { act, screen, waitFor } from "@testing-library/react-native";
import { openApp } from "@/dev/test/open-app";
import { useSessionStore } from "@/lib/account/session";
import { api } from "@/lib/api";
import { pushDevice } from "@/lib/push/push-device";

/**
 * Reads the state that a screen reader would get. It throws while the switch isn't drawn, so tests
 * wait for the switch with findByRole first.
 */
const isOn = (name: string) =>
  screen.getByRole("switch", { name }).props.accessibilityState.checked;

test("a switch shows its change at once, and goes back when the platform refuses it", async () => {
  const app = await openApp("/notification-settings");
  await screen.findByRole("switch", { name: "Payout updates" });
  await app.press("Payout updates", "switch");
  expect(isOn("Payout updates")).toBe(false);
  // The request carries just the changed key; the next line checks that the other preference kept
  // its value.
  expect(app.sent("PUT", "/preferences")).toEqual([{ payouts: false }]);
  expect(app.restaurant.preferences).toMatchObject({ payouts: false, orders: true });

  // The refusal comes after 500 ms, which leaves time to see the switch already off and Back
  // disabled. Once the wait is over the switch is on again and the message is shown.
  app.control.fail({ path: "/preferences", status: 503, delayMs: 500 });
  await app.press("New order alerts", "switch");
  expect(isOn("New order alerts")).toBe(false);
  expect(screen.getByRole("button", { name: "Back" })).toBeDisabled();
  await app.wait(5000);
  expect(isOn("New order alerts")).toBe(true);
  expect(screen.getByText(/^The service is temporarily unavailable/)).toBeOnTheScreen();
});

test("an answer from before a change doesn't undo it, however late it comes", async () => {
  const app = await openApp("/notification-settings");
  await screen.findByRole("switch", { name: "Payout updates" });
  // Read before the press, so payouts is still on in it. The save is held up for 1000 ms and this
  // old answer for 2000 ms, counted from when the mock is set up. The wait of 3000 ms outlasts
  // both, so the old answer would have had its chance to turn the switch on again.
  const former = await api.getNotificationPreferences();
  app.control.fail({ method: "PUT", path: "/preferences", delayMs: 1000 });
  await app.press("Payout updates", "switch");
  jest
    .spyOn(api, "getNotificationPreferences")
    .mockReturnValueOnce(new Promise((answer) => setTimeout(() => answer(former), 2000)));
  // A fresh token reads them anew.
  await act(() =>
    useSessionStore.setState(({ session }) => ({ session: session && { ...session } })),
  );
  await app.wait(3000);
  expect(isOn("Payout updates")).toBe(false);
});

test("a phone that shows no notifications says so, and how that can be changed", async () => {
  const permission = jest.spyOn(pushDevice, "permission").mockResolvedValue("undetermined");
  const openSettings = jest.spyOn(pushDevice, "openSystemScreen").mockResolvedValue({} as never);
  const app = await openApp("/notification-settings");
  // The app asks by itself first.
  await app.press("Not now");
  await screen.findByText("Device notifications are off");
  // The phone refuses from here on, so the state read after the question changes the banner's
  // button to the one for the device settings.
  permission.mockResolvedValue("denied");
  await app.press("Enable notifications");
  await screen.findByText(/^Notifications remain off/);
  await app.press("Open device settings");
  expect(openSettings).toHaveBeenCalledTimes(1);
});

describe("a phone that showed no notifications is registered once", () => {
  /** The phone itself, where staff have refused notifications. */
  function spyOnPhone() {
    // Both tokens are at hand from the start, so permission alone decides whether the phone gets
    // registered.
    jest.spyOn(pushDevice, "getDeviceToken").mockResolvedValue({ type: "android", data: "phone" });
    jest.spyOn(pushDevice, "getRelayToken").mockResolvedValue({ type: "expo", data: "phone" });
    const isAllowed = jest.spyOn(pushDevice, "isAllowed").mockResolvedValue(false);
    const permission = jest.spyOn(pushDevice, "permission").mockResolvedValue("denied");
    // spyOn returns a spy that is already in place together with its earlier calls, which would
    // spoil the check that nobody was asked.
    const askToAllow = jest.spyOn(pushDevice, "askToAllow").mockClear();
    const allow = () => {
      isAllowed.mockResolvedValue(true);
      permission.mockResolvedValue("granted");
    };
    return { allow, permission, askToAllow };
  }

  test("when staff come back from its settings, where they have allowed them", async () => {
    const { allow, askToAllow } = spyOnPhone();
    const app = await openApp("/notification-settings");
    await screen.findByText("Device notifications are off");
    await app.comeBack();
    await app.wait(1000);
    // Coming back without having allowed anything registers nothing.
    expect(app.restaurant.devices).toHaveLength(0);

    allow();
    await app.comeBack();
    await waitFor(() => expect(app.restaurant.devices).toHaveLength(1));
    expect(screen.queryByText("Device notifications are off")).toBeNull();
    // A further return, with the phone registered by now, must not send a second request.
    await app.comeBack();
    await app.wait(1000);
    expect(app.sent("POST", "/notifications/devices")).toHaveLength(1);
    expect(askToAllow).not.toHaveBeenCalled();
  });

  test("when they allow them in the system's question, which sends the app away and back", async () => {
    const { allow, permission, askToAllow } = spyOnPhone();
    permission.mockResolvedValue("undetermined");
    let answer = (_isAllowed: boolean) => {};
    // The promise runs its function at once, so answer holds the real resolver before the app
    // opens. The question stays open until the test answers it.
    askToAllow.mockReturnValue(new Promise((resolve) => (answer = resolve)));
    const app = await openApp("/notification-settings");
    // The app asks by itself first.
    await app.press("Enable notifications");
    // The return to the app comes before the answer, so both could set off a registration; one
    // request is expected.
    allow();
    await app.comeBack();
    answer(true);
    await waitFor(() => expect(app.restaurant.devices).toHaveLength(1));
    await app.wait(1000);
    expect(app.sent("POST", "/notifications/devices")).toHaveLength(1);
  });
});
