/*
 * Puts the network store into one phase after another and watches what ConnectivityGate lays over
 * the app or where it sends the router. Router and segments are mocked, so no screen really
 * changes.
 */
import { act, render, screen, userEvent } from "@testing-library/react-native";
import { useSessionStore } from "@/lib/account/session";
import { useNetworkStore } from "@/lib/network";
import { routes } from "@/navigation/routes";
import { ConnectivityGate } from "./connectivity-gate";

const mockRouter = { push: jest.fn(), replace: jest.fn() };
/**
 * Read anew at each render, so a test sets it before it draws the gate.
 */
let mockSegments: string[] = [];
jest.mock("expo-router", () => ({
  useRouter: () => mockRouter,
  useSegments: () => mockSegments,
}));

/**
 * Answers that the retry failed, so the phase stays where the test has put it.
 */
const retry = jest.fn(async () => false);
const goes = (network: object) => act(() => useNetworkStore.setState(network));

beforeEach(() => {
  jest.clearAllMocks();
  // The store outlives a test, so it goes back to its initial state, including the `bypassQueue`
  // that the first test turns on.
  useNetworkStore.setState({
    ...useNetworkStore.getInitialState(),
    // Does nothing, so that no stored state overwrites the phase under test.
    hydrate: async () => {},
    retry,
  });
  useSessionStore.setState({ session: { accessToken: "token", tenantId: "bistro", role: "" } });
});

test("an unknown screen is covered until the platform is back", async () => {
  mockSegments = ["+not-found"];
  await render(<ConnectivityGate />);
  await goes({ phase: "offline", offlineReason: "service" });
  expect(screen.getByText("We're having trouble connecting")).toBeOnTheScreen();
  const user = userEvent.setup();
  await user.press(screen.getByRole("button", { name: "Try again" }));
  expect(retry).toHaveBeenCalled();
  await user.press(screen.getByRole("button", { name: "View saved queue" }));
  expect(mockRouter.push).toHaveBeenCalledWith(routes.orders);
  // Opening the queue is more than a change of address: the flag records that the user chose to go
  // on without a connection.
  expect(useNetworkStore.getState().bypassQueue).toBe(true);

  await goes({ phase: "reconnecting", offlineReason: null });
  expect(screen.getByText("Reconnecting the kitchen")).toBeOnTheScreen();
  // While it reconnects there is nothing to press, neither retry nor queue.
  expect(screen.queryByRole("button")).toBeNull();
  await goes({ phase: "online" });
  expect(screen.queryByText("Reconnecting the kitchen")).toBeNull();
});

test("the offline screen gives way as soon as the connection is back", async () => {
  mockSegments = ["offline"];
  // Set before the render, so that the gate begins offline and the change below is a real return.
  useNetworkStore.setState({ phase: "offline", offlineReason: "device" });
  await render(<ConnectivityGate />);
  expect(mockRouter.replace).not.toHaveBeenCalled();
  await goes({ phase: "online", offlineReason: null });
  // Replaced, not pushed, so that "back" doesn't lead to the offline screen again.
  expect(mockRouter.replace).toHaveBeenCalledWith(routes.dashboard);
});
