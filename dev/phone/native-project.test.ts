import assert from "node:assert/strict";
import { readFileSync } from "node:fs";
import { test } from "node:test";

/** The native project is made by npm test. */
const read = (file: string) => readFileSync(`.cache/native-project/android/${file}`, "utf8");

test("a touched notification that starts the app finds it listening", () => {
  assert.match(read("gradle.properties"), /^EX_UPDATES_ANDROID_DELAY_LOAD_APP=false$/m);
});
