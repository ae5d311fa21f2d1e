/*
 * Fixes the dietary tags and allergens that have a label, and ties each to a translation key. The
 * id lists are constant tuples from which the union types are read, and those types key the label
 * tables, so an id added without a label doesn't compile. parseAllergens drops whatever the
 * allergen list lacks, while parseDietaryTags lets unknown tags through.
 */
import type { MessageKey } from "@/lib/i18n";

/** In the order in which screens show them. */
export const DIETARY_TAG_IDS = [
  "HALAL",
  "KOSHER",
  "GLUTEN_FREE",
  "DAIRY_FREE",
  "NUT_FREE",
  "SPICY",
  "VEGAN",
  "VEGETARIAN",
] as const;

export type DietaryTagId = (typeof DIETARY_TAG_IDS)[number];

/** Those that food law in the EU and the UK wants to be named. */
export const ALLERGEN_IDS = [
  "CELERY",
  "GLUTEN",
  "CRUSTACEANS",
  "EGGS",
  "FISH",
  "LUPIN",
  "MILK",
  "MOLLUSCS",
  "MUSTARD",
  "NUTS",
  "PEANUTS",
  "SESAME",
  "SOYA",
  "SULPHITES",
] as const;

type AllergenId = (typeof ALLERGEN_IDS)[number];

/**
 * Keys have the form that parsing gives a tag, upper case with underscores: "gluten-free" is found
 * as GLUTEN_FREE. A parsed tag may still be missing here, since those are plain strings.
 */
export const DIETARY_TAG_LABELS: Record<DietaryTagId, MessageKey> = {
  HALAL: "suite.restaurant.menu.tagHalal",
  KOSHER: "suite.restaurant.menu.tagKosher",
  GLUTEN_FREE: "suite.restaurant.menu.tagGluten",
  DAIRY_FREE: "suite.restaurant.menu.tagDairy",
  NUT_FREE: "suite.restaurant.menu.tagNut",
  SPICY: "suite.restaurant.menu.tagSpicy",
  VEGAN: "suite.restaurant.menu.tagVegan",
  VEGETARIAN: "suite.restaurant.menu.tagVegetarian",
};

export const ALLERGEN_LABELS: Record<AllergenId, MessageKey> = {
  CELERY: "suite.restaurant.menu.allergenCelery",
  GLUTEN: "suite.restaurant.menu.allergenGluten",
  CRUSTACEANS: "suite.restaurant.menu.allergenCrustaceans",
  EGGS: "suite.restaurant.menu.allergenEggs",
  FISH: "suite.restaurant.menu.allergenFish",
  LUPIN: "suite.restaurant.menu.allergenLupin",
  MILK: "suite.restaurant.menu.allergenMilk",
  MOLLUSCS: "suite.restaurant.menu.allergenMolluscs",
  MUSTARD: "suite.restaurant.menu.allergenMustard",
  NUTS: "suite.restaurant.menu.allergenNuts",
  PEANUTS: "suite.restaurant.menu.allergenPeanuts",
  SESAME: "suite.restaurant.menu.allergenSesame",
  SOYA: "suite.restaurant.menu.allergenSoya",
  SULPHITES: "suite.restaurant.menu.allergenSulphites",
};
