import type { MenuItem } from "./menu-item";

/** "popular" is the order of the menu itself. */
export type MenuSort = "popular" | "name" | "price";

// Kept, for making one takes the phone far longer than using it.
const { compare } = new Intl.Collator();

type Named = { name: string };

export const byName = (one: Named, other: Named) => compare(one.name, other.name);

const ORDERS: Record<MenuSort, (one: MenuItem, other: MenuItem) => number> = {
  popular: (one, other) => one.sortOrder - other.sortOrder || byName(one, other),
  name: (one, other) => byName(one, other) || one.id - other.id,
  price: (one, other) => one.pricePence - other.pricePence || byName(one, other),
};

export const sortItems = (items: MenuItem[], sort: MenuSort): MenuItem[] =>
  [...items].sort(ORDERS[sort]);
