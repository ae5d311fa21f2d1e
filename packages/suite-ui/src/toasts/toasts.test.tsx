/*
 * Drives the toasts through a small app: Screen takes the toast object from the provider into a
 * shared variable, the tests show messages with it from outside the tree, and a fake clock decides
 * when they end. The tests then look at what is on the screen, what has the alert role and how
 * often Screen was drawn. Sheets, dialogs and sticky bars are put beside it to see in which window
 * the toasts appear and how high they stand. An app must be rendered before a message is shown,
 * since until then the variable holds nothing from this test.
 */
import { act, render, screen, userEvent, within } from "@testing-library/react-native";
import {
  AccessibilityInfo,
  AppState,
  type AppStateStatus,
  Dimensions,
  StyleSheet,
  Text,
  View,
} from "react-native";
import { SuiteDialog } from "../dialogs/suite-dialog";
import { SuiteStickyBar } from "../panes/suite-sticky-bar";
import { SuiteSheet } from "../sheets/suite-sheet";
import { SuiteToastProvider } from "./suite-toast-provider";
import { SuiteToastViewport } from "./suite-toast-viewport";
import type { SuiteToastMessage } from "./toast";
import type { SuiteToast } from "./toast-context";
import { useSuiteToast } from "./use-suite-toast";

/**
 * Filled by Screen on each of its renders, so a test reaches the provider that it rendered last.
 */
let toast: SuiteToast;
/**
 * Counts the renders of Screen, which stands for whatever uses the toasts in a real app.
 */
const draw = jest.fn();

function Screen() {
  toast = useSuiteToast();
  draw();
  return <Text>Orders</Text>;
}

/**
 * While fading, the sheet's viewport is still mounted but told that it is closed; with both flags
 * false it is gone altogether. The two cases hand the toasts back at different moments.
 */
function App({ isSheetOpen = false, isSheetFading = false }) {
  return (
    <SuiteToastProvider>
      <Screen />
      {(isSheetOpen || isSheetFading) && (
        <View testID="sheet">
          <SuiteToastViewport isOpen={isSheetOpen} />
        </View>
      )}
    </SuiteToastProvider>
  );
}

/**
 * All messages go out in one act, so the screen is looked at only after the last. `toast.show` is
 * passed on bare and must therefore work without its object as `this`.
 */
const show = (...messages: SuiteToastMessage[]) => act(() => messages.forEach(toast.show));
const wait = (ms: number) => act(() => jest.advanceTimersByTime(ms));

// The fake clock has to be in place before a test renders, or the timers begun there would run in
// real time and `wait` could not move them.
beforeEach(() => {
  jest.useFakeTimers();
  AppState.currentState = "active";
  draw.mockClear();
});
afterEach(() => {
  jest.useRealTimers();
  jest.restoreAllMocks();
});

test("the two newest toasts show, and a repeated one takes the place of the old", async () => {
  await render(<App />);
  // Of three at once only the newest two stay, so "One" has to go.
  await show({ title: "One" }, { title: "Two" }, { title: "Three" });
  expect(screen.queryByText("One")).toBeNull();
  await show({ title: "Two" });
  // The order matters: "Two" was the older of the pair, and its repeat moves it behind "Three"
  // without adding a third.
  expect(screen.getAllByRole("alert")).toEqual([
    screen.getByLabelText("Three"),
    screen.getByLabelText("Two"),
  ]);
});

test("a toast ends after its time, and nothing else is drawn again for it", async () => {
  await render(<App />);
  await show({ title: "Saved", tone: "success" });
  await wait(2000);
  await show({ title: "Offline", tone: "danger" });
  // "Saved" is now 3390 ms old, and after the next 20 ms it is 3410, so its end is pinned down to
  // that gap. "Offline" came 2000 ms later and has its own clock: it is 1410 ms old when "Saved"
  // goes, and must be gone by 5010.
  await wait(1390);
  expect(screen.getByText("Saved")).toBeOnTheScreen();
  await wait(20);
  expect(screen.queryByText("Saved")).toBeNull();
  expect(screen.getByText("Offline")).toBeOnTheScreen();
  await wait(3600);
  expect(screen.queryByText("Offline")).toBeNull();
  // Two toasts have come and gone, and Screen was drawn only when it was mounted. That holds as
  // long as the context value stays the same object while messages change.
  expect(draw).toHaveBeenCalledTimes(1);
});

