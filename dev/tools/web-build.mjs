import { spawn } from "node:child_process";
import { root } from "./setup.mjs";

export const webFolder = "dist/web";

/** Stands in the built app for its API base; the stand-in puts its own address there as it serves. */
const placeholder = "http://tamzo-platform.invalid";

/** Runs a program and gives its exit code and everything it printed. */
export function run(command, { cwd = root, env = {}, show = false } = {}) {
  return new Promise((resolve) => {
    const child = spawn(command, {
      cwd,
      shell: true,
      env: { ...process.env, ...env },
      stdio: ["ignore", "pipe", "pipe"],
    });
    let output = "";
    for (const stream of [child.stdout, child.stderr]) {
      stream.on("data", (text) => {
        output += text;
        if (show) process.stderr.write(text);
      });
    }
    child.on("close", (code) => resolve({ code, output }));
  });
}

export const buildForBrowser = () =>
  run(`expo export -p web --output-dir ${webFolder}`, {
    env: { CI: "1", EXPO_PUBLIC_API_BASE: placeholder },
  });
