/**
 * Plays random evenings on the app's own modules: `npm run evenings -- 200` plays the first 200,
 * `npm run evenings -- 200 1000` those from 1000 on, and `npm run evenings -- 1 1007` that one
 * alone. The last line names each evening that ended badly.
 */
import { availableParallelism } from "node:os";
import { setUp } from "./tools/setup.mjs";
import { run } from "./tools/web-build.mjs";

/** Each run translates nothing anew, but its memory grows with every evening. */
const EVENINGS_A_RUN = 20;

const [count = 100, first = 1] = process.argv.slice(2).map(Number);
if (!(count >= 1 && first >= 1)) {
  console.error("How many evenings, and from which on: npm run evenings -- 200 1000");
  process.exit(1);
}
const left = Array.from({ length: count }, (_, place) => first + place);
const failed = [];

async function play() {
  while (left.length > 0) {
    const seeds = left.splice(0, EVENINGS_A_RUN);
    const { code, output } = await run("jest dev/evenings", { env: { EVENINGS: seeds.join() } });
    const bad = [...output.matchAll(/✕ evening (\d+)/g)].map(([, seed]) => Number(seed));
    // Without a word about any of them, none was played to its end.
    if (code !== 0) failed.push(...(bad.length > 0 ? bad : seeds));
    if (code !== 0) console.log(output.trim());
    else console.log(`ok  ${seeds[0]} to ${seeds.at(-1)}`);
  }
}

setUp();
const workers = Math.max(1, Math.floor(availableParallelism() / 2));
await Promise.all(Array.from({ length: workers }, play));
failed.sort((one, other) => one - other);
console.log(failed.length > 0 ? `Ended badly: ${failed.join(", ")}` : `All ${count} ended well.`);
process.exitCode = failed.length > 0 ? 1 : 0;
