/*
 * Plays finger gestures on the rendered map and checks which viewports it reports. Responder
 * events are made by hand and the clock is faked, so a gesture lasts exactly as long as a test
 * says. The viewport prop stays at the start throughout, so a result that builds on an earlier
 * gesture comes from what the map itself remembers. The circle's ring is checked here as well.
 */
import { act, render, screen } from "@testing-library/react-native";
import { suiteMapCircleCoordinates } from "./circle";
import type { SuiteMapViewport } from "./map-viewport";
import { SuiteStaticGestureMap } from "./suite-static-gesture-map";

const start: SuiteMapViewport = { center: { lat: 51.5, lng: -0.1 }, zoom: 15.5 };
type Finger = [x: number, y: number];

let onViewportChange: jest.Mock;
beforeEach(async () => {
  jest.useFakeTimers();
  onViewportChange = jest.fn();
  await render(<SuiteStaticGestureMap viewport={start} onViewportChange={onViewportChange} />);
});
afterEach(() => jest.useRealTimers());

/** Moves fingers from one place to the next, one stretch after the other, and lifts them. */
async function move(stretches: Finger[][], ms = 100) {
  const surface = screen.container.queryAll(({ props }) => props.onResponderGrant)[0];
  const on = surface?.props ?? {};
  // PanResponder works out dx and dy from the touch history, measured from these first places,
  // while the pinch distance is read from nativeEvent.touches. An event has to carry both.
  const first = stretches[0] ?? [];
  const event = (fingers: Finger[], time: number) => ({
    nativeEvent: { touches: fingers.map(([pageX, pageY]) => ({ pageX, pageY })) },
    touchHistory: {
      numberActiveTouches: fingers.length,
      indexOfSingleActiveTouch: 0,
      mostRecentTimeStamp: time,
      touchBank: fingers.map(([x, y], index) => ({
        touchActive: true,
        startTimeStamp: 1,
        previousPageX: first[index]?.[0] ?? x,
        previousPageY: first[index]?.[1] ?? y,
        currentPageX: x,
        currentPageY: y,
        currentTimeStamp: time,
      })),
    },
  });
  await act(() => {
    on.onStartShouldSetResponderCapture(event(first, 1));
    on.onResponderGrant(event(first, 1));
    for (const [index, fingers] of stretches.slice(1).entries()) {
      on.onResponderMove(event(fingers, index + 2));
    }
    // The clock moves between grant and release, so this is how long the gesture took: 100 ms can
    // be a tap, 400 ms is past the 320 ms limit.
    jest.advanceTimersByTime(ms);
    on.onResponderRelease(event([], stretches.length + 2));
  });
}

const zooms = () => onViewportChange.mock.calls.map(([{ zoom }]) => Number(zoom.toFixed(3)));

test("a pulled picture shows what lies beside it", async () => {
  await move([[[200, 100]], [[100, 100]]]);
  const [{ center, zoom }] = onViewportChange.mock.calls[0];
  // At zoom 15.5 the world is 512 * 2^15.5, about 23.7 million pixels, so 100 of them are 100 /
  // 23.7 million * 360 = 0.0015173 degrees. Pulling left moves the centre east.
  expect(center.lng - start.center.lng).toBeCloseTo(0.0015173, 6);
  expect(center.lat).toBeCloseTo(start.center.lat, 9);
  expect(zoom).toBe(15.5);
});

test("two fingers zoom by at most a level, and not at all from one and the same point", async () => {
  const pinch = (from: number, to: number): Finger[][] => [
    [
      [100, 100],
      [100 + from, 100],
    ],
    [
      [100, 100],
      [100 + to, 100],
    ],
  ];
  // Three times the distance is cut to a scale of 1.85, and log2(1.85) = 0.888 takes 15.5 to
  // 16.388.
  await move(pinch(50, 150));
  // A distance of 0 never starts a pinch, and 400 ms is too long for a tap, so this counts as a
  // pull by nothing and reports the same view again.
  await move(pinch(0, 0), 400);
  expect(zooms()).toEqual([16.388, 16.388]);
  expect(onViewportChange.mock.calls[1][0].center.lat).toBeCloseTo(51.5, 9);
});

test("a second tap comes closer, a late one doesn't", async () => {
  await move([[[100, 100]]]);
  await act(() => jest.advanceTimersByTime(400));
  // Its release comes 500 ms after the first one, so it counts as a new first tap, and the next
  // tap completes the pair.
  await move([[[100, 100]]]);
  expect(zooms()).toEqual([]);
  await move([[[103, 100]]]);
  expect(zooms()).toEqual([16.5]);
});

test.each([
  { steps: 10, points: 25 },
  { steps: 1000, points: 181 },
  { steps: undefined, points: 97 },
])("a circle of $steps steps has $points points and is closed", ({ steps, points }) => {
  // One kilometre north of the equator is about 0.0089932 degrees. Points are longitude first, and
  // the closing point makes the ring one longer than its steps: 24, 180 and 96 here.
  const ring = suiteMapCircleCoordinates(0, 10, 1, steps);
  expect(ring).toHaveLength(points);
  expect(ring[0]?.[1]).toBeCloseTo(0.0089932, 6);
  expect(ring.at(-1)?.[0]).toBeCloseTo(10, 9);
  expect(suiteMapCircleCoordinates(Number.NaN, 10, 1, steps)).toEqual([]);
});
