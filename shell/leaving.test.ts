import { act, screen } from "@testing-library/react-native";
import { router } from "expo-router";
import { openApp } from "@/dev/test/open-app";
import { logoutStaff } from "@/lib/account/auth";

test("trips to a screen above the tabs and back leave one set of tabs running", async () => {
  const app = await openApp("/orders/history");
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
  await act(async () => router.push("/orders/history"));
  await act(() => logoutStaff());
  await screen.findByLabelText("Password");
  expect(app.stack()).toEqual(["(auth)"]);
});
