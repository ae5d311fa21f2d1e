import { answer, authorise, type PlainAnswer, refusal } from "./answer.ts";
import type { ChatLinks, ChatReader } from "./chat-links.ts";
import { createControl } from "./control.ts";
import { createWorld, type PlatformOptions } from "./create-world.ts";
import { createFaults } from "./faults.ts";
import { type PlatformRequest, Refusal } from "./routes.ts";
import type { StreamName, StreamReader } from "./streams.ts";

export type { Control } from "./control.ts";
export type { PlatformOptions } from "./create-world.ts";
export type { Fault } from "./faults.ts";
export type { PlatformRequest } from "./routes.ts";
export type { StreamReader } from "./streams.ts";

export type PlatformAnswer = PlainAnswer & {
  /** The answer arrives this much later. */
  delayMs: number;
  /** No answer arrives: the connection breaks. */
  lost: boolean;
};

export type Platform = ReturnType<typeof createPlatform>;

const streamNames: Record<string, StreamName> = {
  "/api/v1/commerce/streams/seller-orders": "seller-orders",
  "/api/v1/dispatch/streams/seller-board": "seller-board",
};

const lostAnswer: PlatformAnswer = { status: 0, headers: {}, body: "", delayMs: 0, lost: true };

/** The platform's servers in one object: no sockets, no timers, and the clock that it is given. */
export function createPlatform(options: PlatformOptions = {}) {
  const state = { world: createWorld(options), isUp: true };
  const faults = createFaults();

  /** Answers by way of the faults that were asked for. */
  function respond(request: PlatformRequest, act: () => PlainAnswer): PlatformAnswer {
    state.world.time.playDue();
    if (!state.isUp) return lostAnswer;
    const { cut, status, message, delayMs = 0 } = faults.meet(request) ?? {};
    if (cut === "before") return { ...lostAnswer, delayMs };
    const plain = status ? refusal(status, message ?? `Answered ${status} on request.`) : act();
    const headers = { date: new Date(state.world.time.now()).toUTCString(), ...plain.headers };
    const body = cut === "half-way" ? plain.body.slice(0, plain.body.length / 2) : plain.body;
    return { ...plain, headers, body, delayMs, lost: cut === "after" };
  }

  return {
    handle: (request: PlatformRequest) => respond(request, () => answer(state.world, request)),

    /** Opens an event stream; undefined when the request asks for none. */
    openStream(request: PlatformRequest, reader: StreamReader) {
      const name = streamNames[request.path.split("?")[0] ?? ""];
      if (!name || request.method !== "GET") return undefined;
      let close = () => {};
      const first = respond(request, () => {
        try {
          const { restaurant } = authorise(state.world, request);
          const stream = state.world.streams.open(restaurant.tenantId, name, reader);
          close = stream.close;
          const headers = { "content-type": "text/event-stream", "cache-control": "no-store" };
          return { status: 200, headers, body: stream.firstText };
        } catch (error) {
          if (error instanceof Refusal) return refusal(error.status, error.message);
          throw error;
        }
      });
      return { answer: first, close };
    },

    /** Opens the socket of the support chat; undefined when the request asks for none. */
    openChat(request: PlatformRequest, reader: ChatReader) {
      const [path, search] = request.path.split("?");
      if (path !== "/ws/chat") return undefined;
      let link: ReturnType<ChatLinks["open"]> | undefined;
      // A socket is opened without headers, so its token stands in the address.
      const authorization = `Bearer ${new URLSearchParams(search).get("token")}`;
      const answer = respond(request, () => {
        try {
          const { restaurant } = authorise(state.world, { ...request, headers: { authorization } });
          link = state.world.chatLinks.open(restaurant.tenantId, reader);
          return { status: 101, headers: {}, body: "" };
        } catch (error) {
          if (error instanceof Refusal) return refusal(error.status, error.message);
          throw error;
        }
      });
      return {
        answer,
        receive(frame: string) {
          const { type, threadKey } = JSON.parse(frame);
          if (type === "subscribe") link?.subscribe(threadKey);
        },
        close: () => link?.close(),
      };
    },

    /** Plays everything that fell due by now: orders come in, couriers move, pauses end. */
    advance: () => state.world.time.playDue(),

    control: createControl(state, faults, () => createWorld(options)),
  };
}
