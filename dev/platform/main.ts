/*
 * Starts the platform and a receipt printer from the command line and keeps them running until a
 * signal stops them. Options are read and checked first, so a bad number ends the run before a
 * port is taken. The platform object is then handed to the server, and the printer starts last, as
 * the platform can do without it. Errors that escape main are printed as their message alone, with
 * exit code 1.
 */
import { parseArgs } from "node:util";
import { controlHelp } from "./control-routes.ts";
import { optionsHelp } from "./options-help.mjs";
import { createPlatform } from "./platform.ts";
import { drawTicket, startPrinter } from "./printer.ts";
import { SAMPLE_PASSWORD, sampleAccounts } from "./sample/accounts.ts";
import { startPlatformServer } from "./server.ts";

const help = `${optionsHelp}

Sign in with the password ${SAMPLE_PASSWORD} as
${Object.values(sampleAccounts)
  .map(({ email, role, tenantId }) => `  ${email.padEnd(32)} ${role}, ${tenantId}`)
  .join("\n")}

Behind the scene, for instance with curl -X POST http://127.0.0.1:8790/__control/orders
${controlHelp}`;

async function main() {
  const { values } = parseArgs({
    options: {
      port: { type: "string", default: "8790" },
      "printer-port": { type: "string", default: "9100" },
      web: { type: "string" },
      pace: { type: "string", default: "90" },
      "token-seconds": { type: "string", default: "900" },
      help: { type: "boolean", default: false },
    },
  });
  const numberOf = (name: "port" | "printer-port" | "pace" | "token-seconds") => {
    const number = Number(values[name]);
    // An empty text would turn into 0, so it is refused by itself; NaN fails the comparison, while
    // "0" passes.
    if (values[name] && number >= 0) return number;
    throw new Error(`--${name} needs a number, not "${values[name]}".`);
  };
  const [port, printerPort] = [numberOf("port"), numberOf("printer-port")];
  const options = {
    newOrderEverySeconds: numberOf("pace"),
    accessTokenSeconds: numberOf("token-seconds"),
  };
  if (values.help) {
    console.log(help);
    return;
  }
  const platform = createPlatform({ ...options, log: console.log });
  const server = await startPlatformServer({ platform, port, webRoot: values.web });
  // A failed start is logged and leaves printer undefined, so the platform runs on without one.
  const printer = await startPrinter({
    port: printerPort,
    onTicket: (text) => console.log(drawTicket(text)),
  }).catch((error: Error) => console.log(`${error.message} Choose another with --printer-port.`));

  console.log(`Open     ${server.url}`);
  console.log(`Sign in  ${sampleAccounts.owner.email}, ${SAMPLE_PASSWORD}`);
  if (printer) console.log(`Printer  127.0.0.1, port ${printer.port}`);
  console.log("Stop     Ctrl-C");

  // Each signal is caught once, so a second Ctrl-C ends a close that hangs.
  const stop = () => Promise.all([server.close(), printer?.close()]).then(() => process.exit(0));
  process.once("SIGINT", stop);
  process.once("SIGTERM", stop);
}

main().catch((error: Error) => {
  console.error(error.message);
  process.exitCode = 1;
});
