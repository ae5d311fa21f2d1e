/*
 * Draws text in the theme's style for a variant, tone and slant, with the caller's style laid over
 * it. Until the fonts are ready the same style is used without its face.
 */
import { type StyleProp, StyleSheet, Text, type TextProps, type TextStyle } from "react-native";
import { useSuiteFontsReady, useSuiteTheme } from "../theme/theme-context";
import type { SuiteColorName, SuiteTypeVariant } from "../theme/tokens";
import { FittingText } from "./fitting-text";
import { textStyle } from "./text-style";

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
  const own = textStyle(useSuiteTheme(), variant, tone, italic);
  const fontsReady = useSuiteFontsReady();
  // Only text that asks to shrink pays for the measuring that this needs in a browser.
  const TextView = rest.adjustsFontSizeToFit ? FittingText : Text;
  return (
    <TextView
      maxFontSizeMultiplier={maxFontSizeMultiplier}
      {...rest}
      style={fontsReady ? [own, style] : withoutFace([own, style])}
    />
  );
}

/** Until the faces are loaded, text shows in the system's. */
function withoutFace(style: StyleProp<TextStyle>) {
  // Flattened first, so that a face set by the caller is dropped as well as the variant's own.
  const { fontFamily, ...rest } = StyleSheet.flatten(style) ?? {};
  return rest;
}
