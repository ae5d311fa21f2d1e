/*
 * Draws a line of height 1, stretched across its column in the theme's border colour; the caller's
 * style comes last and can override it.
 */
import { type StyleProp, View, type ViewStyle } from "react-native";
import { useSuiteTheme } from "../theme/theme-context";

export type SuiteDividerProps = { style?: StyleProp<ViewStyle> };

export function SuiteDivider({ style }: SuiteDividerProps) {
  const { colors } = useSuiteTheme();
  return (
    <View style={[{ height: 1, alignSelf: "stretch", backgroundColor: colors.border }, style]} />
  );
}
