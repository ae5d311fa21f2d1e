/*
 * Shows the confirm dialog with the shared texts for unsaved changes. Closing it counts as keeping
 * the draft; only confirming calls onDiscard. The caller holds the visibility and has to change it
 * in both callbacks.
 */
import { SuiteConfirmDialog } from "@tamzo/suite-ui";
import { useTranslation } from "@/lib/i18n";

type DiscardDialogProps = { visible: boolean; onKeep: () => void; onDiscard: () => void };

/** Asks before a sheet closes over what was typed in it. */
export function DiscardDialog({ visible, onKeep, onDiscard }: DiscardDialogProps) {
  const { t } = useTranslation();
  return (
    <SuiteConfirmDialog
      destructive
      visible={visible}
      title={t("common.unsavedChangesTitle")}
      body={t("common.unsavedChangesBody")}
      cancelLabel={t("common.keepEditing")}
      confirmLabel={t("common.discardChanges")}
      onClose={onKeep}
      onConfirm={onDiscard}
    />
  );
}
