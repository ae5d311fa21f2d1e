/*
 * Gives the app a request and a response class that run on `fetch`. A request is made with the
 * response that it will fill: `start` waits for the head of the answer and puts it there, and the
 * getters and body readers pass on what it holds. The body can be read only once, be it as text,
 * as bytes or as a stream.
 */
import { builtInPlatform } from "../tools/web-build.mjs";
import type { Device } from "./device.ts";
import { SharedObject } from "./expo-objects.ts";

type RequestHead = { method: string; headers: [string, string][] };

/** Real requests; those to the platform reach the one under test. */
export function webRequests({ platformUrl, end, Bytes }: Device) {
  class NativeResponse extends SharedObject {
    /**
     * Until `start` is done, this empty answer shows status 200.
     */
    answer = new Response();

    get status() {
      return this.answer.status;
    }
    get statusText() {
      return this.answer.statusText;
    }
    get url() {
      return this.answer.url;
    }
    get redirected() {
      return this.answer.redirected;
    }
    get _rawHeaders() {
      return [...this.answer.headers];
    }
    text() {
      return this.answer.text();
    }
    async arrayBuffer() {
      return new Bytes(await this.answer.arrayBuffer()).buffer;
    }
    /** The body comes as events; null says that none of it is here yet. */
    startStreaming() {
      // Not awaited: the caller has its null before the reading ends, and a failure becomes an
      // event.
      this.#readBody().then(
        () => this.emit("didComplete"),
        (error: unknown) => this.emit("didFailWithError", String(error)),
      );
      return null;
    }
    cancelStreaming() {}

    async #readBody() {
      // An answer without a body gives no data events, just "didComplete".
      for await (const chunk of this.answer.body ?? []) {
        this.emit("didReceiveResponseData", new Bytes(chunk));
      }
    }
  }

  class NativeRequest extends SharedObject {
    #response: NativeResponse;
    /**
     * If it is aborted before `start`, the fetch fails at once.
     */
    #cancel = new AbortController();

    constructor(response: NativeResponse) {
      super();
      this.#response = response;
    }
    async start(url: string, { method, headers }: RequestHead, body: Uint8Array | null) {
      this.#response.answer = await fetch(url.replace(builtInPlatform, platformUrl), {
        method,
        headers,
        body: body && Buffer.from(body),
        signal: AbortSignal.any([end, this.#cancel.signal]),
      });
    }
    cancel() {
      this.#cancel.abort();
    }
  }
  return { NativeRequest, NativeResponse };
}
