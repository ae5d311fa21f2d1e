/*
 * Drives whole calls through the client against a fake server and checks what is sent, what comes
 * back and what the app is told. The first group covers how reads are shared and how changes
 * outdate them, the second how failures surface, and the tests after them which headers go out.
 * The requests gather in `sent`, so their number shows whether an answer was used again.
 */
import {
  exampleClient,
  exampleSession,
  json,
  later,
  type SentRequest,
  stalled,
} from "../../test/example-client";
import type { StoreApiClient } from "../client";
import { apiPath } from "./api-path";
import type { StoreRequestOptions } from "./store-http";

beforeEach(() => {
  // The read cache goes by `performance.now()`, which is faked along with the timers, so an answer
  // grows old only when a test moves the clock. Promises still settle, as the three named
  // functions stay real.
  jest.useFakeTimers({ doNotFake: ["nextTick", "setImmediate", "queueMicrotask"] });
});
afterEach(() => {
  jest.useRealTimers();
  jest.restoreAllMocks();
});

const ORDERS = "/api/v1/orders";

describe("reads", () => {
  test("identical ones share an exchange, and its answer for 150 ms", async () => {
    const { http, sent } = exampleClient(() => json({ items: [] }));
    const [first, second] = await Promise.all([http.get(ORDERS), http.get(ORDERS)]);
    expect(second).toBe(first);
    await jest.advanceTimersByTimeAsync(149);
    expect(await http.get(ORDERS)).toBe(first);
    expect(sent).toHaveLength(1);

    // An answer kept at 0 ms expires at 150, and the cache asks for `expiresAt > now`: 150 > 149
    // still holds, 150 > 150 does not.
    await jest.advanceTimersByTimeAsync(1);
    await http.get(ORDERS);
    expect(sent).toHaveLength(2);
  });

  test("a POST that only asks is shared like one, and makes no answer old", async () => {
    const { http, sent } = exampleClient(() => json({}));
    // `readOnly` keeps the POST out of `reads.change`, so the orders read before it stay fresh.
    // `coalesce` gives it a key, which holds the body and so tells soup from tea.
    const search = (text: string) =>
      http.post("/search", { text }, { readOnly: true, coalesce: true });
    await http.get(ORDERS);
    await Promise.all([search("soup"), search("soup"), search("tea")]);
    await http.get(ORDERS);
    expect(sent.map(({ body }) => body)).toEqual([undefined, { text: "soup" }, { text: "tea" }]);
  });

  test("a long shift keeps no more than the 128 newest answers", async () => {
    const { http, sent } = exampleClient(() => json({}));
    // Orders 0 to 128 make 129 answers, one over the limit, so keeping the last pushes out order
    // 0, the oldest. Order 1 still comes from the cache, and order 0 costs request 130.
    for (let order = 0; order <= 128; order += 1) await http.get(`${ORDERS}/${order}`);
    await http.get(`${ORDERS}/1`);
    expect(sent).toHaveLength(129);
    await http.get(`${ORDERS}/0`);
    expect(sent).toHaveLength(130);
  });

  test("a failed one is not remembered", async () => {
    const answers = [json({}, 404), json("found")];
    const { http } = exampleClient(() => answers.shift() as Response);
    await expect(http.get(ORDERS)).rejects.toMatchObject({ status: 404 });
    expect(await http.get(ORDERS)).toBe("found");
  });

  // The first two get a key that differs from the plain read's. The last two get none: a read with
  // its own session or abort signal is not shared.
  test.each<[string, StoreRequestOptions]>([
    ["of another tenant", { tenantId: "kitchen-2" }],
    ["without a session", { anonymous: true }],
    ["as someone else", { sessionOverride: exampleSession({ accessToken: "another" }) }],
    ["that can be given up", { signal: new AbortController().signal }],
  ])("one %s has an exchange of its own", async (_, options) => {
    const { http, sent } = exampleClient(() => json({}));
    await Promise.all([http.get(ORDERS), http.get(ORDERS, options)]);
    expect(sent).toHaveLength(2);
  });

  test("another account never gets the answer of the one before", async () => {
    const { http, signIn } = exampleClient(({ headers }) => json(headers.Authorization));
    await http.get(ORDERS);
    signIn(exampleSession({ accessToken: "new-account", userId: 8 }));
    expect(await http.get(ORDERS)).toBe("Bearer new-account");
  });

  test.each(["before", "within"])(
    "one begun %s a change is neither kept nor joined after it",
    async (begun) => {
      let state = "old";
      const slowRead = later<void>();
      const change = later<void>();
      const { http } = exampleClient(async ({ method }) => {
        // Made before the wait, so a slow read brings back the state from when it reached the
        // server, not from when it was let go.
        const seen = json(state);
        if (method === "PUT") await change.promise;
        else if (state === "old") await slowRead.promise;
        return seen;
      });

      // The put moves the generation from 0 to 1 when it starts and to 2 when it ends. A read
      // begun before it belongs to 0, one begun within it to 1, and the one after it to 2, which
      // finds nothing to join.
      const earlier = begun === "before" ? http.get(ORDERS) : undefined;
      const put = http.put(ORDERS, {});
      const overlapping = earlier ?? http.get(ORDERS);
      state = "new";
      change.resolve();
      await put;
      expect(await http.get(ORDERS)).toBe("new");

      // The overtaken answer still reaches its own caller, but its generation is past, so it is
      // not kept and can't replace "new" in the cache.
      slowRead.resolve();
      expect(await overlapping).toBe("old");
      expect(await http.get(ORDERS)).toBe("new");
    },
  );

  test("no answer is used again while a change is under way", async () => {
    const change = later<void>();
    const { http, sent } = exampleClient(async ({ method }) => {
      if (method === "PUT") await change.promise;
      return json({});
    });
    await http.get(ORDERS);
    const put = http.put(ORDERS, {});
    // This read and the next fall in the same generation, which alone would let the first answer
    // be kept. The count of changes under way forbids it, so both are sent.
    await http.get(ORDERS);
    await http.get(ORDERS);
    change.resolve();
    await put;
    await http.get(ORDERS);
    expect(sent.map(({ method }) => method)).toEqual(["GET", "PUT", "GET", "GET", "GET"]);
  });
});

