import { spawnSync } from "node:child_process";
import { existsSync, readFileSync, writeFileSync } from "node:fs";
import { delimiter, join } from "node:path";
import { fileURLToPath } from "node:url";

export const root = fileURLToPath(new URL("../..", import.meta.url));
const stamp = join(root, "node_modules/.tamzo-installed");

const lockFile = () => readFileSync(join(root, "package-lock.json"), "utf8");

export const isSetUp = () => existsSync(stamp) && readFileSync(stamp, "utf8") === lockFile();

/**
 * Installs what the lock file names, once for each of its versions. After the first install the
 * project's own Node stands first in PATH: start children as `node`, since `process.execPath` may
 * be a system's Node that is too old for the framework.
 */
export function setUp() {
  if (!isSetUp()) {
    console.log("Installing the project's packages, once. This takes a minute.");
    const install = spawnSync("npm", ["ci", "--no-audit", "--no-fund", "--loglevel=error"], {
      cwd: root,
      stdio: ["ignore", "inherit", "inherit"],
    });
    if (install.status !== 0) {
      throw new Error(
        `The packages could not be installed; npm says why above. It needs the internet and Node 20 or newer; this is ${process.versions.node}.`,
      );
    }
    writeFileSync(stamp, lockFile());
  }
  process.env.PATH = join(root, "node_modules/.bin") + delimiter + process.env.PATH;
  process.env.EXPO_OFFLINE = "1";
  process.env.EXPO_NO_TELEMETRY = "1";
}
