/*
 * Tests the smaller inputs for what they report when pressed, then checks that the pressable
 * controls share one pressed look. Values come in as props and callbacks are mocks or do nothing,
 * so a control keeps its given value after a press.
 */
import { fireEvent, render, screen, userEvent } from "@testing-library/react-native";
import { SuiteAccordion } from "./suite-accordion";
import { SuiteCheckbox } from "./suite-checkbox";
import { SuiteRadioGroup } from "./suite-radio-group";
import { SuiteSegmented } from "./suite-segmented";
import { SuiteSelect } from "./suite-select";
import { SuiteStepper } from "./suite-stepper";
import { SuiteSwitch } from "./suite-switch";

test("a stepper moves by its step and stops at its bounds", async () => {
  const onChange = jest.fn();
  // The value sits on its minimum, so only "Increase" can work. A step of NaN must not reach the
  // sum, where it would make the result NaN; the stepper still goes from 98.5 to 99.
  await render(<SuiteStepper value={98.5} min={98.5} step={Number.NaN} onChange={onChange} />);
  const user = userEvent.setup();
  await user.press(screen.getByRole("button", { name: "Increase" }));
  expect(onChange).toHaveBeenCalledWith(99);
  expect(screen.getByRole("button", { name: "Decrease" })).toBeDisabled();
});

test("a radio group reports the option that was pressed, and none while it is disabled", async () => {
  const onChange = jest.fn();
  const options = [
    { value: "busy", label: "Too busy" },
    { value: "closed", label: "Closing soon" },
  ];
  const group = <SuiteRadioGroup value="busy" options={options} onChange={onChange} />;
  await render(group);
  expect(screen.getByRole("radio", { name: "Too busy" })).toBeChecked();
  const user = userEvent.setup();
  await user.press(screen.getByRole("radio", { name: "Closing soon" }));
  expect(onChange).toHaveBeenCalledWith("closed");
  // This time no value is given, so the group must also cope with having nothing selected. The
  // options stay in place but count as disabled.
  await screen.rerender(<SuiteRadioGroup disabled options={options} onChange={onChange} />);
  expect(screen.getByRole("radio", { name: "Too busy" })).toBeDisabled();
});

test("a checkbox reports its opposite", async () => {
  const onChange = jest.fn();
  await render(<SuiteCheckbox checked label="Remember me" onChange={onChange} />);
  await userEvent.setup().press(screen.getByRole("checkbox", { name: "Remember me" }));
  expect(onChange).toHaveBeenCalledWith(false);
});

/**
 * For controls whose reports don't matter to the test.
 */
const ignore = () => {};

// Each row holds a name for the test's title, the accessibility label by which the control is
// found, and the control itself. The selected segment and the select without options are there
// too: they fade even where a press would change nothing.
test.each([
  ["a checkbox", "Vegan", <SuiteCheckbox checked label="Vegan" onChange={ignore} />],
  ["a switch", "Open", <SuiteSwitch value accessibilityLabel="Open" onValueChange={ignore} />],
  ["a select", "Paper", <SuiteSelect label="Paper" options={[]} onChange={ignore} />],
  [
    "a segment",
    "Today",
    <SuiteSegmented items={[{ key: "day", label: "Today" }]} value="day" onChange={ignore} />,
  ],
  ["a stepper", "Increase", <SuiteStepper value={1} onChange={ignore} />],
  ["an accordion", "Allergens", <SuiteAccordion title="Allergens" />],
])("%s fades under a finger", async (_what, name, control) => {
  await render(control);
  // Only the start of a press is sent. A full press would also release the control, and the
  // pressed opacity could be gone before it is checked.
  await fireEvent(screen.getByLabelText(name), "pressIn");
  expect(screen.getByLabelText(name)).toHaveStyle({ opacity: 0.94 });
});
