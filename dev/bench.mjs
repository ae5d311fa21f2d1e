/** Measures the app against plain yardsticks, both in the same run; fails when a figure doesn't hold. */
import { startWithBrowser } from "./tools/browser-program.mjs";
import { setUp } from "./tools/setup.mjs";

try {
  setUp();
  await startWithBrowser("dev/bench/main.ts", process.argv.slice(2));
} catch (error) {
  console.error(error.message);
  process.exit(1);
}
