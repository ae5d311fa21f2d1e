/** Measures the app against plain yardsticks, both in the same run; fails when a figure doesn't hold. */
import { spawn } from "node:child_process";
import { findChromium } from "./tools/find-chromium.mjs";
import { root, setUp } from "./tools/setup.mjs";

try {
  setUp();
  const bench = spawn(
    "node",
    [
      "--disable-warning=MODULE_TYPELESS_PACKAGE_JSON",
      "--import=./dev/tools/ts-imports.mjs",
      "dev/bench/main.ts",
      ...process.argv.slice(2),
    ],
    { cwd: root, env: { ...process.env, CHROMIUM: findChromium() }, stdio: "inherit" },
  );
  bench.on("exit", (code) => process.exit(code ?? 1));
} catch (error) {
  console.error(error.message);
  process.exit(1);
}
