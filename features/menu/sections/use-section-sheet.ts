/*
 * Holds the draft name of one menu section while it is created or renamed, and decides when it may
 * be saved or closed. Opening fills the sheet and typing replaces its name. Saving either puts an
 * error on the sheet or hands the trimmed name to the caller, along with the function that closes
 * the sheet. An undefined sheet means that none is open.
 */
import { useState } from "react";
import type { MessageKey } from "@/lib/i18n";
import type { MenuSection } from "../model";
import type { EditableSection } from "../use-menu-catalog";

type Sheet = { section: EditableSection | null; name: string; error?: MessageKey };

/** Customers would take two such sections for the same one. */
export const isCalled = (section: MenuSection, name: string) =>
  section.name.trim().toLocaleLowerCase() === name.trim().toLocaleLowerCase();

export type SectionSheetState = ReturnType<typeof useSectionSheet>;

/** The sheet in which a section gets its name. */
export function useSectionSheet(
  sections: EditableSection[],
  onSave: (section: EditableSection | null, name: string, onSaved: () => void) => void,
) {
  const [sheet, setSheet] = useState<Sheet>();
  const [isAsking, setAsking] = useState(false);
  const name = sheet?.name.trim() ?? "";
  // Both sides are trimmed, so "Mains " over a saved "Mains" is no change. A new section is
  // compared with an empty name.
  const isChanged = name !== (sheet?.section?.name.trim() ?? "");
  const close = () => {
    setAsking(false);
    setSheet(undefined);
  };

  return {
    sheet,
    isChanged,
    isAsking,
    openNew: () => setSheet({ section: null, name: "" }),
    openSection: (section: EditableSection) => setSheet({ section, name: section.name }),
    // A closed sheet stays closed. The object is built anew without its error, so the message goes
    // with the next keystroke.
    type: (typed: string) => setSheet((shown) => shown && { section: shown.section, name: typed }),

    save: () => {
      if (!sheet) return;
      const { section } = sheet;
      // The section itself is left out by id, or it could not keep its name or change only its
      // capitals. A new one has no id and is compared with all.
      const isTaken = sections.some((other) => other.id !== section?.id && isCalled(other, name));
      if (!name) setSheet({ ...sheet, error: "suite.restaurant.menu.needSectionName" });
      else if (isTaken) setSheet({ ...sheet, error: "suite.restaurant.menu.duplicateSectionName" });
      else onSave(section, name, close);
    },

    /** Asks first where something was typed. */
    closeEditor: () => {
      if (isChanged) setAsking(true);
      else close();
    },
    keepEditing: () => setAsking(false),
    discard: close,
  };
}