test("time in the background doesn't count, and the toast then starts afresh", async () => {
  const listen = jest.spyOn(AppState, "addEventListener");
  await render(<App />);
  await show({ title: "Saved" });
  // Takes the handler that was registered for "change", so that the test can play the system and
  // report the states itself. The spy must be set before the render, in which the handler is
  // registered.
  const tell = listen.mock.calls.find(([event]) => event === "change")?.[1];
  const change = (state: AppStateStatus) => act(() => tell?.(state));
  await wait(3000);
  await change("background");
  await wait(60_000);
  await change("active");
  // If the 3000 ms before the background still counted, the toast would be 6300 ms old here and
  // gone. It is there, and ends between 3300 and 3500 ms after the return.
  await wait(3300);
  expect(screen.getByText("Saved")).toBeOnTheScreen();
  await wait(200);
  expect(screen.queryByText("Saved")).toBeNull();
});

test("with a screen reader there is time to listen", async () => {
  // Set before the render, so that the answer is already "on" whenever the provider asks.
  jest.spyOn(AccessibilityInfo, "isScreenReaderEnabled").mockResolvedValue(true);
  await render(<App />);
  await show({ title: "Saved" });
  // The same message that ends at about 3400 ms without a screen reader stays here for more than
  // 7900, and is gone by 8100.
  await wait(7900);
  expect(screen.getByText("Saved")).toBeOnTheScreen();
  await wait(200);
  expect(screen.queryByText("Saved")).toBeNull();
});

test("the action runs once and ends the toast; without one there is no link", async () => {
  // A duration of 0 keeps both toasts from ending by themselves, so that each one's disappearance
  // below is owed to a press.
  const onAction = jest.fn();
  await render(<App />);
  await show(
    { title: "Rejected", actionLabel: "Undo", onAction, durationMs: 0 },
    { title: "Accepted", actionLabel: "Undo all", durationMs: 0 },
  );
  // A simulated press takes time, and on the fake clock time passes only when somebody advances
  // it.
  const user = userEvent.setup({ advanceTimers: jest.advanceTimersByTime });
  // "Accepted" has a label but no `onAction`, and a label alone must not draw a button that does
  // nothing.
  expect(screen.queryByRole("button", { name: "Undo all" })).toBeNull();
  await user.press(screen.getByRole("button", { name: "Undo" }));
  expect(onAction).toHaveBeenCalledTimes(1);
  expect(screen.queryByText("Rejected")).toBeNull();
  // This query fails on more than one match, so it also shows that the button of "Rejected" went
  // with its toast.
  await user.press(screen.getByRole("button", { name: "Dismiss notification" }));
  expect(screen.queryByText("Accepted")).toBeNull();
});

test("a sheet that opens takes the toasts over, and only new ones are read out", async () => {
  const { rerender } = await render(<App />);
  await show({ title: "Old", durationMs: 0 });
  await rerender(<App isSheetOpen />);
  await show({ title: "Not saved", body: "Try again", tone: "danger", durationMs: 0 });
  // Narrows the search to the sheet's window; a query on `screen` sees both windows.
  const sheet = within(screen.getByTestId("sheet"));
  expect(sheet.getByText("Old")).toBeOnTheScreen();
  // Exactly one copy: were the app's own viewport still drawing, there would be two.
  expect(screen.getAllByText("Old")).toHaveLength(1);
  // "Old" was read out before the sheet opened, so in its new window it has no alert role. The
  // label joins title and body with a full stop, to be read as two sentences.
  expect(screen.getAllByRole("alert")).toEqual([screen.getByLabelText("Not saved. Try again")]);

  // Without the sheet the toast is back in the app's window, and silent there, because it was
  // already announced in the sheet.
  await rerender(<App />);
  expect(screen.getByText("Not saved")).toBeOnTheScreen();
  expect(screen.queryByRole("alert")).toBeNull();
});

