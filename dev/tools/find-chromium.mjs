import { execFileSync } from "node:child_process";
import { accessSync, constants } from "node:fs";
import { delimiter, join } from "node:path";

const NAMES = ["chromium", "chromium-browser", "google-chrome", "chrome"];

function onPath() {
  for (const folder of (process.env.PATH ?? "").split(delimiter)) {
    for (const name of NAMES) {
      const program = join(folder, name);
      try {
        accessSync(program, constants.X_OK);
        return program;
      } catch {
        // Not in this folder.
      }
    }
  }
}

function installFromDebian() {
  if (process.getuid?.() !== 0) return;
  const apt = (...words) => execFileSync("apt-get", words, { stdio: "ignore" });
  try {
    apt("update");
    apt("install", "-y", "--no-install-recommends", "chromium");
  } catch {
    // No Debian here, or no package source: the message below says what to do.
  }
}

/** The browser's program: the CHROMIUM setting, else from PATH, else installed where that works. */
export function findChromium() {
  if (process.env.CHROMIUM) return process.env.CHROMIUM;
  const found = onPath();
  if (found) return found;
  installFromDebian();
  const installed = onPath();
  if (installed) return installed;
  throw new Error(
    "No Chromium found. Install it (on Debian: apt-get install chromium), or set CHROMIUM to the path of the program.",
  );
}
