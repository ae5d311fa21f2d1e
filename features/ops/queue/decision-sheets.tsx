import { PrepAcceptSheet } from "@/kit/prep-accept-sheet";
import { RejectSheet } from "@/kit/reject-sheet";
import type { KitchenState } from "@/lib/kitchen";

export type Decision = { orderNumber: string; kind: "accept" | "reject" };

type DecisionSheetsProps = {
  /** What staff are deciding now. */
  decision: Decision | null;
  kitchen: KitchenState;
  averageMinutes: number;
  onClose: () => void;
};

/** A refused decision leaves its sheet open, to be tried again or given up. */
export function DecisionSheets(props: DecisionSheetsProps) {
  const { decision, kitchen, averageMinutes, onClose } = props;
  const { acceptOrder, rejectOrder, busyOrder } = kitchen;
  const orderNumber = decision?.orderNumber ?? "";
  const busy = decision !== null && busyOrder === orderNumber;
  const closeWhenDone = async (action: Promise<boolean>) => {
    if (await action) onClose();
  };
  return (
    <>
      <PrepAcceptSheet
        visible={decision?.kind === "accept"}
        initialMinutes={averageMinutes}
        busy={busy}
        onClose={onClose}
        onConfirm={(minutes) => void closeWhenDone(acceptOrder(orderNumber, minutes))}
      />
      <RejectSheet
        visible={decision?.kind === "reject"}
        busy={busy}
        onClose={onClose}
        onConfirm={(reason) => void closeWhenDone(rejectOrder(orderNumber, reason))}
      />
    </>
  );
}
