import type { MenuItem } from "../model";
import { searchable } from "../searchable";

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

/**
 * The drafts without those that say the same as the platform: a sale would turn them into changes.
 * One for a dish that the menu lacks waits for it to be listed again.
 */
export function stillChanged(items: MenuItem[], drafts: StockDrafts): StockDrafts {
  const changed = new Set(changedItems(items, drafts));
  const settled = new Set(items.filter((item) => !changed.has(item)).map(({ id }) => id));
  const kept = [...drafts].filter(([id]) => !settled.has(id));
  return kept.length === drafts.size ? drafts : new Map(kept);
}

/** By name, section, diet or allergen. */
export function findItems(items: MenuItem[], search: string): MenuItem[] {
  const query = searchable(search);
  return items.filter(({ name, sectionName, dietaryTags, allergens }) =>
    [name, sectionName, dietaryTags.join(" "), allergens.join(" ")].some((text) =>
      searchable(text).includes(query),
    ),
  );
}
