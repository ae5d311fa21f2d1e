import type { TextStyle } from "react-native";
import type { SuiteColorName, SuiteTheme, SuiteTypeVariant } from "../theme/tokens";

type Face = keyof SuiteTheme["fonts"];

const faces: Record<SuiteTypeVariant, [upright: Face, italic: Face]> = {
  displayLg: ["bodyExtra", "displayItalic"],
  displayMd: ["bodyExtra", "displayItalic"],
  displaySm: ["bodyExtra", "displayItalic"],
  headingLg: ["bodyBold", "bodyBold"],
  heading: ["bodyBold", "bodyBold"],
  title: ["bodyBold", "bodyBold"],
  body: ["body", "bodyItalic"],
  bodyLg: ["body", "bodyItalic"],
  label: ["bodySemi", "bodyItalic"],
  overline: ["bodyExtra", "bodyItalic"],
  caption: ["body", "bodyItalic"],
  button: ["bodySemi", "bodyItalic"],
  price: ["bodyBold", "bodyItalic"],
  priceLg: ["bodyBold", "bodyItalic"],
  tab: ["bodySemi", "bodyItalic"],
};

/** Tones whose own colour is too light to read as text. */
const readable: Partial<Record<SuiteColorName, SuiteColorName>> = {
  gold: "goldText",
  success: "successText",
  danger: "dangerText",
};

export function textFace(theme: SuiteTheme, variant: SuiteTypeVariant, italic: boolean) {
  return theme.fonts[faces[variant][italic ? 1 : 0]];
}

export function textStyle(
  theme: SuiteTheme,
  variant: SuiteTypeVariant,
  tone: SuiteColorName,
): TextStyle {
  const { size, line, letter } = theme.type[variant];
  return {
    fontSize: size,
    lineHeight: line,
    letterSpacing: letter,
    color: theme.colors[readable[tone] ?? tone],
    includeFontPadding: false,
    textTransform: variant === "overline" ? "uppercase" : undefined,
  };
}
