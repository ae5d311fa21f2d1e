import { useEffect, useState } from "react";
import { create } from "zustand";

type Turn = { orderNumber: string; take: () => Promise<unknown>; owner: object };

/** One list for the app: the queue and the alert above it wait for the same kitchen. */
const useWaiting = create<Turn[]>(() => []);
const drop = (isDropped: (turn: Turn) => boolean) =>
  useWaiting.setState((turns) => turns.filter((turn) => !isDropped(turn)), true);

/**
 * The kitchen works on one order at a time and refuses steps of others meanwhile. Staff press
 * faster than a slow server answers, so what they press waits here until the kitchen is free.
 */
export function useTurns(busyOrder: string | null) {
  const [owner] = useState(() => ({}));
  const waiting = useWaiting();
  const next = waiting[0];

  useEffect(() => {
    // Each user of the list sees that the kitchen is free; the first of them takes the turn.
    if (busyOrder !== null || !next || useWaiting.getState()[0] !== next) return;
    drop((turn) => turn === next);
    void next.take();
  }, [busyOrder, next]);

  // Whoever signs in next is another restaurant.
  useEffect(() => () => drop((turn) => turn.owner === owner), [owner]);

  return {
    inTurn: (orderNumber: string, take: Turn["take"]) =>
      useWaiting.setState((turns) => [...turns, { orderNumber, take, owner }], true),
    isBusy: (orderNumber: string) =>
      busyOrder === orderNumber || waiting.some((turn) => turn.orderNumber === orderNumber),
  };
}
