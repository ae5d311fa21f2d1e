import type { JsonObject } from "@tamzo/api-client";
import { readText } from "@/lib/json";
import {
  ALLERGEN_IDS,
  asId,
  asNumber,
  DIETARY_TAG_IDS,
  localizedName,
  type MenuModifierGroup,
  minorToMajor,
  parseTagsToEdit,
} from "../model";

/** A dish as its form holds it: amounts and minutes are still the texts that somebody types. */
export type ItemDraft = {
  name: string;
  description: string;
  sectionId: number | null;
  price: string;
  prep: string;
  photoUrl: string | null;
  /** Whether the dish is published at all; for how long it is off is decided in the menu. */
  available: boolean;
  dietary: string[];
  allergens: string[];
  allergensDeclared: boolean;
  ageRestricted: boolean;
  groups: MenuModifierGroup[];
};

/** What belongs to a dish and isn't in its form. */
export type HeldValues = {
  sku: string;
  sortOrder: number;
  stockCount: number | null;
  /** The dish's own; the market's never stands in for it. */
  currency: string | null;
};

export const blankDraft: ItemDraft = {
  name: "",
  description: "",
  sectionId: null,
  price: "",
  prep: "",
  photoUrl: null,
  available: true,
  dietary: [],
  allergens: [],
  allergensDeclared: false,
  ageRestricted: false,
  groups: [],
};

export const newDishValues: HeldValues = {
  sku: "",
  sortOrder: 0,
  stockCount: null,
  currency: null,
};

export const heldValuesOf = (item: JsonObject): HeldValues => ({
  sku: readText(item.sku),
  sortOrder: asNumber(item.sortOrder) ?? 0,
  stockCount: asNumber(item.stockCount),
  currency: readText(item.currency) || null,
});

export function draftOf(item: JsonObject, groups: MenuModifierGroup[]): ItemDraft {
  const { currency } = heldValuesOf(item);
  const pence = asNumber(item.pricePence);
  return {
    name: localizedName(item.name),
    description: readText(item.description),
    sectionId: asId(item.sectionId),
    price: currency === null || pence === null ? "" : minorToMajor(pence, currency),
    prep: readText(item.prepTimeMinutes),
    photoUrl: readText(item.photoUrl) || null,
    available: item.active !== false,
    dietary: parseTagsToEdit(item.dietaryTags, DIETARY_TAG_IDS),
    allergens: parseTagsToEdit(item.allergens, ALLERGEN_IDS),
    allergensDeclared: item.allergensDeclared === true,
    ageRestricted: item.ageRestricted === true,
    groups,
  };
}

/** Two drafts are the same when these texts are: blanks around words and the order of tags don't count. */
export function itemDraftSnapshot(draft: ItemDraft): string {
  return JSON.stringify({
    name: draft.name.trim(),
    description: draft.description.trim(),
    sectionId: draft.sectionId,
    price: draft.price.trim(),
    prep: draft.prep.trim(),
    photoUrl: draft.photoUrl?.trim() || null,
    available: draft.available,
    dietary: [...draft.dietary].sort(),
    allergens: [...draft.allergens].sort(),
    allergensDeclared: draft.allergensDeclared,
    ageRestricted: draft.ageRestricted,
    groups: draft.groups.map(({ id, localId, name, minSelect, maxSelect, modifiers }) => ({
      id: id ?? localId,
      name: name.trim(),
      minSelect,
      maxSelect,
      modifiers: modifiers.map((choice) => ({
        id: choice.id,
        name: choice.name.trim(),
        priceDeltaPence: choice.priceDeltaPence,
      })),
    })),
  });
}

export const isSameDraft = (one: ItemDraft, other: ItemDraft) =>
  itemDraftSnapshot(one) === itemDraftSnapshot(other);

/** A tag that promises the dish to be free of something that it holds. */
export function hasDietaryAllergenConflict(dietary: string[], allergens: string[]): boolean {
  const holds = (allergen: string) => allergens.includes(allergen);
  return (
    (dietary.includes("GLUTEN_FREE") && holds("GLUTEN")) ||
    (dietary.includes("DAIRY_FREE") && holds("MILK")) ||
    (dietary.includes("NUT_FREE") && (holds("NUTS") || holds("PEANUTS")))
  );
}
