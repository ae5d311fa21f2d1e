/*
 * Pins how `suiteColorAlpha` rounds, clamps and passes colours through, and that `suiteColors`
 * reads the palette set last.
 */
import { setSuiteStaticColors, suiteColorAlpha, suiteColors, suiteDarkColors } from "./tokens";

test.each([
  ["#075E4B", 0.09, "#075E4B17"],
  ["#075E4B", 0.1, "#075E4B1a"],
  ["#075E4B", 0.5, "#075E4B80"],
  ["#075E4B", 7, "#075E4Bff"],
  ["#075E4B", -1, "#075E4B00"],
  ["#FFF", 0.5, "#FFF"],
  ["rgba(0, 0, 0, 0.64)", 0.5, "rgba(0, 0, 0, 0.64)"],
])("%s at %s is %s", (color, alpha, result) => {
  expect(suiteColorAlpha(color, alpha)).toBe(result);
});

test("the colours for code outside components follow the palette in use", () => {
  expect(suiteColors.primary).toBe("#075E4B");
  // This sets state of the whole module and nothing puts it back, so a test added below starts
  // with the dark palette.
  setSuiteStaticColors(suiteDarkColors);
  expect(suiteColors.primary).toBe("#67C3A3");
  expect({ ...suiteColors }).toEqual(suiteDarkColors);
});