test("a toast that comes as a sheet closes is read out in the app's own window", async () => {
  const { rerender } = await render(<App isSheetOpen />);
  // Message and closing fall into one act, so the toast arrives just as the sheet stops being
  // open. Were it given to the fading sheet, it would vanish with it, perhaps before it was read
  // out.
  await act(async () => {
    toast.show({ title: "Order accepted" });
    await rerender(<App isSheetFading />);
  });
  expect(within(screen.getByTestId("sheet")).queryByText("Order accepted")).toBeNull();
  expect(screen.getAllByRole("alert")).toEqual([screen.getByLabelText("Order accepted")]);
});

const accept = { label: "Accept", onPress: () => {} };

// Each owner contains the text "Accept" once, by which the test finds its way to the part that
// reports a height.
test.each([
  {
    name: "a screen's sticky bar",
    owner: (
      <SuiteStickyBar>
        <Text>Accept</Text>
      </SuiteStickyBar>
    ),
  },
  {
    name: "an open sheet",
    owner: (
      <SuiteSheet visible showClose={false} onClose={() => {}}>
        <Text>Accept</Text>
      </SuiteSheet>
    ),
  },
  {
    name: "a dialog",
    owner: <SuiteDialog visible title="Sure?" onClose={() => {}} body="Accept" />,
  },
  {
    name: "the buttons of a dialog that fills the window",
    owner: (
      <SuiteDialog
        visible
        size="fullscreen"
        title="New"
        onClose={() => {}}
        primaryAction={accept}
      />
    ),
  },
])("toasts stand above $name, which may be pressed next", async ({ owner }) => {
  const { rerender } = await render(
    <SuiteToastProvider>
      <Screen />
      {owner}
    </SuiteToastProvider>,
  );
  await show({ title: "Not saved" });
  // Climbs from the text to the nearest ancestor that listens for its layout. Nothing is really
  // laid out in a test, so the height has to be reported by hand.
  let bar = screen.getByText("Accept").parent;
  while (bar && !bar.props.onLayout) bar = bar.parent;
  await act(() => bar?.props.onLayout({ nativeEvent: { layout: { y: 0, height: 300 } } }));
  const gapsOf = (height: number) =>
    screen.container.queryAll(({ props }) => StyleSheet.flatten(props.style)?.height === height);
  // The bar reaches 300 and the toasts keep 8 above it, so one element of 308 must hold them up.
  expect(gapsOf(308)).toHaveLength(1);

  // The owner goes while its toast is still showing: the toast must stay, and the gap must go with
  // the owner.
  await rerender(
    <SuiteToastProvider>
      <Screen />
    </SuiteToastProvider>,
  );
  expect(screen.getByText("Not saved")).toBeOnTheScreen();
  expect(gapsOf(308)).toHaveLength(0);
});

test("enlarged letters cut no more of a message than normal ones", async () => {
  // The scale is taken out of the window's measures, so that it can be doubled here and put back
  // at the end; the dimensions are shared by the whole file.
  const { fontScale, ...window } = Dimensions.get("window");
  Dimensions.set({ window: { ...window, fontScale: 2 } });
  await render(<App />);
  await show({ title: "Not accepted", body: "The restaurant is closed." });
  // At twice the letter size a title may take four lines and a body six.
  expect(screen.getByText("Not accepted").props.numberOfLines).toBe(4);
  expect(screen.getByText("The restaurant is closed.").props.numberOfLines).toBe(6);
  await act(() => Dimensions.set({ window: { ...window, fontScale } }));
});
