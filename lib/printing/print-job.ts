import { findTcpClient } from "./tcp-client";

export type PrinterProbeResult = { ok: true } | { ok: false; error: string };

const PRINT_LIMIT_MS = 4000;
const PROBE_LIMIT_MS = 2500;
/** Some printers drop what they have not read yet when the connection closes. */
const CLOSE_AFTER_MS = 250;

const INITIALISE = "\x1b@";
const LEFT_JUSTIFY = "\x1ba\0";
const FEED_FOUR_LINES = "\x1bd\x04";
const CUT = "\x1dV\0";

export function isTcpPrinterAvailable(): boolean {
  return findTcpClient() !== undefined;
}

/** Prints a text on one piece of paper and cuts it off. */
export async function printEscPosText(host: string, port: number, text: string): Promise<void> {
  if (!host.trim()) throw new Error("HOST_REQUIRED");
  if (!text.trim()) throw new Error("EMPTY_TICKET");
  const body = text.replace(/\r\n?/g, "\n");
  const job = INITIALISE + LEFT_JUSTIFY + body + FEED_FOUR_LINES + CUT;
  await send(host.trim(), port, job, PRINT_LIMIT_MS);
}

/** Whether a printer answers at this address. Nothing is printed. */
export async function probeEscPosPrinter(host: string, port: number): Promise<PrinterProbeResult> {
  if (!host.trim()) return { ok: false, error: "HOST_REQUIRED" };
  try {
    await send(host.trim(), port, INITIALISE, PROBE_LIMIT_MS);
    return { ok: true };
  } catch (error) {
    return { ok: false, error: asError(error).message };
  }
}

/** Sends one job on a connection of its own. A printer that hangs half-way is a failure in time. */
async function send(host: string, port: number, job: string, limitMs: number): Promise<void> {
  const client = findTcpClient();
  if (!client) throw new Error("TCP_SOCKET_UNAVAILABLE");
  await new Promise<void>((resolve, reject) => {
    let isConnected = false;
    let isOver = false;
    const finish = () => {
      socket.end();
      resolve();
    };
    const fail = (error: unknown) => {
      clearTimeout(limit);
      isOver = true;
      // The phone crashes over closing a connection that has yet to begin, as when others keep its
      // two threads waiting. Such a one ends by its own limit, or below.
      if (isConnected) socket.destroy();
      reject(asError(error));
    };
    const write = () => {
      isConnected = true;
      if (isOver) return socket.destroy();
      socket.write(job, "utf8", (error) => {
        if (error) return fail(error);
        clearTimeout(limit);
        setTimeout(finish, CLOSE_AFTER_MS);
      });
    };
    const socket = client.createConnection({ host, port, connectTimeout: limitMs }, write);
    const limit = setTimeout(() => fail(new Error("TCP_TIMEOUT")), limitMs);
    socket.on("error", fail);
  });
}

/** The phone's sockets report an error as a text. */
function asError(error: unknown): Error {
  return error instanceof Error ? error : new Error(String(error));
}
