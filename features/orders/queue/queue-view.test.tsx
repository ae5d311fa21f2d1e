/*
 * Drives the whole queue screen as staff would, and checks which operations, pages and texts
 * follow. A small store stands in for the kitchen: a test puts orders into it and the screen draws
 * again. The operations are mocks that change no order, so the result of a step appears only when
 * the test sets it. Time is faked, because many tests ask whether a press shortly after a change
 * is dropped. The store, the mocks, the window and the clock are shared, so beforeEach sets them
 * up anew.
 */
import type { RestaurantOrder } from "@tamzo/api-client";
import { SuiteToastProvider } from "@tamzo/suite-ui";
import { act, fireEvent, render, screen, userEvent } from "@testing-library/react-native";
import { Dimensions } from "react-native";
import { createStore, useStore } from "zustand";
import { exampleOrder } from "@/dev/test/example-order";
import { api } from "@/lib/api";
import type { KitchenState } from "@/lib/kitchen";
import { NEW_KITCHEN, queuesOf } from "@/lib/kitchen/state";
import { orderHref } from "@/navigation/routes";
import { QueueOrderCard } from "./card";
import { QueueView } from "./queue-view";

const session = { accessToken: "token", tenantId: "bistro" } as KitchenState["session"];
const operations = {
  acceptOrder: jest.fn(),
  rejectOrder: jest.fn(),
  startPreparing: jest.fn(),
  markReady: jest.fn(),
  refresh: jest.fn(),
  loadMoreOrders: jest.fn(),
  noteOrder: jest.fn(),
};
/**
 * A real store, so that setState makes the mounted screen draw again, as a change in the kitchen
 * would.
 */
const kitchen = createStore(
  () => ({ ...NEW_KITCHEN, ...operations, online: true, session }) as unknown as KitchenState,
);
/**
 * Jest lifts jest.mock above the imports and lets its factory use outer names only if they begin
 * with "mock". The store is read when the screen draws, and by then it exists.
 */
const mockUseKitchen = () => useStore(kitchen);
jest.mock("@/lib/kitchen", () => ({ useKitchenContext: () => mockUseKitchen() }));

const mockRouter = { navigate: jest.fn() };
jest.mock("expo-router", () => ({
  useRouter: () => mockRouter,
  useNavigation: () => ({}),
  useLocalSearchParams: () => ({}),
}));
jest.mock("@/features/orders/detail/order-detail-view", () => ({ OrderDetailView: () => null }));

// The real card is still drawn; the mock around it only records the props of each drawing. The
// module's other exports pass through unchanged.
jest.mock("./card", () => {
  const cards = jest.requireActual("./card");
  return { ...cards, QueueOrderCard: jest.fn(cards.QueueOrderCard) };
});
const cardDrawn = jest.mocked(QueueOrderCard);

/** Buttons take no second press at once; this lets a moment pass. */
const aMoment = () => act(() => jest.advanceTimersByTimeAsync(1000));

/** The kitchen as it is after a load. */
const has = (orders: RestaurantOrder[], more: Partial<KitchenState> = {}) =>
  kitchen.setState({ ...queuesOf(orders, kitchen.getState()), loading: false, ...more });

beforeEach(() => {
  Dimensions.set({ window: { width: 390, height: 844, scale: 2, fontScale: 1 } });
  // With advanceTimers the faked clock also runs on with real time, so waits inside the testing
  // library can end, while a test can still jump ahead.
  jest.useFakeTimers({ advanceTimers: true });
  // Clears the recorded calls but keeps the implementations; without its own, QueueOrderCard would
  // draw nothing.
  jest.clearAllMocks();
  // The second argument replaces the state instead of merging into it, so a key that only one test
  // set doesn't stay behind.
  kitchen.setState(kitchen.getInitialState(), true);
});

const placed = exampleOrder({ orderNumber: "A" });

test("of 200 new orders, only the one that changed is drawn again", async () => {
  const orders = Array.from({ length: 200 }, (_, at) => exampleOrder({ orderNumber: `TZ-${at}` }));
  has(orders);
  await render(<QueueView />);
  // The list draws only a part of the 200 cards at first, so the changed order has to be near the
  // top to be drawn at all.
  expect(cardDrawn.mock.calls.length).toBeLessThan(20);

  cardDrawn.mockClear();
  const changed = { ...placed, orderNumber: "TZ-2", orderNotes: "Ring twice" };
  // The other 199 orders stay the same objects. A callback that is new at each render would get
  // past the memo of QueueRow and add calls here.
  await act(async () => has(orders.with(2, changed)));
  expect(cardDrawn.mock.calls.map(([props]) => props.order)).toEqual([changed]);
  expect(screen.getByText("Ring twice")).toBeOnTheScreen();
});

