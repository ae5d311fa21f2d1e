/*
 * Checks that odd progress values still give a percentage from 0 to 100, shown and announced
 * alike, and that ring sizes are brought into a range that can be drawn.
 */
import { render, screen } from "@testing-library/react-native";
import { normalizeSuiteProgressRing } from "./progress";
import { SuiteProgressRing } from "./suite-progress-ring";

// 0.125 makes 12.5, which `Math.round` takes up to 13.
test.each([
  { progress: Number.NaN, percent: 0 },
  { progress: 1.7, percent: 100 },
  { progress: -0.2, percent: 0 },
  { progress: 0.125, percent: 13 },
])("$progress reads $percent%", async ({ progress, percent }) => {
  await render(<SuiteProgressRing progress={progress} accessibilityLabel="Time left" />);
  expect(screen.getByText(`${percent}%`)).toBeOnTheScreen();
  expect(screen.getByRole("progressbar", { name: "Time left" })).toHaveAccessibilityValue({
    now: percent,
  });
});

// A size that is no number gets the default of 72, while a stroke of 0 is a number and only rises
// to the minimum of 1.
test.each([
  { size: 10, strokeWidth: 8, ring: { size: 24, strokeWidth: 8 } },
  { size: Number.NaN, strokeWidth: 0, ring: { size: 72, strokeWidth: 1 } },
  { size: 72, strokeWidth: 100, ring: { size: 72, strokeWidth: 36 } },
])("a ring of $size and $strokeWidth can be drawn", ({ size, strokeWidth, ring }) => {
  expect(normalizeSuiteProgressRing(size, strokeWidth)).toEqual(ring);
});
