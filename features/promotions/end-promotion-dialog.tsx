/*
 * Asks staff to confirm before a promotion is deactivated. The dialog shows while the parent
 * passes a promotion. Confirming sends the delete request, then tells the parent which one ended
 * and asks it to close the dialog.
 */
import type { Promotion } from "@tamzo/api-client";
import { SuiteDialog, useSuiteToast } from "@tamzo/suite-ui";
import { useLastGiven } from "@/kit/use-last-given";
import { useOneAtATime } from "@/kit/use-one-at-a-time";
import { api } from "@/lib/api";
import { useTranslation } from "@/lib/i18n";
import { promoTitle } from "./promotion-rules";

type EndPromotionDialogProps = {
  /** Null closes the dialog. */
  promotion: Promotion | null;
  tenantId: string;
  onClose: () => void;
  onEnded: (promotionId: number) => void;
};

export function EndPromotionDialog(props: EndPromotionDialogProps) {
  const { promotion, tenantId, onClose, onEnded } = props;
  const { t } = useTranslation();
  const toast = useSuiteToast();
  const { isBusy, run } = useOneAtATime();
  // The name in the text is taken from here and not from promotion, which is null once the dialog
  // is closed.
  const named = useLastGiven(promotion ?? undefined);
  const name = (named && promoTitle(named)) || t("suite.restaurant.promos.untitled");

  const deactivate = () => {
    const id = promotion?.id;
    // Without an id there is nothing to delete, so the press does nothing. An id of 0 still counts
    // as one.
    if (id === undefined) return;
    run(async () => {
      // This has to come first: when the request fails, it throws here, so nothing is marked as
      // ended, the dialog isn't closed and no success is announced.
      await api.deletePromotion(id, tenantId);
      onEnded(id);
      onClose();
      toast.show({ tone: "success", title: t("suite.restaurant.promos.deactivated") });
    });
  };

  return (
    <SuiteDialog
      visible={promotion !== null}
      onClose={onClose}
      title={t("suite.restaurant.promos.deactivateTitle")}
      body={t("suite.restaurant.promos.deactivateBody", { name })}
      secondaryAction={{ label: t("common.cancel"), onPress: onClose }}
      primaryAction={{
        label: t("suite.restaurant.promos.deactivate"),
        variant: "destructive",
        loading: isBusy,
        onPress: deactivate,
      }}
    />
  );
}
