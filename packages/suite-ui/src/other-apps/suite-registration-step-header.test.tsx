/*
 * Checks that the header rounds and clamps its step count for both the eye and the screen reader.
 */
import { render, screen } from "@testing-library/react-native";
import { SuiteRegistrationStepHeader } from "./suite-registration-step-header";

test.each([
  { current: 2, total: 4, shown: "2 / 4" },
  { current: 0, total: 4, shown: "1 / 4" },
  { current: 7, total: 4, shown: "4 / 4" },
  { current: 2, total: 2.6, shown: "2 / 3" },
])("step $current of $total shows as $shown", async ({ current, total, shown }) => {
  await render(<SuiteRegistrationStepHeader title="Address" current={current} total={total} />);
  expect(screen.getByText(shown)).toBeOnTheScreen();
  // The shown text is split back into numbers, so "2 / 3" also demands a now of 2 and a max of 3.
  const [now, max] = shown.split(" / ").map(Number);
  expect(screen.getByRole("progressbar")).toHaveAccessibilityValue({ min: 1, now, max });
});
