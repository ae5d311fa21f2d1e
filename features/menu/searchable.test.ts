/*
 * Puts one typed text through the menu's search and the stock levels' search, and expects the same
 * dishes by name, in the same order, from both.
 */
import { i18n } from "@/lib/i18n";
import { visibleItems } from "./dishes/visible-items";
import { parseMenuSections } from "./model";
import { findItems } from "./stock/stock-drafts";

/**
 * The ale has GLUTEN among its allergens, so a search for gluten free must not list it.
 */
const [drinks] = parseMenuSections([
  {
    name: "Drinks",
    items: [
      { id: 1, name: "Coca-Cola", dietaryTags: ["GLUTEN_FREE"] },
      { id: 2, name: "Pale ale", allergens: ["GLUTEN"] },
    ],
  },
]);

// A lone "-" turns into a space and is then trimmed away, which leaves nothing to search for, so
// both dishes stay.
test.each([
  { typed: "Gluten-Free", found: ["Coca-Cola"] },
  { typed: "gluten_free", found: ["Coca-Cola"] },
  { typed: " GLUTEN  free", found: ["Coca-Cola"] },
  { typed: "coca cola", found: ["Coca-Cola"] },
  { typed: "pale-ale", found: ["Pale ale"] },
  { typed: "-", found: ["Coca-Cola", "Pale ale"] },
])("“$typed” finds $found, in the menu and in the stock levels", ({ typed, found }) => {
  const items = drinks?.items ?? [];
  const inMenu = visibleItems(items, { search: typed, filter: "all", sort: "name" }, i18n.t);
  for (const shown of [inMenu, findItems(items, typed)]) {
    expect(shown.map(({ name }) => name)).toEqual(found);
  }
});