describe("failures", () => {
  test("a throttled read is repeated after 750 ms, and the outage reported once", async () => {
    const { http, host, sent } = exampleClient(() => json({ message: "Busy" }, 503));
    const read = http.get(ORDERS);
    const failure = expect(read).rejects.toMatchObject({ status: 503, serverMessage: "Busy" });
    await jest.advanceTimersByTimeAsync(749);
    expect(sent).toHaveLength(1);
    await jest.advanceTimersByTimeAsync(1);
    await failure;
    expect(sent).toHaveLength(2);
    expect(host.onTransportFailure).toHaveBeenCalledTimes(1);
  });

  test("a change is never repeated", async () => {
    const { http, host, sent } = exampleClient(() => Promise.reject(new TypeError("offline")));
    await expect(http.post(ORDERS, {})).rejects.toThrow("offline");
    expect(sent).toHaveLength(1);
    // A network error carries no status, and that counts as want of service. The POST is not
    // repeated, since the server may have carried it out before the connection broke.
    expect(host.onTransportFailure).toHaveBeenCalledTimes(1);
  });

  test.each<[string, number, (client: StoreApiClient) => Promise<unknown>]>([
    ["an accepted order", 200, (client) => client.acceptRestaurantOrder("TZ-1", 20)],
    [
      "a new password",
      200,
      (client) => client.requestPasswordReset({ email: "ana@bistro.example" }),
    ],
    ["a photo", 200, (client) => client.uploadFile(new Blob(["dish"]))],
    ["a photo", 401, (client) => client.uploadFile(new Blob(["dish"]))],
    ["a declined order", 403, (client) => client.rejectRestaurantOrder("TZ-1", "Too busy")],
    ["a colleague's removal", 404, (client) => client.removeRestaurantStaff(7)],
  ])("a gateway's page is no answer to %s, also with status %d", async (_, status, change) => {
    // The page begins with neither brace nor bracket, so it is not taken for the platform's JSON,
    // whatever its status. A 200 must not pass for an accepted order, nor a 401 start a token
    // refresh: one request goes out, and the error says 502.
    const page = "\n<!doctype html><title>Welcome to our guest network</title>";
    const { client, host, sent } = exampleClient(() => new Response(page, { status }));
    await expect(change(client)).rejects.toMatchObject({ status: 502 });
    expect(host.onTransportFailure).toHaveBeenCalledTimes(1);
    expect(sent).toHaveLength(1);
  });

  test("an order's step is done when its answer is cut off, but not when it is no JSON", async () => {
    // One body for each of the four calls, in order. The first two break off after an opening
    // brace or bracket, so the platform had begun to answer and the step counts as done. The last
    // two lead to `NoJsonError`, which is a `SyntaxError`.
    const bodies = ['{"status":', " [", "", "Accepted"];
    const { client } = exampleClient(() => new Response(bodies.shift()));
    await client.acceptRestaurantOrder("TZ-1", 20);
    await client.startRestaurantPreparing("TZ-1");
    await expect(client.rejectRestaurantOrder("TZ-1", "Too busy")).rejects.toThrow(SyntaxError);
    await expect(client.acceptRestaurantOrder("TZ-1", 20)).rejects.toThrow(SyntaxError);
  });

  test("a read is not repeated for an account that signed in while it waited", async () => {
    const { http, sent, signIn } = exampleClient(() => json({}, 429));
    const failure = expect(http.get(ORDERS)).rejects.toMatchObject({ status: 429 });
    // The repeat is due after 750 ms. `requestCore` compares the sessions before and after that
    // wait, so the second look notices a sign-in at 500 ms, and the read ends with its 429.
    await jest.advanceTimersByTimeAsync(500);
    signIn(exampleSession({ userId: 8 }));
    await jest.advanceTimersByTimeAsync(500);
    await failure;
    expect(sent).toHaveLength(1);
  });

  test.each<[string, (request: SentRequest) => Response | Promise<Response>]>([
    [
      "no answer",
      ({ signal }) => new Promise((_, reject) => signal.addEventListener("abort", reject)),
    ],
    ["a body that stalls", stalled],
  ])("%s ends an order action after 15 s", async (_, server) => {
    const { http, host } = exampleClient(server);
    const settled = jest.fn();
    const accept = http.post(`${ORDERS}/1/accept`).finally(settled);
    const failure = expect(accept).rejects.toMatchObject({
      message: "Request timed out. Please try again.",
      status: undefined,
    });
    await jest.advanceTimersByTimeAsync(14_999);
    expect(settled).not.toHaveBeenCalled();
    await jest.advanceTimersByTimeAsync(1);
    await failure;
    expect(host.onTransportFailure).toHaveBeenCalledTimes(1);
  });

  test("the caller can give up a body that stalls", async () => {
    const { http } = exampleClient(stalled);
    const caller = new AbortController();
    const read = http.get(ORDERS, { signal: caller.signal });
    const failure = expect(read).rejects.toThrow("left the screen");
    await jest.advanceTimersByTimeAsync(10);
    caller.abort(new Error("left the screen"));
    await failure;
  });

  // The table is built while the tests are collected, so `apiPath` must take `..` without
  // throwing; the 422 comes out as the call's rejection. `openPath` turns the retired path away
  // before anything is sent.
  test.each([
    { path: apiPath`/api/v1/cart/${".."}`, status: 422, message: "Invalid path value." },
    {
      path: "/api/v1/charity",
      status: 410,
      message: "Retired platform API is not available on this deployment: /api/v1/charity",
    },
  ])("a call with status $status never leaves the app", async ({ path, ...expected }) => {
    const { http, sent } = exampleClient(() => json({}));
    await expect(http.delete(path)).rejects.toMatchObject(expected);
    expect(sent).toHaveLength(0);
  });

  // A blank `error` gives way to `detail`, and a page or an empty body to the status text. Other
  // text, even JSON that is no object, is shown without the space around it.
  test.each([
    { body: '{"error":" ","detail":" Closed today "}', message: "Closed today" },
    { body: "<!doctype HTML><p>Bad gateway", message: "Teapot" },
    { body: "", message: "Teapot" },
    { body: ' ["a"] ', message: '["a"]' },
    { body: "plain words", message: "plain words" },
  ])("an answer of $body says '$message'", async ({ body, message }) => {
    const { http } = exampleClient(() => new Response(body, { status: 418, statusText: "Teapot" }));
    await expect(http.get(ORDERS)).rejects.toMatchObject({ message, serverMessage: message });
  });
});

