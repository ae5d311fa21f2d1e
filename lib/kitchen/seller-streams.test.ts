/*
 * Runs the seller streams against a test platform that stands in for the network behind fetch. A
 * test signs staff in, connects, acts on the platform, waits a moment and compares two logs: what
 * the handlers heard and which paths were requested. The order within both logs is part of what is
 * checked, above all for renewing a token.
 */
import { platformUnderTest } from "@/dev/platform/test-kit";
import { useSessionStore } from "@/lib/account/session";
import { connectSellerDispatchStream, connectSellerOrderStream } from "./seller-streams";

const STREAM = "/api/v1/commerce/streams/seller-orders";
const REFRESH = "/api/v1/iam/token/refresh";

/** A platform behind the app's own client, with staff signed in. */
async function signedInApp() {
  const { platform, send, signIn } = platformUnderTest();
  const toSession = async () => {
    const { accessToken, refreshToken, tenantId, role } = await signIn();
    return { accessToken, refreshToken, tenantId, role };
  };
  const calls: string[] = [];
  // Sign-ins do not pass through here, so the expected lists of calls hold stream and refresh
  // requests alone.
  globalThis.fetch = (input, init) => {
    calls.push(new URL(String(input)).pathname);
    return send(input, init);
  };
  useSessionStore.setState({ session: await toSession() });
  return { control: platform.control, calls, toSession };
}

/** Connects and writes down what the handlers hear. */
function follow(connect = connectSellerOrderStream) {
  const heard: string[] = [];
  const stop = connect({
    onOpen: () => heard.push("open"),
    onActivity: () => heard.push("activity"),
    onEvent: (event) => heard.push(`event ${event.orderNumber}`),
    onError: (error) => heard.push(error.message),
    onClose: () => heard.push("closed"),
  });
  return { heard, stop };
}

/** Lets what is on its way arrive. */
const settled = () => new Promise((resolve) => setTimeout(resolve, 20));

test("a new order is heard at once, until the platform ends the stream", async () => {
  const { control } = await signedInApp();
  const { heard } = follow();
  await settled();
  expect(heard).toEqual(["open", "activity"]);
  const { orderNumber } = control.placeOrder();
  await settled();
  // The first two entries, "open" and "activity", came with the connection; the slice leaves what
  // the new order added.
  expect(heard.slice(2)).toEqual(["activity", `event ${orderNumber}`]);
  control.dropStreams();
  await settled();
  expect(heard.slice(4)).toEqual(["closed"]);
});

test("an order's delivery is heard on the stream of deliveries", async () => {
  const { control } = await signedInApp();
  const { heard } = follow(connectSellerDispatchStream);
  await settled();
  const { orderNumber } = control.placeOrder({ fulfillmentMode: "DELIVERY" });
  control.act(orderNumber, "accept");
  await settled();
  expect(heard).toEqual(["open", "activity", "activity", `event ${orderNumber}`]);
});

test("a connection that breaks is an error, and a stopped stream says nothing more", async () => {
  const { control } = await signedInApp();
  // Three followers part ways: one lives until the break, one is stopped after it opened, one
  // before any answer could arrive. Only the first may hear the error, and it hears no "closed"
  // after it.
  const broken = follow();
  const stopped = follow();
  const stoppedEarly = follow();
  stoppedEarly.stop();
  await settled();
  stopped.stop();
  control.dropStreams(true);
  await settled();
  expect(broken.heard).toEqual(["open", "activity", "terminated"]);
  expect(stopped.heard).toEqual(["open", "activity"]);
  expect(stoppedEarly.heard).toEqual([]);
});

test("an expired token is renewed once and kept", async () => {
  const { control, calls } = await signedInApp();
  const before = useSessionStore.getState().session;
  control.expireTokens();
  const { heard } = follow();
  await settled();
  expect(heard).toEqual(["open", "activity"]);
  // The first request is turned down for its token, one refresh follows, and the stream is asked
  // for again with the new token.
  expect(calls).toEqual([STREAM, REFRESH, STREAM]);
  expect(useSessionStore.getState().session?.accessToken).not.toBe(before?.accessToken);
});

test("a token that was renewed meanwhile is used as it is", async () => {
  const { control, calls, toSession } = await signedInApp();
  control.expireTokens();
  const session = await toSession();
  const { heard } = follow();
  // Set after the connection was begun with the expired token. When that request is turned down,
  // the store already holds another token, so the second attempt uses it without a refresh.
  useSessionStore.setState({ session });
  await settled();
  expect(heard).toEqual(["open", "activity"]);
  expect(calls).toEqual([STREAM, STREAM]);
});

// A 401 is worth one renewal and one more attempt; when that fails too, the error is told and
// nothing loops. A 503 says nothing about the token, so it ends at the first request.
test.each([
  { status: 401, calls: [STREAM, REFRESH, STREAM] },
  { status: 503, calls: [STREAM] },
])("an answer of $status ends the attempt", async ({ status, calls }) => {
  const app = await signedInApp();
  app.control.fail({ path: STREAM, status });
  const { heard } = follow();
  await settled();
  expect(heard).toEqual([`SSE failed: ${status}`]);
  expect(app.calls).toEqual(calls);
});

// Nothing is awaited here: onError has to be called while connect is still running, or the list
// would be empty.
test("nobody signed in is told before the function returns", () => {
  useSessionStore.setState({ session: null });
  expect(follow().heard).toEqual(["Not authenticated"]);
});

test("a character that arrives in two pieces is read whole", async () => {
  await signedInApp();
  const bytes = new TextEncoder().encode('data: {"orderNumber":"Café"}\n\n');
  // In UTF-8 "é" is the two bytes C3 A9. C3 stands at index 25, so the cut at 26 ends the first
  // piece with it and starts the second with A9. Decoding each piece by itself would spoil the
  // letter; the decoder must carry the open byte over.
  const cut = bytes.indexOf(0xc3) + 1;
  globalThis.fetch = async () =>
    new Response(
      new ReadableStream({
        start(body) {
          body.enqueue(bytes.slice(0, cut));
          body.enqueue(bytes.slice(cut));
          body.close();
        },
      }),
    );
  const { heard } = follow();
  await settled();
  expect(heard).toEqual(["open", "activity", "event Café", "closed"]);
});
