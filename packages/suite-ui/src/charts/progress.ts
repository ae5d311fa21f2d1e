/**
 * Brings progress and ring sizes into range and turns a share into a percentage and its
 * accessibility props. Progress has to go through `normalizeSuiteProgress` first, since the
 * percentage functions don't clamp: 1.7 would be announced as 170%.
 */
const isFiniteNumber = (value: unknown): value is number =>
  typeof value === "number" && Number.isFinite(value);

/** A share from 0 to 1; whatever is no number counts as nothing done. */
export function normalizeSuiteProgress(value: unknown): number {
  return isFiniteNumber(value) ? Math.min(Math.max(value, 0), 1) : 0;
}

/**
 * The stroke may take up half the ring at most, where its inner edge just meets the centre: 72 and
 * 100 give a stroke of 36.
 */
export function normalizeSuiteProgressRing(size: unknown, strokeWidth: unknown) {
  const ring = isFiniteNumber(size) ? Math.max(24, size) : 72;
  const stroke = isFiniteNumber(strokeWidth) ? strokeWidth : 8;
  return { size: ring, strokeWidth: Math.min(Math.max(stroke, 1), ring / 2) };
}

export const percentOf = (progress: number) => Math.round(progress * 100);

export const progressAccessibility = (progress: number, label: string | undefined) => {
  const percent = percentOf(progress);
  return {
    accessible: true,
    accessibilityRole: "progressbar",
    accessibilityLabel: label,
    "aria-valuemin": 0,
    "aria-valuemax": 100,
    "aria-valuenow": percent,
    "aria-valuetext": `${percent}%`,
  } as const;
};
