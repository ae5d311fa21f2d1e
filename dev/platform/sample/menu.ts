/*
 * Unfolds the short dish notation into the flat lists of a menu, where items point to their
 * section and groups to their item by id. It walks sections, dishes and groups in written order,
 * and their positions become the sort orders.
 */
import type { Menu, World } from "../world.ts";
import type { SampleDish } from "./dishes.ts";

/** A menu as the catalogue keeps it, from the short form in which the sample dishes are written. */
export function sampleMenu(
  world: World,
  currency: string,
  sections: Record<string, SampleDish[]>,
): Menu {
  const menu: Menu = { sections: [], items: [], groups: [], overrides: new Map() };
  for (const [name, dishes] of Object.entries(sections)) {
    const sectionId = world.nextNumber();
    menu.sections.push({
      id: sectionId,
      name: { en: name },
      sortOrder: menu.sections.length,
      active: true,
    });
    for (const [sortOrder, dish] of dishes.entries()) {
      const id = world.nextNumber();
      // The SKU turns each run of other characters into one hyphen, then cuts: "Harbour chicken,
      // half" gives HARBOUR-CHICKEN-HALF. The last replace drops a hyphen left at the end by the
      // cut.
      menu.items.push({
        id,
        sectionId,
        sku: dish.name
          .toUpperCase()
          .replace(/[^A-Z]+/g, "-")
          .slice(0, 24)
          .replace(/-$/, ""),
        name: dish.name,
        description: dish.about,
        pricePence: dish.pence,
        currency,
        allergens: dish.allergens ?? [],
        allergensDeclared: true,
        dietaryTags: dish.diet ?? [],
        ageRestricted: dish.ageRestricted ?? false,
        stockCount: dish.stock ?? null,
        prepTimeMinutes: null,
        active: true,
        available: !dish.soldOut,
        unavailableUntil: null,
        sortOrder,
      });
      for (const [place, group] of (dish.groups ?? []).entries()) {
        // A new record for each dish, even where dishes share one group object, so ids are not
        // shared between dishes.
        menu.groups.push({
          id: world.nextNumber(),
          itemId: id,
          name: group.name,
          minSelect: group.least,
          maxSelect: group.most,
          sortOrder: place,
          modifiers: group.options.map((option, optionPlace) => ({
            id: world.nextNumber(),
            name: option.name,
            priceDeltaPence: option.pence ?? 0,
            sortOrder: optionPlace,
            active: true,
          })),
        });
      }
    }
  }
  return menu;
}
