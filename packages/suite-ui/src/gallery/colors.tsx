/*
 * Draws one labelled swatch for each colour of the current theme. The names come from the theme
 * object itself, so a colour added there appears here without an edit.
 */
import { View } from "react-native";
import { SuiteText } from "../text/suite-text";
import { useSuiteTheme } from "../theme/theme-context";
import type { SuiteColorName } from "../theme/tokens";
import { Shelf } from "./section";

export function Colors() {
  // Object.keys is typed as plain strings, hence the cast that lets each name index colors again.
  const { colors, radius, space } = useSuiteTheme();
  return (
    <Shelf>
      {(Object.keys(colors) as SuiteColorName[]).map((name) => (
        <View key={name} style={{ width: 108, gap: space[4] }}>
          <View
            style={{
              height: 44,
              borderWidth: 1,
              borderColor: colors.controlBorder,
              borderRadius: radius.md,
              backgroundColor: colors[name],
            }}
          />
          <SuiteText variant="caption" tone="inkMuted">
            {name}
          </SuiteText>
        </View>
      ))}
    </Shelf>
  );
}
