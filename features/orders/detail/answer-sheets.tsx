/*
 * Shows the accept or the reject sheet according to one nullable answer, and hands the confirmed
 * minutes or reason to the matching step. The parent owns which sheet is open, and the step's
 * outcome isn't awaited here.
 */
import { PrepAcceptSheet } from "@/kit/orders/prep-accept-sheet";
import { RejectSheet } from "@/kit/orders/reject-sheet";
import { useOptionalKitchen } from "@/lib/kitchen";
import type { KitchenSteps } from "./use-kitchen-steps";

export type Answer = "accept" | "reject";

type AnswerSheetsProps = {
  open: Answer | null;
  isBusy: boolean;
  steps: Pick<KitchenSteps, Answer>;
  onClose: () => void;
};

/** What staff add to their answer to a new order: the minutes it takes, or why it can't be made. */
export function AnswerSheets({ open, isBusy, steps, onClose }: AnswerSheetsProps) {
  const kitchen = useOptionalKitchen();
  // Both sheets get these same props. Waiting is true while the kitchen has any order in hand,
  // this one included, and false where there is no kitchen.
  const sheet = { busy: isBusy, waiting: !!kitchen?.busyOrder, onClose };
  return (
    <>
      <PrepAcceptSheet
        {...sheet}
        visible={open === "accept"}
        initialMinutes={kitchen?.avgPrepMinutes}
        onConfirm={(minutes) => {
          // The sheet is closed before the step begins, so a step that fails later doesn't find it
          // open.
          onClose();
          steps.accept(minutes);
        }}
      />
      <RejectSheet
        {...sheet}
        visible={open === "reject"}
        onConfirm={(reason) => {
          onClose();
          steps.reject(reason);
        }}
      />
    </>
  );
}
