/*
 * Checks the slider's keyboard and screen reader paths on the rendered control, and the snapping
 * function by itself.
 */
import { fireEvent, render, screen } from "@testing-library/react-native";
import { snapSuiteSliderValue } from "./slider-value";
import { SuiteSlider } from "./suite-slider";

test("a slider moves by a step for an arrow key and for a screen reader", async () => {
  const onChange = jest.fn();
  const slider = { value: 20, step: 5, onChange, accessibilityLabel: "Time" };
  await render(<SuiteSlider {...slider} />);
  const control = () => screen.getByRole("adjustable", { name: "Time" });
  const press = (key: string) =>
    fireEvent(control(), "keyDown", { nativeEvent: { key }, preventDefault: () => {} });
  const increment = () =>
    fireEvent(control(), "accessibilityAction", { nativeEvent: { actionName: "increment" } });
  expect(control()).toHaveAccessibilityValue({ min: 0, max: 100, now: 20 });
  // Nothing feeds the reported value back, so the slider stays at 20: the arrow gives 15, Tab is
  // ignored, and the increment gives 25 rather than 20.
  await press("ArrowLeft");
  await press("Tab");
  await increment();
  expect(onChange.mock.calls).toEqual([[15], [25]]);

  // The count stays at the two earlier calls, so neither path reports while disabled.
  await screen.rerender(<SuiteSlider {...slider} disabled />);
  await press("ArrowLeft");
  await increment();
  expect(onChange).toHaveBeenCalledTimes(2);
  expect(control()).toBeDisabled();
});

// The second row gives the range backwards and still expects its larger end. A step of 0 leaves
// 6.4 as it is.
test.each([
  { value: 0.31, range: [0, 1], step: 0.1, snapped: 0.3 },
  { value: 12, range: [10, 0], step: 4, snapped: 10 },
  { value: 6.4, range: [5, 20], step: 5, snapped: 5 },
  { value: 6.4, range: [0, 20], step: 0, snapped: 6.4 },
])("$value in steps of $step is $snapped", ({ value, range, step, snapped }) => {
  expect(snapSuiteSliderValue(value, range[0] ?? 0, range[1] ?? 0, step)).toBe(snapped);
});
