import type { MenuItem } from "../model";
import { DIETARY_TAG_IDS, type DietaryTagId } from "../model";

/** The tags worth showing beside a dish: what its section already says, or another tag, is left out. */
export function shownDietaryTags(
  { dietaryTags, sectionName }: Pick<MenuItem, "dietaryTags" | "sectionName">,
  labelOf: (tag: DietaryTagId) => string,
): DietaryTagId[] {
  const carried = dietaryTags.map((tag) => tag.trim().toUpperCase());
  const section = plain(sectionName);
  const isVegan = section === "vegan" || carried.includes("VEGAN");
  return DIETARY_TAG_IDS.filter(
    (tag) =>
      carried.includes(tag) &&
      plain(labelOf(tag)) !== section &&
      !(isVegan && tag === "VEGETARIAN"),
  );
}

const plain = (text: string) => text.trim().toLowerCase();
