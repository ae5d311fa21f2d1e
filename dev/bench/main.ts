import { buildAll } from "./builds.ts";
import { bytecodeFigures } from "./bytecode.ts";
import { dataFigures } from "./data.ts";
import { drawingFigures } from "./drawing.ts";
import type { Figure } from "./figure.ts";
import { openingFigures } from "./opening.ts";

const figures = [...openingFigures, ...bytecodeFigures, ...dataFigures, ...drawingFigures];

function row({ what, yardstick, limit }: Figure, ratio: number) {
  const [bound, holds] =
    "most" in limit
      ? [`at most ${limit.most}`, ratio <= limit.most]
      : [`at least ${limit.least}`, ratio >= limit.least];
  return [what, yardstick, ratio.toFixed(2), bound, holds ? "holds" : "DOES NOT HOLD"];
}

const print = ([what = "", yardstick = "", ratio = "", limit = "", verdict = ""]: string[]) =>
  console.log(
    `${what.padEnd(46)}${yardstick.padEnd(36)}${ratio.padStart(5)}  ${limit.padEnd(13)}${verdict}`,
  );

await buildAll();
print(["What", "Measured against", "Ratio", "Limit", ""]);
for (const figure of figures) print(row(figure, await figure.measure()));
