import { isSameValue } from "@/lib/same-value";
import type { MenuModifier, MenuModifierGroup } from "../model";
import { sameName } from "./same-name";

type Versions<Row> = {
  /** As the editor has them. */
  draft: Row[];
  /** As the editor had them first, and as each failed save sent them. */
  earlier: Row[][];
  /** As the platform has them now. */
  server: Row[];
  /** As it had them when a save of this form first wrote any. Absent while none has come so far. */
  before?: Row[];
};

export type GroupToWrite = MenuModifierGroup & { choicesToDelete: number[] };

/** What has to be written so that the platform has the editor's option groups. */
export function mergeOptionGroups(versions: Versions<MenuModifierGroup>) {
  const { earlier, server, before } = versions;
  const groupsToWrite = newest(versions, ownFields).map((group): GroupToWrite => {
    const known = group.id === null ? undefined : byId(server, group.id);
    const choices = {
      draft: group.modifiers,
      earlier: earlier.map(
        (groups) => (group.id === null ? undefined : byId(groups, group.id))?.modifiers ?? [],
      ),
      server: known?.modifiers ?? [],
      before: before?.flatMap(({ modifiers }) => modifiers),
    };
    const modifiers = newest(choices, (choice) => choice);
    return { ...group, modifiers, choicesToDelete: obsolete(choices, modifiers) };
  });
  return { groupsToWrite, groupsToDelete: obsolete(versions, groupsToWrite) };
}

type Row = { id: number | null; name: string };

const byId = <Each extends Row>(rows: Each[], id: number) => rows.find((row) => row.id === id);

const ownFields = ({ name, minSelect, maxSelect }: MenuModifierGroup) => ({
  name,
  minSelect,
  maxSelect,
});

/**
 * What the editor left alone is as the platform has it now, or gone with it. What the editor changed
 * and a colleague deleted meanwhile is created anew.
 */
function newest<Each extends MenuModifier | MenuModifierGroup>(
  { draft, earlier, server }: Versions<Each>,
  fieldsOf: (row: Each) => object,
): Each[] {
  return draft.flatMap((row) => {
    if (row.id === null) return [row];
    const { id } = row;
    const now = byId(server, id);
    const keeps = (partOf: (each: Each) => object) =>
      earlier.every((rows) => {
        const before = byId(rows, id);
        return before !== undefined && isSameValue(partOf(row), partOf(before));
      });
    if (!now) return keeps((whole) => whole) ? [] : [{ ...row, id: null }];
    return [keeps(fieldsOf) ? { ...row, ...fieldsOf(now) } : row];
  });
}

/**
 * The ids that go: what the editor has removed, and what a save that failed halfway left behind. A
 * colleague's additions stay, whatever their names.
 */
function obsolete({ earlier, server, before }: Versions<Row>, kept: Row[]): number[] {
  const known = earlier.flat();
  const sent = earlier.slice(1).flat();
  // A save also creates anew what a colleague has deleted.
  const created = sent.filter(({ id }) => id === null || !byId(server, id));
  return server.flatMap(({ id, name }) => {
    if (id === null || byId(kept, id)) return [];
    const isLeftover =
      before && !byId(before, id) && created.some((row) => sameName(row.name, name));
    return byId(known, id) || isLeftover ? [id] : [];
  });
}
