/*
 * Looks up a glyph's path by name and passes it on to be drawn as lines, in the theme's primary
 * colour unless the caller gives one. The size asked for is first resolved against the theme, so
 * the drawn one may differ.
 */
import { resolveSuiteIconSize } from "../layout/layout";
import { useSuiteTheme } from "../theme/theme-context";
import { glyphPaths, type SuiteGlyphName } from "./glyph-paths";
import { SuiteLineDrawing } from "./suite-line-drawing";

export type SuiteGlyphProps = {
  name: SuiteGlyphName;
  size?: number;
  color?: string;
  /** In units of the glyph's box of 24, so it grows with the size. */
  strokeWidth?: number;
};

export function SuiteGlyph({ name, size = 24, color, strokeWidth = 1.8 }: SuiteGlyphProps) {
  const theme = useSuiteTheme();
  return (
    <SuiteLineDrawing
      path={glyphPaths[name]}
      size={resolveSuiteIconSize(size, theme)}
      color={color ?? theme.colors.primary}
      strokeWidth={strokeWidth}
    />
  );
}
