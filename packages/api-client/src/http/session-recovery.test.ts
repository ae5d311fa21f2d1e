/*
 * Checks what becomes of refused calls when their session is refreshed, replaced or ended
 * meanwhile. Most tests hold back an answer with `later`, change the session, and then let the
 * answer go, so the order of those steps is what is being tested. The fake server sells new tokens
 * once for each test, which turns a needless second refresh into a failure. The group about a
 * gateway's refusals runs on a faked clock, because those become final only with time.
 */
import {
  exampleClient,
  exampleSession,
  type FakeServer,
  json,
  later,
  type SentRequest,
  stalled,
} from "../../test/example-client";
import { sameAuthSession } from "../session";

afterEach(() => {
  jest.useRealTimers();
  jest.restoreAllMocks();
});

const REFRESH = "/api/v1/iam/token/refresh";
const TOKENS = {
  accessToken: "new-access",
  refreshToken: "new-refresh",
  tenantId: "kitchen-1",
  role: "RESTAURANT_ADMIN",
};

/** Takes only the new access token, and sells it for the old refresh token once. */
function strictServer(refresh: FakeServer = () => json(TOKENS)): FakeServer {
  // Set before the answer is known, so a second refresh is refused even while the first is still
  // under way.
  let sold = false;
  return (request) => {
    if (request.path === REFRESH) {
      if (sold) return json({ message: "Used token" }, 401);
      sold = true;
      return refresh(request);
    }
    return request.headers.Authorization === "Bearer new-access"
      ? json("done")
      : json({ message: "Expired" }, 401);
  };
}

function tokensOf(sent: SentRequest[]) {
  return sent.map(({ path, headers }) => (path === REFRESH ? "refresh" : headers.Authorization));
}

test("calls refused together share one refresh and are sent again", async () => {
  const { http, sent, host } = exampleClient(strictServer());
  const answers = await Promise.all([http.get("/a"), http.get("/b"), http.post("/c")]);
  expect(answers).toEqual(["done", "done", "done"]);
  expect(sent.filter(({ path }) => path === REFRESH)).toHaveLength(1);
  expect(host.getSession()).toMatchObject({ ...TOKENS, userId: 7 });
});

test("the app's own refresh runs once for all refused calls", async () => {
  const refreshSession = jest.fn(async () => {
    // A real turn of the event loop leaves time for the other call to be refused while this
    // refresh still runs. `signIn` is assigned below, before any call can lead here.
    await new Promise(setImmediate);
    signIn(exampleSession({ accessToken: "new-access" }));
    return true;
  });
  const { http, signIn } = exampleClient(strictServer(), { refreshSession });
  expect(await Promise.all([http.get("/a"), http.get("/b")])).toEqual(["done", "done"]);
  expect(refreshSession).toHaveBeenCalledTimes(1);
});

test("a call refused after the refresh is sent again with the new session", async () => {
  const lateRefusal = later<Response>();
  const server = strictServer();
  const { http, sent } = exampleClient((request) =>
    request.path === "/late" && request.headers.Authorization === "Bearer old-access"
      ? lateRefusal.promise
      : server(request),
  );
  const late = http.get("/late");
  // Refreshes the session while `/late` is still out with the old token. When its 401 comes, the
  // newer session is already there and must be used as it is: a second refresh would get "Used
  // token".
  await http.get("/a");
  lateRefusal.resolve(json({}, 401));
  expect(await late).toBe("done");
  expect(sent.filter(({ path }) => path === REFRESH)).toHaveLength(1);
});

test("a read begun after a refused change was sent again joins none from before", async () => {
  const refusal = later<Response>();
  const sentAgain = later<void>();
  const slowRead = later<Response>();
  const change = later<Response>();
  // In the order of the requests: the put, the earlier read, the put sent again, and the read
  // begun after that.
  const orderAnswers = [
    () => refusal.promise,
    () => slowRead.promise,
    () => {
      sentAgain.resolve();
      return change.promise;
    },
    () => json("new"),
  ];
  const server = strictServer();
  const { http } = exampleClient((request) =>
    request.path === "/order" ? (orderAnswers.shift()?.() ?? json({}, 500)) : server(request),
  );
  const put = http.put("/order");
  // Renews the session first, so both reads of `/order` below go out with the same one and have
  // the same key. What keeps the second from joining the first is that `recoverForChange` moves
  // the generation on before the put is sent again.
  await http.get("/a");
  const earlier = http.get("/order");
  refusal.resolve(json({}, 401));
  await sentAgain.promise;
  const reread = http.get("/order");
  slowRead.resolve(json("old"));
  expect(await Promise.all([earlier, reread])).toEqual(["old", "new"]);

  change.resolve(json("done"));
  expect(await put).toBe("done");
});

