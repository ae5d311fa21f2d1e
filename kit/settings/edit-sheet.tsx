import { SuiteButton, SuiteConfirmDialog, SuiteSheet } from "@tamzo/suite-ui";
import { type ReactNode, useState } from "react";

export type DiscardPrompt = {
  title: string;
  body: string;
  /** The button that goes on editing. */
  stayLabel: string;
  /** The button that throws the draft away. */
  discardLabel: string;
};

export type EditSheetProps = {
  visible: boolean;
  title: string;
  children?: ReactNode;
  saveLabel: string;
  cancelLabel: string;
  busy?: boolean;
  dirty?: boolean;
  /** Without it a changed draft is dropped unasked. */
  discardPrompt?: DiscardPrompt;
  /** The owner closes the sheet once the draft is saved. */
  onSave: () => void;
  /** The owner closes the sheet and drops its draft. */
  onClose: () => void;
};

export function EditSheet({
  visible,
  title,
  children,
  saveLabel,
  cancelLabel,
  busy = false,
  dirty = false,
  discardPrompt,
  onSave,
  onClose,
}: EditSheetProps) {
  const [isAsking, setAsking] = useState(false);
  // A sheet that its owner closed meanwhile must not ask when it opens again.
  if (isAsking && !visible) setAsking(false);

  const requestClose = () => {
    if (busy) return;
    if (dirty && discardPrompt) setAsking(true);
    else onClose();
  };

  return (
    <>
      <SuiteSheet visible={visible} title={title} dismissDisabled={busy} onClose={requestClose}>
        {children}
        <SuiteButton label={saveLabel} fullWidth loading={busy} onPress={onSave} />
        <SuiteButton
          label={cancelLabel}
          variant="ghost"
          fullWidth
          disabled={busy}
          onPress={requestClose}
        />
      </SuiteSheet>
      {discardPrompt && (
        <SuiteConfirmDialog
          visible={isAsking}
          title={discardPrompt.title}
          body={discardPrompt.body}
          cancelLabel={discardPrompt.stayLabel}
          confirmLabel={discardPrompt.discardLabel}
          destructive
          busy={busy}
          onClose={() => setAsking(false)}
          onConfirm={() => {
            setAsking(false);
            onClose();
          }}
        />
      )}
    </>
  );
}