test("the restaurant's state is told once its hours are read, or can't be", async () => {
  await render(<QueueView />);
  expect(screen.queryByText("Hours unavailable")).not.toBeOnTheScreen();
  // Ends the loading without giving any hours, which is what makes them unavailable rather than
  // awaited.
  await act(async () => has([]));
  expect(screen.getByText("Hours unavailable")).toBeOnTheScreen();
});

test("an order goes through the kitchen by one button after the other", async () => {
  has([placed], { avgPrepMinutes: 17.5 });
  await render(<QueueView />);
  const user = userEvent.setup();
  await user.press(screen.getByRole("button", { name: "Accept order A" }));
  // The average goes out as it is, with its half minute, not rounded.
  expect(operations.acceptOrder).toHaveBeenCalledWith("A", 17.5);

  await act(async () => has([{ ...placed, status: "ACCEPTED" }]));
  await user.press(screen.getByRole("tab", { name: "Prep, 1 order" }));
  await user.press(screen.getByRole("button", { name: "Start preparing A" }));
  expect(operations.startPreparing).toHaveBeenCalledWith("A");

  const preparing = { ...placed, status: "PREPARING" };
  await act(async () => has([preparing]));
  // The button has just turned from one step into the next, and QueueRow holds it back for a
  // moment; without the wait the press would be dropped.
  await aMoment();
  await user.press(screen.getByRole("button", { name: "Mark as Ready for Dispatch A" }));
  // markReady gets the whole order, while acceptOrder and startPreparing get its number.
  expect(operations.markReady).toHaveBeenCalledWith(preparing);
});

test("a press for a step that a colleague does meanwhile doesn't fall on the next one", async () => {
  has([{ ...placed, status: "ACCEPTED" }]);
  await render(<QueueView />);
  const user = userEvent.setup();
  await user.press(screen.getByRole("tab", { name: "Prep, 1 order" }));
  await screen.findByRole("button", { name: "Start preparing A" });
  await act(async () => has([{ ...placed, status: "PREPARING" }]));
  // Looks the button up at each press, as the card has been drawn again in between.
  const markReady = () =>
    user.press(screen.getByRole("button", { name: "Mark as Ready for Dispatch A" }));
  await markReady();
  // The finger was on its way to "Start preparing". The same press counts a second later, which
  // leaves exactly one call.
  expect(operations.markReady).not.toHaveBeenCalled();
  await aMoment();
  await markReady();
  expect(operations.markReady).toHaveBeenCalledTimes(1);
});

test("a double tap doesn't send the next order away, which has come up in the first one's place", async () => {
  const [first, next] = ["A", "B"].map((orderNumber) =>
    exampleOrder({ orderNumber, status: "PREPARING" }),
  ) as [RestaurantOrder, RestaurantOrder];
  has([first, next]);
  await render(<QueueView />);
  const user = userEvent.setup();
  await user.press(screen.getByRole("tab", { name: "Prep, 2 orders" }));
  await user.press(screen.getByRole("button", { name: "Mark as Ready for Dispatch A" }));
  // A leaves the tab, so B comes up into its place with the same button under the finger.
  await act(async () => has([{ ...first, status: "READY_FOR_DISPATCH" }, next]));
  const pressNext = () =>
    user.press(screen.getByRole("button", { name: "Mark as Ready for Dispatch B" }));
  await pressNext();
  await pressNext();
  // Both presses on B came too soon after the move and add nothing; the third, after the wait,
  // counts.
  expect(operations.markReady.mock.calls).toEqual([[first]]);
  await aMoment();
  await pressNext();
  expect(operations.markReady.mock.calls).toEqual([[first], [next]]);
});

