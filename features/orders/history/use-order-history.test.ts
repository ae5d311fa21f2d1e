/*
 * Runs the order history hook against two spied API calls, so that the tests decide when an answer
 * comes and whether it fails. Each test opens the history on an answer that holds order A, and
 * one-off answers queued on the spies serve particular requests before the defaults apply again.
 * The checks then read the page, flags and error from the hook's latest result, or the sizes that
 * it asked for.
 */
import { act, renderHook, waitFor } from "@testing-library/react-native";
import { exampleOrder } from "@/dev/test/example-order";
import { api } from "@/lib/api";
import { useNetworkStore } from "@/lib/network";
import { useOrderHistory } from "./use-order-history";

const answer = (orderNumber: string) => ({
  items: [exampleOrder({ orderNumber, status: "DELIVERED" })],
  total: 250,
  page: 0,
  size: 200,
});

const listOrders = jest.spyOn(api, "listOrdersPage");
const getDashboard = jest.spyOn(api, "getSellerDashboard");

// The reset also drops one-off answers that a test queued but never used, so none can reach the
// next test.
beforeEach(() => {
  listOrders.mockReset().mockResolvedValue(answer("A"));
  getDashboard.mockReset().mockResolvedValue({ currency: "GBP" });
});

async function openHistory() {
  const { result } = await renderHook(() => useOrderHistory("bistro", "7d"));
  await waitFor(() => expect(result.current.page).toBeDefined());
  return result;
}

const shownOrders = ({ page }: ReturnType<typeof useOrderHistory>) =>
  page?.orders.map(({ orderNumber }) => orderNumber);

test("the answer for a period that staff have left again is dropped", async () => {
  const history = await openHistory();
  // This promise stays open until the test resolves it, so the 30 days are still being read when
  // today is asked for and answered.
  const slow = Promise.withResolvers<ReturnType<typeof answer>>();
  listOrders.mockReturnValueOnce(slow.promise).mockResolvedValueOnce(answer("TODAY"));
  await act(() => history.current.choosePeriod("30d"));
  // The page still belongs to the 7 days, so order A stays visible while the hook reports loading.
  expect(history.current).toMatchObject({ hasPeriod: false, isLoading: true });
  expect(shownOrders(history.current)).toEqual(["A"]);

  await act(() => history.current.choosePeriod("today"));
  await act(() => slow.resolve(answer("MONTH")));
  expect(history.current).toMatchObject({ period: "today", hasPeriod: true, isLoading: false });
  expect(shownOrders(history.current)).toEqual(["TODAY"]);
});

test("a failed refresh keeps what is there, and another try clears the error", async () => {
  const history = await openHistory();
  listOrders.mockRejectedValueOnce(new Error("The kitchen is closed."));
  await act(() => history.current.refresh());
  expect(history.current).toMatchObject({ error: "The kitchen is closed.", isRefreshing: false });
  expect(shownOrders(history.current)).toEqual(["A"]);

  // Only the figures fail here: the orders are read, which clears the error, and the figures held
  // for the same period fill the gap.
  getDashboard.mockRejectedValueOnce(new Error("No figures."));
  await act(() => history.current.retry());
  expect(history.current.error).toBeUndefined();
  expect(history.current.page?.dashboard).toMatchObject({ currency: "GBP" });
});

test("sales figures that an outage held back come once the connection is back", async () => {
  getDashboard.mockRejectedValueOnce(new Error("No connection."));
  const history = await openHistory();
  expect(history.current.page?.dashboard).toBeUndefined();
  await act(async () => useNetworkStore.setState({ phase: "offline" }));
  await act(async () => useNetworkStore.setState({ phase: "online" }));
  expect(history.current.page?.dashboard).toMatchObject({ currency: "GBP" });
});

test("more orders stay asked for after a change of period", async () => {
  const history = await openHistory();
  await act(() => history.current.loadMore());
  await act(() => history.current.choosePeriod("30d"));
  // Loading more raises the size from 200 to 400, and the change of period carries the 400 over.
  expect(listOrders.mock.calls.map(([, , filter]) => filter?.size)).toEqual([200, 400, 400]);
});
