/*
 * Checks the date field through a small stateful owner, so that what is typed or picked comes back
 * as `value`, as it would in a form. The tests cover which message shows before and after the
 * field is left, how typed text is put into shape and replaced by a picked day, and what happens
 * to an open calendar when the field becomes read-only.
 */
import { fireEvent, render, screen, userEvent } from "@testing-library/react-native";
import { useState } from "react";
import { SuiteDateField, type SuiteDateFieldProps } from "./suite-date-field";

/**
 * `value` is just the starting text here; the local value and setter come after the spread, so
 * they win over the props.
 */
function Holiday({ value: start, ...props }: Partial<SuiteDateFieldProps>) {
  const [value, setValue] = useState(start ?? "");
  return <SuiteDateField label="Holiday" {...props} value={value} onChange={setValue} />;
}
const input = () => screen.getByPlaceholderText("YYYY-MM-DD");
/**
 * Null when no alert is on screen, so a row can expect silence with `null`.
 */
const message = () => screen.queryByRole("alert")?.props.children ?? null;

const INVALID = "Enter a date as YYYY-MM-DD";
const RANGE = "Date is out of range";

// An unfinished date such as "2026-0" is held back until the blur, while a full-length one that is
// impossible or out of range is reported at once. The rows for 9, 10, 20 and 21 September sit on
// either side of the two bounds.
test.each([
  { value: "", typing: null, left: null },
  { value: "2026-0", typing: null, left: INVALID },
  { value: "2026-02-30", typing: INVALID, left: INVALID },
  { value: "2026-09-09", typing: RANGE, left: RANGE },
  { value: "2026-09-10", typing: null, left: null },
  { value: "2026-09-20", typing: null, left: null },
  { value: "2026-09-21", typing: RANGE, left: RANGE },
  { value: "2026-02-30", error: "Already taken", typing: "Already taken", left: "Already taken" },
  { value: "2026-02-30", error: "", typing: null, left: null },
])("$value says $typing while typed and $left when left", async ({ typing, left, ...props }) => {
  await render(<Holiday min="2026-09-10" max="2026-09-20" {...props} />);
  expect(message()).toBe(typing);
  await fireEvent(input(), "blur");
  expect(message()).toBe(left);
});

test("dashes come by themselves, and a day picked in the calendar takes the place of the text", async () => {
  await render(<Holiday min="2026-09-10" locale="en-GB" />);
  await fireEvent.changeText(input(), "2026/09/1");
  expect(input()).toHaveDisplayValue("2026-09-1");
  // The text is now a complete day, so the calendar should open on September with the 12th
  // selected.
  await fireEvent.changeText(input(), "2026/09/12");

  const user = userEvent.setup();
  await user.press(screen.getByRole("button", { name: "Holiday" }));
  expect(screen.getByRole("button", { name: "Saturday, 12 September 2026" })).toBeSelected();
  expect(screen.getByRole("button", { name: "Wednesday, 9 September 2026" })).toBeDisabled();
  // The minimum is 10 September, so August has no day to offer and the way back is closed.
  expect(screen.getByRole("button", { name: "← August 2026" })).toBeDisabled();
  await user.press(screen.getByRole("button", { name: "→ October 2026" }));
  // This day is within reach after a single step to October, without turning to November itself.
  await user.press(screen.getByRole("button", { name: "Sunday, 1 November 2026" }));
  expect(input()).toHaveDisplayValue("2026-11-01");
  expect(screen.queryByRole("header")).toBeNull();
});

test("a field that becomes read-only closes its calendar", async () => {
  await render(<Holiday />);
  await userEvent.press(screen.getByRole("button", { name: "Holiday" }));
  expect(screen.getAllByRole("header")).toHaveLength(2);
  // The rerender keeps the component's state, so the calendar has to close because the field
  // reacts to `editable`.
  await screen.rerender(<Holiday editable={false} />);
  expect(screen.queryByRole("header")).toBeNull();
  expect(screen.getByRole("button", { name: "Holiday" })).toBeDisabled();
});
