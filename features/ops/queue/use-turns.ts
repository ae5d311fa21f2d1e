import { useEffect, useState } from "react";

type Turn = { orderNumber: string; take: () => Promise<boolean> };

/**
 * The kitchen works on one order at a time and refuses steps of others meanwhile. Staff press
 * faster than a slow server answers, so what they press waits here until the kitchen is free.
 */
export function useTurns(busyOrder: string | null) {
  const [waiting, setWaiting] = useState<Turn[]>([]);
  const next = waiting[0];

  useEffect(() => {
    if (busyOrder !== null || !next) return;
    setWaiting((turns) => turns.filter((turn) => turn !== next));
    void next.take();
  }, [busyOrder, next]);

  return {
    inTurn: (orderNumber: string, take: Turn["take"]) =>
      setWaiting((turns) => [...turns, { orderNumber, take }]),
    isBusy: (orderNumber: string) =>
      busyOrder === orderNumber || waiting.some((turn) => turn.orderNumber === orderNumber),
  };
}
