/*
 * Checks which pairs of dietary tag and allergen itemFieldErrors refuses, and that an unrelated
 * pair passes.
 */
import { blankDraft } from "./item-draft";
import { itemFieldErrors } from "./item-field-errors";

test.each([
  { tag: "GLUTEN_FREE", allergen: "GLUTEN", isRefused: true },
  { tag: "DAIRY_FREE", allergen: "MILK", isRefused: true },
  { tag: "NUT_FREE", allergen: "PEANUTS", isRefused: true },
  { tag: "DAIRY_FREE", allergen: "EGGS", isRefused: false },
])("a dish that is $tag and holds $allergen is refused: $isRefused", (dish) => {
  const { tag, allergen, isRefused } = dish;
  // Declared allergens rule out the confirmAllergens message, so the accepted pair gives undefined
  // and a refused one can show nothing but the conflict.
  const draft = { ...blankDraft, dietary: [tag], allergens: [allergen], allergensDeclared: true };
  expect(itemFieldErrors(draft, "GBP").allergens).toBe(
    isRefused ? "suite.restaurant.menu.dietaryAllergenConflict" : undefined,
  );
});
