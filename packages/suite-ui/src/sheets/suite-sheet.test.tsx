/*
 * Checks sheets from the outside: how high they grow, which gestures and controls close them, and
 * what is read out or shown above them. Timers are faked, so animations and delays only move on
 * through `wait`. Most tests pass an `onClose` that merely counts, which leaves the sheet open
 * because `visible` doesn't change. Gestures are played by calling the responder props of the
 * rendered views directly.
 */
import { act, fireEvent, render, screen, userEvent } from "@testing-library/react-native";
import { useState } from "react";
import { AccessibilityInfo } from "react-native";
import { SuitePressable } from "../pressable/suite-pressable";
import { SuiteToastProvider } from "../toasts/suite-toast-provider";
import { useSuiteToast } from "../toasts/use-suite-toast";
import { sheetMaxHeight } from "./sheet-height";
import type { SuiteSheetProps } from "./sheet-panel";
import { SuiteNotificationPermissionSheet } from "./suite-notification-permission-sheet";
import { SuiteSheet } from "./suite-sheet";

beforeEach(() => jest.useFakeTimers());
afterEach(() => {
  jest.useRealTimers();
  jest.restoreAllMocks();
});

const wait = (ms: number) => act(() => jest.advanceTimersByTime(ms));
/**
 * Takes the first match in tree order. The backdrop comes before the panel, so
 * `onResponderRelease` finds the backdrop, while the handle needs a prop that the backdrop lacks.
 */
const findByProp = (name: string) =>
  screen.container.queryAll(({ props }) => props[name] !== undefined)[0];
const handle = () => findByProp("onMoveShouldSetResponder");
/** How far down the panel is. */
const offset = () => handle()?.parent?.props.jestAnimatedStyle.value.transform[0].translateY;

/** Moves a finger on the handle, the last stretch within `ms`, and lets go. */
async function drag({ down, aside = 0, ms }: { down: number; aside?: number; ms: number }) {
  // Builds the touch record from which `PanResponder` reckons distance and speed. `from` and `to`
  // are shares of the whole way: with `down` 100, a `to` of 0.25 is 25. The last stretch covers
  // the full way in `ms`, so 100 in 1000 ms is 0.1 per ms, and 30 in 20 ms is 1.5.
  const finger = (time: number, from: number, to: number) => ({
    nativeEvent: { touches: [{}] },
    touchHistory: {
      numberActiveTouches: 1,
      indexOfSingleActiveTouch: 0,
      mostRecentTimeStamp: time,
      touchBank: [
        {
          touchActive: true,
          startTimeStamp: 1,
          previousPageX: aside * from,
          previousPageY: down * from,
          currentPageX: aside * to,
          currentPageY: down * to,
          currentTimeStamp: time,
        },
      ],
    },
  });
  const on = handle()?.props ?? {};
  await act(() => {
    on.onStartShouldSetResponderCapture(finger(1, 0, 0));
    on.onMoveShouldSetResponderCapture(finger(2, 0, 0.25));
    // A view that doesn't claim the move gets neither grant nor release, so the gesture ends here.
    if (!on.onMoveShouldSetResponder(finger(2, 0, 0.25))) return;
    on.onResponderGrant(finger(2, 0, 0.25));
    on.onResponderMove(finger(2 + ms, 0, 1));
    on.onResponderRelease(finger(2 + ms, 0, 1));
  });
}

function EditDish(props: Partial<SuiteSheetProps>) {
  return <SuiteSheet visible title="Edit dish" onClose={jest.fn()} {...props} />;
}

// The plain limit is 800 - 24 - 24 - 12 = 740, which also caps the 2000. In a window of 200 the
// same sum gives 140, and the minimum of 240 takes over. That minimum holds for the limit only:
// half of 300 still gives 150.
test.each([
  { snapPoints: undefined, height: 740 },
  { snapPoints: [0.5], height: 400 },
  { snapPoints: [0.5, 0.9], height: 720 },
  { snapPoints: [2000], height: 740 },
  { snapPoints: [0.5], windowHeight: 300, height: 150 },
  { snapPoints: undefined, windowHeight: 200, height: 240 },
])("with the snap points $snapPoints a sheet grows to $height", ({ height, ...room }) => {
  const phone = { windowHeight: 800, topInset: 24, bottomPadding: 24, gap: 12 };
  expect(sheetMaxHeight({ ...phone, ...room })).toBe(height);
});

// The slow drags of 100 and 80 enclose the distance that is enough; the fast one shows that speed
// makes up for a short way.
test.each([
  { name: "far", drag: { down: 100, ms: 1000 }, closes: true },
  { name: "fast", drag: { down: 30, ms: 20 }, closes: true },
  { name: "a little", drag: { down: 80, ms: 1000 }, closes: false },
  { name: "more aside than down", drag: { down: 100, aside: 120, ms: 1000 }, closes: false },
])("dragging the handle $name closes the sheet: $closes", async ({ drag: way, closes }) => {
  const onClose = jest.fn();
  await render(<EditDish onClose={onClose} />);
  await drag(way);
  await wait(200);
  expect(onClose).toHaveBeenCalledTimes(closes ? 1 : 0);
});

