import AsyncStorage from "@react-native-async-storage/async-storage";
import { screen } from "@testing-library/react-native";
import { openApp } from "@/dev/test/open-app";
import { usePrefsStore } from "@/lib/account/prefs";

const mockSignIn = jest.fn();
jest.mock("@/features/auth/login-screen", () => ({ LoginScreen: () => mockSignIn() ?? null }));

const readPreferences = jest.mocked(AsyncStorage.multiGet);
const answer = readPreferences.getMockImplementation();
const after = (ms: number) => new Promise((resolve) => setTimeout(resolve, ms));

beforeEach(() => mockSignIn.mockClear());
afterEach(() => readPreferences.mockImplementation(answer));

test("a start asks for the orders of the branch that staff have chosen, and for no others", async () => {
  await openApp("/orders", "owner", {
    before: async (control) => {
      control.placeOrder();
      await usePrefsStore.getState().setSelectedBranchId(12);
      readPreferences.mockImplementation((keys) => after(200).then(() => answer?.(keys) ?? []));
    },
  });
  await screen.findByLabelText(/^Order TZ-/);
  const asked = jest.mocked(fetch).mock.calls.map(([address]) => String(address));
  const reads = asked.filter((address) => address.includes("/commerce/orders?"));
  expect(reads.filter((address) => !address.includes("branchId=12"))).toEqual([]);
});

test("a storage that hangs holds back no order", async () => {
  const app = await openApp("/orders", "owner", {
    before: (control) => {
      control.placeOrder();
      readPreferences.mockReturnValue(new Promise(() => {}));
    },
  });
  await app.wait(1500);
  expect(screen.getByLabelText(/^Order TZ-/)).toBeTruthy();
});

test.each([
  { screenOf: "home", address: "/(tabs)" },
  { screenOf: "the queue", address: "/orders" },
  { screenOf: "the history", address: "/orders/history" },
])("$screenOf draws the sign-in for nobody who is signed in", async ({ address }) => {
  await openApp(address);
  expect(mockSignIn).not.toHaveBeenCalled();
  await openApp(address, null);
  expect(mockSignIn).toHaveBeenCalled();
});
