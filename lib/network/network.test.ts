// Gives the network store and the stored order actions a device connection, a health probe and a
// platform API to work with, and checks which phases follow and what gets sent. A test starts an
// app, usually lets hydrate finish its first check and subscribe to the device, then changes the
// world and moves the fake clock. Changing the health flag alone tells the app nothing: a probe
// has to run before the phase can follow. A device event, by contrast, reaches the store's
// listener directly.
jest.mock("@react-native-community/netinfo", () => ({
  __esModule: true,
  default: { fetch: jest.fn(), addEventListener: jest.fn() },
}));
jest.mock("@/lib/api", () => ({ api: { startRestaurantPreparing: jest.fn() } }));

type Connection = { type: string; isConnected: boolean | null };
type World = { isLooking?: boolean; connected?: boolean; healthy?: boolean; signedIn?: boolean };

/** A freshly started app, with the outside world in the test's hands. */
function startApp(world: World = {}) {
  // The store is made when its module loads, with its probe count and timers inside, so a fresh
  // start needs fresh modules. The mocks are required after the reset too: an instance from before
  // it would not be the one the store uses.
  jest.resetModules();
  const { AppState } = require("react-native") as typeof import("react-native");
  const { default: netInfo } = require("@react-native-community/netinfo");
  const { api } = require("@/lib/api") as typeof import("@/lib/api");
  const { useSessionStore } =
    require("@/lib/account/session") as typeof import("@/lib/account/session");
  const queue = require("@/lib/offline-order-queue") as typeof import("@/lib/offline-order-queue");
  const { useNetworkStore } = require(".") as typeof import(".");

  const state: World = { connected: true, healthy: true, signedIn: true, ...world };
  const connection = ({ connected = null, isLooking } = state): Connection => ({
    type: isLooking ? "unknown" : connected ? "wifi" : "none",
    isConnected: connected,
  });
  const deviceEvent = (connected: boolean) => {
    Object.assign(state, { connected, isLooking: false });
    netInfo.addEventListener.mock.calls[0][0](connection());
  };
  const health = jest.fn<Promise<Response>, [string, RequestInit]>(async () =>
    state.healthy ? new Response() : new Response(null, { status: 503 }),
  );
  globalThis.fetch = health as unknown as typeof fetch;
  netInfo.fetch.mockImplementation(async () => connection());
  // Reports the state on subscribing, as NetInfo does. The store drops that report, which is why a
  // start costs one probe and not two.
  netInfo.addEventListener.mockImplementation((listener: (now: Connection) => void) =>
    listener(connection()),
  );
  Object.assign(AppState, { currentState: "active" });
  const signIn = () =>
    useSessionStore.setState({
      session: { accessToken: "token", tenantId: "bistro", role: "RESTAURANT_STAFF" },
    });
  if (state.signedIn) signIn();

  return {
    state,
    deviceEvent,
    signIn,
    health,
    sent: jest.mocked(api.startRestaurantPreparing).mockReset().mockResolvedValue(null),
    store: (orderNumber: string) =>
      queue.enqueueOrderAction({ type: "preparing", orderNumber, tenantId: "bistro" }),
    network: useNetworkStore.getState,
    phases: () => {
      const seen: string[] = [];
      useNetworkStore.subscribe(({ phase }, before) => phase !== before.phase && seen.push(phase));
      return seen;
    },
  };
}

/**
 * The async variant lets promise callbacks run too, so `pass(0)` settles waiting answers without
 * moving the clock.
 */
const pass = (milliseconds: number) => jest.advanceTimersByTimeAsync(milliseconds);

beforeEach(() => jest.useFakeTimers());
afterEach(() => jest.useRealTimers());

// The phase is online from the beginning, so no change of phase can trigger the sending; the first
// probe that succeeds counts as news and does.
test("a start with everything in place stays online and sends what was stored", async () => {
  const app = startApp();
  const phases = app.phases();
  await app.store("A");
  await app.network().hydrate();
  await pass(0);
  expect(phases).toEqual([]);
  expect(app.health).toHaveBeenCalledTimes(1);
  expect(app.network()).toMatchObject({
    phase: "online",
    checking: false,
    lastQueueFlush: { flushed: 1, failed: [] },
  });
});

test("a phone that hasn't looked for a network yet counts as connected", async () => {
  const app = startApp({ isLooking: true, connected: false });
  const phases = app.phases();
  await app.network().hydrate();
  app.deviceEvent(true);
  await pass(0);
  expect(phases).toEqual([]);
});

