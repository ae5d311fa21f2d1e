/*
 * Runs the alert host with the real kitchen provider against a simulated platform, and checks what
 * staff see, whether the alarm rings and what the platform ends up with. A test places orders
 * through the platform's control, opens the app, presses buttons by their names and then reads the
 * order back. Platform, device storage and the fake clock outlive a single test, so the setup
 * before each one resets the first, clears the lists of seen orders and signs the owner in. The
 * alarm is replaced by a flag that its start and stop functions set.
 */
import { SuiteToastProvider } from "@tamzo/suite-ui";
import { act, configure, render, screen, userEvent, waitFor } from "@testing-library/react-native";
import { deleteItemAsync, getItemAsync, setItemAsync } from "expo-secure-store";
import { useEffect, useState } from "react";
import { AccessibilityInfo } from "react-native";
import { createPlatform } from "@/dev/platform/platform";
import { platformFetch } from "@/dev/platform/platform-fetch";
import {
  SAMPLE_PASSWORD,
  sampleAccounts,
  sampleBranches,
  sampleTenants,
} from "@/dev/platform/sample/accounts";
import { logoutStaff } from "@/lib/account/auth";
import { usePrefsStore } from "@/lib/account/prefs";
import { useSessionStore } from "@/lib/account/session";
import { api } from "@/lib/api";
import { KitchenProvider } from "@/lib/kitchen";
import { useNetworkStore } from "@/lib/network";
import { RootErrorBoundary } from "../root-error-boundary";
import { NewOrderAlertHost } from "./new-order-alert-host";

jest.mock("@react-native-community/netinfo", () => ({
  fetch: async () => ({ isConnected: true }),
}));
jest.mock("expo-router", () => ({ usePathname: () => "/orders" }));

/**
 * Jest lifts the mock factories above the imports and lets them refer to outer variables only if
 * their names begin with "mock".
 */
const mockAlarm = { rings: false };
jest.mock("../kitchen-alarm/kitchen-alarm", () => ({
  startKitchenAlertSound: async () => {
    mockAlarm.rings = true;
  },
  stopKitchenAlertSound: async () => {
    mockAlarm.rings = false;
  },
}));
jest.mock("../kitchen-alarm/order-signal", () => ({}));

// Long enough for the kitchen to ask the platform by itself.
configure({ asyncUtilTimeout: 10_000 });

/**
 * Without sample orders, the only ones that can ring are those that a test places.
 */
const platform = createPlatform({ sampleOrders: false });
const { control } = platform;
/**
 * Must be the key that the app itself writes, as the tests both read this list and fill it in
 * advance.
 */
const seenKey = (tenantId: string) => `tamzo_restaurant_seen_placed_${tenantId}`;
const seenBy = async (tenantId: string): Promise<string[]> =>
  JSON.parse((await getItemAsync(seenKey(tenantId))) ?? "[]");

// One clock for all tests: streams keep the timers that they first found.
beforeAll(() => jest.useFakeTimers({ advanceTimers: true }));
// The order counts: signing in already goes through fetch, and one test below leaves its own fetch
// behind.
beforeEach(async () => {
  control.reset();
  globalThis.fetch = platformFetch(platform);
  for (const tenantId of Object.values(sampleTenants)) await deleteItemAsync(seenKey(tenantId));
  await signIn("owner");
});

/**
 * Replaces the session without signing out first, so a test can change restaurants while the app
 * is open and an answer is still under way.
 */
async function signIn(account: "owner" | "staff" | "neighbour") {
  const session = await api.loginWithPassword({
    identifier: sampleAccounts[account].email,
    password: SAMPLE_PASSWORD,
  });
  await act(async () => {
    await useSessionStore.getState().setSession(session);
    await usePrefsStore.getState().hydrate();
  });
}

/**
 * Does nothing until the screen is mounted and puts its own function here.
 */
let crash = () => {};

