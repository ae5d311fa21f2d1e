import { api } from "@/lib/api";
import { answerOf } from "@/lib/api/settled-read";
import { resolveBranchCurrency } from "@/lib/branch/branch-currency";
import { hydrateMarketMoney } from "@/lib/branch/market";
import { asId, localizedName, type MenuModifierGroup, parseModifierGroups, rowsOf } from "../model";
import {
  blankDraft,
  draftOf,
  type HeldValues,
  heldValuesOf,
  type ItemDraft,
  isSameDraft,
  newDishValues,
} from "./item-draft";

type SectionChoice = { id: number; name: string };

export type DishForm = {
  draft: ItemDraft;
  /** The draft as it was loaded. */
  loaded: ItemDraft;
  /** What saves have sent since then that failed, perhaps halfway. */
  sent: ItemDraft[];
  /** The platform's option groups when the first of those saves came to write any. */
  groupsBefore?: MenuModifierGroup[];
  held: HeldValues;
  /** A new dish that a save has created, but not with all of its options. */
  createdId?: number;
  sections: SectionChoice[];
  /** False while the platform's option groups aren't known: a save leaves them alone. */
  canEditOptions: boolean;
};

/** Whether the platform may have the dish otherwise than the form: a failed save counts, too. */
export const hasChanges = (form: DishForm | undefined) =>
  form !== undefined &&
  [form.loaded, ...form.sent].some((known) => !isSameDraft(form.draft, known));

export async function readSections(): Promise<SectionChoice[]> {
  return rowsOf(await api.listMenuSections()).flatMap((section) => {
    const id = asId(section.id);
    return id === null ? [] : [{ id, name: localizedName(section.name) }];
  });
}

/** The section that a form shows once it knows which ones there are: the first wanted one of them. */
export const sectionAmong = (sections: SectionChoice[], ...wanted: (number | null)[]) =>
  wanted.find((wantedId) => sections.some(({ id }) => id === wantedId)) ?? sections[0]?.id ?? null;

type Answer = (shown: DishForm | undefined) => DishForm;

/** A form to fill in for a new dish. What is typed already stays. */
export async function readNewDish(wantedSection: number | null): Promise<Answer> {
  await hydrateMarketMoney();
  const held = { ...newDishValues, currency: (await resolveBranchCurrency()) ?? null };
  const sections = await readSections();
  return (shown) => {
    if (shown && hasChanges(shown)) {
      const sectionId = shown.draft.sectionId ?? sectionAmong(sections, wantedSection);
      const draft = { ...shown.draft, sectionId };
      return { ...shown, draft, sections, held: { ...shown.held, currency: held.currency } };
    }
    const draft = { ...blankDraft, sectionId: sectionAmong(sections, wantedSection) };
    return { draft, loaded: draft, sent: [], held, sections, canEditOptions: true };
  };
}

/**
 * A dish with its option groups. Once something is typed, neither is read over it, and the option
 * groups can't be edited: the next save would delete those that the form doesn't have.
 */
export async function readDish(itemId: number, isChanged: boolean): Promise<Answer> {
  await hydrateMarketMoney();
  const sections = await readSections();
  const keepTyped = (shown: DishForm) => ({ ...shown, sections, canEditOptions: false });
  if (isChanged) return (shown) => keepTyped(shown as DishForm);

  const [itemRead, groupsRead] = await Promise.allSettled([
    api.getMenuItem(itemId),
    api.listMenuModifierGroups(itemId),
  ]);
  if (itemRead.status === "rejected") throw itemRead.reason;
  const item = itemRead.value;
  const draft = draftOf(item, parseModifierGroups(answerOf(groupsRead)));
  const canEditOptions = groupsRead.status === "fulfilled";
  return (shown) =>
    shown && hasChanges(shown)
      ? keepTyped(shown)
      : { draft, loaded: draft, sent: [], held: heldValuesOf(item), sections, canEditOptions };
}
