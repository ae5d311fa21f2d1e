import { isSameValue } from "./same-value";

/**
 * Gives each record of a new list the very object of the last list when nothing in it changed, so
 * that a screen draws only what is new. A list without any change is the last list itself.
 */
export function keepUnchanged<Row>(last: Row[], next: Row[], keyOf: (row: Row) => unknown): Row[] {
  const known = new Map(last.map((row) => [keyOf(row), row]));
  const kept = next.map((row) => {
    const before = known.get(keyOf(row));
    return before !== undefined && isSameValue(before, row) ? before : row;
  });
  const nothingNew = kept.length === last.length && kept.every((row, at) => row === last[at]);
  return nothingNew ? last : kept;
}
