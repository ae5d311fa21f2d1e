/*
 * Runs the four builds that the measurements need and names the folders where they land.
 */
import { buildForBrowser, run, webFolder } from "../tools/web-build.mjs";

const cache = ".cache/bench";

export const builds = {
  appForBrowser: webFolder,
  appForAndroid: `${cache}/app`,
  /** For both. */
  emptyApp: `${cache}/empty`,
  /** Pages that draw or work out one thing, to be measured alone. */
  pages: `${cache}/pages`,
};

/**
 * The command runs three folders below the project's root, so the output path first climbs back
 * up. SCREENS reaches the app config there, which picks the folder of screens by it.
 */
const yardsticks = (screens: string, platforms: string, folder: string) =>
  run(`expo export ${platforms} --output-dir ../../../${folder}`, {
    cwd: "dev/bench/apps",
    env: { CI: "1", EXPO_NO_TYPESCRIPT_SETUP: "1", SCREENS: `./${screens}` },
  });

export async function buildAll() {
  console.log("Building the app and its yardsticks.");
  const steps = [
    buildForBrowser,
    () => run(`expo export -p android --output-dir ${builds.appForAndroid}`, { env: { CI: "1" } }),
    () => yardsticks("empty", "-p web -p android", builds.emptyApp),
    () => yardsticks("pages", "-p web", builds.pages),
  ];
  // One build at a time: the first that fails stops the rest, with its output in the error.
  for (const build of steps) {
    const { code, output } = await build();
    if (code !== 0) throw new Error(`${output}\nThe build failed.`);
  }
}
