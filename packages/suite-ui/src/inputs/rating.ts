/**
 * Turns unchecked rating input into numbers that can be drawn: the maximum becomes a whole number
 * of at least 1, or 5 when it isn't a finite number.
 */
export function resolvedRatingMax(max: unknown): number {
  return typeof max === "number" && Number.isFinite(max) ? Math.max(1, Math.round(max)) : 5;
}

export function resolvedRatingValue(value: unknown, max: unknown): number {
  if (typeof value !== "number" || !Number.isFinite(value)) return 0;
  return Math.min(Math.max(value, 0), resolvedRatingMax(max));
}

/** How much of a star is filled, from 0 to 1. */
export function ratingStarFill(value: unknown, max: unknown, index: number, whole = false): number {
  const rating = resolvedRatingValue(value, max);
  if (whole) return index < Math.round(rating) ? 1 : 0;
  // With a rating of 3.7, the star at index 2 gets 1, index 3 gets 0.7 and index 4 gets 0.
  // Rounding to four places drops floating-point noise such as 0.7000000000000002.
  return Math.round(Math.min(Math.max(rating - index, 0), 1) * 10_000) / 10_000;
}
