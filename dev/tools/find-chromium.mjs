import { execFileSync } from "node:child_process";
import { accessSync, constants } from "node:fs";
import { delimiter, join } from "node:path";

const NAMES = ["chromium", "chromium-browser", "google-chrome", "chrome"];

function isProgram(path) {
  try {
    accessSync(path, constants.X_OK);
    return true;
  } catch {
    return false;
  }
}

const onPath = () =>
  (process.env.PATH ?? "")
    .split(delimiter)
    .flatMap((folder) => NAMES.map((name) => join(folder, name)))
    .find(isProgram);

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
  const setting = process.env.CHROMIUM;
  if (setting && !isProgram(setting)) throw new Error(`CHROMIUM names no program: ${setting}`);
  const found = setting || onPath();
  if (found) return found;
  installFromDebian();
  const installed = onPath();
  if (installed) return installed;
  throw new Error(
    "No Chromium found. Install it (on Debian: apt-get install chromium), or set CHROMIUM to the path of the program.",
  );
}
