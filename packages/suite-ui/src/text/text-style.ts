/*
 * Turns a variant, a tone and a slant into one text style for a theme. The first request builds
 * the style and later ones get the same object back. Styles are kept apart by theme object, so a
 * change of theme can't bring up the colours of another.
 */
import { StyleSheet, type TextStyle } from "react-native";
import type { SuiteColorName, SuiteTheme, SuiteTypeVariant } from "../theme/tokens";

type Face = keyof SuiteTheme["fonts"];

/**
 * Where both faces are the same, as in headings and titles, italic changes nothing. An italic
 * label or price takes the common italic face and so loses its heavier weight.
 */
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

/**
 * Held weakly, so a theme that is no longer used can be freed together with its styles.
 */
const stylesOfTheme = new WeakMap<SuiteTheme, Map<string, TextStyle>>();

/** One registered style for each kind of text: the toolkit works it out once, not for each text. */
export function textStyle(
  theme: SuiteTheme,
  variant: SuiteTypeVariant,
  tone: SuiteColorName,
  italic: boolean,
): TextStyle {
  const styles = stylesOfTheme.get(theme) ?? new Map<string, TextStyle>();
  const key = `${variant} ${tone} ${italic}`;
  const known = styles.get(key);
  if (known) return known;

  const { size, line, letter } = theme.type[variant];
  const { text } = StyleSheet.create({
    text: {
      fontSize: size,
      lineHeight: line,
      letterSpacing: letter,
      color: theme.colors[readable[tone] ?? tone],
      fontFamily: theme.fonts[faces[variant][italic ? 1 : 0]],
      includeFontPadding: false,
      ...(variant === "overline" && { textTransform: "uppercase" }),
    },
  });
  // Setting an entry returns the map itself, so this one line also stores the new map on a theme's
  // first style.
  stylesOfTheme.set(theme, styles.set(key, text));
  return text;
}