test.each([
  { meanwhile: "nothing", calls: [] },
  { meanwhile: "a refresh", calls: ["/a"] },
])("after $meanwhile, a call is never sent as the account that signed in since", async (given) => {
  const refusal = later<Response>();
  const server = strictServer();
  const { http, sent, signIn } = exampleClient((request) =>
    request.path === "/accept" ? refusal.promise : server(request),
  );
  const accept = http.post("/accept");
  // With "/a" the session has been refreshed before the other account signs in, so the client
  // knows a successor to the refused session. Even then the call has to end with its own 401.
  for (const path of given.calls) await http.get(path);
  signIn(exampleSession({ accessToken: "next-account", userId: 8 }));
  refusal.resolve(json({ message: "Expired" }, 401));
  await expect(accept).rejects.toMatchObject({ status: 401, serverMessage: "Expired" });
  expect(tokensOf(sent)).not.toContain("Bearer next-account");
});

test.each([
  { status: 200, outcome: "succeeds" },
  { status: 401, outcome: "is refused" },
])(
  "an account that signs in during a refresh that $outcome stays signed in",
  async ({ status }) => {
    const tokens = later<Response>();
    const { http, host, sent, signIn } = exampleClient(strictServer(() => tokens.promise));
    const earlier = expect(http.get("/a")).rejects.toMatchObject({ status: 401 });
    // Waits until both the refused call and the refresh are out, so the sign-in below falls within
    // the refresh.
    while (sent.length < 2) await new Promise(setImmediate);

    // The server takes this access token, so if the earlier call were sent again for the new
    // account it would succeed. Its 401 shows that it wasn't.
    const nextAccount = exampleSession({ accessToken: "new-access", userId: 8 });
    signIn(nextAccount);
    tokens.resolve(json({ ...TOKENS, accessToken: "of-the-earlier-account" }, status));
    await earlier;
    expect(host.getSession()).toBe(nextAccount);
    expect(host.onSessionExpired).not.toHaveBeenCalled();
  },
);

// A 401 or 403 ends the session at once if its body is JSON or empty. The same 403 with a page may
// come from a gateway, so the session stays for now, as it does after a 503 or a 400, which don't
// refuse the token.
test.each([
  { status: 401, body: "{}", signedOut: true },
  { status: 403, body: ' {"message":"Suspended"}', signedOut: true },
  { status: 403, body: "", signedOut: true },
  { status: 403, body: "<html><h1>Forbidden</h1></html>", signedOut: false },
  { status: 503, body: "{}", signedOut: false },
  { status: 400, body: "{}", signedOut: false },
])(
  "a refresh answered $status with '$body' signs staff out: $signedOut",
  async ({ status, body, signedOut }) => {
    const { http, host } = exampleClient(strictServer(() => new Response(body, { status })));
    const session = host.getSession();
    await expect(http.get("/a")).rejects.toMatchObject({ status: 401, serverMessage: "Expired" });
    expect(host.getSession()).toBe(signedOut ? null : session);
    expect(host.onSessionExpired).toHaveBeenCalledTimes(signedOut ? 1 : 0);
    if (signedOut) expect(host.onSessionExpired).toHaveBeenCalledWith(session);
  },
);

