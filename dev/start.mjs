/** Builds the app for the browser and starts it together with the platform's stand-in. */
import { spawn, spawnSync } from "node:child_process";
import { createServer } from "node:net";
import { parseArgs } from "node:util";
import { optionsHelp } from "./platform/options-help.mjs";
import { isSetUp, root, setUp } from "./tools/setup.mjs";
import { prepareForBrowser, webFolder } from "./tools/web-build.mjs";

const FIRST_PORT = 8790;

const isFree = (port) =>
  new Promise((resolve) => {
    const probe = createServer();
    probe.once("error", () => resolve(false));
    probe.listen(port, "127.0.0.1", () => probe.close(() => resolve(true)));
  });

async function freePort() {
  for (let port = FIRST_PORT; port < FIRST_PORT + 20; port += 1) {
    if (await isFree(port)) return port;
  }
  throw new Error(
    `Ports ${FIRST_PORT} to ${FIRST_PORT + 19} are all in use. Choose a free one with --port.`,
  );
}

/** The platform's help, once it has found nothing wrong with the options. */
function helpOn(options) {
  const { status, stdout } = spawnSync("node", ["dev/platform/main.ts", "--help", ...options], {
    cwd: root,
    encoding: "utf8",
    stdio: ["ignore", "pipe", "inherit"],
  });
  if (status !== 0) throw new Error("All options: npm start -- --help");
  return stdout.trim();
}

async function start(options) {
  // What is wrong with an option or a port is said before the build, not after it.
  const help = helpOn(options);
  const { values } = parseArgs({
    args: options,
    strict: false,
    options: { port: { type: "string" }, help: { type: "boolean" } },
  });
  if (values.help) return console.log(help);
  const wanted = values.port || process.env.PORT;
  if (wanted && !(await isFree(Number(wanted)))) {
    throw new Error(`Port ${wanted} is in use. Choose another with --port.`);
  }
  await prepareForBrowser();
  const port = wanted || String(await freePort());
  platform = spawn(
    "node",
    ["dev/platform/main.ts", "--web", webFolder, ...options, "--port", port],
    { cwd: root, stdio: "inherit" },
  );
  platform.on("exit", (code) => process.exit(code ?? 0));
}

let platform;

/** The platform closes its ports first; a build just ends. */
const stop = () => (platform ? platform.kill() : process.exit());
for (const signal of ["SIGINT", "SIGTERM", "SIGHUP"]) process.on(signal, stop);

const options = process.argv.slice(2);
try {
  if (options.includes("--help") && !isSetUp()) {
    console.log(`${optionsHelp}

After the first npm start, this also says how to sign in, and how to place an order or break something.`);
  } else {
    setUp();
    await start(options);
  }
} catch (error) {
  console.error(error.message);
  process.exit(1);
}
