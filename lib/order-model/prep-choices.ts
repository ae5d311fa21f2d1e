/** Preparation times offered when an order is accepted, in minutes. */
export const PREP_OPTIONS = [15, 20, 30, 45];
export const DEFAULT_PREP_MINUTES = 20;

/** The branch's average preparation time in whole minutes, or the default when it has none. */
export function defaultPrepChoice(average: unknown): number {
  const minutes = Number(average);
  return Number.isFinite(minutes) && minutes >= 1 ? Math.round(minutes) : DEFAULT_PREP_MINUTES;
}

export function prepChoices(average: unknown): number[] {
  return [...new Set([...PREP_OPTIONS, defaultPrepChoice(average)])].sort((a, b) => a - b);
}
