/*
 * Tests the modal window through SuiteSheet, once with real navigation and once with the system's
 * Modal replaced by a mock that records its props.
 */
import { act, render, screen } from "@testing-library/react-native";
import { router } from "expo-router";
import { Stack } from "expo-router/js-stack";
import { renderRouter } from "expo-router/testing-library";
import { type ModalProps, Text } from "react-native";
import { SuiteSheet } from "../sheets/suite-sheet";

afterEach(() => jest.restoreAllMocks());

test("a sheet waits behind a screen that opens meanwhile, and is there again after it", async () => {
  await renderRouter({
    _layout: () => <Stack screenOptions={{ headerShown: false }} />,
    index: () => <SuiteSheet visible title="Phone" onClose={() => {}} />,
    order: () => <Text>Order 17</Text>,
  });
  expect(screen.getByText("Phone")).toBeOnTheScreen();
  await act(async () => router.push("/order"));
  expect(screen.getByText("Order 17")).toBeOnTheScreen();
  // Hidden elements are searched too, so null means that the sheet is not rendered at all, not
  // merely covered.
  expect(screen.queryByText("Phone", { includeHiddenElements: true })).toBeNull();
  await act(async () => router.back());
  expect(screen.getByText("Phone")).toBeOnTheScreen();
});

test("a sheet has no window until it first opens, and keeps it to fade away", async () => {
  const SystemWindow = jest.fn((_: ModalProps) => null);
  // Modal is a getter on the react-native module, hence the spy on "get"; afterEach puts the real
  // one back.
  jest.spyOn(require("react-native"), "Modal", "get").mockReturnValue(SystemWindow);
  const sheet = (visible: boolean) => <SuiteSheet visible={visible} onClose={() => {}} />;
  await render(sheet(false));
  expect(SystemWindow).not.toHaveBeenCalled();
  await screen.rerender(sheet(true));
  expect(SystemWindow.mock.lastCall?.[0].visible).toBe(true);
  await screen.rerender(sheet(false));
  // Closing still renders the Modal, now with visible false; were it unmounted at once, nothing
  // would be left to fade.
  expect(SystemWindow.mock.lastCall?.[0].visible).toBe(false);
});
