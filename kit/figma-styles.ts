/*
 * Gives style values for cards and labels. The label styles are functions of the theme, so sizes
 * and spacing follow its type scale, while the flat card and the hairline are fixed objects made
 * when the module loads.
 */
import { type SuiteTheme, suitePlatformShadow } from "@tamzo/suite-ui";

/** Lays a card flat on the page. */
export const figmaEdgeCard = suitePlatformShadow("none", {
  shadowColor: "transparent",
  shadowOpacity: 0,
  shadowRadius: 0,
  shadowOffset: { width: 0, height: 0 },
  elevation: 0,
});

/** The label of a card's quiet action. */
export const figmaEdgeActionLabel = ({ type }: SuiteTheme) => ({
  fontSize: type.body.size,
  lineHeight: type.body.line,
  letterSpacing: type.body.letter,
});

/** The label of a card's main action. */
export const figmaEdgePrimaryLabel = ({ type }: SuiteTheme) => ({
  fontSize: type.bodyLg.size,
  lineHeight: type.bodyLg.line,
  letterSpacing: type.bodyLg.letter,
});

// No screen uses these.
const cardShadow = ({ shadow }: SuiteTheme) => shadow.card;
export const figmaHeaderShadow = cardShadow;
export const figmaSearchShadow = cardShadow;
export const figmaRaisedShadow = cardShadow;
export const figmaOrderCardShadow = cardShadow;
export const figmaAlertAcceptShadow = cardShadow;
export const figmaCtaShadow = cardShadow;
export const figmaPinShadow = cardShadow;
export const figmaAlertCardShadow = ({ shadow }: SuiteTheme) => shadow.float;

/**
 * It has no width of its own and stretches across its parent; the const assertion keeps "stretch"
 * a literal type, as style props require.
 */
export const figmaHairline = { height: 0.5, alignSelf: "stretch" } as const;

/**
 * Size and line height come from the body text, but the letter spacing comes from the button text.
 */
export const figmaCtaLabel = ({ type }: SuiteTheme) => ({
  fontSize: type.body.size,
  lineHeight: type.body.line,
  letterSpacing: type.button.letter,
});
