import type { MenuItem } from "../model";

/** The counts that staff have set and not saved, by dish. */
export type StockDrafts = ReadonlyMap<number, number | null>;

export const countOf = ({ id, stockCount }: MenuItem, drafts: StockDrafts) =>
  drafts.has(id) ? (drafts.get(id) ?? null) : stockCount;

export const changedItems = (items: MenuItem[], drafts: StockDrafts) =>
  items.filter((item) => countOf(item, drafts) !== item.stockCount);

/** The drafts that still say something else than the platform: a sale would turn any other into a change. */
export function stillChanged(items: MenuItem[], drafts: StockDrafts): StockDrafts {
  const changed = new Set(changedItems(items, drafts).map(({ id }) => id));
  return changed.size === drafts.size
    ? drafts
    : new Map([...drafts].filter(([id]) => changed.has(id)));
}

/** By name, section, diet or allergen. */
export function findItems(items: MenuItem[], search: string): MenuItem[] {
  const query = search.trim().toLowerCase();
  return items.filter(({ name, sectionName, dietaryTags, allergens }) =>
    [name, sectionName, dietaryTags.join(" "), allergens.join(" ")].some((text) =>
      text.toLowerCase().includes(query),
    ),
  );
}
