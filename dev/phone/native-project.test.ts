/*
 * Checks settings in the generated Android project that the tests with a simulated phone can't
 * show.
 */
import assert from "node:assert/strict";
import { readFileSync } from "node:fs";
import { test } from "node:test";

/** The native project is made by npm test. */
const read = (file: string) => readFileSync(`.cache/native-project/android/${file}`, "utf8");

test("a touched notification that starts the app finds it listening", () => {
  assert.match(read("gradle.properties"), /^EX_UPDATES_ANDROID_DELAY_LOAD_APP=false$/m);
});

test("the alarm has a service that may play while the screen is dark", () => {
  const manifest = read("app/src/main/AndroidManifest.xml");
  // Excluding ">" keeps the match within one service tag, so another service's type can't satisfy
  // it.
  assert.match(manifest, /<service [^>]*AudioControlsService"[^>]*="mediaPlayback"/);
  assert.match(manifest, /"android.permission.FOREGROUND_SERVICE_MEDIA_PLAYBACK"\/>/);
});
