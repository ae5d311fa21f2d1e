/*
 * Two uses of the hook in one component play two screens that share a waiting list. A small store
 * plays the kitchen: an order occupies it until the test sets it to null, and each release lets
 * one waiting press through.
 */
import { act, renderHook } from "@testing-library/react-native";
import { create } from "zustand";
import { useTurns } from "./use-turns";

test("what staff press in the queue and in the alert waits for one and the same kitchen", async () => {
  const useBusyOrder = create<{ order: string | null }>(() => ({ order: "A" }));
  const taken: string[] = [];
  const take = (orderNumber: string) => async () => {
    if (useBusyOrder.getState().order !== null) return;
    useBusyOrder.setState({ order: orderNumber });
    taken.push(orderNumber);
  };
  const { result } = await renderHook(() => {
    const { order } = useBusyOrder();
    return { queue: useTurns(order), alert: useTurns(order) };
  });

  await act(async () => {
    // A still occupies the kitchen, so both presses only join the list, B ahead of C.
    result.current.queue.whenFree("B", take("B"));
    result.current.alert.whenFree("C", take("C"));
  });
  expect(taken).toEqual([]);
  await act(async () => useBusyOrder.setState({ order: null }));
  expect(taken).toEqual(["B"]);
  // C was pressed in the alert, yet the queue's hook reports it, because both read the same list.
  expect(result.current.queue.isBusy("C")).toBe(true);
  await act(async () => useBusyOrder.setState({ order: null }));
  expect(taken).toEqual(["B", "C"]);
});
