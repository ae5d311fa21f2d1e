import type { MenuItem } from "../model";

/** What staff have set and not saved, by dish: its count, or a change of whatever the count is. */
export type StockDrafts = ReadonlyMap<number, number | null | { by: number }>;

export const holdsChanges = (drafts: StockDrafts) =>
  [...drafts.values()].some((draft) => draft !== null && typeof draft === "object");

export function countOf({ id, stockCount }: MenuItem, drafts: StockDrafts): number | null {
  const draft = drafts.get(id) ?? stockCount;
  return draft && typeof draft === "object" ? Math.max(0, (stockCount ?? 0) + draft.by) : draft;
}

/**
 * The drafts with a new count. An order may have taken portions off the count that staff go on from:
 * then only their change of it is kept, unless they counted before.
 */
export function withCount(
  drafts: StockDrafts,
  { id, stockCount }: MenuItem,
  count: number,
  mayBeOutdated: boolean,
): StockDrafts {
  const isChange = mayBeOutdated && stockCount !== null && typeof drafts.get(id) !== "number";
  return new Map([...drafts, [id, isChange ? { by: count - stockCount } : count]]);
}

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
