/*
 * Drives the order detail through rendered routes against an in-memory platform, and checks both
 * what staff see and what the platform has recorded. Two ways in are used: open pushes the screen
 * over a queue inside the kitchen, and openPane mounts the view alone as an embedded pane. Through
 * control a test places orders, acts as a colleague or courier, and delays or refuses requests.
 * The clock is fake, so delays and repeated reads pass by moving it on.
 */
import { SuiteToastProvider } from "@tamzo/suite-ui";
import { act, screen, userEvent, waitFor } from "@testing-library/react-native";
import { router, Stack, useLocalSearchParams } from "expo-router";
import { renderRouter } from "expo-router/testing-library";
import { NativeModules, Text } from "react-native";
import { createPlatform } from "@/dev/platform/platform";
import { platformFetch } from "@/dev/platform/platform-fetch";
import { SAMPLE_PASSWORD, sampleAccounts } from "@/dev/platform/sample/accounts";
import { usePrefsStore } from "@/lib/account/prefs";
import { useSessionStore } from "@/lib/account/session";
import { api } from "@/lib/api";
import { KitchenProvider, type KitchenState, useKitchenContext } from "@/lib/kitchen";
import { useNetworkStore } from "@/lib/network";
import { DEFAULT_PRINTER_PREFS, writePrinterPrefs } from "@/lib/printing/printer-prefs";
import { firstParam } from "@/navigation/first-param";
import OrderDetailScreen from "@/screens/order/[orderNumber]";
import { OrderDetailView } from "./order-detail-view";

// The device reports a connection throughout; an outage is played by the platform through
// control.setService instead.
jest.mock("@react-native-community/netinfo", () => ({
  fetch: async () => ({ isConnected: true }),
}));

/**
 * One platform serves all the tests, so it is reset before each of them. Orders come from the
 * tests alone.
 */
const platform = createPlatform({ newOrderEverySeconds: 0, sampleOrders: false });
const { control } = platform;

beforeEach(async () => {
  // The fake clock also moves with real time, so awaited work goes on by itself while a test can
  // still jump ahead.
  jest.useFakeTimers({ advanceTimers: true });
  control.reset();
  // Has to stand before the login below, which already goes through fetch.
  globalThis.fetch = platformFetch(platform);
  const session = await api.loginWithPassword({
    identifier: sampleAccounts.owner.email,
    password: SAMPLE_PASSWORD,
  });
  await useSessionStore.getState().setSession(session);
  // The view takes its tenant from the session only once the store counts as hydrated.
  useSessionStore.setState({ hydrated: true });
});

// Undoes the spies on api; a fixed getOrder answer would else reach into the next test.
afterEach(() => jest.restoreAllMocks());

/**
 * Set anew on each render of Kitchen, so that a test can call the provider's own refresh and
 * acceptOrder. Only open renders it: after openPane this holds nothing current.
 */
let kitchen: KitchenState;
function Kitchen() {
  kitchen = useKitchenContext();
  return <Stack screenOptions={{ headerShown: false }} />;
}

/**
 * Starts at the queue and pushes the order on top, so that there is a screen for router.back() to
 * return to. The user events are set up last, once the order is on the screen.
 */
async function open(orderNumber: string) {
  await renderRouter(
    {
      _layout: () => (
        <SuiteToastProvider dismissLabel="Dismiss">
          <KitchenProvider>
            <Kitchen />
          </KitchenProvider>
        </SuiteToastProvider>
      ),
      "(tabs)/orders": () => <Text>The queue</Text>,
      "order/[orderNumber]": OrderDetailScreen,
    },
    { initialUrl: "/orders" },
  );
  await act(async () => router.push(`/order/${orderNumber}`));
  await screen.findByText(`Order #${orderNumber}`);
  return userEvent.setup();
}

const press = async (user: ReturnType<typeof userEvent.setup>, name: string) => {
  // A button takes no second press at once, since it might be a slip.
  await act(() => jest.advanceTimersByTimeAsync(1000));
  // An open sheet repeats the label of the bar's button, as with "Accept order" and "Decline". The
  // last match is taken, which is the sheet's own.
  const isReady = () => expect(screen.getAllByRole("button", { name }).at(-1)).toBeEnabled();
  await waitFor(isReady);
  await user.press(screen.getAllByRole("button", { name }).at(-1) as never);
};

/**
 * Asks the platform's record rather than the screen, which may show a step before it has arrived.
 */
const reaches = (orderNumber: string, status: string) =>
  waitFor(() => expect(control.order(orderNumber).status).toBe(status));

