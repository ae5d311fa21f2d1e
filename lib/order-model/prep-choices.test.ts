/*
 * Checks that a usable average is rounded and sorted in among the fixed choices, while 0 or a
 * non-number gives the default, which isn't listed twice.
 */
import { defaultPrepChoice, prepChoices } from "./prep-choices";

test.each([
  { average: "25", minutes: 25, choices: [15, 20, 25, 30, 45] },
  { average: 17.5, minutes: 18, choices: [15, 18, 20, 30, 45] },
  { average: 0, minutes: 20, choices: [15, 20, 30, 45] },
  { average: "x", minutes: 20, choices: [15, 20, 30, 45] },
])("an average of $average minutes offers $choices", ({ average, minutes, choices }) => {
  expect(defaultPrepChoice(average)).toBe(minutes);
  expect(prepChoices(average)).toEqual(choices);
});