/** The orders being cooked, one for each letter, and how staff finish one. */
async function openKitchen(letters: string) {
  // Sets the whole queue anew: a letter that is absent has left, and the letters stand in the
  // order given. "ABC" and then "BC" means that A is gone and the others move up by one.
  const cook = (now: string) =>
    has([...now].map((orderNumber) => exampleOrder({ orderNumber, status: "PREPARING" })));
  cook(letters);
  // No tab is pressed here: the helper relies on the screen showing the orders being prepared by
  // itself when there are no others.
  await render(<QueueView />);
  const user = userEvent.setup();
  return {
    cook: (now: string) => act(async () => cook(now)),
    // Only presses the button. The order stays in the queue until cook is called without its
    // letter.
    finish: (orderNumber: string) =>
      user.press(screen.getByRole("button", { name: `Mark as Ready for Dispatch ${orderNumber}` })),
    finished: () => operations.markReady.mock.calls.map(([order]) => order.orderNumber),
    open: (orderNumber: string) =>
      user.press(screen.getByRole("button", { name: `Order ${orderNumber}, Ana Lee` })),
    /** The list says how far it is scrolled, and how high its cards are; 600 of that fit in. */
    scroll: (y: number, height: number) =>
      fireEvent.scroll(screen.getByText("#B"), {
        nativeEvent: {
          contentOffset: { x: 0, y },
          contentSize: { width: 390, height },
          layoutMeasurement: { width: 390, height: 600 },
        },
      }),
  };
}

// In each case B ends up first, where A stood before. In the last one the queue has two orders
// before and after, so comparing lengths alone wouldn't notice the change.
test.each([
  { what: "a colleague finishes the first one", before: "ABC", now: "BC" },
  { what: "one comes in above", before: "AC", now: "BAC" },
  { what: "one leaves as another comes in", before: "AC", now: "BC" },
])("when $what, a press on its way falls on no other order", async ({ before, now }) => {
  const { cook, finish, finished } = await openKitchen(before);
  await cook(now);
  await finish("B");
  expect(finished()).toEqual([]);
  // The hold has to be over by now: making it longer than this fails the press that follows.
  await act(() => jest.advanceTimersByTimeAsync(450));
  await finish("B");
  expect(finished()).toEqual(["B"]);
});

test("on a phone a press on its way opens no other order's page", async () => {
  const { cook, open } = await openKitchen("ABC");
  await cook("BC");
  await open("B");
  // Opening a page is held back like a step, since on a phone it would take staff away from the
  // list to the wrong order.
  expect(mockRouter.navigate).not.toHaveBeenCalled();
  await act(() => jest.advanceTimersByTimeAsync(450));
  await open("B");
  expect(mockRouter.navigate.mock.calls).toEqual([[orderHref("B")]]);
});

test("on a tablet the card under the finger opens at once, or another order would stay open", async () => {
  Dimensions.set({ window: { width: 1280, height: 800, scale: 1, fontScale: 1 } });
  const { cook, open } = await openKitchen("ABC");
  await cook("BC");
  // C has just moved from third to second, yet its press counts: QueueRow hands out ignoresPress
  // only where the card has its own actions.
  await open("C");
  expect(screen.getByRole("button", { name: "Order C, Ana Lee" })).toBeSelected();
});

test("a card that has just moved takes no press, though the next move leaves it where it is", async () => {
  const { cook, finish, finished } = await openKitchen("ABCD");
  await cook("BCD");
  // The first change moved B from second to first; this one takes C out and leaves B where it is.
  // It must not end the hold that the first change began.
  await cook("BD");
  await finish("B");
  expect(finished()).toEqual([]);
});

test("a card above the first one that changed its place takes a press at once", async () => {
  const { cook, finish, finished } = await openKitchen("ABC");
  await cook("AC");
  // C moved from third to second, so this press is dropped. A never moved, and neither the change
  // below it nor the dropped press may hold it back.
  await finish("C");
  await finish("A");
  expect(finished()).toEqual(["A"]);
});