test("a collected order goes from its arrival to its hand-over, one button after the other", async () => {
  const { orderNumber } = control.placeOrder({ fulfillmentMode: "PICKUP", pickupCode: "47B1" });
  const user = await open(orderNumber);
  // This press only opens the sheet; the second one, after a time is picked, sends the answer.
  await press(user, "Accept order");
  await user.press(await screen.findByText("45 min"));
  await press(user, "Accept order");
  await reaches(orderNumber, "ACCEPTED");
  expect(control.order(orderNumber).prepMinutes).toBe(45);
  await press(user, "Start preparing");
  await reaches(orderNumber, "PREPARING");
  await press(user, "Mark as Ready for Pickup");
  await reaches(orderNumber, "READY_FOR_PICKUP");
  // The code is typed with a space on either side and still has to pass as 47B1.
  await user.type(await screen.findByLabelText("Pickup code"), " 47B1 ");
  await press(user, "Verify collection");
  await reaches(orderNumber, "COMPLETED");
  expect(await screen.findByText("Collection verified.")).toBeOnTheScreen();
});

test("a press for a step that a colleague does meanwhile doesn't fall on the next one", async () => {
  const { orderNumber } = control.placeOrder({ fulfillmentMode: "DELIVERY" });
  control.act(orderNumber, "accept");
  const user = await open(orderNumber);
  await screen.findByRole("button", { name: "Start preparing" });
  control.act(orderNumber, "preparing");
  await act(() => kitchen.refresh());
  // Pressed directly, since the press helper would first let 1000 ms go by and so outlast the
  // short wait that this test is about. The button has just taken the place of "Start preparing",
  // and the press must come to nothing.
  await user.press(await screen.findByRole("button", { name: "Mark as Ready for Dispatch" }));
  await act(() => jest.advanceTimersByTimeAsync(500));
  expect(control.order(orderNumber).status).toBe("PREPARING");

  // After the helper's second the same button takes the press.
  await press(user, "Mark as Ready for Dispatch");
  await reaches(orderNumber, "READY_FOR_DISPATCH");
});

test("an answer waits in its sheet while the kitchen sends another order's", async () => {
  const other = control.placeOrder();
  const { orderNumber } = control.placeOrder();
  const user = await open(orderNumber);
  await press(user, "Accept order");
  // Set just before the other order is accepted, and for one request only, so that the delay falls
  // on that order and not on the answer sent later.
  control.fail({ path: "/accept", delayMs: 3000, times: 1 });
  // Not awaited to its end: the sheet has to be pressed while this request is still under way.
  await act(async () => void kitchen.acceptOrder(other.orderNumber));
  // The helper would wait for an enabled button, which is just what isn't wanted here. The press
  // is lost, but the sheet stays open, so one further press below is enough.
  await user.press(screen.getAllByRole("button", { name: "Accept order" }).at(-1) as never);
  await act(() => jest.advanceTimersByTimeAsync(5000));
  await reaches(other.orderNumber, "ACCEPTED");
  await press(user, "Accept order");
  await reaches(orderNumber, "ACCEPTED");
});

test("another branch's order, which a notice has opened, shows its answer at once", async () => {
  // Branch 12 is selected while the order belongs to 13.
  usePrefsStore.setState({ selectedBranchId: 12, hydrated: true });
  const { orderNumber } = control.placeOrder({ branchId: 13 });
  const user = await open(orderNumber);
  await press(user, "Decline");
  await press(user, "Decline");
  await reaches(orderNumber, "REJECTED");
  // Half a second is all that the screen gets to show the answer after the platform has it.
  await act(() => jest.advanceTimersByTimeAsync(500));
  expect(screen.getByText("Rejected")).toBeOnTheScreen();
});

test("a wrong code hands nothing over, and a lost answer is told but not for good", async () => {
  const { orderNumber } = control.placeOrder({ fulfillmentMode: "PICKUP", pickupCode: "47B1" });
  // Brings the order to its hand-over on the platform before the screen opens, so that the code
  // field is there from the start.
  for (const step of ["accept", "preparing", "ready"] as const) control.act(orderNumber, step);
  const user = await open(orderNumber);
  const code = await screen.findByLabelText("Pickup code");
  await user.type(code, "1111");
  await press(user, "Verify collection");
  expect(await screen.findByText(/^This code does not belong/)).toBeOnTheScreen();
  // Clears the first message, so that the "Dismiss" found further down can only belong to the
  // second one.
  await user.press(screen.getByRole("button", { name: "Dismiss" }));

  // The platform takes the code, but its reply is cut off. The screen shows a message and still
  // comes to "Collection verified.", which it has to learn from the order itself.
  control.fail({ path: "/verify", method: "POST", cut: "after" });
  await user.clear(code);
  await user.type(code, "47B1");
  await press(user, "Verify collection");
  expect(await screen.findByRole("button", { name: "Dismiss" })).toBeOnTheScreen();
  expect(await screen.findByText("Collection verified.")).toBeOnTheScreen();
});

