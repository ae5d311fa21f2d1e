/*
 * Answers fetch calls from a platform object in the same process. A call's body and headers are
 * put together into a plain request, which is offered first as an event stream and otherwise
 * handled as a single answer. The platform acts at once; the delay and the broken connection are
 * played out afterwards, so a call that fails here may still have changed something there.
 */
import type { Platform, PlatformRequest } from "./platform.ts";

type Sleep = (ms: number) => Promise<unknown>;

const realSleep: Sleep = (ms) => new Promise((resolve) => setTimeout(resolve, ms));

/** A fetch that reaches the platform without a network; answers that are late wait on `sleep`. */
export function platformFetch(platform: Platform, { sleep = realSleep } = {}): typeof fetch {
  return async (input, init) => {
    const given = input instanceof Request ? input : (init ?? {});
    const signal = init?.signal ?? (input instanceof Request ? input.signal : undefined);
    const { host, pathname, search } = new URL(input instanceof Request ? input.url : input);
    const { body, type } = await readBody(given.body);
    // Checked before the platform is reached, so a call that is aborted by now changes nothing
    // there.
    signal?.throwIfAborted();
    const request: PlatformRequest = {
      method: given.method?.toUpperCase() ?? "GET",
      path: `${pathname}${search}`,
      headers: {
        host,
        ...(type && { "content-type": type }),
        ...Object.fromEntries(new Headers(given.headers)),
      },
      body,
    };

    const stream = openStream(platform, request, signal);
    const answer = stream?.answer ?? platform.handle(request);
    if (answer.delayMs > 0) await wait(answer.delayMs, signal, sleep);
    if (answer.lost) throw new TypeError("fetch failed");
    // A Response with status 204 must have a null body; even an empty string would make its
    // constructor throw.
    const content = stream?.content ?? (answer.status === 204 ? null : answer.body);
    return new Response(content as BodyInit | null, answer);
  };
}

async function readBody(body: BodyInit | null | undefined) {
  if (typeof body === "string" || !body) return { body: body ?? undefined };
  // Response turns a form into bytes and names the matching content type, boundary included.
  const packed = new Response(body);
  const bytes = new Uint8Array(await packed.arrayBuffer());
  return { body: bytes, type: packed.headers.get("content-type") };
}

/** An abort ends the wait, not what the call already did. */
function wait(ms: number, signal: AbortSignal | null | undefined, sleep: Sleep) {
  return new Promise<void>((resolve, reject) => {
    signal?.addEventListener("abort", () => reject(signal.reason), { once: true });
    sleep(ms).then(() => resolve(), reject);
  });
}

function openStream(
  platform: Platform,
  request: PlatformRequest,
  signal: AbortSignal | null | undefined,
) {
  const encoder = new TextEncoder();
  let close = () => {};
  let controller: ReadableStreamDefaultController<Uint8Array> | undefined;
  // start runs within the constructor, so controller is set before the platform can write.
  const content = new ReadableStream<Uint8Array>({
    start: (own) => {
      controller = own;
    },
    cancel: () => close(),
  });
  const stream = platform.openStream(request, {
    write: (text) => controller?.enqueue(encoder.encode(text)),
    end: (broken) =>
      broken ? controller?.error(new TypeError("terminated")) : controller?.close(),
  });
  if (!stream) return undefined;
  const { answer } = stream;
  // A refusal or a lost answer has no stream to read, so platformFetch falls back to the answer's
  // body.
  if (answer.status !== 200 || answer.lost) {
    stream.close();
    return { answer };
  }
  close = stream.close;
  controller?.enqueue(encoder.encode(String(answer.body)));
  signal?.addEventListener("abort", () => {
    stream.close();
    controller?.error(signal.reason);
  });
  return { answer, content };
}
