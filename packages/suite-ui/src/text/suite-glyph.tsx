import Svg, { Path } from "react-native-svg";
import { resolveSuiteIconSize } from "../layout/layout";
import { useSuiteTheme } from "../theme/theme-context";
import { glyphPaths, type SuiteGlyphName } from "./glyph-paths";

export type SuiteGlyphProps = {
  name: SuiteGlyphName;
  size?: number;
  color?: string;
  /** In units of the glyph's box of 24, so it grows with the size. */
  strokeWidth?: number;
};

export function SuiteGlyph({ name, size = 24, color, strokeWidth = 1.8 }: SuiteGlyphProps) {
  const theme = useSuiteTheme();
  const side = resolveSuiteIconSize(size, theme);
  return (
    <Svg width={side} height={side} viewBox="0 0 24 24" fill="none">
      <Path
        d={glyphPaths[name]}
        stroke={color ?? theme.colors.primary}
        strokeWidth={strokeWidth}
        strokeLinecap="round"
        strokeLinejoin="round"
      />
    </Svg>
  );
}
