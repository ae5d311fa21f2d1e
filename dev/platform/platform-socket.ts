/*
 * Gives the platform's chat the shape of a browser's WebSocket class. The chat is opened in the
 * constructor, but its outcome is told from a timer, so handlers that are set right after
 * construction hear it. Whichever side ends it, onclose is called once.
 */
import type { Platform } from "./platform.ts";

/** A WebSocket that reaches the platform's support chat without a network. */
export function platformSocket(platform: Platform) {
  return class {
    onopen?: () => void;
    onmessage?: (event: { data: string }) => void;
    onerror?: () => void;
    onclose?: () => void;
    #chat;
    #isOver = false;

    constructor(address: string) {
      const { pathname, search } = new URL(address);
      const asked = { method: "GET", path: pathname + search, headers: {} };
      this.#chat = platform.openChat(asked, {
        write: (data) => this.onmessage?.({ data }),
        end: () => this.close(),
      });
      // Without a chat at that address, these defaults lead to onerror and then onclose.
      const { status = 404, lost = true, delayMs = 0 } = this.#chat?.answer ?? {};
      setTimeout(() => {
        if (this.#isOver) return;
        if (status === 101 && !lost) {
          this.onopen?.();
          return;
        }
        this.onerror?.();
        this.close();
      }, delayMs);
    }

    send(frame: string) {
      this.#chat?.receive(frame);
    }

    close() {
      if (this.#isOver) return;
      this.#isOver = true;
      this.#chat?.close();
      setTimeout(() => this.onclose?.(), 0);
    }
  };
}