test("a sheet that its owner keeps open comes back, and one opened again is in place", async () => {
  await render(<EditDish />);
  await drag({ down: 100, ms: 1000 });
  await wait(200);
  // The panel has slid away, yet `visible` is still true, so it has to return by itself.
  expect(offset()).toBeGreaterThan(500);
  await wait(300);
  expect(offset()).toBe(0);

  await drag({ down: 100, ms: 1000 });
  await wait(200);
  // Hiding and showing runs the effect that resets the drag, so 20 ms are enough here, without the
  // wait for the way back.
  await screen.rerender(<EditDish visible={false} />);
  await screen.rerender(<EditDish />);
  await wait(20);
  expect(offset()).toBe(0);
});

// Five ways are tried: button, backdrop, the window's request, the accessibility escape and the
// drag. The run with `false` proves that each of them works, without which the zero would mean
// little.
test.each([true, false])("while its owner is busy (%s) nothing closes a sheet", async (busy) => {
  const onClose = jest.fn();
  await render(<EditDish onClose={onClose} dismissDisabled={busy} />);
  const backdrop = findByProp("onResponderRelease");
  await userEvent.press(screen.getByRole("button", { name: "Dismiss" }));
  await userEvent.press(backdrop as never);
  await act(() => findByProp("onRequestClose")?.props.onRequestClose());
  await act(() => findByProp("onAccessibilityEscape")?.props.onAccessibilityEscape());
  await drag({ down: 100, ms: 1000 });
  await wait(200);
  expect(onClose).toHaveBeenCalledTimes(busy ? 0 : 5);
});

test("of two quick taps, one beside a sheet and one on what lies below, only the first counts", async () => {
  const onClose = jest.fn();
  const onMonday = jest.fn();
  await render(
    <>
      <EditDish onClose={onClose} />
      <SuitePressable accessibilityLabel="Monday" onPress={onMonday} />
    </>,
  );
  // Both taps carry the same place and their own time; the faked clock plays no part. Taps 200 ms
  // apart count as one, whichever target comes first, and the 800 ms up to 11,000 make a new one.
  const at = (timestamp: number) => ({ nativeEvent: { pageX: 200, pageY: 100, timestamp } });
  const tapBeside = (timestamp: number) =>
    act(() => findByProp("onResponderRelease")?.props.onResponderRelease(at(timestamp)));
  const tapMonday = (timestamp: number) =>
    fireEvent.press(screen.getByLabelText("Monday"), { currentTarget: "Monday", ...at(timestamp) });

  await tapMonday(10_000);
  await tapBeside(10_200);
  expect([onMonday, onClose].map(({ mock }) => mock.calls.length)).toEqual([1, 0]);
  await tapBeside(11_000);
  await tapMonday(11_200);
  expect([onMonday, onClose].map(({ mock }) => mock.calls.length)).toEqual([1, 1]);
});

test("the title is read out as the sheet opens, unless it closes at once", async () => {
  const announce = jest.spyOn(AccessibilityInfo, "announceForAccessibility").mockClear();
  await render(<EditDish />);
  // No time has passed since the opening, so the announcement must be cancelled, not just late.
  await screen.rerender(<EditDish visible={false} />);
  await wait(200);
  expect(announce).not.toHaveBeenCalled();
  await screen.rerender(<EditDish />);
  await wait(200);
  expect(announce.mock.calls).toEqual([["Edit dish"]]);
});

test("what fails in a sheet is told above it", async () => {
  function Pause() {
    const toast = useSuiteToast();
    const [open] = useState(true);
    return <EditDish visible={open} onClose={() => toast.show({ title: "Save it first" })} />;
  }
  await render(
    <SuiteToastProvider>
      <Pause />
    </SuiteToastProvider>,
  );
  await userEvent.press(screen.getByRole("button", { name: "Dismiss" }));
  const toast = screen.getByText("Save it first");
  // A modal window covers whatever is drawn outside it, so the toast needs a `Modal` among its
  // ancestors. Without one the climb ends at the root with null.
  let parent = toast.parent;
  while (parent && parent.type !== "Modal") parent = parent.parent;
  expect(parent).toBeTruthy();
});

test("asking for notifications, later and every way of closing are the same answer", async () => {
  const onEnable = jest.fn();
  const onLater = jest.fn();
  const sheet = (loading: boolean) => (
    <SuiteNotificationPermissionSheet
      visible
      title="Never miss an order"
      features={[{ icon: "bag", title: "New orders" }]}
      enableLabel="Turn on"
      laterLabel="Maybe later"
      loading={loading}
      onEnable={onEnable}
      onLater={onLater}
    />
  );
  await render(sheet(false));
  const answer = async () => {
    await userEvent.press(screen.getByRole("button", { name: "Turn on" }));
    await userEvent.press(screen.getByRole("button", { name: "Maybe later" }));
    await act(() => findByProp("onRequestClose")?.props.onRequestClose());
  };
  await answer();
  await screen.rerender(sheet(true));
  await answer();
  // The first round counts one `onEnable` and two `onLater`, from the button and the window's
  // request. The round while loading adds none.
  expect(onEnable).toHaveBeenCalledTimes(1);
  expect(onLater).toHaveBeenCalledTimes(2);
});