test("the customer's code can be typed while the ticket prints", async () => {
  // Stands in for the native socket module, so that with the host below printing gets as far as
  // asking for the ticket.
  NativeModules.TcpSockets = {};
  await writePrinterPrefs({ ...DEFAULT_PRINTER_PREFS, host: "127.0.0.1" });
  const { orderNumber } = control.placeOrder({ fulfillmentMode: "PICKUP", pickupCode: "47B1" });
  for (const step of ["accept", "preparing", "ready"] as const) control.act(orderNumber, step);
  const user = await open(orderNumber);
  const code = await screen.findByLabelText("Pickup code");
  // The 500 ms before the refusal keep the print running while the code is typed.
  control.fail({ path: "/kitchen-ticket", status: 500, delayMs: 500 });
  await press(user, "Print ticket");
  // Proves that the print still runs when typing begins; without it the test could pass on an idle
  // screen.
  expect(screen.getByRole("button", { name: "Print ticket" })).toBeDisabled();
  await user.type(code, "47B1");
  expect(code).toHaveDisplayValue("47B1");
  expect(await screen.findByText(/^Print failed/)).toBeOnTheScreen();
});

test("the ticket of an order that the platform accepted prints beside its start", async () => {
  NativeModules.TcpSockets = {};
  await writePrinterPrefs({ ...DEFAULT_PRINTER_PREFS, host: "127.0.0.1" });
  // Has to be set before the order is placed, since it is the platform that accepts it.
  Object.assign(control.restaurant().profile, { autoAcceptOrders: true });
  const { orderNumber } = control.placeOrder({ fulfillmentMode: "PICKUP" });
  control.fail({ path: "/kitchen-ticket", status: 404, delayMs: 3000 });
  const user = await open(orderNumber);
  await press(user, "Start preparing");
  await press(user, "Mark as Ready for Pickup");
  await reaches(orderNumber, "READY_FOR_PICKUP");
  // Each press moves the clock on by 1000 ms, so about 2000 of the ticket's 3000 have passed: both
  // steps went through while the print was still open. Its failure shows only after the jump
  // below.
  expect(screen.queryByText(/^Print failed/)).not.toBeOnTheScreen();
  await act(() => jest.advanceTimersByTimeAsync(3000));
  expect(await screen.findByText(/^Print failed/)).toBeOnTheScreen();
});

test("an accepted order's own ticket prints beside the rest, and staff who ask for it get that one", async () => {
  NativeModules.TcpSockets = {};
  await writePrinterPrefs({ ...DEFAULT_PRINTER_PREFS, host: "127.0.0.1" });
  const { orderNumber } = control.placeOrder();
  control.fail({ path: "/kitchen-ticket", status: 404, delayMs: 5000 });
  // The spy only counts; the calls still go through to the platform.
  const read = jest.spyOn(api, "getKitchenTicket");
  const user = await openPane(orderNumber);
  await press(user, "Accept order");
  await press(user, "Accept order");
  await screen.findByRole("button", { name: "Start preparing" });
  await press(user, "Print ticket");
  await act(() => jest.advanceTimersByTimeAsync(5000));
  expect(await screen.findAllByText(/^Print failed/)).not.toHaveLength(0);
  // Staff asked while the first ticket was still being fetched, and were given that one: two reads
  // here would mean two prints of the same order.
  expect(read).toHaveBeenCalledTimes(1);
});

test("a step holds the screen until it ends, and a refused one changes nothing", async () => {
  const { orderNumber } = control.placeOrder();
  control.act(orderNumber, "accept");
  // The delay of 300 ms leaves time to try the way back while the step runs, and the 409 then
  // refuses it with a message of the platform's own.
  control.fail({
    path: "/preparing",
    times: 1,
    status: 409,
    message: "Ask the office.",
    delayMs: 300,
  });
  const user = await open(orderNumber);
  await press(user, "Start preparing");
  // Leaving is held off during the step. The same call further down works, once the refusal has
  // ended it.
  await act(async () => router.back());
  expect(screen.queryByText("The queue")).not.toBeOnTheScreen();
  expect(await screen.findByText("Ask the office.")).toBeOnTheScreen();
  expect(screen.getByRole("button", { name: "Start preparing" })).toBeEnabled();
  await act(async () => router.back());
  expect(await screen.findByText("The queue")).toBeOnTheScreen();
});

