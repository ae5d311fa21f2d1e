import { ratingStarFill } from "./rating";
import { snapSuiteSliderValue } from "./slider-value";

test.each([
  { value: 3.46, fills: [1, 1, 1, 0.46, 0], whole: [1, 1, 1, 0, 0] },
  { value: 4.5, fills: [1, 1, 1, 1, 0.5], whole: [1, 1, 1, 1, 1] },
  { value: 7, fills: [1, 1, 1, 1, 1], whole: [1, 1, 1, 1, 1] },
  { value: Number.NaN, fills: [0, 0, 0, 0, 0], whole: [0, 0, 0, 0, 0] },
])("a rating of $value fills its stars", ({ value, fills, whole }) => {
  expect(fills.map((_, star) => ratingStarFill(value, 5, star))).toEqual(fills);
  expect(whole.map((_, star) => ratingStarFill(value, 5, star, true))).toEqual(whole);
});

test.each([
  { value: 0.31, range: [0, 1], step: 0.1, snapped: 0.3 },
  { value: 12, range: [10, 0], step: 4, snapped: 10 },
  { value: 6.4, range: [5, 20], step: 5, snapped: 5 },
  { value: 6.4, range: [0, 20], step: 0, snapped: 6.4 },
])("$value in steps of $step is $snapped", ({ value, range, step, snapped }) => {
  expect(snapSuiteSliderValue(value, range[0] ?? 0, range[1] ?? 0, step)).toBe(snapped);
});
