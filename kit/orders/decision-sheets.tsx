import { PrepAcceptSheet } from "@/kit/orders/prep-accept-sheet";
import { RejectSheet } from "@/kit/orders/reject-sheet";
import { useCloseWhenDecided } from "@/kit/orders/use-close-when-decided";
import { useTurns } from "@/kit/orders/use-turns";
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
  const { acceptOrder, rejectOrder } = kitchen;
  const { whenFree, isBusy } = useTurns(kitchen.busyOrder);
  const orderNumber = decision?.orderNumber ?? "";
  const busy = decision !== null && isBusy(orderNumber);
  useCloseWhenDecided({
    orderNumber: decision?.orderNumber,
    isDecided: !kitchen.incoming.some((order) => order.orderNumber === orderNumber),
    isSending: busy,
    onClose,
  });
  return (
    <>
      <PrepAcceptSheet
        visible={decision?.kind === "accept"}
        initialMinutes={averageMinutes}
        busy={busy}
        onClose={onClose}
        onConfirm={(minutes) => whenFree(orderNumber, () => acceptOrder(orderNumber, minutes))}
      />
      <RejectSheet
        visible={decision?.kind === "reject"}
        busy={busy}
        onClose={onClose}
        onConfirm={(reason) => whenFree(orderNumber, () => rejectOrder(orderNumber, reason))}
      />
    </>
  );
}
