import { StyleSheet, Text, type TextProps } from "react-native";
import { useSuiteTheme, useSuiteTypeface } from "../theme/theme-context";
import type { SuiteColorName, SuiteTypeVariant } from "../theme/tokens";
import { textFace, textStyle } from "./text-style";

export type SuiteTextProps = TextProps & {
  variant?: SuiteTypeVariant;
  tone?: SuiteColorName;
  italic?: boolean;
};

export function SuiteText({
  variant = "body",
  tone = "ink",
  italic = false,
  style,
  maxFontSizeMultiplier = 2,
  ...rest
}: SuiteTextProps) {
  const theme = useSuiteTheme();
  const { fontFamily, ...ownStyle } = StyleSheet.flatten(style) ?? {};
  const face = useSuiteTypeface(fontFamily ?? textFace(theme, variant, italic));
  return (
    <Text
      maxFontSizeMultiplier={maxFontSizeMultiplier}
      {...rest}
      style={[textStyle(theme, variant, tone), { fontFamily: face }, ownStyle]}
    />
  );
}
