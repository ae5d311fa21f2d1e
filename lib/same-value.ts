/** Equality of JSON values; a field without a value counts as absent. */
export function isSameValue(one: unknown, other: unknown): boolean {
  if (one === other) return true;
  if (typeof one !== "object" || typeof other !== "object" || !one || !other) return false;
  if (Array.isArray(one) || Array.isArray(other)) {
    if (!Array.isArray(one) || !Array.isArray(other) || one.length !== other.length) return false;
    return one.every((value, at) => isSameValue(value, other[at]));
  }
  const a = one as Record<string, unknown>;
  const b = other as Record<string, unknown>;
  // A field that is undefined here equals one that is absent there, as reading either gives
  // undefined.
  for (const key in a) if (!isSameValue(a[key], b[key])) return false;
  // The first loop can't see fields that only the other has: an extra undefined passes, an extra
  // null makes the two differ.
  for (const key in b) if (b[key] !== undefined && a[key] === undefined) return false;
  return true;
}
