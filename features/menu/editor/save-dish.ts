import { api } from "@/lib/api";
import { asId, type MenuModifierGroup, rowsOf } from "../model";
import { itemBody } from "./item-body";
import { draftOf, type HeldValues, heldValuesOf, type ItemDraft } from "./item-draft";
import { type ItemFieldErrors, itemFieldErrors } from "./item-field-errors";
import { mergeDrafts } from "./merge-drafts";
import {
  noServerGroups,
  optionSaveFailed,
  persistModifiers,
  readServerGroups,
} from "./persist-modifiers";

type Dish = {
  draft: ItemDraft;
  held: HeldValues;
  /** Else the dish's option groups are left as they are. */
  canEditOptions: boolean;
  groupsBefore?: MenuModifierGroup[];
};

type SaveOutcome =
  | { kind: "saved" }
  /** The new dish is there, but some of its option groups aren't. */
  | { kind: "partlyCreated"; itemId: number }
  /** Nothing was written: with what a colleague changed meanwhile, the dish makes no sense. */
  | { kind: "toReview"; draft: ItemDraft; errors: ItemFieldErrors };

export async function createDish(
  { draft, held }: Dish,
  isFirstAttempt: boolean,
): Promise<SaveOutcome> {
  const body = itemBody(draft, held);
  // An earlier attempt may have got through, and only its answer been lost.
  const knownId = isFirstAttempt ? null : await findDish(held.sku);
  const saved =
    knownId === null ? await api.createMenuItem(body) : await api.updateMenuItem(knownId, body);
  const id = knownId ?? asId(saved?.id);
  if (id === null) {
    if (draft.groups.length > 0) throw optionSaveFailed();
    return { kind: "saved" };
  }
  try {
    await persistModifiers(id, draft.groups, [], noServerGroups);
    return { kind: "saved" };
  } catch {
    return { kind: "partlyCreated", itemId: id };
  }
}

const findDish = async (sku: string) =>
  asId(rowsOf(await api.listMenuItems()).find((item) => item.sku === sku)?.id);

/** Nothing is written before the platform's newest version of the dish has been read. */
export async function updateDish(
  itemId: number,
  dish: Dish,
  earlier: ItemDraft[],
  noteGroups: (groups: MenuModifierGroup[]) => void,
): Promise<SaveOutcome> {
  const { draft, held, canEditOptions, groupsBefore: before } = dish;
  const [item, serverGroups] = await Promise.all([
    api.getMenuItem(itemId),
    canEditOptions ? api.listMenuModifierGroups(itemId).then(readServerGroups) : noServerGroups,
  ]);
  const now = heldValuesOf(item);
  const newest = { ...now, sku: now.sku || held.sku, currency: now.currency ?? held.currency };
  const merged = mergeDrafts(draft, earlier, draftOf(item, []));
  const errors = itemFieldErrors(merged, newest.currency);
  if (Object.keys(errors).length > 0) {
    return { kind: "toReview", draft: merged, errors };
  }

  const saved = await api.updateMenuItem(itemId, itemBody(merged, newest));
  if (canEditOptions) {
    noteGroups(serverGroups.groups);
    const earlierGroups = earlier.map(({ groups }) => groups);
    await persistModifiers(asId(saved?.id) ?? itemId, draft.groups, earlierGroups, {
      ...serverGroups,
      before,
    });
  }
  return { kind: "saved" };
}
