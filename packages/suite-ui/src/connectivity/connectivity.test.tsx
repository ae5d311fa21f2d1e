/*
 * Checks the connectivity screen and its overlay: when buttons appear, where toasts are drawn, and
 * what the system's back button does. The shared words describe an offline state, and each test
 * adds just the actions that it needs.
 */
import { act, render, screen, userEvent } from "@testing-library/react-native";
import { SuiteToastProvider } from "../toasts/suite-toast-provider";
import { useSuiteToast } from "../toasts/use-suite-toast";
import { SuiteConnectivityOverlay } from "./suite-connectivity-overlay";
import { SuiteConnectivityScreen } from "./suite-connectivity-screen";

const words = {
  state: "offline",
  statusLabel: "Offline",
  title: "No connection",
  body: "New orders show once you are back online.",
  illustrationLabel: "No signal",
} as const;

test("a button needs both its label and its action, and shows when it is at work", async () => {
  const onRetry = jest.fn();
  const retry = { ...words, primaryActionLabel: "Try again", onPrimaryAction: onRetry };
  // A label without an action must give no button, since pressing it would do nothing.
  await render(<SuiteConnectivityScreen {...words} primaryActionLabel="Try again" />);
  expect(screen.queryByRole("button")).toBeNull();
  await screen.rerender(<SuiteConnectivityScreen {...retry} />);
  await userEvent.press(screen.getByRole("button", { name: "Try again" }));
  await screen.rerender(<SuiteConnectivityScreen {...retry} primaryLoading />);
  // The button keeps its name while loading, so a screen reader can still find it and hears that
  // it is busy.
  expect(screen.getByRole("button", { name: "Try again" })).toBeBusy();
  expect(onRetry).toHaveBeenCalledTimes(1);
});

test("what fails meanwhile is told above the overlay", async () => {
  // A component of its own, because the toast hook has to be called below the provider.
  function Gate() {
    const toast = useSuiteToast();
    const onPress = () => toast.show({ title: "Not saved" });
    return (
      <SuiteConnectivityOverlay {...words} secondaryAction={{ label: "Save again", onPress }} />
    );
  }
  await render(
    <SuiteToastProvider>
      <Gate />
    </SuiteToastProvider>,
  );
  await userEvent.press(screen.getByRole("button", { name: "Save again" }));
  // A modal is a window above the rest of the app, so a toast drawn outside it would be hidden
  // behind it. The search therefore starts from the modal and not from the whole screen.
  const [window] = screen.container.queryAll(({ type }) => type === "Modal");
  const toasts = window?.queryAll(({ props }) => props.accessibilityLabel === "Not saved");
  // Exactly one: none would mean that the toast is elsewhere, and two that it is drawn twice in
  // the window.
  expect(toasts).toHaveLength(1);
});

test("the system's back button doesn't lead out of the overlay", async () => {
  const onPress = jest.fn();
  const secondaryAction = { label: "See saved orders", onPress };
  await render(<SuiteConnectivityOverlay {...words} secondaryAction={secondaryAction} />);
  const [window] = screen.container.queryAll(({ props }) => props.onRequestClose);
  // On Android the system's back button calls this handler, so the test calls it directly.
  await act(() => window?.props.onRequestClose());
  expect(screen.getByRole("image", { name: "No signal" })).toBeOnTheScreen();
  // After the back request the overlay must still work, not just be visible.
  await userEvent.press(screen.getByRole("button", { name: "See saved orders" }));
  expect(onPress).toHaveBeenCalledTimes(1);
});
