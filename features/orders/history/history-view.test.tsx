/*
 * Renders the order history screen on a test platform and switches the branch while a search is
 * typed and the next read fails. The screen must drop the first branch's order and search, show
 * the error, and fill up again after a retry.
 */
import { SuiteToastProvider } from "@tamzo/suite-ui";
import { act, screen, userEvent } from "@testing-library/react-native";
import { Stack } from "expo-router";
import { renderRouter } from "expo-router/testing-library";
import { sampleBranches } from "@/dev/platform/sample/accounts";
import { appOnPlatform } from "@/dev/test/app-on-platform";
import { usePrefsStore } from "@/lib/account/prefs";
import OrderHistoryScreen from "@/screens/orders/history";

// There is no push service here, just as in a browser.
jest.mock("@/lib/push/push-device", () => jest.requireActual("@/lib/push/push-device.web"));
// The platform has a clock of its own here, by which the orders below would be of next winter.
jest.mock("@/lib/server-clock", () => ({
  ...jest.requireActual("@/lib/server-clock"),
  serverNow: () => Date.now(),
}));

test("another branch's history starts over, with nothing left of the first one's", async () => {
  const { control } = await appOnPlatform();
  const { canalStreet, millRoad } = sampleBranches;
  // Placed now, both orders lie in the seven days that the screen opens with.
  const createdAt = new Date().toISOString();
  const sold = { status: "DELIVERED", fulfillmentMode: "DELIVERY", createdAt } as const;
  const here = control.placeOrder({ ...sold, branchId: canalStreet });
  const there = control.placeOrder({ ...sold, branchId: millRoad });
  usePrefsStore.setState({ selectedBranchId: canalStreet });
  await renderRouter(
    {
      _layout: () => (
        <SuiteToastProvider dismissLabel="Dismiss">
          <Stack screenOptions={{ headerShown: false }} />
        </SuiteToastProvider>
      ),
      "orders/history": OrderHistoryScreen,
    },
    { initialUrl: "/orders/history" },
  );
  await screen.findByText(`#${here.orderNumber}`);
  const search = screen.getByPlaceholderText("Search order number or customer");
  // The other branch's order does not match this text, so finding it at the end shows that the
  // search was cleared too.
  await userEvent.setup().type(search, here.orderNumber);

  // With the read failing, the new branch has no orders of its own that could cover up any left
  // behind.
  control.fail({ path: "/orders", status: 500 });
  await act(async () => usePrefsStore.setState({ selectedBranchId: millRoad }));
  await screen.findByRole("button", { name: "Try again" });
  expect(screen.queryByText(`#${here.orderNumber}`)).toBeNull();

  control.clearFaults();
  await userEvent.setup().press(screen.getByRole("button", { name: "Try again" }));
  await screen.findByText(`#${there.orderNumber}`);
});
