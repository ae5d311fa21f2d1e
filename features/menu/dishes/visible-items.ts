import type { Translate } from "@/lib/i18n";
import { ALLERGEN_IDS, ALLERGEN_LABELS, type MenuItem, type MenuSort, sortItems } from "../model";
import { searchable } from "../searchable";

/** Whose dishes are shown: a section's id, or everybody's. */
export type SectionFilter = number | "all";

type Choice = { search: string; filter: SectionFilter; sort: MenuSort };

export function visibleItems(
  items: MenuItem[],
  { search, filter, sort }: Choice,
  t: Translate,
): MenuItem[] {
  const query = searchable(search);
  // Looked up once: for each of 500 dishes, a phone would take longer than the next letter.
  const allergenLabels = ALLERGEN_IDS.map((id) => [id, t(ALLERGEN_LABELS[id])] as const);
  const ageLabel = t("suite.restaurant.menu.ageRestricted");

  /** All by which a dish can be found: guests ask for what is halal, and for what holds no nuts. */
  const searchText = (item: MenuItem) => {
    const { name, sectionName, sku, dietaryTags, allergens, ageRestricted } = item;
    const labels = allergenLabels.flatMap(([id, label]) => (allergens.includes(id) ? label : []));
    const age = ageRestricted ? [ageLabel] : [];
    return searchable(
      [name, sectionName, sku, ...dietaryTags, ...allergens, ...labels, ...age].join(" "),
    );
  };

  const found = items.filter(
    (item) =>
      (filter === "all" || item.sectionId === filter) &&
      (query === "" || searchText(item).includes(query)),
  );
  return sortItems(found, sort);
}
