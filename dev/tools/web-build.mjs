import { spawn } from "node:child_process";
import { renameSync, rmSync } from "node:fs";
import { join } from "node:path";
import { root } from "./setup.mjs";

export const webFolder = "dist/web";

/**
 * Built into the app as the platform's address. Whoever runs the app leads it to a real one:
 * dev/platform puts its own there as it serves, and dev/phone that of each test.
 */
export const builtInPlatform = "http://tamzo-platform.invalid";

/** It draws the maps too: they show where there is no internet. */
export const buildSettings = {
  CI: "1",
  EXPO_PUBLIC_API_BASE: builtInPlatform,
  EXPO_PUBLIC_OPENFREEMAP_TILES: `${builtInPlatform}/maps`,
  EXPO_PUBLIC_OPENSTREETMAP_PICTURES: `${builtInPlatform}/maps`,
};

/**
 * Runs a program and gives its exit code and everything it printed. It ends with this process, and
 * `exec` leaves no shell between the two that would keep the signal to itself.
 */
export function run(command, { cwd = root, env = {}, show = false } = {}) {
  return new Promise((resolve) => {
    const child = spawn(`exec ${command}`, {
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
    const end = () => child.kill("SIGKILL");
    process.once("exit", end);
    child.on("close", (code) => {
      process.off("exit", end);
      resolve({ code, output });
    });
  });
}

/** Replaces the last build only once the new one is whole: another start may be serving it. */
export async function buildForBrowser() {
  const fresh = `${webFolder}-${process.pid}`;
  const building = run(`expo export -p web --output-dir ${fresh}`, {
    env: buildSettings,
  });
  process.once("exit", () => rmSync(join(root, fresh), { recursive: true, force: true }));
  const build = await building;
  if (build.code === 0) {
    rmSync(join(root, webFolder), { recursive: true, force: true });
    renameSync(join(root, fresh), join(root, webFolder));
  }
  return build;
}

/** The same for people at a terminal, who read what went wrong. */
export async function prepareForBrowser() {
  console.log("Building the app for the browser.");
  const { code, output } = await buildForBrowser();
  if (code !== 0) throw new Error(`${output}\nThe app could not be built.`);
}
