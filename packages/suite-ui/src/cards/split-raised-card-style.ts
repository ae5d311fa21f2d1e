import { type StyleProp, StyleSheet, type ViewStyle } from "react-native";

/** Style keys that place a card among its neighbours; all others are about its inside. */
const OUTER_KEYS = new Set(
  [
    "alignSelf aspectRatio boxShadow display elevation opacity position zIndex",
    "flex flexBasis flexGrow flexShrink",
    "width height minWidth minHeight maxWidth maxHeight",
    "top right bottom left start end",
    "margin marginTop marginRight marginBottom marginLeft marginStart marginEnd",
    "marginHorizontal marginVertical marginBlock marginBlockStart marginBlockEnd",
    "marginInline marginInlineStart marginInlineEnd",
    "shadowColor shadowOffset shadowOpacity shadowRadius transform transformOrigin",
  ].flatMap((keys) => keys.split(" ")),
);

const SIZING_KEYS = ["flex", "flexGrow", "flexBasis", "height", "minHeight", "aspectRatio"];

/**
 * A raised card is two views, since one that clips its content clips its own shadow too. This
 * shares the caller's style out between the wrapper with the shadow and the surface within.
 */
export function splitRaisedCardStyle(style: StyleProp<ViewStyle>) {
  const entries = Object.entries(StyleSheet.flatten(style) ?? {});
  const outer = Object.fromEntries(entries.filter(([key]) => OUTER_KEYS.has(key)));
  const surface = Object.fromEntries(entries.filter(([key]) => !OUTER_KEYS.has(key)));
  return {
    outer: outer as ViewStyle,
    surface: surface as ViewStyle,
    /** The wrapper has a size of its own, which the surface has to fill. */
    fills: SIZING_KEYS.some((key) => key in outer),
  };
}
