/*
 * Opens the queue through an address that names a tab, twice, and expects the tab to open and its
 * name to leave the address both times.
 */
import { act, screen } from "@testing-library/react-native";
import { router } from "expo-router";
import { openApp } from "@/dev/test/open-app";

const ready = () => screen.findByRole("tab", { name: "Ready, 0 orders", selected: true });

test("the address leads to the same part of the queue as often as it is asked to", async () => {
  const app = await openApp("/orders?tab=ready");
  await ready();
  expect(app.address()).toBe("/orders");

  // Leaving the tab in between shows that the second, identical request works too.
  await app.press("New, 0 orders", "tab");
  await act(async () => router.push({ pathname: "/(tabs)/orders", params: { tab: "ready" } }));
  await ready();
  expect(app.address()).toBe("/orders");
});
