import { useEffect } from "react";
import { create } from "zustand";
import { useSessionStore } from "@/lib/account/session";

type Turn = { orderNumber: string; take: () => Promise<unknown> };

/** One list for the app: every screen waits for the same kitchen. */
const useWaiting = create<Turn[]>(() => []);

useSessionStore.subscribe(({ session }, before) => {
  // Whoever signs in next is another restaurant.
  if (session?.tenantId !== before.session?.tenantId) useWaiting.setState([], true);
});

/**
 * The kitchen works on one order at a time and refuses steps of others meanwhile. Staff press
 * faster than a slow server answers, so what they press waits here until the kitchen is free.
 */
export function useTurns(busyOrder: string | null) {
  const waiting = useWaiting();
  const next = waiting[0];

  useEffect(() => {
    // Each user of the list sees that the kitchen is free; the first of them takes the turn.
    if (busyOrder !== null || !next || useWaiting.getState()[0] !== next) return;
    useWaiting.setState((turns) => turns.slice(1), true);
    void next.take();
  }, [busyOrder, next]);

  return {
    whenFree: (orderNumber: string, take: Turn["take"]) =>
      useWaiting.setState((turns) => [...turns, { orderNumber, take }], true),
    isBusy: (orderNumber: string) =>
      busyOrder === orderNumber || waiting.some((turn) => turn.orderNumber === orderNumber),
  };
}
