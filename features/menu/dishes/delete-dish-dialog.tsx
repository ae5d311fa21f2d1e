import { SuiteDialog } from "@tamzo/suite-ui";
import { useTranslation } from "@/lib/i18n";
import type { MenuItem } from "../model";
import { useLastGiven } from "../use-last-given";

type DeleteDishDialogProps = {
  /** The dish that is to be deleted; undefined while nobody is asked. */
  item: MenuItem | undefined;
  busy: boolean;
  onClose: () => void;
  onConfirm: () => void;
};

export function DeleteDishDialog({ item, busy, onClose, onConfirm }: DeleteDishDialogProps) {
  const { t } = useTranslation();
  const shown = useLastGiven(item);
  return (
    <SuiteDialog
      visible={item !== undefined}
      title={t("suite.restaurant.menu.deleteTitle")}
      body={t("suite.restaurant.menu.deleteBody", { name: shown?.name ?? "" })}
      dismissDisabled={busy}
      onClose={onClose}
      secondaryAction={{
        label: t("suite.restaurant.menu.cancel"),
        variant: "ghost",
        disabled: busy,
        onPress: onClose,
      }}
      primaryAction={{
        label: t("suite.restaurant.menu.delete"),
        variant: "destructive",
        disabled: busy,
        loading: busy,
        onPress: onConfirm,
      }}
    />
  );
}
