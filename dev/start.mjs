/** Builds the app for the browser and starts it together with the platform's stand-in. */
import { spawn } from "node:child_process";
import { createServer } from "node:net";
import { root, setUp } from "./tools/setup.mjs";
import { prepareForBrowser, webFolder } from "./tools/web-build.mjs";

const FIRST_PORT = 8790;

const isFree = (port) =>
  new Promise((resolve) => {
    const probe = createServer();
    probe.once("error", () => resolve(false));
    probe.listen(port, "127.0.0.1", () => probe.close(() => resolve(true)));
  });

async function freePort() {
  if (process.env.PORT) {
    if (await isFree(Number(process.env.PORT))) return Number(process.env.PORT);
    throw new Error(`Port ${process.env.PORT} is in use. Set PORT to another one.`);
  }
  for (let port = FIRST_PORT; port < FIRST_PORT + 20; port += 1) {
    if (await isFree(port)) return port;
  }
  throw new Error(
    `Ports ${FIRST_PORT} to ${FIRST_PORT + 19} are all in use. Set PORT to a free one.`,
  );
}

let platform;

/** The platform closes its ports first; a build just ends. */
const stop = () => (platform ? platform.kill() : process.exit());
for (const signal of ["SIGINT", "SIGTERM", "SIGHUP"]) process.on(signal, stop);

try {
  setUp();
  const options = process.argv.slice(2);
  if (!options.includes("--help")) await prepareForBrowser();
  const port = String(await freePort());
  platform = spawn(
    "node",
    ["dev/platform/main.ts", "--port", port, "--web", webFolder, ...options],
    { cwd: root, stdio: "inherit" },
  );
  platform.on("exit", (code) => process.exit(code ?? 0));
} catch (error) {
  console.error(error.message);
  process.exit(1);
}
