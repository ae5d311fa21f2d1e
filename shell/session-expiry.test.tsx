/*
 * Runs the app from a session that ends to a new sign-in, and checks that the notice on the login
 * screen comes with the first and goes with the second.
 */
import { act, screen } from "@testing-library/react-native";
import { SAMPLE_PASSWORD, sampleAccounts } from "@/dev/platform/sample/accounts";
import { openApp } from "@/dev/test/open-app";
import { persistStaffSession } from "@/lib/account/auth";
import { api } from "@/lib/api";

const NOTICE = "Please sign in again to continue.";

test("a tablet whose session the platform ended says so, until somebody signs in", async () => {
  const { control, wait, address } = await openApp("/orders");
  control.reset();
  await wait(40_000);
  expect(address()).toBe("/login");
  expect(screen.getByText(NOTICE)).toBeOnTheScreen();

  // Signs in through the API, not the form, so the new session itself must clear the notice.
  await act(async () => {
    const { email: identifier } = sampleAccounts.owner;
    const answer = await api.loginWithPassword({ identifier, password: SAMPLE_PASSWORD });
    await persistStaffSession(answer);
  });
  await wait(1000);
  expect(screen.queryByText(NOTICE)).toBeNull();
});
