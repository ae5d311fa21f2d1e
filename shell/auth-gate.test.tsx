/*
 * Draws the gate with a mocked router and lets the two stores settle one after the other, as they
 * do at launch.
 */
import { act, render } from "@testing-library/react-native";
import { usePrefsStore } from "@/lib/account/prefs";
import { useSessionStore } from "@/lib/account/session";
import { AuthGate } from "./auth-gate";

/**
 * One object for all renders, as the gate's effect depends on it and a new one would run it again.
 */
const mockRouter = { replace: jest.fn() };
jest.mock("expo-router", () => ({
  useRouter: () => mockRouter,
  useNavigationContainerRef: () => ({ isReady: () => false }),
  unstable_useIsNavigating: () => false,
  useSegments: () => [],
  useRootNavigationState: () => ({ key: "root" }),
}));

test("a screen opens once, though the preferences settle in several steps", async () => {
  await render(<AuthGate>{null}</AuthGate>);
  expect(mockRouter.replace).not.toHaveBeenCalled();
  await act(() => useSessionStore.setState({ hydrated: true }));
  await act(() => usePrefsStore.setState({ hydrated: true }));
  await act(() => usePrefsStore.setState({ themePreference: "light" }));
  await act(() => usePrefsStore.setState({ notifyOrders: false }));
  // The session alone decides nothing; the preferences complete the pair and open /login. The
  // mocked router never moves, so if theme or notification settings also ran the effect, there
  // would be more calls.
  expect(mockRouter.replace.mock.calls).toEqual([["/login"]]);
});
