/*
 * Puts the platform behind a real HTTP server, so that apps, browsers and command-line tools can
 * reach it. Each request is read in full and then goes one of three ways by its path: to the
 * control commands, to the platform itself, or to the files of the built app. Chats come in as
 * upgrades and are handled apart from this. A timer moves the platform's time on until close,
 * which has to stop the timer and cut what is still open before the server can finish.
 */
import { createServer, type IncomingMessage, type ServerResponse } from "node:http";
import type { AddressInfo } from "node:net";
import { PassThrough } from "node:stream";
import { setTimeout as sleep } from "node:timers/promises";
import { runControl } from "./control-routes.ts";
import type { Platform, PlatformRequest } from "./platform.ts";
import { Refusal } from "./routes.ts";
import { serveChats } from "./serve-chats.ts";
import { readWebFile } from "./web-files.ts";

export type PlatformServerOptions = {
  platform: Platform;
  /** 0 takes any free port. */
  port: number;
  /** The folder of the built app, served at the same address. */
  webRoot?: string;
  host?: string;
};

/** How often the platform's time moves on by itself. */
const TICK_MS = 250;

/**
 * The name must end at a slash or the end of the path: /api and /api/v1 match, /apis does not and
 * is looked up as a file.
 */
const platformPaths = /^\/(api|maps|media|payout-setup)(\/|$)/;

export async function startPlatformServer(options: PlatformServerOptions) {
  const { platform, port, host = "127.0.0.1" } = options;
  const server = createServer((request, response) => {
    // serve is async, so without this catch an error in it would be an unhandled rejection.
    serve(options, request, response).catch((error: unknown) => {
      console.error(error);
      if (response.headersSent) response.destroy();
      else send(response, 500, "text/plain", "The stand-in failed; its terminal says why.");
    });
  });
  await new Promise<void>((resolve, reject) => {
    // A port that cannot be taken is reported by an event and not thrown by listen.
    server.once("error", (error: NodeJS.ErrnoException) => {
      const isBusy = error.code === "EADDRINUSE";
      reject(isBusy ? new Error(`Port ${port} is in use. Choose another one.`) : error);
    });
    server.listen(port, host, resolve);
  });
  const chats = serveChats(server, platform);
  const ticking = setInterval(platform.advance, TICK_MS);
  // Read after listening, because with port 0 the number is not known before.
  const { port: ownPort } = server.address() as AddressInfo;

  return {
    port: ownPort,
    url: `http://${host}:${ownPort}`,
    close() {
      clearInterval(ticking);
      // Upgraded sockets are not among those that closeAllConnections ends, and the server's close
      // would wait for them.
      for (const socket of chats.clients) socket.terminate();
      server.closeAllConnections();
      return new Promise<void>((resolve) => server.close(() => resolve()));
    },
  };
}

async function serve(
  { platform, webRoot }: PlatformServerOptions,
  request: IncomingMessage,
  response: ServerResponse,
) {
  const asked = await read(request);
  const path = asked.path.split("?")[0] ?? "";
  if (path.startsWith("/__control")) return control(platform, asked, path, response);
  if (platformPaths.test(path)) return answer(platform, asked, response);

  // Scripts get the host that the browser asked for, so the app calls back to the address it was
  // loaded from.
  const file = webRoot && (await readWebFile(webRoot, path, `http://${asked.headers.host}`));
  if (file) return send(response, 200, file.type, file.content);
  send(response, 404, "text/plain", `There is no ${path} here.`);
}

async function read(request: IncomingMessage): Promise<PlatformRequest> {
  const chunks: Uint8Array[] = [];
  for await (const chunk of request) chunks.push(chunk);
  return {
    method: request.method ?? "GET",
    path: request.url ?? "/",
    headers: request.headers as Record<string, string>,
    body: Buffer.concat(chunks),
  };
}

function send(
  response: ServerResponse,
  status: number,
  type: string,
  content: string | Uint8Array,
) {
  response.writeHead(status, { "content-type": type, "cache-control": "no-cache" }).end(content);
}

async function answer(platform: Platform, asked: PlatformRequest, response: ServerResponse) {
  // Events that come before the head has left wait in here.
  const events = new PassThrough();
  // No stream means an ordinary request, which handle answers below.
  const stream = platform.openStream(asked, {
    write: (text) => events.write(text),
    end: (broken) => (broken ? response.destroy() : events.end()),
  });
  // Runs however the response ends, so a reader that goes away does not stay on the platform's
  // list.
  if (stream) response.on("close", stream.close);
  const { status, headers, body, delayMs, lost } = stream?.answer ?? platform.handle(asked);
  // A program that has closed the server need not wait for it.
  if (delayMs > 0) await sleep(delayMs, undefined, { ref: false });
  if (lost) {
    response.destroy();
    return;
  }
  response.writeHead(status, headers);
  // A stream that was refused has a body and an end like any other answer. An accepted one sends
  // its opening text first, then the events held back so far, then new ones as they come.
  if (stream && status === 200) {
    response.write(body);
    events.pipe(response);
  } else {
    response.end(body);
  }
}

function control(
  platform: Platform,
  { method, body = "" }: PlatformRequest,
  path: string,
  response: ServerResponse,
) {
  try {
    const result = runControl(platform.control, method, path, Buffer.from(body).toString());
    if (typeof result === "string") return send(response, 200, "text/plain", `${result}\n`);
    // A command that returns nothing still answers with JSON: {"done":true}.
    send(response, 200, "application/json", `${JSON.stringify(result ?? { done: true })}\n`);
  } catch (error) {
    // A refusal is an answer with its own status, such as 409; anything else goes up to the catch
    // in startPlatformServer and becomes a 500.
    if (!(error instanceof Refusal)) throw error;
    send(response, error.status, "text/plain", `${error.message}\n`);
  }
}
