/*
 * Renders the two kinds of row and checks what a screen reader and a finger get from them: role,
 * spoken name, checked or selected state, and whether a press arrives. The last case looks at line
 * limits instead, after changing the window's font scale for all that is drawn.
 */
import { act, render, screen, userEvent } from "@testing-library/react-native";
import { Dimensions } from "react-native";
import { SuiteListRow } from "./suite-list-row";
import { SuiteNoticeRow } from "./suite-notice-row";

test("the chosen option of several is checked, a chosen row that opens something selected", async () => {
  const row = { title: "Harbour", subtitle: "12 Mill Lane", selected: true, onPress: jest.fn() };
  await render(<SuiteListRow {...row} accessibilityRole="radio" />);
  expect(screen.getByRole("radio", { name: "Harbour, 12 Mill Lane" })).toBeChecked();
  await screen.rerender(<SuiteListRow {...row} />);
  expect(screen.getByRole("button", { name: "Harbour, 12 Mill Lane" })).toBeSelected();
});

test("a disabled row takes no presses, and one without a press is only read", async () => {
  const onPress = jest.fn();
  await render(<SuiteListRow title="Payouts" disabled onPress={onPress} />);
  await userEvent.press(screen.getByRole("button", { name: "Payouts", disabled: true }));
  expect(onPress).not.toHaveBeenCalled();
  // Without `onPress` the pressable goes away and with it the role, while the spoken name stays on
  // a plain view.
  await screen.rerender(<SuiteListRow title="Payouts" />);
  expect(screen.queryByRole("button")).toBeNull();
  expect(screen.getByLabelText("Payouts")).toBeOnTheScreen();
});

test("a notice is read out as one sentence after the other", async () => {
  await render(<SuiteNoticeRow title="New review" meta="5 min ago" unread />);
  expect(screen.getByRole("button", { name: "New review. 5 min ago" })).toBeOnTheScreen();
});

test("enlarged letters cut no more of a notice than normal ones", async () => {
  const { fontScale, ...window } = Dimensions.get("window");
  // Letters twice as large need twice the lines for the same text: the title's limit of 2 becomes
  // 4, the body's 3 becomes 6.
  Dimensions.set({ window: { ...window, fontScale: 2 } });
  await render(<SuiteNoticeRow title="New review" body="Siobhán gave 5 out of 5." />);
  expect(screen.getByText("New review").props.numberOfLines).toBe(4);
  expect(screen.getByText("Siobhán gave 5 out of 5.").props.numberOfLines).toBe(6);
  // The dimensions outlive the test, so the old scale is put back, within `act` because the
  // mounted row redraws on the change.
  await act(() => Dimensions.set({ window: { ...window, fontScale } }));
});