// `tenant` and `authorization` are left out where the header must be missing. Staff send their
// session's tenant and nobody sends the host's default, while an anonymous call falls back on
// neither.
test.each<{ as: string; options: StoreRequestOptions; tenant?: string; authorization?: string }>([
  { as: "staff", options: {}, tenant: "kitchen-1", authorization: "Bearer old-access" },
  { as: "nobody", options: { sessionOverride: null }, tenant: "default-tenant" },
  { as: "a stranger", options: { anonymous: true } },
  { as: "a tenant's guest", options: { anonymous: true, tenantId: "t" }, tenant: "t" },
])("a call goes out as $as", async ({ options, tenant, authorization }) => {
  const { http, sent } = exampleClient(() => new Response(null, { status: 204 }));
  const headers = { "Idempotency-Key": "1" };
  expect(await http.post(ORDERS, { note: "hi" }, { ...options, headers })).toBeUndefined();
  expect(sent[0]).toMatchObject({ method: "POST", body: { note: "hi" } });
  expect(sent[0]?.headers).toEqual({
    Accept: "application/json",
    "Content-Type": "application/json",
    "Idempotency-Key": "1",
    ...(tenant && { "X-Tenant-Id": tenant }),
    ...(authorization && { Authorization: authorization }),
  });
});

test("a server that draws pages for many people uses and shares nobody's session", async () => {
  // Outside a browser `currentSession` gives no session and the read gets no key, so two equal
  // reads at once make two exchanges.
  const { http, sent } = exampleClient(() => json({}), { isBrowser: () => false });
  await Promise.all([http.get(ORDERS), http.get(ORDERS)]);
  expect(sent).toHaveLength(2);
  expect(sent[0]?.headers).not.toHaveProperty("Authorization");
});
