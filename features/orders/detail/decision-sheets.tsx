/*
 * Lets one nullable decision choose between the accept and the reject sheet, and passes the
 * confirmed minutes or reason on to the matching step. Nothing is kept here: the parent owns which
 * sheet is open and is told through onClose to clear it.
 */
import { PrepAcceptSheet } from "@/kit/orders/prep-accept-sheet";
import { RejectSheet } from "@/kit/orders/reject-sheet";
import { useOptionalKitchen } from "@/lib/kitchen";
import type { KitchenSteps } from "./use-kitchen-steps";

export type Decision = "accept" | "reject";

type DecisionSheetsProps = {
  open: Decision | null;
  isBusy: boolean;
  steps: Pick<KitchenSteps, Decision>;
  onClose: () => void;
};

/** What staff add to their answer to a new order: the minutes it takes, or why it can't be made. */
export function DecisionSheets({ open, isBusy, steps, onClose }: DecisionSheetsProps) {
  // Undefined where there is no kitchen, and the accept sheet then gets no minutes to begin with.
  const averageMinutes = useOptionalKitchen()?.avgPrepMinutes;
  return (
    <>
      <PrepAcceptSheet
        visible={open === "accept"}
        busy={isBusy}
        initialMinutes={averageMinutes}
        onClose={onClose}
        onConfirm={(minutes) => {
          // Closing comes first and the step isn't awaited, so its failure can't keep the sheet
          // open.
          onClose();
          steps.accept(minutes);
        }}
      />
      <RejectSheet
        visible={open === "reject"}
        busy={isBusy}
        onClose={onClose}
        onConfirm={(reason) => {
          onClose();
          steps.reject(reason);
        }}
      />
    </>
  );
}