test("flight mode ends in a short reconnecting phase, after which the queue is sent", async () => {
  const app = startApp({ connected: false });
  await app.store("A");
  await app.network().hydrate();
  app.network().viewSavedQueue();
  expect(app.network()).toMatchObject({
    phase: "offline",
    offlineReason: "device",
    bypassQueue: true,
  });
  app.deviceEvent(true);
  await pass(799);
  expect(app.network()).toMatchObject({ phase: "reconnecting", offlineReason: null });
  expect(app.sent).not.toHaveBeenCalled();
  await pass(1);
  expect(app.network()).toMatchObject({ phase: "online", bypassQueue: false });
  expect(app.sent).toHaveBeenCalledTimes(1);
});

// The start makes probe one and the first report probe two; the second report is ignored while
// that check runs. Probe three comes 750 ms after the failure and decides.
test("one failed probe is checked again before the service counts as down", async () => {
  const app = startApp();
  await app.network().hydrate();
  app.state.healthy = false;
  app.network().markServiceDown();
  app.network().markServiceDown();
  await pass(749);
  expect(app.health).toHaveBeenCalledTimes(2);
  expect(app.network().phase).toBe("online");
  await pass(1);
  expect(app.network()).toMatchObject({ phase: "offline", offlineReason: "service" });
});

test("a health address that keeps silent counts as down after four seconds", async () => {
  const app = startApp();
  await app.network().hydrate();
  app.health.mockImplementation(
    (_address, { signal }) =>
      new Promise((_, reject) => signal?.addEventListener("abort", () => reject(signal.reason))),
  );
  const answer = app.network().retry();
  await pass(4000);
  expect(await answer).toBe(false);
  await pass(750 + 4000);
  expect(app.network().phase).toBe("offline");
});

// The outage starts at 750 ms. The check 15 s later fails and the next succeeds, then 800 ms of
// reconnecting follow. The last minute shows that no probes run by the clock while online.
test("an outage ends by itself on a tablet that nobody touches", async () => {
  const app = startApp({ healthy: false });
  await app.network().hydrate();
  await pass(750);
  expect(app.network().phase).toBe("offline");
  await pass(15_000);
  expect(app.network().phase).toBe("offline");
  app.state.healthy = true;
  await pass(15_000);
  expect(app.network().phase).toBe("reconnecting");
  await pass(800);
  expect(app.network().phase).toBe("online");
  const probes = app.health.mock.calls.length;
  await pass(60_000);
  expect(app.health).toHaveBeenCalledTimes(probes);
});

test("losing the network ends a check and a reconnecting phase at once", async () => {
  const app = startApp({ connected: false });
  await app.network().hydrate();
  app.deviceEvent(true);
  await pass(0);
  expect(app.network().phase).toBe("reconnecting");
  // The device event overtakes this retry, so its late answer must not change the phase. The 5 s
  // that follow also outlast the 800 ms timer that would have shown online.
  const late = app.network().retry();
  app.deviceEvent(false);
  await late;
  await pass(5000);
  expect(app.network()).toMatchObject({
    phase: "offline",
    offlineReason: "device",
    checking: false,
  });
});

// The failed probe at 100 ms plans its confirmation for 850 ms, while reconnecting ends at 800 ms.
// Showing online then must leave that plan and the failure count alone, or the outage would go
// unnoticed.
test("a service that goes again while the app reconnects is noticed", async () => {
  const app = startApp({ connected: false });
  await app.network().hydrate();
  app.deviceEvent(true);
  await pass(100);
  app.state.healthy = false;
  app.network().markServiceDown();
  await pass(750);
  expect(app.network()).toMatchObject({ phase: "offline", offlineReason: "service" });
});

// The network error at 30 s keeps the action stored and reports nothing; the attempt at 60 s goes
// through and is reported, and another 90 s send nothing more.
test("an action stored while online is sent half a minute later, until it went through", async () => {
  const app = startApp();
  await app.network().hydrate();
  app.sent.mockRejectedValueOnce(new TypeError("Network request failed"));
  await app.store("A");
  await pass(30_000);
  expect(app.sent).toHaveBeenCalledTimes(1);
  expect(app.network().lastQueueFlush).toBeNull();
  await pass(30_000);
  expect(app.sent).toHaveBeenCalledTimes(2);
  expect(app.network().lastQueueFlush).toEqual({ flushed: 1, failed: [], tenantId: "bistro" });
  await pass(90_000);
  expect(app.sent).toHaveBeenCalledTimes(2);
});

test("a sign-in sends what the restaurant had stored", async () => {
  const app = startApp({ signedIn: false });
  await app.store("A");
  await app.network().hydrate();
  await pass(0);
  expect(app.sent).not.toHaveBeenCalled();
  app.signIn();
  await pass(0);
  expect(app.sent).toHaveBeenCalledTimes(1);
});
