/*
 * Turns a question with two answers into a SuiteDialog. Cancelling and dismissing share onClose,
 * and a press on the confirm button calls onConfirm but closes nothing: the owner has to turn
 * visible off.
 */
import type { SuiteDialogProps } from "./dialog-props";
import { SuiteDialog } from "./suite-dialog";

export type SuiteConfirmDialogProps = Pick<
  SuiteDialogProps,
  "visible" | "title" | "body" | "dismissLabel" | "onClose"
> & {
  confirmLabel: string;
  cancelLabel: string;
  destructive?: boolean;
  busy?: boolean;
  onConfirm: () => void;
};

export function SuiteConfirmDialog({
  confirmLabel,
  cancelLabel,
  destructive = false,
  busy = false,
  onConfirm,
  ...dialog
}: SuiteConfirmDialogProps) {
  // While busy, both buttons and dismissal are blocked, but the loading sign is on the confirm
  // button alone.
  return (
    <SuiteDialog
      {...dialog}
      dismissDisabled={busy}
      secondaryAction={{
        label: cancelLabel,
        variant: "ghost",
        disabled: busy,
        onPress: dialog.onClose,
      }}
      primaryAction={{
        label: confirmLabel,
        variant: destructive ? "destructive" : "primary",
        disabled: busy,
        loading: busy,
        onPress: onConfirm,
      }}
    />
  );
}
