import { isSameValue } from "@/lib/same-value";

/**
 * Lays over a list what staff did to their own copy of it. What colleagues added or took away
 * meanwhile stays as they left it.
 */
export function mergeLists<Item, Stored>(
  stored: Stored[],
  { before, after }: { before: Item[]; after: Item[] },
  /** A stored item as the copies hold it. */
  read: (stored: Stored) => Item | undefined,
): (Item | Stored)[] {
  return [...without(stored, without(before, after), read), ...without(after, before)];
}

/** Equal items count one by one: two without one leaves one. */
function without<Item, Other>(
  items: Item[],
  others: Other[],
  read: (item: Item) => unknown = (item) => item,
): Item[] {
  const left = [...others];
  return items.filter((item) => {
    const at = left.findIndex((other) => isSameValue(other, read(item)));
    if (at >= 0) left.splice(at, 1);
    return at < 0;
  });
}
