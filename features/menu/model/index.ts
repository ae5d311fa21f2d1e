export {
  isItemAvailable,
  isLowStock,
  isSoldOut,
  isTimedUnavailable,
  LOW_STOCK_THRESHOLD,
  parseUnavailableUntil,
} from "./availability";
export {
  asId,
  asNumber,
  localizedName,
  parseAllergens,
  parseDietaryTags,
  parseTagsToEdit,
  rowsOf,
} from "./fields";
export { type MenuItem, parseMenuItem } from "./menu-item";
export {
  featuredSection,
  flattenItems,
  type MenuSection,
  parseMenuSections,
} from "./menu-section";
export { majorToMinor, minorToMajor, moneyLabel, signedMoneyLabel } from "./money";
export { type MenuModifier, type MenuModifierGroup, parseModifierGroups } from "./option-groups";
export { categoryDotTone } from "./section-tone";
export { skuFromName } from "./sku";
export { type MenuSort, sortItems } from "./sorting";
export {
  ALLERGEN_IDS,
  ALLERGEN_LABELS,
  DIETARY_TAG_IDS,
  DIETARY_TAG_LABELS,
  type DietaryTagId,
} from "./vocabulary";
