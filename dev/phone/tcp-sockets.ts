/*
 * Opens TCP connections under ids that the caller chooses, and tells the app by events how they
 * fare. `connect` has to come first, since `write`, `end` and `destroy` look the id up and throw
 * if it was never connected.
 */
import { connect, type Socket } from "node:net";
import type { Device } from "./device.ts";

/** Real sockets, with the manners of the phone's. */
export function tcpSockets({ tell, report }: Device) {
  // An id stays here after its socket has closed, so closing it again finds the socket and changes
  // nothing.
  const sockets = new Map<number, Socket>();

  function socket(id: number) {
    const found = sockets.get(id);
    if (found) return found;
    report(`The phone ends the app for a socket that doesn't exist: ${id}.`);
    throw new Error("The app is over.");
  }

  /** What isn't written by then is lost. */
  const close = (id: number) => socket(id).destroy();

  return {
    connect(id: number, host: string, port: number) {
      const opened = connect({ host, port });
      sockets.set(id, opened);
      opened.on("connect", () => {
        const { localAddress, localPort, remoteAddress, remotePort, remoteFamily } = opened;
        const connection = { localAddress, localPort, remoteAddress, remotePort, remoteFamily };
        tell("connect", { id, connection });
      });
      opened.on("error", (error) => tell("error", { id, error: error.message }));
      // Follows "error" too, then with `hadError` true.
      opened.on("close", (hadError) => tell("close", { id, hadError }));
    },
    write(id: number, base64: string, msgId: number) {
      socket(id).write(Buffer.from(base64, "base64"), () => tell("written", { id, msgId }));
    },
    end: close,
    destroy: close,
    addListener() {},
    removeListeners() {},
  };
}
