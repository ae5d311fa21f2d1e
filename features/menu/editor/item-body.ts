/*
 * Joins the edited draft and the values held beside it into one request body, turning typed texts
 * into numbers on the way.
 */
import type { MenuItemBody } from "@tamzo/api-client";
import { majorToMinor } from "../model";
import type { HeldValues, ItemDraft } from "./item-draft";

/** A dish as the platform takes it; what it does without is left out. */
export function itemBody(draft: ItemDraft, held: HeldValues): MenuItemBody {
  // The draft has to be checked beforehand: a preparation time of "abc" would become NaN. A blank
  // one is left out, because Number("") would give 0 minutes.
  return {
    sectionId: draft.sectionId,
    sku: held.sku,
    name: draft.name.trim(),
    description: draft.description.trim() || undefined,
    pricePence: majorToMinor(draft.price, held.currency),
    currency: held.currency ?? undefined,
    photoUrl: draft.photoUrl?.trim() || undefined,
    allergens: draft.allergens,
    allergensDeclared: draft.allergensDeclared,
    dietaryTags: draft.dietary,
    ageRestricted: draft.ageRestricted,
    stockCount: held.stockCount,
    prepTimeMinutes: draft.prep.trim() ? Number(draft.prep) : undefined,
    active: draft.available,
    sortOrder: held.sortOrder,
  };
}
