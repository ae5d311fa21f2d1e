/** Opens a page with the design system's components in all their states; edits show at once. */
import { spawn } from "node:child_process";
import { join } from "node:path";
import { root, setUp } from "./tools/setup.mjs";

/** Where the stand-in of the platform draws the maps; another gallery's serves as well. */
const MAPS_PORT = "8780";
const maps = `http://127.0.0.1:${MAPS_PORT}/maps`;

try {
  setUp();
  const platform = spawn(
    "node",
    ["dev/platform/main.ts", "--port", MAPS_PORT, "--printer-port", "0", "--pace", "0"],
    { cwd: root, stdio: "ignore" },
  );
  const expo = spawn("expo", ["start", "--web", ...process.argv.slice(2)], {
    cwd: join(root, "dev/gallery"),
    env: {
      ...process.env,
      // The main project checks the types here too; without this a second set-up would appear.
      EXPO_NO_TYPESCRIPT_SETUP: "1",
      // The server finds no parts to load later that lie outside this folder.
      EXPO_NO_METRO_LAZY: "1",
      EXPO_PUBLIC_OPENFREEMAP_TILES: maps,
      EXPO_PUBLIC_OPENSTREETMAP_PICTURES: maps,
    },
    stdio: "inherit",
  });
  // The terminal sends Ctrl-C to the child too; this process only waits for it to end.
  process.on("SIGINT", () => {});
  process.on("SIGTERM", () => expo.kill("SIGTERM"));
  expo.on("exit", (code) => {
    platform.kill();
    process.exit(code ?? 0);
  });
} catch (error) {
  console.error(error.message);
  process.exit(1);
}
