import { useEffect, useRef } from "react";
import { PrepAcceptSheet } from "@/kit/orders/prep-accept-sheet";
import { RejectSheet } from "@/kit/orders/reject-sheet";
import type { KitchenState } from "@/lib/kitchen";

export type Decision = { orderNumber: string; kind: "accept" | "reject" };

type DecisionSheetsProps = {
  /** What staff are deciding now. */
  decision: Decision | null;
  kitchen: KitchenState;
  averageMinutes: number;
  onClose: () => void;
};

/** After a refusal the sheet stays open, to be tried again or given up. */
export function DecisionSheets(props: DecisionSheetsProps) {
  const { decision, kitchen, averageMinutes, onClose } = props;
  const busy = decision !== null && decision.orderNumber === kitchen.busyOrder;
  // A colleague or the customer may have settled the order meanwhile.
  const isNew = kitchen.incoming.some(({ orderNumber }) => orderNumber === decision?.orderNumber);

  const latest = useRef(decision);
  useEffect(() => {
    latest.current = decision;
  });

  async function send(answer: (orderNumber: string) => Promise<boolean>) {
    if (!decision || !(await answer(decision.orderNumber))) return;
    // Staff may be deciding the next order already.
    if (latest.current === decision) onClose();
  }

  return (
    <>
      <PrepAcceptSheet
        visible={isNew && decision?.kind === "accept"}
        initialMinutes={averageMinutes}
        busy={busy}
        onClose={onClose}
        onConfirm={(minutes) => void send((order) => kitchen.acceptOrder(order, minutes))}
      />
      <RejectSheet
        visible={isNew && decision?.kind === "reject"}
        busy={busy}
        onClose={onClose}
        onConfirm={(reason) => void send((order) => kitchen.rejectOrder(order, reason))}
      />
    </>
  );
}
