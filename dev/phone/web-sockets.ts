/*
 * Opens WebSocket connections and passes their opening, messages and closing on as events, each
 * with the id that the app chose. When `end` aborts, the sockets opened before are closed. For an
 * id that was never connected, `send` and `close` do nothing.
 */
import { builtInPlatform } from "../tools/web-build.mjs";
import type { Device } from "./device.ts";

/**
 * Only the first four letters change, so `https` becomes `wss`.
 */
const asSocketAddress = (url: string) => url.replace(/^http/, "ws");

/** Real sockets; those to the platform reach the one under test. */
export function webSockets({ tell, platformUrl, end }: Device) {
  const sockets = new Map<number, WebSocket>();

  return {
    connect(url: string, _protocols: string[] | null, _options: object, id: number) {
      const socket = new WebSocket(
        url.replace(asSocketAddress(builtInPlatform), asSocketAddress(platformUrl)),
      );
      sockets.set(id, socket);
      end.addEventListener("abort", () => socket.close());
      socket.onopen = () => tell("websocketOpen", { id, protocol: "" });
      socket.onmessage = ({ data }) => tell("websocketMessage", { id, type: "text", data });
      socket.onclose = ({ code, reason }) => tell("websocketClosed", { id, code, reason });
    },
    send: (text: string, id: number) => sockets.get(id)?.send(text),
    close: (_code: number, _reason: string, id: number) => sockets.get(id)?.close(),
    addListener() {},
    removeListeners() {},
  };
}
