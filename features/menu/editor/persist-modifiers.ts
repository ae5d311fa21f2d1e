import type { JsonObject } from "@tamzo/api-client";
import { api } from "@/lib/api";
import { i18n } from "@/lib/i18n";
import {
  asId,
  type MenuModifier,
  type MenuModifierGroup,
  parseModifierGroups,
  rowsOf,
} from "../model";
import { type GroupToWrite, mergeOptionGroups } from "./merge-option-groups";

/** A dish's option groups as the platform has them when a save begins. */
type ServerGroups = {
  groups: MenuModifierGroup[];
  /** As they were when an earlier save of the same form first wrote any. */
  before?: MenuModifierGroup[];
  /** Choices that are switched off, which the editor knows nothing of. */
  switchedOff: Set<number | null>;
};

export const noServerGroups: ServerGroups = { groups: [], switchedOff: new Set() };

export function readServerGroups(answer: JsonObject[]): ServerGroups {
  const choices = rowsOf(answer).flatMap((group) => rowsOf(group.modifiers));
  return {
    groups: parseModifierGroups(answer),
    switchedOff: new Set(
      choices.filter(({ active }) => active === false).map(({ id }) => asId(id)),
    ),
  };
}

/**
 * Writes a dish's option groups one call after another. The first failure ends it; saved once more,
 * the groups come out as they should.
 */
export async function persistModifiers(
  itemId: number,
  draft: MenuModifierGroup[],
  earlier: MenuModifierGroup[][],
  { groups: server, before, switchedOff }: ServerGroups,
) {
  const { groupsToWrite, groupsToDelete } = mergeOptionGroups({ draft, earlier, server, before });
  for (const [sortOrder, group] of groupsToWrite.entries()) {
    const groupId = await writeGroup(itemId, group, sortOrder);
    for (const [place, choice] of group.modifiers.entries()) {
      const { id, name, priceDeltaPence } = choice;
      const body = { name, priceDeltaPence, sortOrder: place, active: !isOff(choice, switchedOff) };
      if (id === null) await api.createMenuModifier(groupId, body);
      else await api.updateMenuModifier(id, { groupId, ...body });
    }
    for (const id of group.choicesToDelete) await api.deleteMenuModifier(id);
  }
  for (const id of groupsToDelete) await api.deleteMenuModifierGroup(id);
}

const isOff = ({ id }: MenuModifier, switchedOff: Set<number | null>) =>
  id !== null && switchedOff.has(id);

/** Gives the group's id, which a new one only has from now on. */
async function writeGroup(itemId: number, group: GroupToWrite, sortOrder: number) {
  const { id, name, minSelect, maxSelect } = group;
  const body = { name, minSelect, maxSelect, sortOrder };
  if (id !== null) {
    await api.updateMenuModifierGroup(id, { itemId, ...body });
    return id;
  }
  const createdId = asId((await api.createMenuModifierGroup(itemId, body))?.id);
  if (createdId === null) throw optionSaveFailed();
  return createdId;
}

export const optionSaveFailed = () => new Error(i18n.t("suite.restaurant.menu.optionSaveFailed"));
