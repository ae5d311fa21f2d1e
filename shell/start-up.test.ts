/*
 * Runs startUp with the modules around it mocked and checks the limits of the push set-up:
 * registration follows only if the stored token could be reconciled and somebody is signed in, and
 * stop detaches the handlers or keeps the notices from being attached. The tests go through start,
 * which sets the session first, and let the promises settle before they look.
 */
import type { AuthSession } from "@tamzo/api-client";
import { useSessionStore } from "@/lib/account/session";
import { reconcilePersistedPushToken, registerForPushNotifications } from "@/lib/push";
import { attachForegroundPushNotices } from "@/lib/push/notices";
import { startUp } from "./start-up";

/**
 * Shared by both attaching mocks, hence the two calls expected after a stop. They read it only
 * when called, because Jest hoists the factories above this line; it also demands the mock prefix
 * for such a name.
 */
const mockDetach = jest.fn();
jest.mock("@/lib/push", () => ({
  attachPushTokenRefreshHandler: () => mockDetach,
  reconcilePersistedPushToken: jest.fn(async () => {}),
  registerForPushNotifications: jest.fn(async () => null),
}));
jest.mock("@/lib/push/notices", () => ({
  attachForegroundPushNotices: jest.fn(() => mockDetach),
  configurePushNotifications: () => {},
  reconcileRestaurantNotificationBoundary: async () => {},
}));
jest.mock("@/lib/network", () => ({
  useNetworkStore: { getState: () => ({ hydrate: async () => {} }) },
}));
jest.mock("@/lib/branch/market", () => ({ hydrateMarketMoney: async () => {} }));
jest.mock("@/lib/account/ensure-fresh-token", () => ({ ensureFreshAccessToken: async () => {} }));

const ana: AuthSession = { accessToken: "token", tenantId: "bistro", role: "RESTAURANT_STAFF" };
/**
 * Real time, ample for a chain of mocked promises that resolve at once.
 */
const settled = () => new Promise((resolve) => setTimeout(resolve, 20));

async function start(session: AuthSession | null) {
  // startUp isn't handed the session, so the store must hold it beforehand.
  await (session
    ? useSessionStore.getState().setSession(session)
    : useSessionStore.getState().clearSession());
  const onHydrated = jest.fn();
  return { onHydrated, stop: startUp({ showToast: jest.fn(), onHydrated }) };
}

beforeEach(() => jest.clearAllMocks());

test("push messages are set up for whoever is signed in, without a question", async () => {
  const { stop } = await start(ana);
  await settled();
  expect(reconcilePersistedPushToken).toHaveBeenCalledWith(true, expect.objectContaining(ana));
  expect(registerForPushNotifications).toHaveBeenCalledWith({ requestPermission: false });
  stop();
  expect(mockDetach).toHaveBeenCalledTimes(2);
});

test("a device whose last owner can't be told registers for nobody, and starts all the same", async () => {
  // Rejects a single time; later calls get the resolving default again.
  jest.mocked(reconcilePersistedPushToken).mockRejectedValueOnce(new Error("No storage"));
  const { onHydrated } = await start(ana);
  await settled();
  expect(onHydrated).toHaveBeenCalled();
  expect(registerForPushNotifications).not.toHaveBeenCalled();
});

test("nobody's device is registered while nobody is signed in", async () => {
  const { onHydrated } = await start(null);
  await settled();
  expect(onHydrated).toHaveBeenCalled();
  expect(registerForPushNotifications).not.toHaveBeenCalled();
});

test("a start that is taken down at once attaches nothing that would stay", async () => {
  const { onHydrated, stop } = await start(ana);
  // Comes while the start is still under way: what it awaits may finish, but nothing may be
  // attached or registered after it.
  stop();
  await settled();
  expect(onHydrated).not.toHaveBeenCalled();
  expect(attachForegroundPushNotices).not.toHaveBeenCalled();
  expect(registerForPushNotifications).not.toHaveBeenCalled();
});