test.each([
  {
    where: "above the list",
    window: { width: 390, height: 844 },
    // The list has no text or role to find it by, so the first element with a refreshControl is
    // taken.
    measured: () => screen.container.queryAll(({ props }) => props.refreshControl !== undefined)[0],
  },
  {
    where: "above the first card of a low window",
    window: { width: 844, height: 390 },
    measured: () => screen.getByText("Showing the saved kitchen queue"),
  },
])("when a banner comes or goes $where, a press on its way falls on no order", async (at) => {
  Dimensions.set({ window: { ...at.window, scale: 2, fontScale: 1 } });
  const { finish, finished } = await openKitchen("AB");
  // Going offline brings up the note about the saved queue, which the second case measures.
  await act(async () => kitchen.setState({ online: false }));
  // Nothing is really laid out in a test, so the heights are reported by hand.
  const measure = (height: number) =>
    fireEvent(at.measured() as never, "layout", {
      nativeEvent: { layout: { width: 390, height } },
    });
  // The first height is only a starting point and holds nothing back. The change from 300 to 220
  // means that the cards have moved by 80, and that drops the next press.
  await measure(300);
  await finish("A");
  expect(finished()).toEqual(["A"]);
  await measure(220);
  await finish("B");
  expect(finished()).toEqual(["A"]);
  await act(() => jest.advanceTimersByTimeAsync(450));
  await finish("B");
  expect(finished()).toEqual(["A", "B"]);
});

test("quick presses on two cards both count when the first one's leaving moves no other", async () => {
  const { cook, finish, finished } = await openKitchen("AB");
  await finish("B");
  // B was last, so A keeps its place when B leaves, and its press counts without a wait.
  await cook("A");
  await finish("A");
  expect(finished()).toEqual(["B", "A"]);
});

test("when the list slides as its last order leaves, a press on its way falls on no other", async () => {
  const { cook, finish, finished, scroll } = await openKitchen("ABC");
  // Scrolled to the very end: 600 + 600 = 1200. Without C the cards are 800 high, so the list
  // can't stay beyond 800 - 600 = 200 and slides by 400. B keeps its position in the queue but not
  // its place on the screen, so comparing positions alone would let the press through.
  await scroll(600, 1200);
  await cook("AB");
  await scroll(200, 800);
  await finish("B");
  expect(finished()).toEqual([]);
  await act(() => jest.advanceTimersByTimeAsync(450));
  await finish("B");
  expect(finished()).toEqual(["B"]);
});

test("two orders that stay where they are start one right after the other", async () => {
  const [first, next] = ["A", "B"].map((orderNumber) =>
    exampleOrder({ orderNumber, status: "ACCEPTED" }),
  ) as [RestaurantOrder, RestaurantOrder];
  has([first, next]);
  await render(<QueueView />);
  const user = userEvent.setup();
  await user.press(screen.getByRole("tab", { name: "Prep, 2 orders" }));
  await user.press(screen.getByRole("button", { name: "Start preparing A" }));
  // A takes its next step but stays in the tab, so B hasn't moved and its button counts at once.
  await act(async () => has([{ ...first, status: "PREPARING" }, next]));
  await user.press(screen.getByRole("button", { name: "Start preparing B" }));
  expect(operations.startPreparing.mock.calls).toEqual([["A"], ["B"]]);
});

test("an order that comes in between two presses drops neither", async () => {
  const [first, next, newest] = ["A", "B", "C"].map((orderNumber) => exampleOrder({ orderNumber }));
  has([first, next] as RestaurantOrder[]);
  await render(<QueueView />);
  const user = userEvent.setup();
  await user.press(screen.getByRole("button", { name: "Accept order A" }));
  // C is put in front of both in the store, and still the press on B has to count without a wait.
  await act(async () => has([newest, first, next] as RestaurantOrder[]));
  await user.press(screen.getByRole("button", { name: "Accept order B" }));
  // 20 is the number of minutes sent when the test sets no average of its own.
  expect(operations.acceptOrder.mock.calls).toEqual([
    ["A", 20],
    ["B", 20],
  ]);
});

test("while another order's answer is sent, none is taken, and only a long wait shows", async () => {
  has([placed, exampleOrder({ orderNumber: "B" })], { busyOrder: "B" });
  await render(<QueueView />);
  const user = userEvent.setup();
  const accept = screen.getByRole("button", { name: "Accept order A" });
  expect(accept).toBeDisabled();
  // The button takes no press from the start, but keeps its look, so a quick answer makes no card
  // flicker. After 1000 ms the wait is long enough to show.
  expect(accept).not.toHaveStyle({ opacity: 0.5 });
  await act(() => jest.advanceTimersByTimeAsync(1000));
  expect(accept).toHaveStyle({ opacity: 0.5 });

  // A reason can be chosen meanwhile.
  await user.press(screen.getByRole("button", { name: "Decline order A" }));
  await act(() => jest.advanceTimersByTimeAsync(1000));
  expect(screen.getByRole("button", { name: "Decline" })).toBeDisabled();
  await act(async () => kitchen.setState({ busyOrder: null }));
  await user.press(screen.getByRole("button", { name: "Decline" }));
  // The test picks no reason, so this is the one that the sheet starts with.
  expect(operations.rejectOrder).toHaveBeenCalledWith("A", "Unavailable");
});

