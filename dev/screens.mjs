/** Draws every screen in its main states and sizes, side by side on one page. */
import { startWithBrowser } from "./tools/browser-program.mjs";
import { setUp } from "./tools/setup.mjs";
import { prepareForBrowser } from "./tools/web-build.mjs";

const options = process.argv.slice(2);

try {
  setUp();
  const prepare = options.includes("--built") ? undefined : prepareForBrowser;
  await startWithBrowser("dev/screens/main.ts", options, prepare);
} catch (error) {
  console.error(error.message);
  process.exit(1);
}
