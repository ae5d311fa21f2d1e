/*
 * Mounts the provider against a simulated platform and checks that it runs once, draws nothing
 * without news and sends calls before its first drawing with a session. Requests pass through a
 * counting mock of fetch, time moves on as a test advances it, and small components record each
 * drawing. Platform and stores are shared, so what one test leaves there the next one meets.
 */
import type { AuthSession } from "@tamzo/api-client";
import { act, render } from "@testing-library/react-native";
import { StrictMode } from "react";
import { createPlatform } from "@/dev/platform/platform";
import { platformFetch } from "@/dev/platform/platform-fetch";
import { SAMPLE_PASSWORD, sampleAccounts, sampleBranches } from "@/dev/platform/sample/accounts";
import { usePrefsStore } from "@/lib/account/prefs";
import { useSessionStore } from "@/lib/account/session";
import { api } from "@/lib/api";
import { useNetworkStore } from "@/lib/network";
import { useIncomingBadgeStore } from "./incoming-badge";
import { KitchenProvider, useKitchenContext } from "./kitchen-provider";
import type { KitchenState } from "./use-kitchen";

jest.mock("expo-router", () => ({ usePathname: () => "/orders" }));

/**
 * Jest lifts the factory below above the imports and lets it use this variable because its name
 * starts with "mock".
 */
const mockToast = jest.fn();
jest.mock("@tamzo/suite-ui/signals", () => ({
  ...jest.requireActual("@tamzo/suite-ui/signals"),
  useSuiteToast: () => ({ show: mockToast }),
}));

const platform = createPlatform({ sampleOrders: false });
const calls = jest.fn(platformFetch(platform));
let drawn: KitchenState[];

function Screen() {
  drawn.push(useKitchenContext());
  return null;
}

/** How many calls had gone out at each drawing of the queue. */
const callsBefore: number[] = [];

function Queue() {
  // Drawings without a session don't count: the engine puts it in the store last, once its calls
  // have started.
  if (useKitchenContext().session) callsBefore.push(calls.mock.calls.length);
  return null;
}

/**
 * Promises settle between the timers, and React applies the updates before the test goes on.
 */
const wait = (milliseconds: number) => act(() => jest.advanceTimersByTimeAsync(milliseconds));

beforeAll(async () => {
  jest.useFakeTimers({ now: Date.parse("2026-05-08T17:00:00Z") });
  globalThis.fetch = calls;
  const identifier = sampleAccounts.owner.email;
  const session = await api.loginWithPassword({ identifier, password: SAMPLE_PASSWORD });
  await useSessionStore.getState().setSession(session as AuthSession);
  await usePrefsStore.getState().setSelectedBranchId(sampleBranches.canalStreet);
  await usePrefsStore.getState().hydrate();
});
beforeEach(() => {
  drawn = [];
});
afterAll(() => jest.useRealTimers());

test("mounted twice over, it runs once, and ends with its screen", async () => {
  const { orderNumber } = platform.control.placeOrder();
  useNetworkStore.setState({ lastQueueFlush: { flushed: 2, failed: [] } });
  const { unmount } = await render(
    <StrictMode>
      <KitchenProvider>
        <Screen />
      </KitchenProvider>
    </StrictMode>,
  );
  await wait(3000);
  expect(drawn.at(-1)?.incoming.map((order) => order.orderNumber)).toEqual([orderNumber]);
  expect(useIncomingBadgeStore.getState().count).toBe(1);
  expect(mockToast).toHaveBeenCalledTimes(1);
  // One orders stream and one dispatch stream; an engine left over from the double mounting would
  // add two more.
  expect(platform.control.openStreams()).toBe(2);

  await unmount();
  calls.mockClear();
  platform.control.placeOrder();
  // Covers seven ticks of 8 seconds and the longest reconnect wait of 30, so a timer left running
  // would show up as a call.
  await wait(60_000);
  expect(platform.control.openStreams()).toBe(0);
  expect(calls).not.toHaveBeenCalled();
});

test("a load that brings no news draws no screen again", async () => {
  await render(
    <KitchenProvider>
      <Screen />
    </KitchenProvider>,
  );
  await wait(3000);
  drawn = [];
  calls.mockClear();
  useNetworkStore.setState({ lastQueueFlush: { flushed: 1, failed: [] } });
  await wait(3000);
  // Without this the test would pass even if the flush had started no load at all.
  expect(calls.mock.calls.length).toBeGreaterThan(5);
  expect(drawn).toEqual([]);
});

test("the orders are on their way before the screens that wait for them are drawn", async () => {
  calls.mockClear();
  await render(
    <KitchenProvider>
      <Queue />
    </KitchenProvider>,
  );
  await wait(3000);
  expect(callsBefore[0]).toBeGreaterThan(0);
});