/** A pane beside a list, outside the kitchen: it knows no more than it reads itself. */
async function openPane(orderNumber: string) {
  await renderRouter(
    {
      // No KitchenProvider here, unlike in open.
      _layout: () => (
        <SuiteToastProvider dismissLabel="Dismiss">
          <Stack />
        </SuiteToastProvider>
      ),
      // The order comes from the shown parameter, so a test can swap it with router.setParams
      // while the same view stays mounted.
      index: () => (
        <OrderDetailView embeddedOrderNumber={firstParam(useLocalSearchParams().shown)} />
      ),
    },
    { initialUrl: `/?shown=${orderNumber}` },
  );
  await screen.findByText(`Order #${orderNumber}`);
  return userEvent.setup();
}

test("a step of one order says nothing of the next one that is opened meanwhile", async () => {
  const [first, second] = [control.placeOrder(), control.placeOrder()];
  for (const { orderNumber } of [first, second]) control.act(orderNumber, "accept");
  const user = await openPane(first.orderNumber);
  await screen.findByText("Accepted");
  // Keeps the first order's step on its way while the pane turns to the second.
  control.fail({ path: "/preparing", times: 1, delayMs: 300 });
  await press(user, "Start preparing");
  await act(async () => router.setParams({ shown: second.orderNumber }));
  await screen.findByText(`Order #${second.orderNumber}`);
  await waitFor(() =>
    expect(screen.getByRole("button", { name: "Start preparing" })).toBeEnabled(),
  );
  // The step still reached the first order, while the second keeps its own status and a button
  // that is free.
  expect(control.order(first.orderNumber).status).toBe("PREPARING");
  expect(screen.getByText("Accepted")).toBeOnTheScreen();
});

test("an answer from before a step doesn't take the step back", async () => {
  const { orderNumber } = control.placeOrder({ fulfillmentMode: "DELIVERY" });
  control.act(orderNumber, "accept");
  const user = await openPane(orderNumber);
  await screen.findByText("Accepted");
  // Read before the step, then given as the answer to each later read, as if a slow reply came in
  // late.
  const old = await api.getOrder(orderNumber);
  const read = jest.spyOn(api, "getOrder").mockResolvedValue(old);
  await press(user, "Start preparing");
  await screen.findByRole("button", { name: "Mark as Ready for Dispatch" });
  await act(() => jest.advanceTimersByTimeAsync(9000));
  // Without further reads in those nine seconds, the old answer would never have been offered and
  // the next line would prove nothing.
  expect(read.mock.calls.length).toBeGreaterThan(1);
  expect(screen.getByText("Preparing")).toBeOnTheScreen();
});

test("the courier's time of arrival goes when the courier is there", async () => {
  const { orderNumber } = control.placeOrder({ fulfillmentMode: "DELIVERY" });
  control.act(orderNumber, "accept");
  control.moveCourier(orderNumber, "ACCEPTED");
  await openPane(orderNumber);
  await screen.findByText(/^Arriving in \d mins$/);
  control.moveCourier(orderNumber, "AT_PICKUP");
  await act(() => jest.advanceTimersByTimeAsync(9000));
  // A string matches the whole text, so a time of arrival left in that text would fail here.
  expect(screen.getByText("Courier at the restaurant")).toBeOnTheScreen();
});

test("a step is kept while the service is gone, and given back if it is refused later", async () => {
  const { orderNumber } = control.placeOrder();
  control.act(orderNumber, "accept");
  const user = await open(orderNumber);
  await screen.findByText("Accepted");
  // With the service gone the step is saved on the device, and the screen already shows the order
  // as "Preparing".
  control.setService(false);
  await press(user, "Start preparing");
  expect(await screen.findByText(/^Saved on this device/)).toBeOnTheScreen();
  expect(screen.getByText("Preparing")).toBeOnTheScreen();

  control.setService(true);
  control.fail({ path: "/preparing", times: 1, status: 409, message: "Too late." });
  // Sends the kept step again. The platform now refuses it, so the order has to fall back to
  // "Start preparing".
  await act(() => useNetworkStore.getState().retry());
  await waitFor(() =>
    expect(screen.getByRole("button", { name: "Start preparing" })).toBeEnabled(),
  );
});
