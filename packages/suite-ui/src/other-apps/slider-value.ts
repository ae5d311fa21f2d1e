const within = (value: number, low: number, high: number) => Math.min(Math.max(value, low), high);

/** The nearest step in the range, which may be given in either order. */
export function snapSuiteSliderValue(value: number, min: number, max: number, step = 1): number {
  const low = Math.min(min, max);
  const high = Math.max(min, max);
  const inRange = within(value, low, high);
  if (!(step > 0)) return inRange;
  const snapped = low + Math.round((inRange - low) / step) * step;
  // Steps of 0.1 would else give 0.30000000000000004.
  return within(Number(snapped.toFixed(8)), low, high);
}
