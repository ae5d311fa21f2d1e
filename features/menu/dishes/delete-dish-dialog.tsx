/*
 * Asks before a dish is deleted. The item opens the dialog and names the dish in its body; busy,
 * onClose and onConfirm are handed on as they are.
 */
import { SuiteConfirmDialog } from "@tamzo/suite-ui";
import { useLastGiven } from "@/kit/use-last-given";
import { useTranslation } from "@/lib/i18n";
import type { MenuItem } from "../model";

type DeleteDishDialogProps = {
  /** The dish that is to be deleted; undefined while nobody is asked. */
  item: MenuItem | undefined;
  busy: boolean;
  onClose: () => void;
  onConfirm: () => void;
};

export function DeleteDishDialog({ item, ...dialog }: DeleteDishDialogProps) {
  const { t } = useTranslation();
  // The body reads the name from here, as item is already undefined once the dialog is to close.
  const shown = useLastGiven(item);
  return (
    <SuiteConfirmDialog
      {...dialog}
      destructive
      visible={item !== undefined}
      title={t("suite.restaurant.menu.deleteTitle")}
      body={t("suite.restaurant.menu.deleteBody", { name: shown?.name ?? "" })}
      cancelLabel={t("suite.restaurant.menu.cancel")}
      confirmLabel={t("suite.restaurant.menu.delete")}
    />
  );
}
