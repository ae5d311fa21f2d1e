/*
 * Connects the order that staff are deciding on to the two sheets and sends their answer to the
 * kitchen. Both sheets stay mounted and are merely shown or hidden, which lets the decline sheet
 * keep its last reason. A sheet shows only while its order is still incoming, even if the parent
 * has not yet cleared the decision.
 */
import { PrepAcceptSheet } from "@/kit/orders/prep-accept-sheet";
import { RejectSheet } from "@/kit/orders/reject-sheet";
import type { KitchenState } from "@/lib/kitchen";
import { useCloseWhenDecided } from "./use-close-when-decided";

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
  const { kind, orderNumber = "" } = decision ?? {};
  // While the kitchen works on this very order, the sheet is both busy and waiting; while it works
  // on another, only waiting.
  const busy = decision !== null && orderNumber === kitchen.busyOrder;
  const sheet = { busy, waiting: kitchen.busyOrder !== null, onClose };
  const isNew = kitchen.incoming.some((order) => order.orderNumber === orderNumber);
  useCloseWhenDecided({
    orderNumber: decision?.orderNumber,
    isDecided: !isNew,
    isSending: busy,
    onClose,
  });
  return (
    <>
      <PrepAcceptSheet
        {...sheet}
        visible={isNew && kind === "accept"}
        initialMinutes={averageMinutes}
        onConfirm={(minutes) => void kitchen.acceptOrder(orderNumber, minutes)}
      />
      <RejectSheet
        {...sheet}
        visible={isNew && kind === "reject"}
        onConfirm={(reason) => void kitchen.rejectOrder(orderNumber, reason)}
      />
    </>
  );
}
