/*
 * Draws a chevron pointing left in the caller's colour. The size, 20 unless given, first goes
 * through the theme's icon sizing.
 */
import { resolveSuiteIconSize } from "../layout/layout";
import { SuiteLineDrawing } from "../text/suite-line-drawing";
import { useSuiteTheme } from "../theme/theme-context";

export type SuiteChevronLeftProps = { color: string; size?: number };

export function SuiteChevronLeft({ color, size = 20 }: SuiteChevronLeftProps) {
  const side = resolveSuiteIconSize(size, useSuiteTheme());
  return <SuiteLineDrawing path="M15 18l-6-6 6-6" size={side} color={color} />;
}
