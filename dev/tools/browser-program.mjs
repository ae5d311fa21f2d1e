import { spawn } from "node:child_process";
import { findChromium } from "./find-chromium.mjs";
import { root } from "./setup.mjs";

/** Starts a TypeScript program that opens browsers; this process ends when it does. */
export function startWithBrowser(file, options) {
  const program = spawn(
    "node",
    [
      "--disable-warning=MODULE_TYPELESS_PACKAGE_JSON",
      "--import=./dev/tools/ts-imports.mjs",
      file,
      ...options,
    ],
    { cwd: root, env: { ...process.env, CHROMIUM: findChromium() }, stdio: "inherit" },
  );
  program.on("exit", (code) => process.exit(code ?? 1));
}
