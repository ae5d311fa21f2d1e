import type { SuiteLayout } from "@tamzo/suite-ui";

/** Tall enough for the rings, and always with something of the list below it. */
export function mapHeight({ width, height, isTablet, pageGutter }: SuiteLayout): number {
  if (height <= 640) return 240;
  if (isTablet) return 340;
  return Math.min(360, Math.max(300, Math.round((width - 2 * pageGutter) * 0.82)));
}
