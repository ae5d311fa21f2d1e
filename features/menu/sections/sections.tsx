/*
 * Brings the list of sections, the pane with the dishes of one, the sheet for names and the delete
 * dialog together on one screen. The catalog is read once here and feeds the list and the actions.
 * The actions write to the platform and load the catalog again, which renders the rows anew. This
 * component keeps only which section is chosen and which is about to be deleted. While an action
 * runs, isBusy reaches all of these parts.
 */
import { SuiteScreen, SuiteScreenHeader, SuiteSplitPane, useSuiteLayout } from "@tamzo/suite-ui";
import { useRouter } from "expo-router";
import { useState } from "react";
import { useTranslation } from "@/lib/i18n";
import { backOrReplace, routes } from "@/navigation/routes";
import { DeleteDialog } from "../delete-dialog";
import { type EditableSection, useMenuCatalog } from "../use-menu-catalog";
import { CategoryRow } from "./category-row";
import { SectionDetail } from "./section-detail";
import { NoSections, SectionList } from "./section-list";
import { SectionSheet } from "./section-sheet";
import { useSectionActions } from "./use-section-actions";
import { useSectionSheet } from "./use-section-sheet";

/** The sections of the menu; on tablets with the dishes of the chosen one beside them. */
export function Sections() {
  const { t } = useTranslation();
  const { isTablet } = useSuiteLayout();
  const router = useRouter();
  const catalog = useMenuCatalog();
  const { editableSections: sections, loading, error } = catalog;
  const actions = useSectionActions(catalog);
  const { isBusy } = actions;
  // The editor checks and holds the typed name, and saves through the actions, so a save also
  // counts as the one thing that may run at a time.
  const editor = useSectionSheet(sections, actions.saveSection);
  const [selectedId, select] = useState<number>();
  // The first section stands in when none was chosen yet or the chosen one is gone. The id is then
  // stored during rendering, which makes React render again at once. The ids agree the second
  // time, so this does not loop. An empty list stores nothing.
  const selected = sections.find(({ id }) => id === selectedId) ?? sections[0];
  // The section stays chosen when others move above it.
  if (selected && selected.id !== selectedId) select(selected.id);
  // The dialog is about this section, and undefined means that none is to be deleted.
  const [toDelete, askToDelete] = useState<EditableSection>();
  // For buttons that cannot be disabled from here, such as the one in the empty state: pressed
  // while busy, they do nothing.
  const unlessBusy = (act: () => void) => () => {
    if (!isBusy) act();
  };
  const add = unlessBusy(editor.openNew);
  const edit = (section: EditableSection) => unlessBusy(() => editor.openSection(section));

  return (
    <SuiteScreen contentMaxWidth={isTablet ? 1100 : 640}>
      <SuiteScreenHeader
        title={t("suite.restaurant.menu.categoriesTitle")}
        backLabel={t("suite.restaurant.menu.back")}
        backVariant="white"
        backDisabled={isBusy}
        // The editor of a first dish may lie below, and wait for its first section.
        onBack={() => backOrReplace(router, routes.menu)}
      />
      <SuiteSplitPane
        split={isTablet}
        master={
          <SectionList catalog={catalog} busy={isBusy} onAdd={add}>
            {sections.map((section, index) => (
              <CategoryRow
                key={section.id}
                section={section}
                index={index}
                count={sections.length}
                busy={isBusy}
                selected={isTablet && section === selected}
                onSelect={isTablet ? () => select(section.id) : undefined}
                onReorder={actions.reorder}
                onMoveUp={() => actions.moveUp(index)}
                onMoveDown={() => actions.moveDown(index)}
                onToggle={(active) => actions.toggleSection(section, active)}
                onEdit={edit(section)}
                onDelete={() => askToDelete(section)}
              />
            ))}
          </SectionList>
        }
        detail={
          isTablet && selected ? (
            <SectionDetail section={selected} busy={isBusy} onEdit={edit(selected)} />
          ) : null
        }
        emptyDetail={isTablet && !loading && !error ? <NoSections onAdd={add} /> : undefined}
      />
      <SectionSheet editor={editor} busy={isBusy} isSaving={actions.isSaving} />
      <DeleteDialog
        kind="section"
        subject={toDelete}
        busy={isBusy}
        onClose={() => askToDelete(undefined)}
        onConfirm={() => {
          // The dialog is closed by the callback, after the platform has deleted the section. If
          // that throws, the callback is not reached and the question stays open.
          if (toDelete) actions.confirmDelete(toDelete, () => askToDelete(undefined));
        }}
      />
    </SuiteScreen>
  );
}
