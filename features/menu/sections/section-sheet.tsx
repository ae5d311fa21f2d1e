/*
 * Draws the sheet in which a section gets its name, whether it is new or exists already, and the
 * dialog that asks before changes are dropped. It keeps no text of its own: typing, saving and
 * closing go to the editor, which hands back the name and the error.
 */
import { SuiteButton, SuiteField, SuiteSheet } from "@tamzo/suite-ui";
import { DiscardDialog } from "@/kit/discard-dialog";
import { useLastGiven } from "@/kit/use-last-given";
import { useTranslation } from "@/lib/i18n";
import type { SectionSheetState } from "./use-section-sheet";

type SectionSheetProps = { editor: SectionSheetState; busy: boolean; isSaving: boolean };

export function SectionSheet({ editor, busy, isSaving }: SectionSheetProps) {
  const { t } = useTranslation();
  // Whether the sheet is visible follows editor.sheet itself. Its title and text follow the last
  // sheet given, so they need not go blank when it closes.
  const shown = useLastGiven(editor.sheet);
  // The button stays enabled for a new section, so saving an empty name can answer with an error.
  const isNew = !shown?.section;
  return (
    <>
      <SuiteSheet
        visible={editor.sheet !== undefined}
        title={
          isNew
            ? t("suite.restaurant.menu.addCategoryTitle")
            : t("suite.restaurant.menu.editCategory")
        }
        dismissDisabled={busy}
        onClose={editor.closeEditor}
      >
        <SuiteField
          label={t("suite.restaurant.menu.sectionName")}
          value={shown?.name ?? ""}
          onChangeText={editor.type}
          error={shown?.error && t(shown.error)}
          maxLength={256}
          editable={!busy}
          returnKeyType="done"
          submitBehavior="submit"
          onSubmitEditing={editor.save}
        />
        <SuiteButton
          label={t("suite.restaurant.menu.save")}
          fullWidth
          loading={isSaving}
          disabled={!isNew && !editor.isChanged}
          onPress={editor.save}
        />
      </SuiteSheet>
      <DiscardDialog
        visible={editor.isAsking}
        onKeep={editor.keepEditing}
        onDiscard={editor.discard}
      />
    </>
  );
}
