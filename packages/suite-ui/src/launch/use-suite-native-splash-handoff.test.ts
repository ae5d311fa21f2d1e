/*
 * Drives the splash hook through its two triggers, readiness and the time limit, and counts the
 * calls to `hide`. Fake timers let the eight seconds pass at once.
 */
import { act, renderHook } from "@testing-library/react-native";
import { useSuiteNativeSplashHandoff } from "./use-suite-native-splash-handoff";

const start = (ready: boolean, hide: () => unknown) =>
  renderHook(useSuiteNativeSplashHandoff, { initialProps: { ready, hide } });
/**
 * The asynchronous form also lets promises settle between timers, which the awaited `hide` in the
 * hook needs.
 */
const wait = (ms: number) => act(() => jest.advanceTimersByTimeAsync(ms));

beforeEach(() => jest.useFakeTimers());
afterEach(() => jest.useRealTimers());

test("the splash goes once the app is ready, by the newest way to hide it", async () => {
  const [old, hide] = [jest.fn(), jest.fn()];
  const { rerender } = await start(false, old);
  await rerender({ ready: false, hide });
  expect(hide).not.toHaveBeenCalled();
  await rerender({ ready: true, hide });
  // Goes past the limit of 8000, to show that its timer does not hide the splash a second time.
  await wait(10_000);
  expect(hide).toHaveBeenCalledTimes(1);
  expect(old).not.toHaveBeenCalled();
});

test("a start that never ends is shown after eight seconds", async () => {
  const hide = jest.fn();
  await start(false, hide);
  await wait(7999);
  expect(hide).not.toHaveBeenCalled();
  await wait(1);
  expect(hide).toHaveBeenCalledTimes(1);
});

test.each([
  [
    "at once",
    () => {
      throw new Error("no splash");
    },
  ],
  ["later", () => Promise.reject(new Error("no splash"))],
])("hiding that fails %s is tried again when the app is ready", async (_when, fail) => {
  const hide = jest.fn(fail);
  const { rerender } = await start(false, hide);
  // The timer makes the first try, which fails; readiness then makes the second.
  await wait(8000);
  await rerender({ ready: true, hide });
  expect(hide).toHaveBeenCalledTimes(2);
});
