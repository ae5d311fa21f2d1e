/*
 * Opens the whole app and checks what its start does with slow, hanging or failing storage, and
 * whether the sign-in shows up where it shouldn't. The preferences are read through a mocked
 * multiGet, which single tests replace and afterEach puts back.
 */
import AsyncStorage from "@react-native-async-storage/async-storage";
import { screen } from "@testing-library/react-native";
import { openApp } from "@/dev/test/open-app";
import { usePrefsStore } from "@/lib/account/prefs";

const mockSignIn = jest.fn();
// Counts the draws of the sign-in. A component may not always return undefined in React, hence the
// null.
jest.mock("@/features/auth/login-screen", () => ({ LoginScreen: () => mockSignIn() ?? null }));

const readPreferences = jest.mocked(AsyncStorage.multiGet);
const answer = readPreferences.getMockImplementation();
const after = (ms: number) => new Promise((resolve) => setTimeout(resolve, ms));

beforeEach(() => mockSignIn.mockClear());
afterEach(() => readPreferences.mockImplementation(answer));

test("a start asks for the orders of the chosen branch only, and before the day's figures", async () => {
  await openApp("/orders", "owner", {
    before: async (control) => {
      control.placeOrder();
      await usePrefsStore.getState().setSelectedBranchId(12);
      // Holds the stored branch back for 200 ms, so a start that didn't wait for it would ask for
      // orders without branchId=12.
      readPreferences.mockImplementation((keys) => after(200).then(() => answer?.(keys) ?? []));
    },
  });
  await screen.findByLabelText(/^Order TZ-/);
  const calls = jest.mocked(fetch).mock.calls.map(([address]) => String(address));
  const asked = calls.filter((address) => /\/commerce\/orders\?|\/seller\/dashboard/.test(address));
  expect(asked[0]).toContain("/commerce/orders?");
  // What remains after the filter are order requests without the branch; the dashboard is exempt
  // here, as only its place in the order matters.
  expect(asked.filter((address) => !/branchId=12|dashboard/.test(address))).toEqual([]);
});

test.each([
  { storage: "hangs", answer: () => new Promise<never>(() => {}) },
  { storage: "fails", answer: () => Promise.reject(new Error("busy")) },
])("a storage that $storage holds back no order", async ({ answer }) => {
  const app = await openApp("/orders", "owner", {
    before: (control) => {
      control.placeOrder();
      readPreferences.mockImplementation(answer);
    },
  });
  // The order has to be there after 1.5 seconds and the ringing text after 5.5 in all, though the
  // storage has given nothing by then.
  await app.wait(1500);
  expect(screen.getByLabelText(/^Order TZ-/)).toBeTruthy();
  await app.wait(4000);
  expect(screen.getByText("Kitchen ringtone is playing until you respond")).toBeTruthy();
  expect(app.address()).toBe("/orders");
});

test.each([
  { screenOf: "home", address: "/(tabs)" },
  { screenOf: "the queue", address: "/orders" },
  { screenOf: "the history", address: "/orders/history" },
])("$screenOf draws the sign-in for nobody who is signed in", async ({ address }) => {
  await openApp(address);
  expect(mockSignIn).not.toHaveBeenCalled();
  // Shows that the mock does notice a sign-in, without which the check above would prove nothing.
  await openApp(address, null);
  expect(mockSignIn).toHaveBeenCalled();
});
