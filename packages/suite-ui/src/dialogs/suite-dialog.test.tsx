/*
 * Checks the dialogs from two sides. A table of widths, font scales and labels goes straight to
 * the function that decides whether two buttons share a row, and rendered dialogs are pressed
 * under a fake clock. The clock matters because a freshly opened question ignores presses for a
 * moment.
 */
import { act, render, screen, userEvent } from "@testing-library/react-native";
import { shouldInlineDialogActions } from "./dialog-actions";
import { SuiteConfirmDialog } from "./suite-confirm-dialog";
import { SuiteDialog } from "./suite-dialog";

const fifteen = "Fifteen letters";

// The last row shows that width can decide alone: at 359 even the three letters of "Yes" don't
// bring the buttons side by side.
test.each([
  { width: 390, isTablet: false, label: fifteen, inline: false },
  { width: 800, isTablet: false, label: fifteen, inline: true },
  { width: 700, isTablet: true, label: fifteen, inline: true },
  { width: 400, isTablet: false, label: "Twelve chars", fontScale: 1.3, inline: false },
  { width: 400, isTablet: false, label: " Twelve chars ", fontScale: 0.8, inline: true },
  { width: 359, isTablet: false, label: "Yes", inline: false },
])("labels as long as $label at $width stand side by side: $inline", ({ label, inline, ...at }) => {
  const placement = { ...at, primaryLabel: label, secondaryLabel: "No" };
  expect(shouldInlineDialogActions({ ...placement, actionsLayout: "auto" })).toBe(inline);
  // Asking for "inline" by name wins in every row, also where "auto" has just answered false.
  expect(shouldInlineDialogActions({ ...placement, actionsLayout: "inline" })).toBe(true);
});

test("a busy dialog takes no presses and can't be dismissed", async () => {
  // The fake clock also runs on with real time, as userEvent waits between its steps and would
  // otherwise hang.
  jest.useFakeTimers({ advanceTimers: true });
  const calls = { onConfirm: jest.fn(), onClose: jest.fn() };
  const texts = { title: "Sure?", confirmLabel: "Delete", cancelLabel: "Keep" };
  await render(<SuiteConfirmDialog visible busy {...texts} {...calls} />);
  for (const name of ["Delete", "Keep", "Dismiss"]) {
    expect(screen.getByRole("button", { name })).toBeDisabled();
  }
  await screen.rerender(<SuiteConfirmDialog visible {...texts} {...calls} />);
  // Lets the pause after opening run out; a press during it would be ignored even though the
  // dialog is no longer busy.
  await act(() => jest.advanceTimersByTimeAsync(600));
  await userEvent.setup().press(screen.getByRole("button", { name: "Delete" }));
  expect(calls.onConfirm).toHaveBeenCalled();
});

test("a double tap on the button that opened a question doesn't answer it", async () => {
  jest.useFakeTimers({ advanceTimers: true });
  const onConfirm = jest.fn();
  const question = (visible: boolean) => (
    <SuiteConfirmDialog
      visible={visible}
      title="Sure?"
      confirmLabel="Delete"
      cancelLabel="Keep"
      onClose={jest.fn()}
      onConfirm={onConfirm}
    />
  );
  await render(question(true));
  // The second round closes and reopens the same mounted dialog, so the pause must start anew with
  // each opening and not just with the first.
  for (const _opening of ["first", "second"]) {
    // Forgets the confirmation of the round before, which would otherwise fail the check that the
    // early press does nothing.
    onConfirm.mockClear();
    const press = () => userEvent.setup().press(screen.getByRole("button", { name: "Delete" }));
    await press();
    expect(onConfirm).not.toHaveBeenCalled();
    await act(() => jest.advanceTimersByTimeAsync(600));
    await press();
    expect(onConfirm).toHaveBeenCalledTimes(1);
    await screen.rerender(question(false));
    await screen.rerender(question(true));
  }
});

test("there is no second choice without a first", async () => {
  const action = { label: "Only this", onPress: jest.fn() };
  await render(<SuiteDialog visible title="Sure?" onClose={jest.fn()} secondaryAction={action} />);
  expect(screen.queryByText("Only this")).toBeNull();
});
