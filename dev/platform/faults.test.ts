/*
 * Checks how the platform behaves when calls are refused, cut off, delayed or left without a
 * service, and when order streams fall silent or end. Each test builds its own platform, sets the
 * trouble through platform.control, and then looks at both what the caller receives and what state
 * the order or stream is left in. Where a sign-in is needed, it comes before the fault, so that
 * the fault meets the call under test.
 */
import { platformFetch } from "./platform-fetch.ts";
import { BASE, listen, platformUnderTest } from "./test-kit.ts";

const queue = "/api/v1/commerce/streams/seller-orders";

test("a refused action leaves the order as it was, as often as asked", async () => {
  const { platform, signIn } = platformUnderTest();
  const { as } = await signIn();
  const { orderNumber } = platform.control.placeOrder();
  const accept = () =>
    as("POST", `/api/v1/commerce/orders/${orderNumber}/accept`, { prepEtaMinutes: 20 });

  const message = "The kitchen is closed.";
  // The pattern needs "/accept" in the path, so the GET between the attempts does not use up one
  // of the two refusals. The third accept finds none left and goes through.
  platform.control.fail({ path: "/orders/*/accept", times: 2, status: 409, message });
  expect(await accept()).toEqual({ status: 409, json: { status: 409, message } });
  expect(await as("GET", `/api/v1/commerce/orders/${orderNumber}`)).toMatchObject({
    json: { status: "PLACED" },
  });
  expect(await accept()).toMatchObject({ status: 409 });
  expect(await accept()).toMatchObject({ status: 200 });
});

// The caller sees the same failure in both cases. Only the order tells whether the accept took
// effect before the connection broke.
test.each([
  { cut: "before", status: "PLACED" },
  { cut: "after", status: "ACCEPTED" },
] as const)(
  "a connection cut $cut the accept leaves the order $status",
  async ({ cut, status }) => {
    const { platform, signIn } = platformUnderTest();
    const { as } = await signIn();
    const { orderNumber } = platform.control.placeOrder();
    // Without a path this fault meets the next POST whatever it asks for, so nothing else may be
    // posted before the accept.
    platform.control.fail({ method: "POST", times: 1, cut });
    const accept = as("POST", `/api/v1/commerce/orders/${orderNumber}/accept`, {
      prepEtaMinutes: 9,
    });
    await expect(accept).rejects.toThrow(TypeError);
    expect(platform.control.order(orderNumber).status).toBe(status);
  },
);

test("a late answer can be given up on", async () => {
  const { platform } = platformUnderTest();
  const slept: number[] = [];
  const send = platformFetch(platform, {
    sleep: (ms) => {
      slept.push(ms);
      // This sleep never ends, so the abort alone can settle the request. The test therefore
      // needn't wait out the 20 seconds.
      return new Promise(() => {});
    },
  });
  platform.control.fail({ path: "/health", delayMs: 20_000 });
  const stop = new AbortController();
  // The fault's path is just a piece to look for, so "/health" also matches this longer address.
  const answer = send(`${BASE}/api/v1/iam/health`, { signal: stop.signal });
  setTimeout(() => stop.abort(), 5);
  await expect(answer).rejects.toThrow("aborted");
  expect(slept).toEqual([20_000]);
});

test("while the service is gone nothing answers, and streams break", async () => {
  const { call, platform, send, signIn } = platformUnderTest();
  const { accessToken } = await signIn();
  const heard = await listen(send, queue, accessToken);
  platform.control.setService(false);
  await expect(call("GET", "/api/v1/iam/health")).rejects.toThrow(TypeError);
  // The stream was opened before the service went away, and its reader needs a moment to notice
  // the break.
  await heard.settled();
  expect(heard.end).toBe("broken");
  platform.control.setService(true);
  expect(await call("GET", "/api/v1/iam/health")).toMatchObject({ status: 200 });
});

test("a silent stream stays open and carries nothing, a dropped one ends", async () => {
  const { platform, send, signIn, wind } = platformUnderTest();
  const { accessToken } = await signIn();
  const heard = await listen(send, queue, accessToken);
  await heard.settled();
  // The stream may have carried something on opening, so silence is measured against this text and
  // not against an empty one.
  const before = heard.text;

  platform.control.silenceStreams();
  platform.control.placeOrder();
  wind(60);
  await heard.settled();
  expect(heard).toMatchObject({ text: before, end: undefined });

  platform.control.silenceStreams(false);
  // Silence is lifted first, so that the end seen below comes from the drop alone.
  platform.control.dropStreams();
  await heard.settled();
  expect(heard.end).toBe("closed");
});

test("a stream needs a sign-in, and one that its reader stopped is closed", async () => {
  const { platform, send, signIn } = platformUnderTest();
  expect(await send(`${BASE}${queue}`)).toMatchObject({ status: 401 });
  const { accessToken } = await signIn();
  const stop = new AbortController();
  await listen(send, queue, accessToken, stop.signal);
  expect(platform.control.openStreams()).toBe(1);
  stop.abort();
  // Nothing is awaited after the abort, so the platform has to let go of the stream within the
  // abort call itself.
  expect(platform.control.openStreams()).toBe(0);
});