function Screen() {
  const [hasCrashed, setCrashed] = useState(false);
  useEffect(() => {
    crash = () => setCrashed(true);
  }, []);
  // Thrown while rendering, because an error boundary doesn't catch what an ordinary callback
  // throws.
  if (hasCrashed) throw new Error("No such screen");
  return null;
}

const openApp = () =>
  render(
    <SuiteToastProvider>
      <RootErrorBoundary>
        <KitchenProvider>
          <Screen />
          <NewOrderAlertHost />
        </KitchenProvider>
      </RootErrorBoundary>
    </SuiteToastProvider>,
  );

/**
 * Finds the button first and only then lets a second pass, so the wait starts with the alert
 * already up. Each call therefore costs an order at least one second of its time.
 */
async function press(name: string) {
  const button = await screen.findByRole("button", { name });
  // Presses that come at once might be slips.
  await act(() => jest.advanceTimersByTimeAsync(1000));
  await userEvent.setup().press(button);
}

/**
 * The alarm is checked at once, without retrying: it has to be on by the time the order can be
 * read. A flag can't tell an alarm that goes on from one that began again.
 */
const rings = async (orderNumber: string) => {
  await screen.findByText(`Order #${orderNumber}`);
  expect(mockAlarm.rings).toBe(true);
};
/**
 * Both must hold at the same moment, the alert gone and the alarm off.
 */
