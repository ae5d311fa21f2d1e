import { rmSync } from "node:fs";
import { join } from "node:path";
import { root } from "./setup.mjs";
import { buildSettings, run } from "./web-build.mjs";

const folder = "dist/android";
const scripts = `${folder}/_expo/static/js/android/*.js`;
const compiler = `hermesc/${process.platform === "darwin" ? "osx" : "linux64"}-bin/hermesc`;

/** The app for Android as a plain script, which dev/phone runs. */
export function buildForAndroid() {
  // The script of an earlier build has another name and would stay.
  rmSync(join(root, folder), { recursive: true, force: true });
  return run(`expo export -p android --no-bytecode --no-minify --output-dir ${folder}`, {
    env: buildSettings,
  });
}

/** Turns that script into what a phone gets, with the compiler of the phone's engine. */
export const compileForAndroid = () =>
  run(
    `node_modules/hermes-compiler/${compiler} -O -w -emit-binary -out ${folder}/index.hbc ${scripts}`,
  );
