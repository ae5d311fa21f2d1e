/*
 * Checks what a screen reader gets from a banner, and that a failed load's retry button appears
 * and locks when it should.
 */
import { render, screen, userEvent } from "@testing-library/react-native";
import { SuiteBanner } from "./suite-banner";
import { SuiteLoadError } from "./suite-load-error";

test("warnings are read out as they come, hints are not", async () => {
  await render(<SuiteBanner tone="warning" title="Live updates are delayed" body="Wait." />);
  // Title and body are read as one name, joined by a full stop.
  expect(screen.getByRole("alert")).toHaveAccessibleName("Live updates are delayed. Wait.");
  await screen.rerender(<SuiteBanner title="Guests see changes at once" />);
  expect(screen.queryByRole("alert")).toBeNull();
});

test("a failed load can be tried again, once at a time", async () => {
  const onRetry = jest.fn();
  const words = { title: "The orders could not be loaded", retryLabel: "Try again" };
  await render(<SuiteLoadError {...words} />);
  // Without a handler there is nothing to press, so no button may show.
  expect(screen.queryByRole("button")).toBeNull();
  await screen.rerender(<SuiteLoadError {...words} onRetry={onRetry} />);
  await userEvent.press(screen.getByRole("button", { name: "Try again" }));
  await screen.rerender(<SuiteLoadError {...words} onRetry={onRetry} retrying />);
  // The button keeps its name while retrying, but this second press must not reach the handler:
  // the count stays at one.
  await userEvent.press(screen.getByRole("button", { name: "Try again", busy: true }));
  expect(onRetry).toHaveBeenCalledTimes(1);
});
