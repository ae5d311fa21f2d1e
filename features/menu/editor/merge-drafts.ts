import { type ItemDraft, isSameDraft } from "./item-draft";

/** Fields that only make sense together: a list of allergens is declared as it stands. */
const UNITS: (keyof ItemDraft)[][] = [
  ["name"],
  ["description"],
  ["sectionId"],
  ["price"],
  ["prep"],
  ["photoUrl"],
  ["available"],
  ["dietary"],
  ["allergens", "allergensDeclared"],
  ["ageRestricted"],
];

/**
 * The dish as the platform has it now, with what the editor changed: a corrected price takes nothing
 * back that a colleague did meanwhile. The option groups are merged elsewhere.
 *
 * `earlier` is the draft as it was loaded, and as each failed save sent it: a price that is put back
 * after one has to be written again.
 */
export function mergeDrafts(draft: ItemDraft, earlier: ItemDraft[], now: ItemDraft): ItemDraft {
  const merged = { ...now, groups: draft.groups };
  for (const unit of UNITS) {
    const changed = Object.fromEntries(unit.map((field) => [field, draft[field]]));
    const isLeftAlone = earlier.every((before) => isSameDraft({ ...before, ...changed }, before));
    if (!isLeftAlone) Object.assign(merged, changed);
  }
  return merged;
}