describe("a gateway that refuses every refresh in words", () => {
  beforeEach(() => {
    jest.useFakeTimers({ doNotFake: ["nextTick", "setImmediate", "queueMicrotask"] });
  });

  const refuse: FakeServer = () => new Response("Access denied", { status: 403 });

  /** A kitchen after four and a half minutes, in which nine refusals have counted. */
  async function openKitchen() {
    let refresh = refuse;
    const { http, host, ...others } = exampleClient((request) =>
      request.path === REFRESH ? refresh(request) : json({}, 401),
    );
    /** Takes 15 seconds, as long as a call may last. */
    const call = async (answer = refuse) => {
      refresh = answer;
      const refused = expect(http.get("/orders")).rejects.toMatchObject({ status: 401 });
      await jest.advanceTimersByTimeAsync(15_000);
      await refused;
    };
    // Makes 18 calls, at 0, 15, up to 255 seconds. A refusal counts only if 30 seconds have passed
    // since the last counted one, so those at 0, 30, up to 240 count, which makes nine, and the
    // clock stops at 270.
    for (let seconds = 0; seconds < 9 * 30; seconds += 15) await call();
    return { ...others, call, isSignedIn: () => host.getSession() !== null };
  }

  test("signs staff out in the tenth half minute", async () => {
    const { refreshAccessToken, call, isSignedIn } = await openKitchen();
    // The app's own refresh, before a token ends, signs nobody out.
    await expect(refreshAccessToken("old-refresh")).rejects.toThrow();
    expect(isSignedIn()).toBe(true);
    // At 270 seconds, 30 after the ninth counted refusal, this one is the tenth and thus final.
    await call();
    expect(isSignedIn()).toBe(false);
  });

  type Kitchen = Awaited<ReturnType<typeof openKitchen>>;

  // The flag says whether the count starts again, so that staff are still signed in after one more
  // refusal. A lost connection or a time-out proves nothing about the token and leaves the nine
  // standing. With the clock set back, negative time has passed, which counts at once as the
  // tenth. An answer other than a refusal clears the count, even if the refresh token stays the
  // same, and another refresh token has a count of its own.
  test.each<[string, boolean, (kitchen: Kitchen) => unknown]>([
    ["a lost connection", false, ({ call }) => call(() => Promise.reject(new TypeError()))],
    ["a time-out", false, ({ call }) => call(stalled)],
    ["a clock set back", false, () => jest.setSystemTime(Date.now() - 3_600_000)],
    ["an outage", true, ({ call }) => call(() => json({}, 503))],
    ["a guest network's page", true, ({ call }) => call(() => new Response("<html>Welcome"))],
    ["new tokens", true, ({ call }) => call(() => json({ accessToken: "new-access" }))],
    ["another sign-in", true, ({ signIn }) => signIn(exampleSession({ refreshToken: "another" }))],
  ])("after %s it has all the time anew: %s", async (_, isAnew, happen) => {
    const kitchen = await openKitchen();
    await happen(kitchen);
    expect(kitchen.isSignedIn()).toBe(true);
    await kitchen.call();
    expect(kitchen.isSignedIn()).toBe(isAnew);
  });
});

test.each([200, 401, 503])(
  "staff who sign out during a refresh answered %d don't hear that their session has ended",
  async (status) => {
    const tokens = later<Response>();
    const { http, host, sent, signIn } = exampleClient(strictServer(() => tokens.promise));
    const refused = expect(http.get("/a")).rejects.toMatchObject({ status: 401 });
    while (sent.length < 2) await new Promise(setImmediate);
    // Staff left by their own choice, so whatever the refresh brings, its tokens must not sign
    // them in again and its refusal must not be announced as an expired session.
    signIn(null);
    tokens.resolve(json(TOKENS, status));
    await refused;
    expect(host.getSession()).toBeNull();
    expect(host.onSessionExpired).not.toHaveBeenCalled();
  },
);

test("a session that can't be refreshed ends with its first refused call", async () => {
  const session = exampleSession({ refreshToken: undefined });
  const { http, host, sent } = exampleClient(strictServer(), { session });
  await expect(http.get("/a")).rejects.toMatchObject({ status: 401 });
  expect(host.getSession()).toBeNull();
  expect(host.onSessionExpired).toHaveBeenCalledWith(session);
  // Without a refresh token there is nothing to ask the server, so the refused call stays the only
  // request.
  expect(sent).toHaveLength(1);
});

test("a refresh that brings no token leaves the session as it was", async () => {
  const { http, host } = exampleClient(strictServer(() => json({ ...TOKENS, accessToken: " " })));
  const session = host.getSession();
  await expect(http.get("/a")).rejects.toMatchObject({ status: 401 });
  expect(host.getSession()).toBe(session);
});

test("a refresh that brings only an access token changes nothing else", async () => {
  const { http, host } = exampleClient(
    strictServer(() => json({ accessToken: "new-access", refreshToken: "" })),
  );
  const session = host.getSession();
  expect(await http.get("/a")).toBe("done");
  expect(host.getSession()).toEqual({ ...session, accessToken: "new-access" });
});

test("a call for one tenant is not sent to the tenant that a refresh leads to", async () => {
  const { http, host, sent } = exampleClient(
    strictServer(() => json({ ...TOKENS, tenantId: "b" })),
  );
  await expect(http.post("/accept")).rejects.toMatchObject({ status: 401 });
  // The refresh itself is good and its session is stored. The refused call was meant for
  // "kitchen-1", though, and sending it again would accept an order at "b", so it fails instead.
  expect(host.getSession()?.tenantId).toBe("b");
  expect(tokensOf(sent)).toEqual(["Bearer old-access", "refresh"]);
});

