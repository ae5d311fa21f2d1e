/*
 * Runs the support screen in its two forms, the call before sign-in and the chat after it. The
 * public config is made to fail, to lack a usable number or to answer late, and the tests check
 * what the screen still offers. Opening an address is replaced by a spy, so that no phone app is
 * needed.
 */
import { act, screen, waitFor } from "@testing-library/react-native";
import { Linking } from "react-native";
import { control, openApp, startAfresh } from "@/dev/test/auth-under-test";
import { usePrefsStore } from "@/lib/account/prefs";
import { useSessionStore } from "@/lib/account/session";
import { api } from "@/lib/api";

const dial = jest.spyOn(Linking, "openURL");

beforeEach(async () => {
  // The reset drops the calls and answers left by an earlier test; it also drops the
  // implementation, so a resolving one is set again.
  dial.mockReset().mockResolvedValue();
  await startAfresh();
});

test("staff call support once its number could be read", async () => {
  control.fail({ path: "/public-config", status: 403 });
  const { press } = await openApp("/support");
  expect(await screen.findByText(/^Could not load the partner support number/)).toBeOnTheScreen();
  expect(screen.queryByRole("button", { name: "Call support" })).toBeNull();

  control.clearFaults();
  await press("Retry");
  // Only the next attempt is refused. The second press then succeeds, and both must have tried the
  // same link.
  dial.mockRejectedValueOnce(new Error("No such app"));
  await press("Call support");
  expect(await screen.findByText(/^The phone app could not be opened/)).toBeOnTheScreen();
  await press("Call support");
  expect(dial.mock.calls).toEqual([["tel:+442079460100"], ["tel:+442079460100"]]);
  await press("Back to sign in");
  expect(await screen.findByRole("button", { name: "Sign in" })).toBeOnTheScreen();
});

// In the last case a blank support number stands beside a filled phone, which must not be offered
// in its place.
test.each([{}, { supportPhone: "1234567" }, { supportPhone: " ", phone: "+44 20 7946 0100" }])(
  "a platform that names $supportPhone offers no call, and no excuse",
  async (branding) => {
    const read = jest.spyOn(api, "getPlatformPublicConfig").mockResolvedValue({ branding });
    await openApp("/support");
    // The button is missing during loading too, so its absence means something only once the
    // progress bar is gone.
    await waitFor(() => expect(screen.queryByRole("progressbar")).toBeNull());
    expect(screen.queryByRole("button", { name: "Call support" })).toBeNull();
    expect(screen.queryByRole("alert")).toBeNull();
    expect(screen.getByRole("button", { name: "Back to sign in" })).toBeEnabled();
    read.mockRestore();
  },
);

test("with a session there is the live chat, whatever becomes of the number", async () => {
  // The failure is due after 500 ms, when the session already exists. Advancing by 1000 ms lets it
  // arrive, and it must leave no trace on the chat form.
  control.fail({ path: "/public-config", status: 403, delayMs: 500 });
  const { press } = await openApp("/support");
  const session = await api.loginWithPassword({ identifier: "leyla", password: "pepper-2468" });
  await act(async () => {
    await useSessionStore.getState().setSession(session);
    await usePrefsStore.getState().hydrate();
    await usePrefsStore.getState().markOnboardingSeen();
  });
  expect(screen.queryByRole("button", { name: "Back to sign in" })).toBeNull();
  await act(async () => jest.advanceTimersByTime(1000));
  expect(screen.queryByText(/^Could not load/)).toBeNull();
  await press("Live chat");
  expect(await screen.findByText("The support chat")).toBeOnTheScreen();
});
