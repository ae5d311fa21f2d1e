import { act, screen } from "@testing-library/react-native";
import { router } from "expo-router";
import { Stack } from "expo-router/js-stack";
import { renderRouter } from "expo-router/testing-library";
import { Text } from "react-native";
import { SuiteSheet } from "../sheets/suite-sheet";

test("a sheet waits behind a screen that opens meanwhile, and is there again after it", async () => {
  await renderRouter({
    _layout: () => <Stack screenOptions={{ headerShown: false }} />,
    index: () => <SuiteSheet visible title="Phone" onClose={() => {}} />,
    order: () => <Text>Order 17</Text>,
  });
  expect(screen.getByText("Phone")).toBeOnTheScreen();
  await act(async () => router.push("/order"));
  expect(screen.getByText("Order 17")).toBeOnTheScreen();
  expect(screen.queryByText("Phone", { includeHiddenElements: true })).toBeNull();
  await act(async () => router.back());
  expect(screen.getByText("Phone")).toBeOnTheScreen();
});