test("a call refused again after the refresh fails", async () => {
  const { http, sent } = exampleClient(({ path }) =>
    path === REFRESH ? json(TOKENS) : json({}, 401),
  );
  await expect(http.get("/a")).rejects.toMatchObject({ status: 401 });
  // `requestCore` recovers once for each call; otherwise a server that refuses every token would
  // keep it in its loop.
  expect(tokensOf(sent)).toEqual(["Bearer old-access", "refresh", "Bearer new-access"]);
});

test("a refresh token is spent once, whoever asks, until 10 s after", async () => {
  jest.useFakeTimers({ doNotFake: ["nextTick", "setImmediate", "queueMicrotask"] });
  const { http, refreshAccessToken, sent } = exampleClient(strictServer());
  const [own, answer] = await Promise.all([refreshAccessToken("old-refresh"), http.get("/a")]);
  expect(own).toMatchObject(TOKENS);
  expect(answer).toBe("done");

  await jest.advanceTimersByTimeAsync(9_999);
  // The very same object: the tokens are remembered, not bought again. At 10,000 ms they are
  // forgotten, and the server refuses the spent token with a 401.
  expect(await refreshAccessToken("old-refresh")).toBe(own);
  expect(sent.filter(({ path }) => path === REFRESH)).toHaveLength(1);

  await jest.advanceTimersByTimeAsync(1);
  await expect(refreshAccessToken("old-refresh")).rejects.toMatchObject({ status: 401 });
});

test("tokens bought before the device slept are not handed out after it", async () => {
  jest.useFakeTimers({ doNotFake: ["nextTick", "setImmediate", "queueMicrotask"] });
  const { refreshAccessToken, sent } = exampleClient(() => json(TOKENS));
  await refreshAccessToken("old-refresh");
  // The clock that counts from the start of the app stands still meanwhile.
  jest.setSystemTime(Date.now() + 3_600_000);
  // `setSystemTime` moves `Date.now()` but not `performance.now()`, as when a device wakes up.
  // Going by the latter alone, the tokens would seem fresh. The step back below makes them seem to
  // come from the future, which must not pass for fresh either.
  await refreshAccessToken("old-refresh");
  jest.setSystemTime(Date.now() - 3_600_000);
  await refreshAccessToken("old-refresh");
  expect(sent).toHaveLength(3);
});

test("a refused refresh token may be tried again at once", async () => {
  // A failed refresh is not remembered, and a POST is not repeated by itself, so each of the two
  // calls gets one of these answers.
  const answers = [json({}, 503), json(TOKENS)];
  const { refreshAccessToken } = exampleClient(() => answers.shift() as Response);
  await expect(refreshAccessToken("old-refresh")).rejects.toMatchObject({ status: 503 });
  expect(await refreshAccessToken("old-refresh")).toMatchObject(TOKENS);
});

test("a call survives when the app stores the same new session at the same time", async () => {
  let current = exampleSession();
  let newestWrite = 0;
  let queue = Promise.resolve();
  // A write that another one overtakes changes nothing and answers false.
  const setSession = (next: typeof current, expected: typeof current) => {
    // Compares with what is stored now, not with what is queued, so two writes that expect the old
    // session can both get past this line before either is stored.
    if (!sameAuthSession(current, expected)) return false;
    newestWrite += 1;
    const write = newestWrite;
    // The number is checked when the write's turn comes. If the client's write is 1 and the app's
    // 2, the first answers false although the same tokens are about to be stored.
    const stored = queue.then(() => {
      if (write !== newestWrite) return false;
      current = next;
      return true;
    });
    queue = stored.then(() => undefined);
    return stored;
  };
  const { http, refreshAccessToken } = exampleClient(strictServer(), {
    getSession: () => current,
    setSession,
  });
  const call = http.get("/a");
  // Both sides get their tokens from one refresh, and the extra promise turn puts the app's write
  // a little later. The call must not take a false answer from `setSession` for the loss of its
  // session: "done" shows that it was sent again with the new token.
  const appsOwn = refreshAccessToken("old-refresh").then((tokens) =>
    Promise.resolve().then(() => setSession({ ...current, ...tokens }, exampleSession())),
  );
  expect(await call).toBe("done");
  await appsOwn;
  expect(current.accessToken).toBe("new-access");
});
