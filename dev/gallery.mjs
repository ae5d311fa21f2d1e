/** Opens a page with the design system's components in all their states; edits show at once. */
import { spawn } from "node:child_process";
import { join } from "node:path";
import { root, setUp } from "./tools/setup.mjs";

try {
  setUp();
  const expo = spawn("expo", ["start", "--web", ...process.argv.slice(2)], {
    cwd: join(root, "dev/gallery"),
    env: {
      ...process.env,
      // The main project checks the types here too; without this a second set-up would appear.
      EXPO_NO_TYPESCRIPT_SETUP: "1",
      // The server finds no parts to load later that lie outside this folder.
      EXPO_NO_METRO_LAZY: "1",
    },
    stdio: "inherit",
  });
  // The terminal sends Ctrl-C to the child too; this process only waits for it to end.
  process.on("SIGINT", () => {});
  process.on("SIGTERM", () => expo.kill("SIGTERM"));
  expo.on("exit", (code) => process.exit(code ?? 0));
} catch (error) {
  console.error(error.message);
  process.exit(1);
}
