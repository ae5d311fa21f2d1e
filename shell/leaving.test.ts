/*
 * Runs the whole app against a sample platform and checks what is left behind when staff move
 * between screens or sign out. The first tests count the navigators in the stack. The others sign
 * out with an ended access token, then look at both sides: the session in the store, and the
 * devices and tokens the platform still knows.
 */
import { act, screen, waitFor } from "@testing-library/react-native";
import { router } from "expo-router";
import { SAMPLE_PASSWORD, sampleAccounts } from "@/dev/platform/sample/accounts";
import { openApp } from "@/dev/test/open-app";
import { logoutStaff, persistStaffSession } from "@/lib/account/auth";
import { useSessionStore } from "@/lib/account/session";
import { api } from "@/lib/api";
import { pushDevice } from "@/lib/push/push-device";

test("trips to a screen above the tabs and back leave one set of tabs running", async () => {
  const app = await openApp("/orders/history");
  // Three trips, so that a set of tabs left over by a trip would show up in the count.
  for (let trip = 0; trip < 3; trip += 1) {
    await app.press("Back");
    await screen.findByRole("tab", { name: /^Orders/ });
    await act(async () => router.push("/orders/history"));
    await screen.findByText("Order History");
  }
  expect(app.stack().filter((name) => name === "(tabs)")).toHaveLength(1);
});

test("a sign-out above the tabs leaves none of the last account's screens running", async () => {
  const app = await openApp("/orders/history");
  await app.press("Back");
  // Puts the history above tabs that are already running, so that the sign-out has both to clear
  // away.
  await act(async () => router.push("/orders/history"));
  await act(() => logoutStaff());
  await screen.findByLabelText("Password");
  expect(app.stack()).toEqual(["(auth)"]);
});

describe("a sign-out just after the access token has ended", () => {
  /** Somebody's phone, which gets the restaurant's messages, at the end of a shift. */
  async function openPhone() {
    jest.spyOn(pushDevice, "isAllowed").mockResolvedValue(true);
    jest.spyOn(pushDevice, "getDeviceToken").mockResolvedValue({ type: "android", data: "phone" });
    jest.spyOn(pushDevice, "getRelayToken").mockResolvedValue({ type: "expo", data: "phone" });
    const app = await openApp("/orders/history");
    // Without a registered device to begin with, the empty list after the sign-out would prove
    // nothing.
    await waitFor(() => expect(app.restaurant.devices).toHaveLength(1));
    // Two hours on. This sets the clock without running the timers in between.
    jest.setSystemTime(Date.now() + 7200 * 1000);
    return app;
  }

  test("ends the phone's messages and the session on the platform", async () => {
    const { restaurant } = await openPhone();
    const renewal = jest.spyOn(api, "refreshAccessToken");
    await act(() => logoutStaff());
    expect(restaurant.devices).toEqual([]);
    expect(useSessionStore.getState().session).toBeNull();
    // The spy's results are promises. The tokens they bring are the newest, so a 401 for this
    // refresh token shows that the platform itself has ended the session.
    const [renewed] = await Promise.all(renewal.mock.results.map(({ value }) => value));
    const afterwards = api.refreshAccessToken(renewed.refreshToken);
    await expect(afterwards).rejects.toMatchObject({ status: 401 });
  });

  test("leaves alone who signs in before the platform has renewed it", async () => {
    const { restaurant, control, wait } = await openPhone();
    // The renewal takes 5000 ms and the sign-out gets 1500, so the next sign-in falls in between.
    control.fail({ path: "/token/refresh", delayMs: 5000 });
    await act(async () => {
      const leaving = logoutStaff();
      await jest.advanceTimersByTimeAsync(1500);
      await leaving;
    });
    const { email: identifier } = sampleAccounts.owner;
    const answer = await api.loginWithPassword({ identifier, password: SAMPLE_PASSWORD });
    await act(() => persistStaffSession(answer));
    // Long enough for the late renewal to arrive, which must touch neither the new session nor its
    // device.
    await wait(10_000);
    expect(useSessionStore.getState().session).toMatchObject({ accessToken: answer.accessToken });
    expect(restaurant.devices).toHaveLength(1);
  });
});
