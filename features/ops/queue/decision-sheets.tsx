/*
 * Turns one nullable decision into two sheets, of which at most one is visible, and sends what
 * staff confirm there through the queue of turns. The order number goes from the decision into the
 * closure, so a turn that has to wait still acts on the order it was confirmed for. Being busy
 * covers the waiting as well as the sending.
 */
import { PrepAcceptSheet } from "@/kit/prep-accept-sheet";
import { RejectSheet } from "@/kit/reject-sheet";
import type { KitchenState } from "@/lib/kitchen";
import type { useTurns } from "./use-turns";

export type Decision = { orderNumber: string; kind: "accept" | "reject" };

type DecisionSheetsProps = {
  /** What staff are deciding now. */
  decision: Decision | null;
  kitchen: KitchenState;
  averageMinutes: number;
  turns: ReturnType<typeof useTurns>;
  onClose: () => void;
};

/** A refused decision leaves its sheet open, to be tried again or given up. */
export function DecisionSheets(props: DecisionSheetsProps) {
  const { decision, kitchen, averageMinutes, turns, onClose } = props;
  const { acceptOrder, rejectOrder } = kitchen;
  const orderNumber = decision?.orderNumber ?? "";
  const busy = decision !== null && turns.isBusy(orderNumber);
  const closeWhenDone = (send: () => Promise<boolean>) =>
    turns.inTurn(orderNumber, async () => {
      // The sheet closes once the step has resolved to true, which can be well after the press
      // when the turn waits behind another order.
      const isDone = await send();
      if (isDone) onClose();
      return isDone;
    });
  return (
    <>
      <PrepAcceptSheet
        visible={decision?.kind === "accept"}
        initialMinutes={averageMinutes}
        busy={busy}
        onClose={onClose}
        onConfirm={(minutes) => closeWhenDone(() => acceptOrder(orderNumber, minutes))}
      />
      <RejectSheet
        visible={decision?.kind === "reject"}
        busy={busy}
        onClose={onClose}
        onConfirm={(reason) => closeWhenDone(() => rejectOrder(orderNumber, reason))}
      />
    </>
  );
}
