/*
 * Gives tests a platform without a network and a way to follow an event stream. Calls go through a
 * fetch that hands them straight to the platform, and time stands still until wind moves it.
 * listen takes the fetch to use, so it works on a real server too.
 */
import { createPlatform, type PlatformOptions } from "./platform.ts";
import { platformFetch } from "./platform-fetch.ts";
import { SAMPLE_PASSWORD, sampleAccounts } from "./sample/accounts.ts";

/** An address that only platformFetch can reach. */
export const BASE = "http://platform.test";

/** A platform with a clock to wind forward, and plain calls to it. */
export function platformUnderTest(options: PlatformOptions = {}) {
  const clock = { now: Date.parse("2026-05-08T18:00:00Z") };
  // The options come last, so a test can replace the clock or ask for sample orders; with a clock
  // of its own, wind no longer moves the time.
  const platform = createPlatform({ now: () => clock.now, sampleOrders: false, ...options });
  // Delays are over at once, so a slow answer costs a test no real time.
  const send = platformFetch(platform, { sleep: async () => {} });

  async function call(method: string, path: string, body?: unknown, token?: string) {
    const response = await send(`${BASE}${path}`, {
      method,
      body: body === undefined ? undefined : JSON.stringify(body),
      headers: token ? { authorization: `Bearer ${token}` } : {},
    });
    const text = await response.text();
    // An empty body is no JSON and would make the parser throw.
    return { status: response.status, json: text ? JSON.parse(text) : undefined };
  }

  return {
    platform,
    send,
    call,

    wind(seconds: number) {
      // The clock goes first, so that advance already sees the new time.
      clock.now += seconds * 1000;
      platform.advance();
    },

    async signIn(account: keyof typeof sampleAccounts = "owner", password = SAMPLE_PASSWORD) {
      const { json } = await call("POST", "/api/v1/iam/login", {
        identifier: sampleAccounts[account].email,
        password,
      });
      const as = (method: string, path: string, body?: unknown) =>
        call(method, path, body, json.accessToken);
      return { ...json, as };
    },
  };
}

/** Reads an event stream in the background. */
export async function listen(
  send: typeof fetch,
  path: string,
  token: string,
  signal?: AbortSignal,
) {
  const headers = { authorization: `Bearer ${token}` };
  const response = await send(`${BASE}${path}`, { headers, signal });
  const heard = {
    text: "",
    /** How the stream ended; undefined while it is open. */
    end: undefined as undefined | "closed" | "broken",
    /** Lets what is on its way arrive. */
    settled: () => new Promise((resolve) => setTimeout(resolve, 5)),
  };
  const read = async () => {
    const decoder = new TextDecoder();
    for await (const chunk of response.body ?? []) heard.text += decoder.decode(chunk);
  };
  // Not awaited: listen returns once the head is there, and the text grows while the test goes on.
  read().then(
    () => {
      heard.end = "closed";
    },
    () => {
      heard.end = "broken";
    },
  );
  return heard;
}
