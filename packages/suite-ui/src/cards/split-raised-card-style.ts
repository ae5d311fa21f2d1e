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

const OUTLINE_KEYS = [
  "backgroundColor",
  "borderRadius",
  "borderTopLeftRadius",
  "borderTopRightRadius",
  "borderBottomLeftRadius",
  "borderBottomRightRadius",
];

type RaisedCardStyle = {
  outer: StyleProp<ViewStyle>;
  surface: StyleProp<ViewStyle>;
  /** What the wrapper repeats of the surface, for the shadow takes its shape from it. */
  outline: StyleProp<ViewStyle>;
  /** The wrapper has a size of its own, which the surface has to fill. */
  fills: boolean;
};

/**
 * A raised card is two views, since one that clips its content clips its own shadow too. This
 * shares the caller's style out between the wrapper with the shadow and the surface within.
 */
export function splitRaisedCardStyle(style: StyleProp<ViewStyle>): RaisedCardStyle {
  const keys = Object.keys(StyleSheet.flatten(style) ?? {});
  const pick = (isWanted: (key: string) => boolean) => {
    const wanted = keys.filter(isWanted);
    // Handed on as it came, a registered style stays one.
    if (wanted.length === keys.length) return style;
    if (wanted.length === 0) return undefined;
    const flat = StyleSheet.flatten(style) as Record<string, unknown>;
    return Object.fromEntries(wanted.map((key) => [key, flat[key]])) as ViewStyle;
  };
  return {
    outer: pick((key) => OUTER_KEYS.has(key)),
    surface: pick((key) => !OUTER_KEYS.has(key)),
    outline: pick((key) => OUTLINE_KEYS.includes(key)),
    fills: keys.some((key) => SIZING_KEYS.includes(key)),
  };
}