test("a refused accept leaves its sheet open, until another restaurant signs in", async () => {
  has([placed]);
  // An answer of false means that the order was not accepted, so the sheet with the chosen 45
  // minutes has to stay.
  operations.acceptOrder.mockResolvedValue(false);
  await render(<QueueView />);
  const user = userEvent.setup();
  await user.press(screen.getByRole("button", { name: "Adjust prep time for order A" }));
  await user.press(screen.getByText("45 min"));
  await user.press(screen.getByRole("button", { name: "Accept order" }));
  expect(operations.acceptOrder).toHaveBeenCalledWith("A", 45);
  expect(screen.getByText("45 min")).toBeOnTheScreen();

  // The order is the same, but another tenantId changes the key that QueueView gives to LiveQueue.
  // It is mounted anew, and the open sheet goes with the old one.
  await act(async () => has([placed], { session: { ...session, tenantId: "diner" } as never }));
  expect(screen.queryByText("45 min")).not.toBeOnTheScreen();
});

test("a short break of the live stream moves no card, and a longer one is told", async () => {
  has([placed]);
  await render(<QueueView />);
  const isTold = () => screen.queryByText("Live kitchen updates delayed") !== null;
  const pass = (milliseconds: number) => act(() => jest.advanceTimersByTimeAsync(milliseconds));
  await act(async () => kitchen.setState({ liveStreamDegraded: true }));
  await pass(1500);
  await act(async () => kitchen.setState({ liveStreamDegraded: false }));
  await pass(5000);
  await act(async () => kitchen.setState({ liveStreamDegraded: true }));
  // The two breaks of 1500 ms must not be added up. Only the 2000 ms that follow make one unbroken
  // stretch of 3500, and that is told.
  await pass(1500);
  expect(isTold()).toBe(false);
  await pass(2000);
  expect(isTold()).toBe(true);
});

test("the end of one order's answer leaves the next one's sheet open", async () => {
  const next = exampleOrder({ orderNumber: "B" });
  has([placed, next]);
  await render(<QueueView />);
  const user = userEvent.setup();
  // Settled by hand, so that the answer for A can come in after the sheet for B has been opened.
  const answered = Promise.withResolvers<boolean>();
  operations.rejectOrder.mockReturnValue(answered.promise);
  await user.press(screen.getByRole("button", { name: "Decline order A" }));
  await user.press(screen.getByText("Too busy"));
  await user.press(screen.getByRole("button", { name: "Decline" }));
  await user.press(screen.getByRole("button", { name: "Dismiss" }));
  await aMoment();
  await user.press(screen.getByRole("button", { name: "Decline order B" }));
  // A's sheet was dismissed while its answer was under way. If a success closed whatever sheet is
  // open, B's would vanish here.
  await act(async () => answered.resolve(true));
  await act(() => jest.advanceTimersByTimeAsync(1000));
  expect(screen.getByText("Too busy")).toBeOnTheScreen();
});

test("a delivery that no courier took is offered again, once at a time", async () => {
  const waiting = (orderNumber: string) =>
    exampleOrder({
      orderNumber,
      status: "READY_FOR_DISPATCH",
      deliveryTracking: { jobStatus: "NO_COURIER", jobNumber: `J-${orderNumber}` },
    });
  has([waiting("A"), waiting("B")]);
  // Stays open until the test resolves it, so the first offer is still under way when the second
  // button is pressed.
  const offered = Promise.withResolvers<never>();
  const reoffer = jest.spyOn(api, "reofferDispatchJob").mockReturnValue(offered.promise);
  await render(<QueueView />);
  const user = userEvent.setup();
  const [first, second] = screen.getAllByRole("button", { name: "Offer again" });
  await user.press(first as never);
  expect(second).toBeDisabled();
  await user.press(second as never);
  // The job is named by its own number, not the order's, together with the restaurant from the
  // session. The press on the second button has added nothing.
  expect(reoffer.mock.calls).toEqual([["J-A", "bistro"]]);

  await act(async () => offered.resolve(undefined as never));
  // The queue is read again once the offer has gone through.
  expect(operations.refresh).toHaveBeenCalledTimes(1);
  await aMoment();
  await user.press(second as never);
  expect(reoffer).toHaveBeenLastCalledWith("J-B", "bistro");
});