const isSilent = () =>
  waitFor(() => {
    expect(screen.queryByText(/^Order #/)).toBeNull();
    expect(mockAlarm.rings).toBe(false);
  });
/**
 * Asks the platform, not the screen, so it passes only once the answer has arrived there.
 */
const reaches = (orderNumber: string, status: string) =>
  waitFor(() => expect(control.order(orderNumber).status).toBe(status));

test("two orders at once ring one after the other, each with its own preparation time", async () => {
  const announce = jest.spyOn(AccessibilityInfo, "announceForAccessibility");
  // Age decides who rings first, not the order of these calls: the one placed second is 20 seconds
  // old and goes before the one of 10.
  const second = control.placeOrder({ ageSeconds: 10 }).orderNumber;
  const first = control.placeOrder({ ageSeconds: 20 }).orderNumber;
  await openApp();
  await rings(first);

  await press("45 Min");
  await press("Accept order");
  await reaches(first, "ACCEPTED");
  await rings(second);
  // The first entry is the dialog's own title as it opens; the second comes from the alert, since
  // the dialog stays open between the orders.
  expect(announce.mock.calls).toEqual([["New Order!"], [`New Order! Order #${second}`]]);
  await press("Accept order");
  await reaches(second, "ACCEPTED");
  await isSilent();
  expect(control.order(first).prepMinutes).toBe(45);
  // The 45 minutes were picked for the first order's number, so the second falls back to the
  // default of 25.
  expect(control.order(second).prepMinutes).toBe(25);
});

test.each([
  {
    orderNotes: "Nut allergy!\nPlease call if unsure",
    dietaryNotes: "No gluten",
    shown: ["Nut allergy!\nPlease call if unsure", "Diet note: No gluten", "Dal", "No utensils"],
  },
  { orderNotes: "No utensils", shown: ["Dal", "No utensils"] },
  {
    orderNotes: "nut allergy",
    dietaryNotes: "Nut allergy",
    shown: ["Diet note: Nut allergy", "Dal", "No utensils"],
  },
])("$orderNotes is read before the dishes, and once", async ({ shown, ...notes }) => {
  // Declining utensils puts "No utensils" after the dish in each case. The second case writes the
  // same words as a note too, and they must not appear twice.
  const { orderNumber } = control.placeOrder({
    ...notes,
    fulfillmentMode: "PICKUP",
    utensils: false,
    lines: [{ sku: "DAL", title: "Dal", quantity: 1, unitPrice: 1, lineTotal: 1, currency: "GBP" }],
  });
  await openApp();
  await rings(orderNumber);
  const texts = screen.getAllByText(/./).map((text) => text.props.children);
  // Reads on from the heading and drops quantities and prices, so that only notes, dishes and
  // wishes are compared, in the order in which they are drawn.
  const start = texts.indexOf("Items Ordered") + 1;
  const isShown = (text: unknown) => typeof text === "string" && !/^1×|^£/.test(text);
  expect(texts.slice(start).filter(isShown).slice(0, shown.length)).toEqual(shown);
});

test("no order is answered by a press that was meant for what it covers", async () => {
  const { orderNumber } = control.placeOrder();
  await openApp();
  await rings(orderNumber);
  const accept = screen.getByRole("button", { name: "Accept order" });
  // For the first moment the buttons refuse presses but aren't dimmed, so the alert doesn't seem
  // to flicker as they come to life.
  for (const button of screen.getAllByRole("button")) {
    expect(button).toBeDisabled();
    expect(button).not.toHaveStyle({ opacity: 0.5 });
  }
  // Pressed directly, since the press helper would first wait until the buttons work.
  await userEvent.setup().press(screen.getByRole("button", { name: "45 Min" }));
  await userEvent.setup().press(accept);
  await act(() => jest.advanceTimersByTimeAsync(1000));
  expect(control.order(orderNumber).status).toBe("PLACED");
  await userEvent.setup().press(accept);
  await reaches(orderNumber, "ACCEPTED");
  // Still the default of 25: the early press on "45 Min" was ignored as well, not just the one on
  // accept.
  expect(control.order(orderNumber).prepMinutes).toBe(25);
});

test("no answer counts while the kitchen is taken by the order before", async () => {
  const next = control.placeOrder({ ageSeconds: 10 });
  const first = control.placeOrder({ ageSeconds: 20 });
  await openApp();
  await rings(first.orderNumber);
  // Set only now, so that the read that brought the orders in can't use it up. The next read takes
  // four seconds, and the kitchen stays busy with the first order meanwhile.
  control.fail({ path: "/commerce/orders?", delayMs: 4000, times: 1 });
  await press("Accept order");
  await rings(next.orderNumber);
  // By now the alert has been up long enough to take presses, so only the busy kitchen can still
  // hold the button back.
  await act(() => jest.advanceTimersByTimeAsync(1000));
  expect(screen.getByRole("button", { name: "Accept order" })).toBeDisabled();
  await press("Accept order");
  // Outlasts the slow read, to show that the ignored press wasn't kept and sent later.
  await act(() => jest.advanceTimersByTimeAsync(5000));
  expect(control.order(next.orderNumber).status).toBe("PLACED");
  await press("Accept order");
  await reaches(next.orderNumber, "ACCEPTED");
  await isSilent();
});

test("an order rings again when its stored answer is refused later", async () => {
  const { orderNumber } = control.placeOrder();
  await openApp();
  await rings(orderNumber);
  // With the service down the answer is stored on the device; the alert closes and the order
  // counts as seen.
  control.setService(false);
  await press("Accept order");
  await isSilent();
  expect(await seenBy(sampleTenants.restaurant)).toEqual([orderNumber]);

  // Arranged before the service returns, so that the stored answer is what meets the refusal. The
  // refusal must also take the order off the seen list, or it would stay silent.
  control.fail({ path: "/accept", status: 409, message: "The kitchen is closed.", times: 1 });
  control.setService(true);
  await act(() => useNetworkStore.getState().retry());
  await rings(orderNumber);
  expect(await seenBy(sampleTenants.restaurant)).toEqual([]);
  await press("Accept order");
  await reaches(orderNumber, "ACCEPTED");
});

test("a refused answer is said, and the order rings on until the next try", async () => {
  const { orderNumber } = control.placeOrder();
  control.fail({ path: "/accept", status: 409, message: "The kitchen is closed.", times: 1 });
  await openApp();
  await press("30 Min");
  await press("Accept order");
  // It lies beside the dialog, which tells screen readers that there is nothing else.
  const reason = await screen.findByText("The kitchen is closed.", { includeHiddenElements: true });
  expect(reason).toBeOnTheScreen();
  await rings(orderNumber);
  await press("Accept order");
  await reaches(orderNumber, "ACCEPTED");
  // The 30 minutes were picked before the refusal and are kept, as the order is still the same.
  expect(control.order(orderNumber).prepMinutes).toBe(30);
  await isSilent();
});

test("an order is declined with its reason, and closing the sheet leads back to the order", async () => {
  const { orderNumber } = control.placeOrder();
  await openApp();
  await press("Decline Order");
  await press("Dismiss");
  await rings(orderNumber);
  await press("Decline Order");
  // Not the press helper, which looks for buttons only.
  await userEvent.setup().press(await screen.findByRole("radio", { name: "Too busy" }));
  await press("Decline");
  await reaches(orderNumber, "REJECTED");
  expect(control.order(orderNumber).reason).toBe("Too busy");
  await isSilent();
});

test("an order that nobody answers in time goes silent, and stays so after a restart", async () => {
  // 295 seconds plus the 5.1 below make 300.1, by which time the order must have gone silent.
  const { orderNumber } = control.placeOrder({ ageSeconds: 295 });
  const { unmount } = await openApp();
  await rings(orderNumber);
  await act(() => jest.advanceTimersByTimeAsync(5_100));
  await isSilent();
  expect(await seenBy(sampleTenants.restaurant)).toEqual([orderNumber]);

  await unmount();
  await openApp();
  // The expired order is older and would come first if it could still ring after the restart.
  const next = control.placeOrder();
  await rings(next.orderNumber);
});

test("an order whose time runs out while its reason is chosen stays until the sheet is closed", async () => {
  const { orderNumber } = control.placeOrder({ ageSeconds: 290 });
  await openApp();
  await press("Decline Order");
  // At least 290 + 11 = 301 seconds old now. The host goes on showing the order being declined
  // although it is no longer incoming, so the alarm continues until the sheet is dismissed.
  await act(() => jest.advanceTimersByTimeAsync(11_000));
  await rings(orderNumber);
  await press("Dismiss");
  await isSilent();
});

test("an order that its customer calls off takes its open decline sheet along", async () => {
  const { orderNumber } = control.placeOrder();
  await openApp();
  await press("Decline Order");
  // Called off with time left, so it counts as decided and closes the sheet; an order cancelled
  // because its time ran out would leave the sheet open.
  control.act(orderNumber, "cancel");
  await isSilent();
  expect(screen.getByText("This order is no longer incoming.")).toBeOnTheScreen();
});

test("the alarm stops when a colleague answers first, and when staff sign out", async () => {
  const first = control.placeOrder();
  await openApp();
  await rings(first.orderNumber);
  control.act(first.orderNumber, "accept");
  await isSilent();

  const second = control.placeOrder();
  await rings(second.orderNumber);
  await press("Decline Order");
  control.act(second.orderNumber, "accept");
  await isSilent();
  expect(screen.queryByText("Too busy")).toBeNull();
  expect(screen.getByText("This order is no longer incoming.")).toBeOnTheScreen();

  const third = control.placeOrder();
  await rings(third.orderNumber);
  await press("Decline Order");
  // Without a session the host renders nothing, and unmounting the alert stops the alarm.
  await act(() => useSessionStore.getState().clearSession());
  await isSilent();
  expect(screen.queryByRole("button", { name: /order$/i })).toBeNull();
});

test("a crash stops the alarm, and the next try brings the order back", async () => {
  // React logs errors that a boundary catches, which would clutter the output.
  jest.spyOn(console, "error").mockImplementation(() => {});
  const { orderNumber } = control.placeOrder();
  await openApp();
  await rings(orderNumber);
  await act(crash);
  await isSilent();
  await press("Try again");
  await rings(orderNumber);
});

test("an answer that ends under another restaurant changes nothing there", async () => {
  const own = control.placeOrder();
  const theirs = control.placeOrder({ sellerTenantId: sampleTenants.neighbour });
  // The answer takes three seconds, so it ends after the other restaurant has signed in.
  control.fail({ path: "/accept", delayMs: 3000, times: 1 });
  await openApp();
  await rings(own.orderNumber);
  await press("Accept order");
  await signIn("neighbour");
  await rings(theirs.orderNumber);
  await act(() => jest.advanceTimersByTimeAsync(4000));
  await reaches(own.orderNumber, "ACCEPTED");
  await rings(theirs.orderNumber);
  // The late answer must not write its order into the new restaurant's list, nor close the alert
  // that is up there.
  expect(await seenBy(sampleTenants.neighbour)).toEqual([]);
});

test("orders seen earlier stay silent, and the device remembers the newest 200", async () => {
  const known = control.placeOrder().orderNumber;
  const old = Array.from({ length: 300 }, (_, at) => `OLD-${at}`);
  const key = seenKey(sampleTenants.restaurant);
  await setItemAsync(key, JSON.stringify([known, ...old]));
  await openApp();
  const { orderNumber } = control.placeOrder();
  await rings(orderNumber);
  await press("Accept order");
  await isSilent();
  const seen = await seenBy(sampleTenants.restaurant);
  expect(seen).toHaveLength(201);
  // Of 302 entries 201 remain: the newest 200, which are OLD-101 to OLD-299 and the new order, and
  // the oldest entry, whose order is still open on the platform.
  expect(seen).toEqual([known, ...old.slice(-199), orderNumber]);
});

test("on a device whose clock is ten minutes ahead, new orders ring with the time they have", async () => {
  // The platform runs ten minutes behind the device, which is the same as a device that is ahead.
  // Its answers carry that time in their date header.
  const now = () => Date.now() - 600_000;
  const onTime = createPlatform({ sampleOrders: false, now });
  const send = platformFetch(onTime);
  globalThis.fetch = async (...call) => {
    const answer = await send(...call);
    answer.headers.set("date", new Date(now()).toUTCString());
    return answer;
  };
  await signIn("owner");
  const { orderNumber } = onTime.control.placeOrder({ ageSeconds: 60 });
  await openApp();
  await rings(orderNumber);
  // An order of 60 seconds has about four minutes left. By the device's own clock it would be 660
  // seconds old and long expired.
  expect(screen.getByText(/^0[34]:\d\d$/)).toBeOnTheScreen();
});

test.each([
  {
    device: "a new device",
    // Prepares the device and returns the step that enters the app, so that the orders can be
    // placed in between.
    begin: async () => {
      await act(() => usePrefsStore.getState().setSelectedBranchId(null));
      return openApp;
    },
  },
  {
    device: "a device that a colleague has just signed out of",
    begin: async () => {
      await openApp();
      await waitFor(() => expect(usePrefsStore.getState().selectedBranchId).not.toBeNull());
      await act(() => jest.advanceTimersByTimeAsync(1000));
      await act(() => logoutStaff());
      return () => signIn("staff");
    },
  },
])("at a first sign-in on $device no other branch's order rings", async ({ begin }) => {
  const enter = await begin();
  // The older of the two, so it would ring first if branches were mixed up. The branch list comes
  // a second late, which leaves time for that to happen.
  const elsewhere = control.placeOrder({ branchId: sampleBranches.millRoad, ageSeconds: 60 });
  const here = control.placeOrder({ branchId: sampleBranches.canalStreet });
  control.fail({ path: "/restaurant/branches", delayMs: 1000, times: 1 });
  await enter();
  await screen.findByText(/^Order #/);
  expect(screen.queryByText(`Order #${elsewhere.orderNumber}`)).toBeNull();
  await rings(here.orderNumber);
});
