/*
 * Drives the delivery streams through a fake client and a fake clock, covering how events are cut
 * and filtered, how reconnects are spaced and whose session is used. Each test starts a stream,
 * moves the clock forward and then looks at the events, the requests or the connect times.
 */
import {
  exampleClient,
  exampleSession,
  json,
  type SentRequest,
} from "../../../../test/example-client";
import type { JsonObject } from "../../../json";

beforeEach(() => {
  // These stay real so that promises and stream reads can still progress while the timers stand
  // still.
  jest.useFakeTimers({ doNotFake: ["nextTick", "setImmediate", "queueMicrotask"] });
});
afterEach(() => {
  jest.useRealTimers();
  jest.restoreAllMocks();
});

/** An answer that stays open after these chunks, until the stream is stopped. */
function openStream(chunks: (string | Uint8Array)[], { signal }: SentRequest): Response {
  const body = new ReadableStream({
    start(controller) {
      for (const chunk of chunks) {
        controller.enqueue(typeof chunk === "string" ? new TextEncoder().encode(chunk) : chunk);
      }
      // Stands in for what a real fetch does: an abort breaks the body, so a waiting read rejects
      // instead of hanging.
      signal.addEventListener("abort", () => controller.error(signal.reason));
    },
  });
  return new Response(body);
}

test("events arrive whole and in order, without signs of life", async () => {
  const cafe = new TextEncoder().encode('data: {"orderNumber":"Café"}\n\n');
  const chunks = [
    'data: {"ts":1,"channel":"x"}\n\ndata: [heartbeat]\n\n: hello\n\ndata: {oops\n\n',
    'event: status\ndata: {"status":"A"}\ndata: {"status":"ignored"}\n\ndata: {"status":"B"}\n\n',
    // Cut within the last letter, which takes two bytes.
    cafe.slice(0, 26),
    cafe.slice(26),
  ];
  const { client, sent } = exampleClient((request) => openStream(chunks, request));
  const events: JsonObject[] = [];
  const stop = client.streamDispatchTracking("T/1", (event) => {
    events.push(event);
    // Thrown for every event, so the arrival of all three shows that a failing handler doesn't end
    // the stream.
    throw new Error("An event that the app can't use.");
  });
  await jest.advanceTimersByTimeAsync(10);
  stop();
  expect(events).toEqual([{ status: "A" }, { status: "B" }, { orderNumber: "Café" }]);
  // The slash in T/1 must be encoded, or it would split the path into another segment.
  expect(sent[0]).toMatchObject({
    path: "/api/v1/dispatch/tracking/T%2F1/stream",
    headers: { Authorization: "Bearer old-access", "X-Tenant-Id": "kitchen-1" },
  });
});

test("a broken stream connects again ever more slowly, until it is stopped", async () => {
  const connects: number[] = [];
  const { client } = exampleClient(() => {
    connects.push(performance.now());
    // The seventh opens and ends at once, which starts the delays anew.
    return connects.length === 7 ? new Response("data: {}\n\n") : json({}, 503);
  });
  const stop = client.streamDispatchTracking("1", jest.fn());
  await jest.advanceTimersByTimeAsync(93_000);
  const delays = connects.slice(1).map((time, index) => time - (connects[index] ?? 0));
  // The delay is 1000 ms times 2 to the number of failures, capped at 30,000: the fifth would be
  // 32,000. The first six add up to 90 seconds, when the seventh connect succeeds and resets the
  // count, so the eighth follows 2 seconds later, within the 93.
  expect(delays).toEqual([2000, 4000, 8000, 16_000, 30_000, 30_000, 2000]);
  stop();
  await jest.advanceTimersByTimeAsync(60_000);
  expect(connects).toHaveLength(8);
});

test("an order's stream waits for someone to sign in; an address that isn't one opens none", async () => {
  const { client, sent, signIn } = exampleClient(() => json({}, 503), { session: null });
  const stop = client.streamDispatchTracking("1", jest.fn());
  client.streamDispatchTracking("..", jest.fn());
  await jest.advanceTimersByTimeAsync(1000);
  expect(sent).toHaveLength(0);
  signIn(exampleSession());
  // The first connect found no session and set a timer for 2000 ms, so the sign-in at 1000 ms is
  // noticed only when that timer fires.
  await jest.advanceTimersByTimeAsync(1000);
  expect(sent).toHaveLength(1);
  stop();
});

test("a courier's stream follows a refreshed session, but not another account", async () => {
  const { client, sent, signIn } = exampleClient(() => json({}, 401));
  client.streamCourierDispatch(jest.fn());
  signIn(exampleSession({ accessToken: "refreshed" }));
  await jest.advanceTimersByTimeAsync(2000);
  // User 8 is a different account from the one that opened the stream, so the next connect finds
  // no session and ends without another timer.
  signIn(exampleSession({ userId: 8 }));
  await jest.advanceTimersByTimeAsync(60_000);
  expect(sent.map(({ headers }) => headers.Authorization)).toEqual([
    "Bearer old-access",
    "Bearer refreshed",
  ]);
});
