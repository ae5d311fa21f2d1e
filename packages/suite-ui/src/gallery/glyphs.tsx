/*
 * Draws each glyph in the path table above its name. Names are read from the table's keys, so a
 * new glyph shows up by itself.
 */
import { View } from "react-native";
import { glyphPaths, type SuiteGlyphName } from "../text/glyph-paths";
import { SuiteGlyph } from "../text/suite-glyph";
import { SuiteText } from "../text/suite-text";
import { useSuiteTheme } from "../theme/theme-context";
import { Shelf } from "./section";

export function Glyphs() {
  // Only the spacing comes from the theme here.
  const { space } = useSuiteTheme();
  return (
    <Shelf>
      {(Object.keys(glyphPaths) as SuiteGlyphName[]).map((name) => (
        <View key={name} style={{ width: 72, alignItems: "center", gap: space[4] }}>
          <SuiteGlyph name={name} />
          <SuiteText variant="caption" tone="inkMuted">
            {name}
          </SuiteText>
        </View>
      ))}
    </Shelf>
  );
}
