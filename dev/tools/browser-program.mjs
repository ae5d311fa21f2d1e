import { spawn } from "node:child_process";
import { findChromium } from "./find-chromium.mjs";
import { root } from "./setup.mjs";

/**
 * Starts a TypeScript program that opens browsers; this process ends when it does. A missing browser
 * is noticed before `prepare`, which may take a while; whoever only asks for help needs neither.
 */
export async function startWithBrowser(file, options, prepare) {
  if (!options.includes("--help")) {
    process.env.CHROMIUM = findChromium();
    await prepare?.();
  }
  const program = spawn(
    "node",
    [
      "--disable-warning=MODULE_TYPELESS_PACKAGE_JSON",
      "--import=./dev/tools/ts-imports.mjs",
      file,
      ...options,
    ],
    { cwd: root, stdio: "inherit" },
  );
  program.on("exit", (code) => process.exit(code ?? 1));
}
