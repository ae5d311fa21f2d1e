/*
 * Translates the labels that the root layout spreads into SuiteProvider, so each key must be the
 * name of a prop there.
 */
import { useTranslation } from "@/lib/i18n";

/** The design system's own words, from the app's catalog. */
export function useCatalogLabels() {
  const { t } = useTranslation();
  // One text serves both the general dismiss button and that of the toasts.
  const dismiss = t("common.dismiss");
  return {
    backLabel: t("common.back"),
    dismissLabel: dismiss,
    toastDismissLabel: dismiss,
    increaseLabel: t("common.increase"),
    decreaseLabel: t("common.decrease"),
    invalidDateLabel: t("common.invalidDate"),
    dateOutOfRangeLabel: t("common.dateOutOfRange"),
    sendLabel: t("common.send"),
    sendingLabel: t("common.sending"),
    sentLabel: t("common.sent"),
    failedLabel: t("common.failed"),
  };
}
