import { useTranslation } from "@/lib/i18n";

/** The design system's own words, from the app's catalog. */
export function useCatalogLabels() {
  const { t } = useTranslation();
  return {
    back: t("common.back"),
    dismiss: t("common.dismiss"),
    increase: t("common.increase"),
    decrease: t("common.decrease"),
    invalidDate: t("common.invalidDate"),
    dateOutOfRange: t("common.dateOutOfRange"),
    send: t("common.send"),
    sending: t("common.sending"),
    sent: t("common.sent"),
    failed: t("common.failed"),
  };
}
