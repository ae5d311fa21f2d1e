/*
 * Compares the sizes of two Android bundles on disk, so both builds have to be there before it
 * measures.
 */
import { globSync, statSync } from "node:fs";
import { builds } from "./builds.ts";
import type { Figure } from "./figure.ts";

function bytesOfCode(folder: string) {
  // Takes the first bundle that matches the pattern, so each folder should hold just one.
  const [file = ""] = globSync(`${folder}/_expo/static/js/android/*.hbc`);
  return statSync(file).size;
}

export const bytecodeFigures: Figure[] = [
  {
    what: "Bytecode for Android",
    yardstick: "an empty app with its libraries",
    limit: { most: 1.6 },
    measure: async () => bytesOfCode(builds.appForAndroid) / bytesOfCode(builds.emptyApp),
  },
];
