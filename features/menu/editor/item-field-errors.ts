/*
 * Checks a draft before it is accepted and returns one message key per faulty control; an empty
 * object means nothing was found.
 */
import type { MessageKey } from "@/lib/i18n";
import { majorToMinor } from "../model";
import { hasDietaryAllergenConflict, type ItemDraft } from "./item-draft";

/** What is wrong with the draft, by the control that says so. */
export type ItemFieldErrors = Partial<
  Record<"name" | "section" | "price" | "prep" | "allergens", MessageKey>
>;

export function itemFieldErrors(draft: ItemDraft, currency: string | null): ItemFieldErrors {
  const errors: ItemFieldErrors = {};
  if (!draft.name.trim()) errors.name = "suite.restaurant.menu.needName";
  if (draft.sectionId === null) errors.section = "suite.restaurant.menu.needCategory";
  if (!Number.isFinite(majorToMinor(draft.price, currency))) {
    errors.price = "suite.restaurant.menu.needPrice";
  }
  const minutes = Number(draft.prep);
  // Preparation time is optional: a blank passes before its number counts, as Number("") is 0 and
  // would fail. "0" and "1.5" are refused.
  if (draft.prep.trim() && !(Number.isInteger(minutes) && minutes > 0)) {
    errors.prep = "suite.restaurant.menu.invalidPrepTime";
  }
  // A conflict goes first, even for an unavailable dish; a missing declaration matters once the
  // dish is available.
  if (hasDietaryAllergenConflict(draft.dietary, draft.allergens)) {
    errors.allergens = "suite.restaurant.menu.dietaryAllergenConflict";
  } else if (draft.available && !draft.allergensDeclared) {
    errors.allergens = "suite.restaurant.menu.confirmAllergens";
  }
  return errors;
}
