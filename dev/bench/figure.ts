/** One line of the table. */
export type Figure = {
  what: string;
  yardstick: string;
  /** The most that the ratio may be, or the least. */
  limit: { most: number } | { least: number };
  measure: () => Promise<number>;
};

type Measure = () => number | Promise<number>;

/** How many times as much the first costs as the second. Both take their turn in each round. */
export async function medianRatio(rounds: number, ours: Measure, yardstick: Measure) {
  const ratios: number[] = [];
  for (let round = 0; round < rounds; round += 1) {
    ratios.push((await ours()) / (await yardstick()));
  }
  return ratios.sort((a, b) => a - b)[Math.floor(rounds / 2)] ?? Number.NaN;
}

export async function millisecondsOf(work: () => unknown) {
  const start = performance.now();
  await work();
  return performance.now() - start;
}
