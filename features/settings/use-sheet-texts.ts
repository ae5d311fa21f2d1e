import { useTranslation } from "@/lib/i18n";

/** The buttons of a sheet that edits a setting, and what it asks before a draft is dropped. */
export function useSheetTexts() {
  const { t } = useTranslation();
  return {
    saveLabel: t("suite.restaurant.settings.save"),
    cancelLabel: t("suite.restaurant.settings.cancel"),
    discardPrompt: {
      title: t("common.unsavedChangesTitle"),
      body: t("common.unsavedChangesBody"),
      stayLabel: t("common.keepEditing"),
      discardLabel: t("common.discardChanges"),
    },
  };
}
