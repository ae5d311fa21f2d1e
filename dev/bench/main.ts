/*
 * Builds first, then measures the chosen figures strictly one after another, so that none competes
 * with another for the machine. Each value is held against its limit and printed as a row of a
 * table. A single broken limit makes the exit code 1.
 */
import { buildAll } from "./builds.ts";
import { bytecodeFigures } from "./bytecode.ts";
import { dataFigures } from "./data.ts";
import { drawingFigures } from "./drawing.ts";
import type { Figure } from "./figure.ts";
import { insightsFigures } from "./insights.ts";
import { menuFigures } from "./menu.ts";
import { newsFigures } from "./news.ts";
import { openingFigures } from "./opening.ts";

/** With a word, only the figures whose name holds it. */
const [word = ""] = process.argv.slice(2);
const figures = [
  ...openingFigures,
  ...bytecodeFigures,
  ...dataFigures,
  ...drawingFigures,
  ...insightsFigures,
  ...newsFigures,
  ...menuFigures,
].filter(({ what }) => what.toLowerCase().includes(word.toLowerCase()));

function print([what = "", yardstick = "", value = "", limit = "", verdict = ""]: string[]) {
  const columns = [what.padEnd(45), yardstick.padEnd(32), value.padStart(5), limit.padEnd(12)];
  console.log([...columns, verdict].join("  "));
}

function holds({ limit }: Figure, value: number) {
  // A value of NaN fails either comparison, so it counts as not held.
  return "most" in limit ? value <= limit.most : value >= limit.least;
}

await buildAll();
print(["What", "Measured against", "Value", "Limit"]);
for (const figure of figures) {
  const { what, yardstick, limit } = figure;
  const value = await figure.measure();
  const bound = "most" in limit ? `at most ${limit.most}` : `at least ${limit.least}`;
  const isHeld = holds(figure, value);
  // Sets the code without leaving, so the remaining figures are still measured and printed.
  if (!isHeld) process.exitCode = 1;
  // Only the print is rounded: 1.504 shows as 1.50, yet does not hold "at most 1.5".
  const digits = Number.isInteger(value) ? 0 : 2;
  print([what, yardstick, value.toFixed(digits), bound, isHeld ? "holds" : "DOES NOT HOLD"]);
}
