import { delay } from "@/lib/delay";
import { findTcpClient } from "./tcp-client";

export type PrinterProbeResult = { ok: true } | { ok: false; error: string };

/** How long one connection may take, and for how long a busy printer is tried again. */
type Patience = { limitMs: number; busyMs: number };

const PRINT: Patience = { limitMs: 4000, busyMs: 6000 };
const PROBE: Patience = { limitMs: 2500, busyMs: 2500 };
const RETRY_MS = 500;
/** A printer that is switched off is missed only after seconds. */
const AT_ONCE_MS = 1000;
/** Some printers drop what they have not read yet when the connection closes. */
const CLOSE_AFTER_MS = 250;

const INITIALISE = "\x1b@";
const LEFT_JUSTIFY = "\x1ba\0";
const FEED_FOUR_LINES = "\x1bd\x04";
const CUT = "\x1dV\0";

export function isTcpPrinterAvailable(): boolean {
  return findTcpClient() !== undefined;
}

/** Prints each text on a piece of paper of its own and cuts it off. */
export async function printEscPosText(
  host: string,
  port: number,
  ...texts: string[]
): Promise<void> {
  if (!host.trim()) throw new Error("HOST_REQUIRED");
  if (!texts.every((text) => text.trim())) throw new Error("EMPTY_TICKET");
  const pieces = texts.map(
    (text) => INITIALISE + LEFT_JUSTIFY + text.replace(/\r\n?/g, "\n") + FEED_FOUR_LINES + CUT,
  );
  await send(host.trim(), port, pieces.join(""), PRINT);
}

/** Whether a printer answers at this address. Nothing is printed. */
export async function probeEscPosPrinter(host: string, port: number): Promise<PrinterProbeResult> {
  if (!host.trim()) return { ok: false, error: "HOST_REQUIRED" };
  try {
    await send(host.trim(), port, INITIALISE, PROBE);
    return { ok: true };
  } catch (error) {
    return { ok: false, error: asError(error).message };
  }
}

/** Sends one job. Many printers refuse all others while they take one, and for a moment after it. */
async function send(host: string, port: number, job: string, patience: Patience): Promise<void> {
  for (let waitedMs = 0; ; waitedMs += RETRY_MS) {
    const refusal = await connectAndSend(host, port, job, patience.limitMs);
    if (!refusal) return;
    if (waitedMs >= patience.busyMs) throw refusal;
    await delay(RETRY_MS);
  }
}

/**
 * Sends one job on a connection of its own. A printer that hangs half-way is a failure in time.
 * Answers the error of a connection that was refused at once: nothing can have been printed.
 */
async function connectAndSend(host: string, port: number, job: string, limitMs: number) {
  const client = findTcpClient();
  if (!client) throw new Error("TCP_SOCKET_UNAVAILABLE");
  const began = Date.now();
  return new Promise<Error | undefined>((resolve, reject) => {
    let isConnected = false;
    let isOver = false;
    const finish = () => {
      socket.end();
      resolve(undefined);
    };
    const fail = (error: unknown) => {
      clearTimeout(limit);
      isOver = true;
      // The phone crashes over closing a connection that has yet to begin, as when others keep its
      // two threads waiting. Such a one ends by its own limit, or below.
      if (isConnected) socket.destroy();
      if (!isConnected && Date.now() - began < AT_ONCE_MS) resolve(asError(error));
      else reject(asError(error));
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
