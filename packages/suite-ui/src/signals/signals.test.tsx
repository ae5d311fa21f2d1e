/*
 * Tests the hooks that follow the platform, with its listeners replaced so that `tell` can play an
 * event at a chosen moment. They cover the shared subscription and the race between a first answer
 * and a change.
 */
import { act, renderHook } from "@testing-library/react-native";
import { AccessibilityInfo, AppState, type AppStateStatus } from "react-native";
import { useSuiteAppActive } from "./app-active";
import { useSuiteReduceMotion } from "./reduce-motion";

afterEach(() => jest.restoreAllMocks());

test("all who watch the foreground share one subscription, which ends with the last", async () => {
  const remove = jest.fn();
  let tell = (_state: AppStateStatus) => {};
  const listen = jest.spyOn(AppState, "addEventListener").mockImplementation((_event, listener) => {
    tell = listener;
    return { remove };
  });
  // Stays "active" throughout, as `tell` only calls the listener. That is why the last hook, which
  // subscribes anew and reads it again, gives true.
  AppState.currentState = "active";
  const draw = jest.fn(useSuiteAppActive);
  const first = await renderHook(draw);
  const second = await renderHook(useSuiteAppActive);
  expect(listen).toHaveBeenCalledTimes(1);
  expect(first.result.current).toBe(true);

  await act(() => tell("background"));
  draw.mockClear();
  // From "background" to "inactive" the app remains out of the foreground, so no listener is told
  // and nothing renders.
  await act(() => tell("inactive"));
  expect(draw).not.toHaveBeenCalled();
  expect(second.result.current).toBe(false);

  await first.unmount();
  expect(remove).not.toHaveBeenCalled();
  await second.unmount();
  expect(remove).toHaveBeenCalledTimes(1);

  // It came back while nobody watched.
  expect((await renderHook(useSuiteAppActive)).result.current).toBe(true);
});

test("a change of reduced motion outdates the answer still on its way", async () => {
  let answer = (_reduced: boolean) => {};
  let tell = (_reduced: boolean) => {};
  jest
    .spyOn(AccessibilityInfo, "isReduceMotionEnabled")
    .mockReturnValue(new Promise((resolve) => (answer = resolve)));
  jest.spyOn(AccessibilityInfo, "addEventListener").mockImplementation((_event, listener) => {
    tell = listener as typeof tell;
    return { remove: () => {} } as ReturnType<typeof AccessibilityInfo.addEventListener>;
  });
  const { result } = await renderHook(useSuiteReduceMotion);
  expect(result.current).toBe(false);
  await act(() => tell(true));
  // The older answer comes last and must not undo the event.
  await act(() => answer(false));
  expect(result.current).toBe(true);
});
