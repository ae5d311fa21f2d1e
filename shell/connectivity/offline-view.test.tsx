/*
 * Renders the offline screen with the real network and session stores, set before each render, and
 * reads it as staff would: by its title, its buttons and where a press leads. Only the router is
 * replaced.
 */
import { render, screen, userEvent } from "@testing-library/react-native";
import { useSessionStore } from "@/lib/account/session";
import { type NetworkStoreState, useNetworkStore } from "@/lib/network";
import { routes } from "@/navigation/routes";
import { OfflineView } from "./offline-view";

/**
 * Jest lifts the mock above this line and lets its factory use outer variables only if their names
 * start with "mock". The router is read when the hook runs, by which time it exists.
 */
const mockRouter = { push: jest.fn() };
jest.mock("expo-router", () => ({ useRouter: () => mockRouter }));

const session = { accessToken: "token", tenantId: "bistro", role: "RESTAURANT_STAFF" };

test.each<[Partial<NetworkStoreState>, typeof session | null, string, string[]]>([
  [{ phase: "reconnecting" }, session, "Reconnecting the kitchen", []],
  [
    { phase: "offline", offlineReason: "service" },
    session,
    "We're having trouble connecting",
    ["Try again", "View saved queue"],
  ],
  [{ phase: "offline", offlineReason: "device" }, null, "You're offline", ["Try again"]],
])("without a connection, as in %j, staff read why and what they can do", async (...example) => {
  const [network, signedIn, title, buttons] = example;
  useNetworkStore.setState(network);
  useSessionStore.setState({ session: signedIn });
  await render(<OfflineView />);
  expect(screen.getByText(title)).toBeOnTheScreen();
  // Compares the whole list, so an extra button fails too: none while reconnecting, and no saved
  // queue without a session.
  expect(screen.queryAllByRole("button").map((button) => button.props.accessibilityLabel)).toEqual(
    buttons,
  );
});

test("the saved queue opens in the orders tab", async () => {
  useNetworkStore.setState({ phase: "offline", offlineReason: "device" });
  useSessionStore.setState({ session });
  await render(<OfflineView />);
  await userEvent.setup().press(screen.getByRole("button", { name: "View saved queue" }));
  // The press must do both: lift the cover from the orders and go there.
  expect(useNetworkStore.getState().bypassQueue).toBe(true);
  expect(mockRouter.push).toHaveBeenCalledWith(routes.orders);
});
