/*
 * Joins WebSocket upgrades on the HTTP server to the platform's chats: the platform judges the
 * request first, and an answer other than 101 ends the connection before a handshake, while after
 * 101 frames and texts pass between socket and chat.
 */
import type { Server } from "node:http";
import { setTimeout as sleep } from "node:timers/promises";
import { type WebSocket, WebSocketServer } from "ws";
import type { Platform } from "./platform.ts";

/** Lets apps open the support chat's socket at the server's own address. */
export function serveChats(server: Server, platform: Platform) {
  const sockets = new WebSocketServer({ noServer: true });

  server.on("upgrade", async (request, connection, head) => {
    // Set once the handshake is done; until then the chat's write and end do nothing.
    let socket: WebSocket | undefined;
    const asked = { method: "GET", path: request.url ?? "/", headers: {} };
    const chat = platform.openChat(asked, {
      write: (text) => socket?.send(text),
      end: () => socket?.terminate(),
    });
    if (chat?.answer.delayMs) await sleep(chat.answer.delayMs);
    if (chat?.answer.status !== 101 || chat.answer.lost) {
      connection.destroy();
      return;
    }
    sockets.handleUpgrade(request, connection, head, (opened) => {
      socket = opened;
      opened.on("message", (frame) => chat.receive(String(frame)));
      opened.on("close", chat.close);
    });
  });
  return sockets;
}
