/** Draws every screen in its main states and sizes, side by side on one page. */
import { spawn } from "node:child_process";
import { findChromium } from "./tools/find-chromium.mjs";
import { root, setUp } from "./tools/setup.mjs";
import { buildForBrowser } from "./tools/web-build.mjs";

const options = process.argv.slice(2);

try {
  setUp();
  if (!options.includes("--help") && !options.includes("--built")) {
    console.log("Building the app for the browser.");
    const build = await buildForBrowser();
    if (build.code !== 0) throw new Error(`${build.output}\nThe app could not be built.`);
  }
  const screens = spawn(
    "node",
    [
      "--disable-warning=MODULE_TYPELESS_PACKAGE_JSON",
      "--import=./dev/tools/ts-imports.mjs",
      "dev/screens/main.ts",
      ...options,
    ],
    { cwd: root, env: { ...process.env, CHROMIUM: findChromium() }, stdio: "inherit" },
  );
  screens.on("exit", (code) => process.exit(code ?? 1));
} catch (error) {
  console.error(error.message);
  process.exit(1);
}
