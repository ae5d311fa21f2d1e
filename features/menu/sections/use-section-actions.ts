/*
 * Carries out the changes to sections: saving, switching on or off, moving and deleting. Each goes
 * through start, which refuses a second one while the first runs. Moves, switches and saves first
 * read the sections from the platform, as the list on the screen may be out of date. After the
 * platform has answered, the catalog is loaded again, and that is what changes the screen.
 */
import { useSuiteToast } from "@tamzo/suite-ui";
import { useState } from "react";
import { useOneAtATime } from "@/kit/use-one-at-a-time";
import { api } from "@/lib/api";
import { deleted } from "@/lib/api/deleted";
import { useTranslation } from "@/lib/i18n";
import { type MenuSection, parseMenuSections } from "../model";
import type { EditableSection, MenuCatalog } from "../use-menu-catalog";
import { isCalled } from "./use-section-sheet";

/** What staff do to sections, one thing at a time. The screen changes once the platform has. */
export function useSectionActions({ editableSections: sections, load }: MenuCatalog) {
  const { t } = useTranslation();
  const toast = useSuiteToast();
  const { isBusy, run } = useOneAtATime();
  // Tells whether the running work is a save, so that only a save shows the Save button as
  // loading.
  const [task, setTask] = useState<"save" | "other">("other");
  const start = (name: typeof task, work: () => Promise<void>) => {
    // Comes before setTask, so a refused call does not rename the work that is still running.
    if (isBusy) return;
    setTask(name);
    run(work);
  };
  const succeed = (title: string) => toast.show({ tone: "success", title });

  const reorder = (from: number, to: number) => {
    const order = [...sections];
    // Taken out first and put in afterwards, so to is the final place: A, B, C with A moved from 0
    // to 2 becomes B, C and then B, C, A. If from is outside the list, nothing is moved.
    const [moved] = order.splice(from, 1);
    if (!moved) return;
    order.splice(to, 0, moved);
    start("other", async () => {
      const newest = await readSections();
      // Sections that a colleague has deleted meanwhile are dropped before counting, so the rest
      // are numbered from 0 without gaps.
      const left = order.filter(({ id }) => newest.some((section) => section.id === id));
      await Promise.all(left.map((section, sortOrder) => write(newest, section, { sortOrder })));
      await load("refresh");
    });
  };

  return {
    isBusy,
    isSaving: isBusy && task === "save",

    /** Without a section, it adds one. */
    saveSection: (section: EditableSection | null, name: string, onSaved: () => void) =>
      start("save", async () => {
        // The newest list can hold an entry with the id null, a heading for dishes without a
        // section. Its name does not count as taken below.
        const newest = await readSections();
        if (section) await write(newest, section, { name });
        // An earlier attempt may have got through, and only its answer been lost.
        else if (!newest.some((other) => other.id !== null && isCalled(other, name))) {
          // With three sections numbered 0 to 2, the new one gets 3 and stands last.
          await api.createMenuSection({ name, sortOrder: sections.length, active: true });
        }
        // Reached only when the write went through. It comes before the refresh, so the editor
        // need not wait for that.
        onSaved();
        succeed(t("suite.restaurant.menu.saved"));
        await load("refresh");
      }),

    toggleSection: (section: EditableSection, active: boolean) =>
      start("other", async () => {
        await write(await readSections(), section, { active });
        await load("refresh");
      }),

    reorder,
    moveUp: (index: number) => {
      if (index > 0) reorder(index, index - 1);
    },
    // The last section has nowhere to go, and splice would put it back in the same place after
    // needless writes.
    moveDown: (index: number) => {
      if (index < sections.length - 1) reorder(index, index + 1);
    },

    confirmDelete: ({ id }: EditableSection, onDeleted: () => void) =>
      start("other", async () => {
        await deleted(api.deleteMenuSection(id));
        onDeleted();
        succeed(t("suite.restaurant.menu.deleted"));
        await load("refresh");
      }),
  };
}

const readSections = async () => parseMenuSections(await api.listMenuSectionsFull());

/** A section is written whole, so the change is laid over what colleagues have made of it by now. */
function write(
  newest: MenuSection[],
  section: EditableSection,
  change: Partial<Pick<MenuSection, "name" | "sortOrder" | "active">>,
) {
  // A section that is missing from the newest list is written as the screen knows it. The change
  // is spread last, so it wins over both.
  const { name, sortOrder, active } = newest.find(({ id }) => id === section.id) ?? section;
  return api.updateMenuSection(section.id, { name, sortOrder, active, ...change });
}
