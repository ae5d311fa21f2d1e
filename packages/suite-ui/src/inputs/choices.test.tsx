/*
 * Tests the select, the segmented control and the switch through what a screen reader would find:
 * roles, names and states. The controls are given their values as props and report through
 * callbacks, so a test checks both what was reported and what is shown until new props arrive.
 */
import { render, screen, userEvent } from "@testing-library/react-native";
import { SuiteSegmented } from "./suite-segmented";
import { SuiteSelect, type SuiteSelectProps } from "./suite-select";
import { SuiteSwitch } from "./suite-switch";

const paper: SuiteSelectProps = {
  label: "Paper",
  options: [
    { value: "58", label: "58 mm", subtitle: "Small printers" },
    { value: "80", label: "80 mm" },
  ],
  onChange: () => {},
};
/**
 * A function, so that each use looks the field up afresh and sees its state after the last press
 * or rerender.
 */
const field = () => screen.getByRole("button", { name: "Paper" });

test("a select opens its options and reports the one that was picked", async () => {
  const onChange = jest.fn();
  await render(<SuiteSelect {...paper} value="58" onChange={onChange} />);
  expect(field()).toHaveAccessibilityValue({ text: "58 mm" });
  const user = userEvent.setup();
  await user.press(field());
  expect(field()).toBeExpanded();
  // The option's name joins its label and subtitle with a comma.
  expect(screen.getByRole("radio", { name: "58 mm, Small printers" })).toBeChecked();
  await user.press(screen.getByRole("radio", { name: "80 mm" }));
  expect(onChange).toHaveBeenCalledWith("80");
  expect(screen.queryByRole("radio")).toBeNull();
});

test("a value that no option has shows the placeholder; a select without options says so", async () => {
  await render(
    <SuiteSelect {...paper} value="112" options={[]} emptyLabel="No printers" error="" />,
  );
  // "112" matches no option, so the default placeholder stands in its place rather than the raw
  // value.
  expect(field()).toHaveAccessibilityValue({ text: "Select" });
  expect(screen.queryByRole("alert")).toBeNull();
  await userEvent.press(field());
  expect(screen.getByText("No printers")).toBeOnTheScreen();
});

test("a select that is disabled while open closes, and opens no more", async () => {
  await render(<SuiteSelect {...paper} />);
  await userEvent.press(field());
  await screen.rerender(<SuiteSelect {...paper} disabled />);
  expect(screen.queryByRole("radio")).toBeNull();
  await userEvent.press(field());
  // Enabling it again shows that the options were really closed. Had they only been hidden while
  // it was disabled, or had the press been remembered, they would appear now.
  await screen.rerender(<SuiteSelect {...paper} />);
  expect(screen.queryByRole("radio")).toBeNull();
});

test("a segment reports its key unless it is selected or disabled", async () => {
  const onChange = jest.fn();
  const items = [
    { key: "sms", label: "Phone" },
    { key: "email", label: "Email" },
    { key: "post", label: "Letter", disabled: true },
  ];
  await render(<SuiteSegmented items={items} value="sms" onChange={onChange} />);
  expect(screen.getByRole("tab", { name: "Phone" })).toBeSelected();
  for (const name of ["Phone", "Letter", "Email"]) {
    await userEvent.press(screen.getByRole("tab", { name }));
  }
  // The whole list of calls is compared, so a report from the selected "Phone" or the disabled
  // "Letter" would fail here as well.
  expect(onChange.mock.calls).toEqual([["email"]]);
});

test("a segment's single word shrinks, since two lines would break it anywhere", async () => {
  const items = [
    { key: "today", label: "Today" },
    { key: "week", label: "Last week" },
  ];
  await render(<SuiteSegmented items={items} value="week" onChange={jest.fn()} />);
  // "Today" has no space at which to wrap, so it gets one line; "Last week" can break between its
  // words and gets two.
  expect(screen.getByText("Today").props.numberOfLines).toBe(1);
  expect(screen.getByText("Last week").props.numberOfLines).toBe(2);
});

test("a switch asks for its opposite, but not while the last change is being saved", async () => {
  const onValueChange = jest.fn();
  const control = () => screen.getByRole("switch", { name: "Open on Monday" });
  const props = { accessibilityLabel: "Open on Monday", value: true, onValueChange };
  await render(<SuiteSwitch {...props} />);
  await userEvent.press(control());
  expect(onValueChange.mock.calls).toEqual([[false]]);
  // Still on, because `value` is still true: the switch shows its prop and waits for the caller to
  // change it.
  expect(control()).toBeChecked();

  await screen.rerender(<SuiteSwitch {...props} disabled loading />);
  await userEvent.press(control());
  // The one call is from the first press. While saving, the switch is busy and ignores presses,
  // but isn't faded as a merely disabled control might be.
  expect(onValueChange).toHaveBeenCalledTimes(1);
  expect(control()).toBeBusy();
  expect(control()).not.toHaveStyle({ opacity: 0.5 });
});
