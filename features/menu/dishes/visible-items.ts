import type { Translate } from "@/lib/i18n";
import { ALLERGEN_IDS, ALLERGEN_LABELS, type MenuItem, type MenuSort, sortItems } from "../model";

/** Whose dishes are shown: a section's id, or everybody's. */
export type SectionFilter = number | "all";

type Choice = { search: string; filter: SectionFilter; sort: MenuSort };

export function visibleItems(
  items: MenuItem[],
  { search, filter, sort }: Choice,
  t: Translate,
): MenuItem[] {
  const query = search.trim().toLowerCase();
  const found = items.filter(
    (item) =>
      (filter === "all" || item.sectionId === filter) &&
      (query === "" || searchText(item, t).includes(query)),
  );
  return sortItems(found, sort);
}

/** All by which a dish can be found: guests ask for what is halal, and for what holds no nuts. */
function searchText(item: MenuItem, t: Translate): string {
  const { name, sectionName, sku, dietaryTags, allergens, ageRestricted } = item;
  const labels = ALLERGEN_IDS.filter((id) => allergens.includes(id)).map((id) =>
    t(ALLERGEN_LABELS[id]),
  );
  const age = ageRestricted ? [t("suite.restaurant.menu.ageRestricted")] : [];
  return [name, sectionName, sku, ...dietaryTags, ...allergens, ...labels, ...age]
    .join(" ")
    .toLowerCase();
}
