/*
 * Checks that a rating fills five stars from the left, with a fraction kept or, given `true`,
 * rounded: 0.46 to 0 and 0.5 to 1.
 */
import { ratingStarFill } from "./rating";

test.each([
  { value: 3.46, fills: [1, 1, 1, 0.46, 0], whole: [1, 1, 1, 0, 0] },
  { value: 4.5, fills: [1, 1, 1, 1, 0.5], whole: [1, 1, 1, 1, 1] },
  { value: 7, fills: [1, 1, 1, 1, 1], whole: [1, 1, 1, 1, 1] },
  { value: Number.NaN, fills: [0, 0, 0, 0, 0], whole: [0, 0, 0, 0, 0] },
])("a rating of $value fills its stars", ({ value, fills, whole }) => {
  expect(fills.map((_, star) => ratingStarFill(value, 5, star))).toEqual(fills);
  expect(whole.map((_, star) => ratingStarFill(value, 5, star, true))).toEqual(whole);
});