test.each([
  { device: "phone", width: 390, isTold: true, isSelected: false },
  { device: "tablet", width: 1280, isTold: false, isSelected: true },
])("offline a press on a $device's card leads no further than it can", async (at) => {
  Dimensions.set({ window: { ...Dimensions.get("window"), width: at.width } });
  // B stands first, so on the tablet A can be selected only through the press, not as the first
  // order of the list.
  has([exampleOrder({ orderNumber: "B" }), placed], { online: false });
  await render(
    <SuiteToastProvider dismissLabel="Dismiss">
      <QueueView />
    </SuiteToastProvider>,
  );
  const card = screen.getByRole("button", { name: "Order A, Ana Lee" });
  await userEvent.setup().press(card);
  expect(screen.queryByText("Live details need a connection") !== null).toBe(at.isTold);
  expect(card.props.accessibilityState.selected).toBe(at.isSelected);
  expect(mockRouter.navigate).not.toHaveBeenCalled();
});

test("a search looks through the active tab and says when nothing matches", async () => {
  has([placed, exampleOrder({ orderNumber: "B", fulfillmentMode: "PICKUP" })]);
  await render(<QueueView />);
  const user = userEvent.setup();
  await user.press(screen.getByRole("button", { name: "Search" }));
  const field = screen.getByPlaceholderText("Search order number or customer");
  // Finds B by how it is handed over, and the space in front doesn't count. The "s" typed next is
  // added to this text, and then nothing matches.
  await user.type(field, " Collection");
  expect(screen.queryByText("#A")).not.toBeOnTheScreen();
  expect(screen.getByText("#B")).toBeOnTheScreen();
  await user.type(field, "s");
  expect(screen.getByText("No matching orders")).toBeOnTheScreen();
  await user.press(screen.getByRole("button", { name: "Clear search" }));
  expect(screen.getByText("#A")).toBeOnTheScreen();
});

const down = "The service is temporarily unavailable.";

// The cases follow the checks in QueuePlaceholder: offline, orders that failed, then the new tab
// with hours unknown or known. In the last one errors.hours is set, but autoPauseKitchen is false,
// so the hours don't matter and the text for an open restaurant stays.
test.each<{ when: string; state: Partial<KitchenState>; shown: string[]; hidden?: string }>([
  {
    when: "nothing is saved for a time without connection",
    state: { online: false },
    shown: ["No saved queue on this device"],
    hidden: "Showing the saved kitchen queue",
  },
  {
    when: "the orders can't be read",
    state: { errors: { orders: down, profile: down } },
    shown: [down],
    hidden: "No Orders Yet",
  },
  {
    when: "the hours are unknown",
    state: {},
    shown: ["Hours unavailable", "No Orders Yet", "Check restaurant status"],
  },
  {
    when: "the restaurant is open",
    state: {
      hoursKnown: true,
      hours: [],
      profile: { storeOpen: true },
      lacksLiveOrders: true,
      ordersTotal: 250,
      ordersFetched: 200,
    },
    shown: ["Restaurant Open", "No new orders", "Load more orders"],
    hidden: "Check restaurant status",
  },
  {
    when: "the hours can't be read, and staff open and close by hand",
    state: {
      errors: { hours: down },
      profile: { storeOpen: true },
      branch: { autoPauseKitchen: false },
    },
    shown: ["Restaurant Open", "No new orders"],
    hidden: "Check restaurant status",
  },
])("without orders, when $when", async ({ state, shown, hidden }) => {
  // Loading is already false here, so an empty kitchen gets past the skeleton.
  has([], state);
  await render(<QueueView />);
  // The shown texts may be part of a longer one, as exact is off; the hidden one is looked for as
  // a whole text.
  for (const text of shown) expect(screen.getByText(text, { exact: false })).toBeOnTheScreen();
  if (hidden) expect(screen.queryByText(hidden)).not.toBeOnTheScreen();
});
