/*
 * Takes the leave guard through real navigation, over a menu, a dish, an order and a nested payout
 * stack that draws the same editor as the dish. `openEditor` signs staff in, pushes the dish above
 * the menu and hands back `back` and `press`. The tests then judge by two probes: whether the
 * editor is on the screen, and whether the question is. The editor has changes at all times, so
 * the outcome turns on its busy state, the session and what lies above it.
 */
import { act, fireEvent, screen, userEvent } from "@testing-library/react-native";
import { router } from "expo-router";
import { renderRouter } from "expo-router/testing-library";
import { useState } from "react";
import { Button, Text } from "react-native";
import { useSessionStore } from "@/lib/account/session";
import { Stack } from "@/navigation/stack";
import { useLeaveGuard } from "./use-leave-guard";

const session = { accessToken: "token", tenantId: "bistro", role: "RESTAURANT_ADMIN" };

function Editor() {
  // "Save" turns this on and nothing turns it off: a request that never ends.
  const [isBusy, setBusy] = useState(false);
  const { guard, leave } = useLeaveGuard({ hasChanges: true, isBusy });
  return (
    <>
      <Text>Dish</Text>
      <Button title="Save" onPress={() => setBusy(true)} />
      <Button title="Saved" onPress={() => leave(() => router.dismissTo("/"))} />
      {guard}
    </>
  );
}

async function openEditor() {
  jest.useFakeTimers({ advanceTimers: true });
  // The guard holds only with a session in the store; without one each way back would pass.
  useSessionStore.setState({ session });
  await renderRouter(
    {
      _layout: () => <Stack />,
      index: () => <Text>Menu</Text>,
      dish: Editor,
      "payout/_layout": () => <Stack />,
      "payout/index": Editor,
      order: () => <Text>Order 17</Text>,
    },
    { initialUrl: "/" },
  );
  // Pushed, not opened as the first address, so that the menu lies beneath to go back to.
  await act(async () => router.push("/dish"));
  const user = userEvent.setup();
  return {
    back: () => act(async () => router.back()),
    press: async (name: string) => {
      // A question takes no answer before it can be read.
      await act(() => jest.advanceTimersByTimeAsync(1000));
      await user.press(await screen.findByRole("button", { name }));
    },
  };
}

const question = () => screen.queryByText("Discard your changes?");
const isEditing = () => screen.queryByText("Dish") !== null;

test("a changed dish is left once staff agree to lose the changes", async () => {
  const { back, press } = await openEditor();
  await back();
  expect(isEditing()).toBe(true);
  await press("Keep editing");
  expect(question()).toBeNull();
  await back();
  await press("Discard changes");
  expect(isEditing()).toBe(false);
});

test("while a request runs the screen stays, without a question", async () => {
  const { back, press } = await openEditor();
  await press("Save");
  await back();
  // Being busy outweighs having changes: the guard returns before it tells the question's
  // listeners.
  expect([isEditing(), question()]).toEqual([true, null]);
  // From an order above it staff are led to what holds them back.
  await act(async () => router.push("/order"));
  await act(async () => router.dismissTo("/"));
  expect([isEditing(), question()]).toEqual([true, null]);
});

test("the screen's own way on passes, and so does a sign-out", async () => {
  const first = await openEditor();
  await first.press("Saved");
  expect([isEditing(), question()]).toEqual([false, null]);

  const second = await openEditor();
  // The changes are still there, but without a session the guard no longer holds.
  await act(async () => useSessionStore.setState({ session: null }));
  await second.back();
  expect([isEditing(), question()]).toEqual([false, null]);
});

test("staff who are at an order when a save ends stay there, and come back to the menu", async () => {
  const { back } = await openEditor();
  // Found before the order covers it: the press stands for a save that ends while staff are
  // elsewhere.
  const saved = screen.getByRole("button", { name: "Saved" });
  await act(async () => router.push("/order"));
  await fireEvent.press(saved);
  expect(screen.getByText("Order 17")).toBeOnTheScreen();
  // One step back passes two screens: the dish gets the focus, and its waiting way on leads to the
  // menu.
  await back();
  expect([isEditing(), question()]).toEqual([false, null]);
});

test("a way out from above a half-filled form shows the form first, and then leads on", async () => {
  const { press } = await openEditor();
  const open = (address: string) => act(async () => router.push(address));
  const toMenu = () => act(async () => router.dismissTo("/"));
  await open("/order");
  await toMenu();
  expect(screen.queryByText("Order 17")).toBeNull();
  await press("Keep editing");
  expect([isEditing(), question()]).toEqual([true, null]);

  // A second form above the first has its own question, and staff who keep it are asked no other.
  await open("/payout");
  await open("/order");
  await toMenu();
  // Payout and dish would both be removed. Payout answers first and marks the action as answered,
  // so the dish stays silent.
  await press("Keep editing");
  await act(async () => router.back());
  await press("Discard changes");
  expect([isEditing(), question()]).toEqual([true, null]);

  await open("/payout");
  await open("/order");
  await toMenu();
  // Discarding sends a copy of the action. It is no longer the answered one, so the dish now asks.
  await press("Discard changes");
  expect([isEditing(), question() !== null]).toEqual([true, true]);
  await press("Discard changes");
  expect(screen.getByText("Menu")).toBeOnTheScreen();
});
